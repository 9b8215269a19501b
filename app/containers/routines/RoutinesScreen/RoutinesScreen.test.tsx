import { fireEvent, screen } from '@testing-library/react-native';

import { create, fetchList, fetchSingle, update } from 'app/data/routines/actions';
import { routinesInProgress } from 'app/data/routines/selectors';
import { hasUnsentWork } from 'app/sagas/unsentWork';
import { NavigationService } from 'app/services/navigation/navigationService';
import { draftPlace } from 'app/services/navigation/useDraft';
import { keepDraft } from 'app/state/drafts/draftAt';

import { inDays, range, seedId } from 'app/../backend/seed/ids';
import { openScreen } from '../../../../tests/support/openScreen';

// Rows that take room: a list asks for more near its end only.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const size = (height: number) => () => ({ x: 0, y: 0, width: 400, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: size(1300),
    measureFirstChildLayout: size(1300),
    measureItemLayout: size(500),
  };
});

type Options = NonNullable<Parameters<typeof openScreen>[2]>;

async function open(options?: Options) {
  const app = await openScreen('Routines', undefined, options);
  return {
    ...app,
    /** What each list has asked for since the last look. */
    asked() {
      const queries = app.sent().map(({ request }) => {
        const [path, query] = request.split('?');
        return { path, ...Object.fromEntries(new URLSearchParams(query)) };
      });
      const of = (list: string) => queries.filter(({ path }) => path?.includes(`/${list}`));
      return { definitions: of('routine-definitions'), routines: of('routines') };
    },
    /** What a finger does with the list that shows this text. */
    async pull(text: string, event: 'endReached' | 'refresh') {
      fireEvent(screen.getAllByText(text)[0]!, event);
      await app.wait();
    },
  };
}

interface Query extends Record<string, string | undefined> {
  skip?: string;
}

const skips = (queries: Query[]) => queries.map(({ skip }) => skip);

/** Anna is in the middle of so many rounds. */
const withRounds = (count: number): Options => ({
  async first({ world: { db } }) {
    const round = db.routines.get(seedId('routine', 1));
    for (const i of range(1, count - 2)) {
      const own = { id: seedId('routine', 1000 + i), name: `Round ${i}`, createdAt: inDays(-i) };
      db.routines.add({ ...structuredClone(round), ...own });
    }
  },
});

const shownTexts = (pattern: RegExp) =>
  screen.getAllByText(pattern).map(({ props }) => String(props.children));

it('lists what is assigned, the newest first, and last what has no definition', async () => {
  const { asked, shown } = await open({
    // As many as fit on the screen.
    first: async ({ world: { db } }) =>
      db.routineDefinitions.remove(seedId('routineDefinition', 2)),
  });
  expect(shownTexts(/^(5S|Grease|Walk|Legacy|Measure|Talk|Check)/).slice(0, 3)).toEqual([
    '5S walk',
    'Walk with the management',
    'Legacy Routines',
  ]);
  const { definitions, routines } = asked();
  expect(definitions[0]).toMatchObject({
    'filters[site]': seedId('site', 1),
    'filters[isDeleted]': 'false',
    'relations[5]': 'createdBy',
    'sort[by]': 'createdAt',
    skip: '0',
    limit: '50',
  });
  expect(routines).toEqual([
    expect.objectContaining({
      'filters[status]': 'inProgress',
      'filters[createdBy]': seedId('account', 1),
      skip: '0',
      limit: '50',
    }),
  ]);
  fireEvent.press(screen.getByText('Legacy Routines'));
  expect(shown()).toEqual({ routeName: 'RoutineDefinitionDetail', params: { id: null } });
});

it('asks for more definitions until none come, for a failed page once more, and anew when pulled', async () => {
  const { asked, pull, wait, world } = await open();
  asked();
  const end = () => pull('Grease the presses', 'endReached');
  world.faults.push({ status: 500 });
  await end();
  await wait(1000);
  await end();
  await end();
  await pull('Grease the presses', 'refresh');
  expect(skips(asked().definitions)).toEqual(['50', '50', '0']);
});

it.each([
  [50, []],
  [120, ['50']],
])('of %i rounds in progress it asks at the end for %j', async (count, wanted) => {
  const { asked, pull } = await open(withRounds(count));
  fireEvent.press(screen.getByText('In Progress'));
  asked();
  await pull('Round 1', 'endReached');
  expect(skips(asked().routines)).toEqual(wanted);
});

it('shows the rounds in progress also when another screen waits for others', async () => {
  const { wait } = await open({
    async first({ store, world }) {
      world.distance = 1000;
      store.dispatch(fetchList({ filters: { status: 'completed' } }));
    },
  });
  await wait(5000);
  fireEvent.press(screen.getByText('In Progress'));
  expect(screen.queryByText('No Routines yet')).toBeNull();
});

it('what colleagues have deleted or completed leaves the lists when these are pulled down', async () => {
  const { pull, state, world } = await open(withRounds(4));
  const { routineDefinitions, routines } = world.db;
  const deleted = routineDefinitions.all().find(({ name }) => name === 'Walk with the management')!;
  deleted.isDeleted = true;
  await pull('Grease the presses', 'refresh');
  expect(screen.queryByText('Walk with the management')).toBeNull();

  fireEvent.press(screen.getByText('In Progress'));
  const [first, second] = [1001, 1002].map((i) => seedId('routine', i)) as [string, string];
  routines.remove(first);
  routines.get(second).status = 'completed';
  await pull('Round 1', 'refresh');
  const left = routinesInProgress(state()).map(({ id }) => id);
  expect([first, second].filter((id) => left.includes(id))).toEqual([]);
  expect(left.length).toBeGreaterThan(0);
});

it('opened without a network, shows the lists as soon as there is one', async () => {
  const { setOffline } = await open({
    async first({ world }) {
      world.isOffline = true;
      await world.pass(30_000);
    },
  });
  await setOffline(false);
  screen.getByText('Grease the presses');
  fireEvent.press(screen.getByText('In Progress'));
  expect(screen.queryByText('No Routines yet')).toBeNull();
});

it('shows offline what is stored and a round that was started meanwhile, and asks for nothing', async () => {
  const app = await open();
  await app.setOffline(true);
  app.asked();
  const name = 'Night round';
  await app.run(create({ name, routineDefinition: seedId('routineDefinition', 1) }));
  NavigationService.navigate({ routeName: 'Routines' });
  await app.wait();
  screen.getByText('Grease the presses');
  fireEvent.press(screen.getByText('In Progress'));
  screen.getByText('Started: a few seconds ago');
  expect(screen.queryByText('No type')).toBeNull();
  await app.pull(name, 'endReached');
  await app.pull(name, 'refresh');
  expect(app.asked()).toEqual({ definitions: [], routines: [] });
  fireEvent.press(screen.getByText(name));
  expect(app.shown().routeName).toBe('RoutineDetail');
});

it('says so when nothing is assigned and nothing is in progress', async () => {
  await open({ as: 'hugo@example.com' });
  screen.getByText('No Routines have been assigned to you yet.');
  fireEvent.press(screen.getByText('In Progress'));
  screen.getByText('No Routines yet');
});

it('a round stays in progress as long as something of hers waits, and until a newer answer replaces it', async () => {
  const id = seedId('routine', 1);
  const { run, state, world, wait } = await open({
    first: ({ run }) => run(fetchSingle(id)),
  });
  fireEvent.press(screen.getByText('In Progress'));
  const { name } = world.db.routines.get(id);
  const answer = { response: 'option-2', seen: undefined };
  keepDraft(draftPlace('answers', id), { value: { 'item-5': answer }, seen: {} });
  const bernd = { status: 'completed', completedAt: inDays(0) } as const;
  Object.assign(world.db.routines.get(id), bernd);
  await run(fetchSingle(id));
  expect([screen.queryAllByText(name).length, hasUnsentWork(state())]).toEqual([1, true]);

  const sheet = structuredClone(world.db.checklists.get(seedId('checklist', 1)));
  sheet.items.find((item) => item.id === 'item-5')!.response = 'option-1';
  world.db.checklistResponses.add({ ...sheet, id: 'his' });
  world.db.routines.get(id).checklistResponse = 'his';
  await run(fetchSingle(id));
  await wait();
  expect([screen.queryAllByText(name).length, hasUnsentWork(state())]).toEqual([0, false]);
  // He takes it back. Hers is forgotten by then.
  Object.assign(world.db.routines.get(id), { checklistResponse: null });
  await run(fetchSingle(id));
  await wait();
  expect([screen.queryAllByText(name).length, hasUnsentWork(state())]).toEqual([0, false]);

  const [own] = routinesInProgress(state());
  const left = () => [screen.queryAllByText(own!.name).length, hasUnsentWork(state())];
  world.isOffline = true;
  await run(update({ ...own!, status: 'completed' }, own));
  await wait(30_000);
  expect(left()).toEqual([1, true]);
  screen.getByText(/^Completed: a (minute|few seconds) ago$/);
  screen.getByLabelText('Offline Content');
  world.isOffline = false;
  await wait(60_000);
  expect(left()).toEqual([0, false]);
});
