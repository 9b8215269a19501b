import { fireEvent, screen } from '@testing-library/react-native';

import { fetchSingle, setList } from 'app/data/challenges/actions';
import { updateSingle } from 'app/data/quickActions/actions';
import { setActiveQuickAction, setChallengeId } from 'app/state/appState/actions';
import { getChallengeStatus } from 'app/utils/getChallengeStatus';
import { Reporter } from 'app/utils/reporter';

import { inDays, seedId, seedIds } from 'app/../backend/seed/ids';
import { alerts, answerAlert, type startSignedIn } from '../../../../tests/support/app';
import { openScreen } from '../../../../tests/support/openScreen';
import { calculateChallengeStatus } from './calculateChallengeStatus';
import { statusOf } from './ChallengeInfo';
import { challengeTesks } from './selectors';

type App = Awaited<ReturnType<typeof startSignedIn>>;

const [soon, active, empty] = seedIds('challenge', 1, 2, 3) as [string, string, string];
const GONE = 'The challenge you are looking for has been removed.';

const press = (name: string) => fireEvent.press(screen.getByText(name));

const open = (id = active, as?: string, prepare?: (app: App) => unknown) =>
  openScreen('ChallengeView', undefined, {
    as,
    async first(app) {
      await prepare?.(app);
      app.store.dispatch(setChallengeId(id));
    },
  });

test('a challenge that is not on the device is fetched', async () => {
  const { wait } = await open(active, undefined, ({ world }) => (world.distance = 500));
  expect(screen.queryByText(GONE)).toBeNull();
  await wait(2000);
  screen.getByText('Zero accidents');
});

test.each([
  [404, GONE],
  [500, "Can't load Tesk content"],
])('after the answer %i it says: %s', async (status, text) => {
  await open(active, undefined, ({ world }) => {
    world.rule = ({ request }) => (request === 'GET /me' ? undefined : { status, body: {} });
  });
  screen.getByText(text);
});

test('says that it has no items or comments once the back end does', async () => {
  const { wait, world } = await open(empty, undefined, async (app) => {
    await app.run(fetchSingle(empty));
    app.world.rule = ({ request }) =>
      /tesks|comments/.test(request) ? { late: 500, status: 500 } : undefined;
  });
  for (const [tab, claim] of [
    ['Tesks', 'This challenge has no Tesks'],
    ['Comments', 'This challenge has no comments'],
  ] as const) {
    const { rule } = world;
    press(tab);
    expect(screen.queryByText(claim)).toBeNull();
    await wait(1000);
    world.rule = () => undefined;
    press('Try again');
    await wait();
    screen.getByText(claim);
    world.rule = rule;
  }
});

test('each return asks anew, and shows when somebody has deleted it meanwhile', async () => {
  const { goBack, sent, wait, world } = await open(soon, 'gina@example.com');
  fireEvent.press(screen.getByTestId('challenge-header__menu'));
  await wait(1000);
  press('Edit');
  await wait();
  sent();
  world.db.challenges.remove(soon);
  goBack();
  await wait(500);
  expect(sent()[0]).toEqual({ request: `GET {o}/challenges/${soon}` });
  expect(alerts()).toEqual([expect.stringMatching('Challenge deleted')]);
  screen.getByText(GONE);
});

test('who changes a deleted one hears of it at each press, and not again on the way out', async () => {
  const { goBack, wait, world } = await open(soon, 'gina@example.com');
  fireEvent.press(screen.getByTestId('challenge-header__menu'));
  await wait(1000);
  press('Edit');
  await wait();
  world.db.challenges.remove(soon);
  fireEvent.changeText(screen.getByLabelText('Name*'), 'Quiet');
  for (let i = 0; i < 2; i++) {
    press('Update');
    await wait(1000);
    expect(alerts()).toEqual([expect.stringMatching('Challenge deleted')]);
  }
  goBack();
  await wait(500);
  expect(alerts()).toEqual([]);
  screen.getByText(GONE);
});

test('a colleague deletes it while somebody writes a comment: that is told once', async () => {
  const { wait, world } = await open(soon);
  press('Comments');
  await wait();
  world.db.challenges.remove(soon);
  fireEvent.changeText(screen.getByPlaceholderText(/^Add a comment/), 'Yes');
  fireEvent.press(screen.getByLabelText('Send'));
  await wait(1000);
  expect(alerts()).toEqual([expect.stringMatching('Challenge deleted')]);
  screen.getByText(GONE);
});

test('a list that arrives without the open challenge takes nothing from the view', async () => {
  const { run, sent, wait } = await open();
  press('Info');
  sent();
  await run(setList({ results: [{ _id: soon }] }));
  screen.getByText('Accidents a month, near misses a week');
  await wait(500);
  expect(screen.queryByText(GONE)).toBeNull();
  expect(sent()).toContainEqual({ request: `GET {o}/challenges/${active}` });
});

test.each([
  ['its owner', 'erika@example.com', true],
  ['any coach', 'bernd@example.com', true],
  ['a colleague', 'anna@example.com', false],
])('%s may change it: %s %s', async (_, as, isAllowed) => {
  await open(active, as);
  expect(screen.queryByTestId('challenge-header__menu') !== null).toBe(isAllowed);
});

test('a deletion closes the view', async () => {
  const { shown, state, wait } = await open(soon, 'gina@example.com');
  fireEvent.press(screen.getByTestId('challenge-header__menu'));
  await wait(1000);
  press('Delete');
  answerAlert('Delete');
  await wait(1000);
  expect([shown().routeName, state().data.challenges[soon]]).toEqual(['Main', undefined]);
});

test('the items come page by page, until there are no more or one fails', async () => {
  const { sent, wait, world } = await open();
  const pages = () => sent().flatMap(({ request }) => /page=(\d+)/.exec(request)?.[1] ?? []);
  const reachEnd = async () => {
    fireEvent(screen.getByText('Cable across the walkway'), 'endReached');
    await wait();
  };
  expect(pages()).toEqual(['1']);
  await reachEnd();
  expect(pages()).toEqual(['2']);

  world.faults.push({ status: 500 });
  await reachEnd();
  await reachEnd();
  expect(pages()).toEqual(['3']);
  expect(alerts()).toHaveLength(1);

  press('Info');
  press('Tesks');
  await wait();
  for (let i = 0; i < 5; i++) await reachEnd();
  expect(pages()).toEqual(['1', '2', '3']);
});

test.each([5, 6])(
  'one of %i items is deleted while the pages come: no other is missed',
  async (count) => {
    const { state, wait, world } = await open(active, undefined, ({ world: { db } }) => {
      const oldest = { challenge: active, createdAt: inDays(-1000) };
      if (count === 6) Object.assign(db.ideas.get(seedId('idea', 1)), oldest);
    });
    const { ideas, quickActions } = world.db;
    const linked = () =>
      [...ideas.all(), ...quickActions.all()].filter(({ challenge }) => challenge === active);
    expect(linked()).toHaveLength(count);
    const newest = quickActions.all().find(({ name }) => name === 'Cable across the walkway')!;
    quickActions.remove(newest.id);
    for (let i = 0; i < 5; i++) {
      fireEvent(screen.getByText('Worn belt at conveyor 2'), 'endReached');
      await wait();
    }
    const names = (items: { name: string }[]) => items.map(({ name }) => name).sort();
    expect(names(challengeTesks(state()))).toEqual(names(linked()));
  },
);

test('an item that was linked a moment ago shows once the back end counts it', async () => {
  const { wait } = await open(empty, undefined, async (app) => {
    await app.loadItems();
    await app.run(fetchSingle(empty));
    app.store.dispatch(setActiveQuickAction(seedId('quickAction', 2)));
    app.store.dispatch(updateSingle({ challenge: empty }));
  });
  screen.getByText('This challenge has no Tesks');
  await wait(20_000);
  screen.getByText('Oil on the floor');
});

test('a look at the facts keeps a half-written comment', async () => {
  const { wait } = await open();
  press('Comments');
  await wait();
  fireEvent.changeText(screen.getByPlaceholderText(/^Add a comment/), 'Half');
  press('Info');
  screen.getByText('Accidents a month, near misses a week');
  press('Comments');
  await wait();
  screen.getByDisplayValue('Half');
  screen.getByText('Yes, they do.');
});

test('analytics hear once of each opening, and of each comment', async () => {
  const track = jest.spyOn(Reporter, 'track').mockResolvedValue();
  const { run, wait } = await open(active, undefined, (app) => app.run(fetchSingle(active)));
  await run(fetchSingle(active));
  press('Comments');
  await wait();
  fireEvent.changeText(screen.getByPlaceholderText(/^Add a comment/), 'Yes');
  fireEvent.press(screen.getByLabelText('Send'));
  await wait();
  const opened = { challengeId: active, status: 'active', tesksQuantity: 5, isMultisite: false };
  expect(track.mock.calls.filter(([event]) => /^(challenge|element)/.test(event))).toEqual([
    ['challenge.View', expect.objectContaining(opened)],
    [
      'element.Comment',
      { type: 'challenge', stageOrStatus: 'active', option: 'create', isOwner: false },
    ],
  ]);
  track.mockRestore();
});

test('what is stored shows without a connection, and nothing is begun', async () => {
  const { setOffline } = await open(active, undefined, (app) => app.run(fetchSingle(active)));
  await setOffline(true);
  press('Add new Tesk');
  expect(alerts()).toEqual([expect.stringMatching('Not available')]);
  expect(screen.queryByText('Create New')).toBeNull();
});

// Each of the three rules is right where it stands.
const NOW = Date.parse('2027-01-01T12:00:00.000Z');
const at = (difference: number) => new Date(NOW + difference).toISOString();
test.each([
  ['before it starts', { startAt: at(1), endAt: at(9) }, 'soon', 'soon', 'startsSoon'],
  ['as it starts', { startAt: at(0), endAt: at(9) }, 'active', 'active', 'active'],
  ['as it ends', { startAt: at(-9), endAt: at(0) }, 'active', 'active', 'active'],
  ['after its end', { startAt: at(-9), endAt: at(-1) }, 'completed', 'completed', 'closed'],
  [
    'that ends before it starts',
    { startAt: at(1), endAt: at(-1) },
    'completed',
    'soon',
    'startsSoon',
  ],
  ['without dates', {}, 'active', '', 'closed'],
])('a challenge %s has a status of its own for each purpose', (_, period, ...wanted) => {
  jest.useFakeTimers({ now: NOW });
  const given = [calculateChallengeStatus, getChallengeStatus, statusOf].map((rule) =>
    rule(period),
  );
  expect(given).toEqual(wanted);
});
