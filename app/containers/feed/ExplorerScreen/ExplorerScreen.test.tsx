import { act, fireEvent, screen } from '@testing-library/react-native';

import { PagedList } from 'app/components/PagedList/PagedList';
import { saveSingle } from 'app/data/accounts/actions';
import { normalizedStreamItems } from 'app/data/streamItems/selectors';
import { create } from 'app/data/tesks/actions';
import { waitingCreations } from 'app/queue/selectors';
import { NavigationService } from 'app/services/navigation/navigationService';
import type { RouteParams } from 'app/services/navigation/types';
import { fetchTeskStream } from 'app/state/appState/actions';

import { inDays, range, seedId } from 'app/../backend/seed/ids';
import { openScreen } from '../../../../tests/support/openScreen';

jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () =>
  jest.requireActual('../../../../tests/support/listMeasures'),
);

type Options = Parameters<typeof openScreen>[2];
type World = Awaited<ReturnType<typeof openScreen>>['world'];

/** The app at its home tab, with the explorer behind it. */
async function open(options?: Options) {
  const app = await openScreen('Home', undefined, options);
  app.sent();
  /** The list pages asked for since the last look: what of, from where, and what else counts. */
  const asked = (...names: string[]) =>
    app.sent().flatMap(({ request }) => {
      const [, list, query] = /\/stream\/\w+\/(\w+)\/\?(.*)/.exec(request) ?? [];
      const params = new URLSearchParams(query);
      return list ? [list, ...['from', ...names].map((name) => params.get(name))].join(' ') : [];
    });
  return {
    ...app,
    asked,
    async press(name: string) {
      fireEvent.press(screen.queryByRole('tab', { name }) ?? screen.getByLabelText(name));
      await app.wait(500);
    },
    async search(term: string) {
      fireEvent.changeText(screen.getByRole('searchbox'), term);
      await app.wait(600);
    },
    /** As the buttons of the home tab do. */
    async show(params: RouteParams['Explorer']) {
      act(() => NavigationService.navigate({ routeName: 'Explorer', params }));
      await app.wait();
    },
    async reachEnd(row: string) {
      fireEvent(screen.getAllByText(row)[0]!, 'endReached');
      await app.wait();
    },
  };
}

/** Ideas of Hamburg, the lower the number the newer, and newer than all of the sample. */
const addIdeas = ({ db }: World, count: number, own: (i: number) => object = () => ({})) => {
  const idea = db.ideas.get(seedId('idea', 1));
  for (const i of range(1, count)) {
    const id = seedId('idea', 1000 + i);
    db.ideas.add({ ...idea, id, name: `Idea ${i}`, createdAt: inDays(-i / 1000), ...own(i) });
  }
};

it('asks for the first pages when it is first shown, and not again', async () => {
  const { asked, press } = await open();
  expect(asked()).toEqual([]);
  await press('Explorer');
  expect(asked().sort()).toEqual(['accounts 0', 'challenges 0', 'tesks 0']);
  await press('Menu');
  await press('Home');
  await press('Explorer');
  expect(asked()).toEqual([]);
});

it('shows what another screen wants to be seen, once', async () => {
  const { asked, press, show } = await open();
  const tesksLocalFilters = { status: 'inProgress', type: 'all', myRole: 'my_tesks' } as const;
  await show({ tab: 'tesks', tesksLocalFilters, tesksLocalGroups: null });
  const requests = asked('filters[status]').filter((request) => request.startsWith('tesks'));
  expect(requests).toEqual(['tesks 0 inProgress']);
  await press('Remove In Progress');
  expect(asked('filters[status]')).toEqual(['tesks 0 ']);
  await press('Menu');
  await press('Home');
  await press('Explorer');
  expect(screen.queryByLabelText('Remove In Progress')).toBeNull();
  screen.getByLabelText('Remove Is owner');
  await press('Home');
  await show({ tab: 'challenges' });
  screen.getByText('Zero accidents');
  expect(screen.queryByLabelText('Filters')).toBeNull();
  await press('Tesks');
  screen.getByLabelText('Remove Is owner');
});

it('pages by what its own requests brought, and asks again for a page that failed', async () => {
  const { asked, press, reachEnd, run, wait, world } = await open({
    first: async ({ world }) => addIdeas(world, 70),
  });
  await press('Explorer');
  // Another screen brings items that the list shows as well.
  await run(fetchTeskStream({ tesksLocalFilters: { type: 'improvementIdea' }, lastTeskIndex: 40 }));
  asked();
  world.faults.push({ status: 500 });
  await reachEnd('Idea 1');
  await wait(1000);
  await reachEnd('Idea 1');
  expect(asked()).toEqual(['tesks 20', 'tesks 20']);
  // All of this page was there already, but wasn't to be seen before those above it.
  await reachEnd('Idea 1');
  expect(asked()).toEqual(['tesks 40']);
});

it('asks again for a page that failed when the item is closed that was open meanwhile', async () => {
  const { asked, goBack, press, reachEnd, wait, world } = await open({
    first: async ({ world }) => addIdeas(world, 40),
  });
  await press('Explorer');
  world.faults.push({ status: 500 });
  await reachEnd('Idea 1');
  fireEvent.press(screen.getByText('Idea 1'));
  await wait(15_000);
  asked();
  goBack();
  await wait();
  expect(asked()).toEqual(['tesks 20']);
  expect(screen.queryByText('This could not be loaded')).toBeNull();
});

it('goes on while pages bring nothing that it shows', async () => {
  const { asked, press, search } = await open({
    first: async ({ world }) =>
      addIdeas(world, 45, (i) => ({
        name: i === 45 ? 'Found: the squeaking door' : 'Nothing',
        cycle: { ...world.db.ideas.get(seedId('idea', 1)).cycle, relateProblem: 'Squeaking' },
      })),
  });
  await press('Explorer');
  asked();
  await search('squeaking');
  expect(asked('terms').filter((page) => page.startsWith('tesks'))).toEqual([
    'tesks 0 squeaking',
    'tesks 20 squeaking',
    'tesks 40 squeaking',
    'tesks 60 squeaking', // the end of a list with one row is near
  ]);
  screen.getByText('Found: the squeaking door');
});

it.each<[string, RouteParams['Explorer']]>([
  ['the teams of somebody who is in none', { tesksLocalFilters: { type: 'all', myTeams: true } }],
  ['a group that is gone', { tesksLocalGroups: 'gone' }],
])('looks through no pages for %s', async (_, params) => {
  const { asked, show } = await open({
    as: 'magda@example.com',
    first: async ({ world }) => addIdeas(world, 45),
  });
  await show({ tab: 'tesks', ...params });
  expect(asked()).not.toContain('tesks 20');
});

it('starts the feed afresh without taking anything from the home tab', async () => {
  const { asked, press, state, wait } = await open({
    first: async (app) => {
      const others = { owner: seedId('account', 3), teskCondition: 'implemented' };
      addIdeas(app.world, 25, () => others);
      await app.loadItems();
    },
  });
  await press('Explorer');
  asked();
  const [own, others] = [seedId('idea', 2), seedId('idea', 20)];
  expect(normalizedStreamItems(state())).toMatchObject({ [own]: {}, [others]: {} });
  fireEvent(screen.getByText('Idea 1'), 'refresh');
  await wait();
  expect(asked('filters[status]')).toHaveLength(6);
  expect(normalizedStreamItems(state())[own]).toBeDefined();
  expect(normalizedStreamItems(state())[others]).toBeUndefined();
});

it('looks for people at the own site, and after a search everywhere', async () => {
  const { asked, press, reachEnd, search } = await open();
  await press('Explorer');
  await press('Users');
  expect(asked('filters[site]')).toContain(`accounts 0 ${seedId('site', 1)}`);
  await reachEnd('Anna Albers');
  await reachEnd('Anna Albers');
  expect(asked()).toEqual(['accounts 20']);
  await search('Bekcer');
  screen.getByText('Bernd Becker');
  expect(screen.queryByText('Anna Albers')).toBeNull();
  await reachEnd('Bernd Becker');
  await search('');
  expect(asked('filters[site]', 'terms').filter((page) => page.startsWith('accounts'))).toEqual([
    'accounts 0  bekcer',
    'accounts 0  ',
  ]);
});

it('starts with the first pages of the site to which its user moves', async () => {
  const { asked, press, run } = await open();
  await press('Explorer');
  asked();
  const payload = { _id: seedId('account', 1), site: seedId('site', 2) };
  await run(saveSingle({ payload }));
  expect(asked('filters[site]')).toContain(`challenges 0 ${payload.site}`);
  expect(asked()).toEqual([]);
});

it('opens a person and a challenge', async () => {
  const { goBack, press, shown, state } = await open();
  await press('Explorer');
  await press('Users');
  fireEvent.press(screen.getByText('Bernd Becker'));
  expect(shown().routeName).toBe('ProfileScreen');
  expect(state().appState.profileAccountId).toBe(seedId('account', 2));
  goBack();
  await press('Challenges');
  fireEvent.press(screen.getByText('Zero accidents'));
  expect(shown().routeName).toBe('ChallengeView');
  expect(state().appState.challengeId).toBe(seedId('challenge', 2));
});

it('calls a search fruitless only when its own answer is there', async () => {
  const { press, search, setOffline, wait, world } = await open();
  await press('Explorer');
  addIdeas(world, 1, () => ({ name: 'Zebra crossing' }));
  world.rule = ({ request }) => ({ late: request.includes('terms=zebra') ? 3000 : 1000 });
  await search('squeaking');
  await search('zebra');
  await wait(1000);
  expect(screen.queryByText('Sorry! No matches found')).toBeNull();
  await wait(2000);
  screen.getByText('Zebra crossing');

  // What the network took away is asked for again when it is back.
  addIdeas(world, 1, () => ({ id: seedId('idea', 999), name: 'Yellow line' }));
  world.rule = () => 'brokenOff';
  await search('yellow');
  await setOffline(true);
  world.rule = () => undefined;
  await setOffline(false);
  screen.getByText('Yellow line');
});

it('shows what is stored and fits until the answer is there', async () => {
  const { press, search, wait, world } = await open({ first: (app) => app.loadItems() });
  await press('Explorer');
  await search('tool');
  screen.getByText('Label the tool cabinets');
  world.rule = () => ({ late: 2000 });
  await search('tool cabinets');
  screen.getByText('Label the tool cabinets');
  expect(screen.queryByText('Scharfe Kante am Blechregal')).toBeNull();
  await search('');
  screen.getByText('Label the tool cabinets');
  screen.getByText('Scharfe Kante am Blechregal');
  await wait(2000);
  screen.getByText('Scharfe Kante am Blechregal');
});

it('keeps in a search what was made here, also once it is sent', async () => {
  const { press, run, search, state, wait } = await open({
    first: async ({ world }) => addIdeas(world, 40),
  });
  await press('Explorer');
  await search('idea');
  jest.spyOn(NavigationService, 'reset').mockImplementationOnce(() => {});
  await run(create({ name: 'My idea', challenge: null }));
  await wait(20_000);
  expect(waitingCreations(state())).toEqual([]);
  const { pages } = screen.UNSAFE_getAllByType(PagedList)[0]!.props;
  expect(pages.rows).toContainEqual(expect.objectContaining({ name: 'My idea' }));
});

it('says why a list is empty', async () => {
  const { press, search, setOffline, wait, world } = await open({ as: 'olga@example.com' });
  world.rule = ({ request }) => (request.includes('/tesks/') ? { status: 500 } : undefined);
  await press('Explorer');
  screen.getByText('This could not be loaded');
  world.rule = () => undefined;
  fireEvent.press(screen.getByText('Try again'));
  await wait();
  screen.getByText('There is nothing to show yet');
  await search('nobody');
  screen.getByText('Try searching with other keywords');
  await setOffline(true);
  screen.getByText(/No match found in local data/);
  await search('');
  await setOffline(false);
  screen.getByText('There is nothing to show yet');
});

it('shows what it has when the first page fails, and that it is not all', async () => {
  const { press, wait, world } = await open({
    first: async (app) => {
      await app.loadItems();
      addIdeas(app.world, 1);
      app.world.rule = ({ request }) => (request.includes('/tesks/') ? { status: 500 } : undefined);
    },
  });
  await press('Explorer');
  screen.getByText('Label the tool cabinets');
  world.rule = () => undefined;
  fireEvent.press(screen.getByText('Try again'));
  await wait();
  screen.getByText('Idea 1');
  expect(screen.queryByText('Try again')).toBeNull();
});
