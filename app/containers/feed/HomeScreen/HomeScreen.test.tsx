import { act, fireEvent, screen } from '@testing-library/react-native';
import { useSyncExternalStore as mockUseStore } from 'react';
import { RefreshControl } from 'react-native';

import { saveSingle as saveAccount } from 'app/data/accounts/actions';
import { saveSingle as saveEntry } from 'app/data/streamItems/actions';
import * as ideas from 'app/data/tesks/actions';
import { openWithSystem } from 'app/platform/browser';
import { observable } from 'app/platform/observable';
import { hasPendingJobs } from 'app/queue/selectors';
import { NavigationService } from 'app/services/navigation/navigationService';
import { setActiveImprovementIdea } from 'app/state/appState/actions';
import { inDays, range, seedId } from 'app/../backend/seed/ids';
import { activeImprovementIdeaId } from 'app/state/appState/selectors';
import { alerts } from '../../../../tests/support/app';
import { openScreen } from '../../../../tests/support/openScreen';
import { onlineTesks } from './selectors';

jest.mock('app/platform/alert');
jest.mock('app/platform/browser');
jest.mock('app/platform/files', () => jest.requireActual('../../../../tests/support/memoryFiles'));
jest.mock('app/components/Image/Image', () => ({ Image: () => null })); // the back end draws them slowly

const mockRoutines = observable(false);
jest.mock('app/services/featureFlags', () => ({
  ...jest.requireActual('app/services/featureFlags'),
  useFeature: () => [mockUseStore(mockRoutines.subscribe, mockRoutines.get)],
}));

const MAGDA = 'magda@example.com'; // nothing concerns her yet
const MILA = 'mila@example.com'; // has not accepted the terms

const open = (as?: string) => openScreen('Home', undefined, { as });
const pull = () => fireEvent(screen.UNSAFE_getAllByType(RefreshControl)[0]!, 'refresh');
const headings = () => screen.getAllByRole('header').map(({ props }) => String(props.children));
const ANNAS_IDEA = seedId('idea', 2);

it('asks for all that concerns somebody at first sight and when pulled down, but not offline', async () => {
  const { sent, wait, setOffline } = await open();
  const lists = () =>
    sent()
      .map(({ request }) => decodeURIComponent(request))
      .filter((request) => /tesks|challenges|teams/.test(request));
  const asked = lists();
  const me = seedId('account', 1);
  for (const filter of ['owner', 'coach', 'collaborators']) {
    expect(asked).toContainEqual(expect.stringMatching(`/tesks/.*filters\\[${filter}\\]=${me}`));
  }
  // Older ones too, for which the newest of any status would leave no room.
  expect(asked).toContainEqual(
    expect.stringMatching(new RegExp(`(?=.*\\[owner\\]=${me})(?=.*\\[status\\]=inProgress)`)),
  );
  pull();
  pull(); // does nothing while the first goes on
  await wait();
  expect(lists()).toHaveLength(asked.length);

  await setOffline(true);
  sent();
  pull();
  await wait();
  expect(sent()).toEqual([]);
});

it('asks for findings and rounds once the flag service has said that there are any', async () => {
  const { sent, wait } = await open();
  const ofRoutines = () => sent().filter(({ request }) => /findings|routine/.test(request));
  expect(ofRoutines()).toEqual([]);
  act(() => mockRoutines.set(true));
  await wait();
  expect(ofRoutines().length).toBeGreaterThanOrEqual(4);
  expect(headings()).toContain('Findings to address');
  act(() => mockRoutines.set(false));
  act(() => mockRoutines.set(true));
  await wait();
  expect(ofRoutines()).toEqual([]);
});

it('tells the time to whoever left it open for weeks, as soon as something happens', async () => {
  const { setOffline } = await open();
  screen.getByText('Zero accidents');
  const ages = () => screen.getAllByText(/^Last update /).map(({ props }) => props.children);
  expect(ages()).not.toContain('Last update 21 days ago');
  jest.setSystemTime(Date.now() + 21 * 24 * 3_600_000);
  await setOffline(true);
  expect(screen.queryByText('Zero accidents')).toBeNull(); // it has ended
  expect(ages()).toContain('Last update 21 days ago');
});

it('asks as soon as somebody first sees it, who went back from what a message had opened', async () => {
  const { goBack, sent, wait } = await openScreen('Help');
  const actions = (['Dashboard', 'Help'] as const).map((routeName) => ({ routeName }));
  act(() => NavigationService.reset({ index: 1, actions }));
  await wait();
  expect(sent()).toEqual([]);
  goBack();
  await wait();
  expect(sent()).toContainEqual({ request: expect.stringContaining('/challenges/') });
});

it('asks for what another site has once somebody has moved there', async () => {
  const { goBack, run, sent, wait } = await open();
  act(() => void NavigationService.navigate({ routeName: 'Help' }));
  const site = seedId('site', 2);
  await run(saveAccount({ payload: { _id: seedId('account', 1), site } }));
  sent();
  await goBack();
  await wait();
  expect(sent()).toContainEqual({
    request: expect.stringMatching(new RegExp(`/challenges/.*\\[site\\]=${site}`)),
  });
});

it('asks again by itself for what a stumbling back end did not give, and for a team once it knows it', async () => {
  const { sent, wait, world, state } = await openScreen('Home', undefined, {
    first: async (app) => void (app.world.rule = () => ({ status: 503 })),
  });
  expect(state().data.streamItems).toEqual({});
  sent();
  world.rule = () => undefined;
  await wait(11_000);
  const ofTeams = sent().filter(({ request }) => request.includes('[teams]'));
  expect(ofTeams).toHaveLength(1);
  expect(headings()).toContain("My Teams' In Progress Tesks");
  await wait(60_000);
  expect(sent()).toEqual([]);
});

it('asks again only for what is missing, less and less often', async () => {
  const { sent, setOffline, wait, world } = await openScreen('Home', undefined, {
    first: async ({ world }) =>
      void (world.rule = ({ request }) =>
        request.includes('/challenges/') ? { status: 429 } : undefined),
  });
  const asked = () => sent().flatMap(({ request }) => /\w+(?=\/\?)/.exec(request) ?? []);
  asked();
  await wait(160_000); // after 10, 20, 40 and 80 seconds
  expect(asked()).toEqual(Array(4).fill('challenges'));
  world.rule = () => undefined;
  await setOffline(true);
  await setOffline(false);
  expect(asked()).toEqual(['challenges']);
  await wait(600_000);
  expect(asked()).toEqual([]);
});

it('shows what is still to be done however much its coach has coached since', async () => {
  const { state } = await openScreen('Home', undefined, {
    as: 'bernd@example.com',
    async first({ world: { db } }) {
      db.ideas.get(seedId('idea', 3)).site = seedId('site', 3); // where his team is not
      const idea = db.ideas.get(seedId('idea', 7));
      for (const i of range(1, 25)) {
        const id = seedId('idea', 1000 + i);
        db.ideas.add({ ...idea, id, coach: seedId('account', 2), createdAt: inDays(-i / 100) });
      }
    },
  });
  const shown = onlineTesks(state()).map(({ id }) => id);
  expect(shown).toContain(seedId('idea', 3));
});

it('moves an item changed offline to its own section until the back end has the change', async () => {
  const { run, setOffline } = await open();
  const sections = () => headings().filter((heading) => /Tesks/.test(heading));
  const inProgress = ['Tesks In Progress', "My Teams' In Progress Tesks"];
  expect(sections()).toEqual(inProgress);

  await setOffline(true);
  await run(setActiveImprovementIdea(ANNAS_IDEA));
  await run(ideas.update(ANNAS_IDEA, { name: 'A better name' }));
  expect(sections()).toEqual(['Offline Tesks', ...inProgress]);
  // The entry of the feed may be older than the item.
  await run(ideas.updateTesk(ANNAS_IDEA, { name: 'The best name' }));
  expect(screen.getAllByText('The best name')).toHaveLength(2); // with the teams' items too

  await setOffline(false);
  expect(sections()).toEqual(inProgress);
});

it("leaves the name of an owner empty who isn't known here", async () => {
  const { run } = await open(MAGDA);
  const entry = {
    id: 'strange',
    type: 'quickAction',
    name: 'A tray',
    status: 'inProgress',
  } as const;
  const createdAt = '2027-01-01T00:00:00.000Z';
  await run(saveEntry({ ...entry, createdAt, owner: 'stranger', coach: seedId('account', 17) }));
  expect(screen.getByText('A tray')).toBeTruthy();
  expect(screen.queryByText(/Zielińska/)).toBeNull();
});

it.each([
  [MAGDA, ['Quick Action', 'Improvement Idea', "Let's add your picture"]],
  ['olga@example.com', ['Quick Action', "Let's add your picture"]], // her organisation has no ideas
])('invites %s to what may be created', async (as, invitations) => {
  await open(as);
  const texts = /^(Quick Action|Improvement Idea|Challenge|Let's add your picture)$/;
  expect(screen.getAllByText(texts).map(({ props }) => props.children)).toEqual(invitations);
});

it('covers the app until the terms are accepted', async () => {
  const { world, wait } = await open(MILA);
  fireEvent.press(screen.getByText("Your organization's Terms of Service"));
  await wait();
  expect(openWithSystem).toHaveBeenCalledWith('https://example.com/privacy');

  world.faults.push({ status: 500 });
  fireEvent.press(screen.getByText('Accept'));
  await wait();
  expect(alerts()).toEqual(['Error: Something went wrong, please try again.']);
  const mila = world.db.accounts.get(seedId('account', 13));
  mila.position = 'Changed with the tablet';
  world.faults.push({ late: 1000 });
  world.sent.length = 0;
  for (let i = 0; i < 2; i++) {
    fireEvent.press(screen.getByText('Accept'));
    await wait(400);
  }
  await wait(1000);
  expect(world.sent).toHaveLength(1);
  expect(screen.queryByText('Accept')).toBeNull();
  expect(mila).toMatchObject({ tocsHasAccepted: true, position: 'Changed with the tablet' });
});

it('hears the answer to the terms also above a screen that a message has opened', async () => {
  const { wait } = await open(MILA);
  act(() => void NavigationService.navigate({ routeName: 'Help' }));
  const accept = () => screen.queryByText('Accept', { includeHiddenElements: true });
  fireEvent.press(accept()!);
  await wait();
  expect(accept()).toBeNull();
});

it('keeps the work of whoever leaves because of new terms', async () => {
  const { run, setOffline, state, wait } = await open();
  await setOffline(true);
  await run(setActiveImprovementIdea(ANNAS_IDEA));
  await run(ideas.update(ANNAS_IDEA, { name: 'A better name' }));
  await run(saveAccount({ payload: { _id: seedId('account', 1), tocsHasAccepted: false } }));
  fireEvent.press(screen.getByText('Log out'));
  await wait();
  expect([state().session.current, hasPendingJobs(state())]).toEqual(['', true]);
});

it('opens an item, the challenges and the own profile', async () => {
  const { world, shown, goBack, state } = await open();
  fireEvent.press(screen.getAllByText(world.db.ideas.get(ANNAS_IDEA).name)[0]!);
  expect([shown().routeName, activeImprovementIdeaId(state())]).toEqual(['TeskView', ANNAS_IDEA]);
  await goBack();
  fireEvent.press(screen.getByLabelText('Go to profile'));
  expect(shown().routeName).toBe('ProfileScreen');
  await goBack();
  fireEvent.press(screen.getAllByText('See all').at(-1)!);
  expect(shown()).toEqual({ routeName: 'Explorer', params: { tab: 'challenges' } });
});
