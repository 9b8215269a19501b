import { act, fireEvent, screen } from '@testing-library/react-native';

import {
  create,
  deleteMultipleByRoutineId,
  fetchSingle as fetchFinding,
} from 'app/data/findings/actions';
import { findingById } from 'app/data/findings/selectors';
import { activeImprovementIdea } from 'app/data/tesks/selectors';
import { recordOf } from 'app/data/framework';
import { create as createRoutine, fetchSingle as fetchRoutine } from 'app/data/routines/actions';
import { DELETE_SINGLE } from 'app/data/routines/constants';
import { normalizedRoutineById, routineById } from 'app/data/routines/selectors';
import { hasPendingJobs } from 'app/queue/selectors';
import { NavigationService } from 'app/services/navigation/navigationService';
import { updateFinding, updateRoutine } from 'app/services/updateRoutine';
import { setActiveFinding } from 'app/state/appState/actions';
import { hasDrafts } from 'app/state/drafts/reducer';
import { Reporter } from 'app/utils/reporter';

import { seedId, seedIds } from 'app/../backend/seed/ids';
import { alerts, answerAlert } from '../../../../tests/support/app';
import { openScreen } from '../../../../tests/support/openScreen';
import { chooseIn } from '../../../../tests/support/picker';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../../../tests/support/memoryFiles'));

const walk = seedId('routine', 1);
const [exit, screws, extinguisher] = seedIds('finding', 1, 2, 3) as [string, string, string];

type First = NonNullable<Parameters<typeof openScreen>[2]>['first'];

/** A finding of the back end, as a list opens it that came with its routine. */
async function open(id = exit, as = 'anna@example.com', first?: First) {
  const track = jest.spyOn(Reporter, 'track').mockReset().mockResolvedValue();
  const app = await openScreen('FindingDetail', undefined, {
    as,
    async first(phone) {
      await phone.run(fetchRoutine(walk));
      await first?.(phone);
      await phone.run(setActiveFinding(id));
    },
  });
  const { db } = app.world;
  return {
    ...app,
    finding: (one = id) => findingById(app.state(), one),
    onServer: (one = id) => db.findings.get(one),
    madeItems: () => db.quickActions.all().length + db.ideas.all().length,
    events: (name: string) =>
      track.mock.calls.flatMap(([event, properties]) => (event === name ? [properties] : [])),
    requests: () => app.sent().map(({ request }) => request),
  };
}

const press = (name: string) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
const write = (field: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(field), text);

async function solve(wait: (ms?: number) => Promise<void>) {
  press('Address');
  await wait();
  write('What did you do?', ' Moved it ');
  press('Mark as Resolved');
  press('Mark as Resolved'); // as hasty fingers do
  await wait(1000);
}

test('a solved finding leads to its quick action, and waits for nobody any more', async () => {
  const { wait, finding, shown, state, events, goBack } = await open();
  await solve(wait);
  expect(shown()).toEqual({ routeName: 'QuickActionView', params: { isNewFromFinding: true } });
  expect(finding()).toMatchObject({
    status: 'completed',
    teskId: state().appState.activeQuickActionId,
  });
  expect(events('finding.Address')).toMatchObject([{ teskType: 'QuickAction', hasMedia: true }]);
  goBack();
  expect(shown().routeName).toBe('FindingDetail');
  screen.getByText(/^This Finding has already been solved/);
  expect(screen.queryByText('Address')).toBeNull();
});

test('what is put better just after the solution stays so, however slow the line is', async () => {
  const { wait, finding, world, onServer, goBack } = await open();
  const faults = [undefined, undefined, 'brokenOff', { late: 20_000 }] as const;
  let count = 0;
  world.rule = ({ request }) => (/^GET .*findings/.test(request) ? faults[count++] : undefined);
  await solve(wait);
  goBack();
  updateFinding(finding()!, { situation: 'Put better' });
  await wait(10_000);
  expect(onServer().situation).toBe('Put better');
  await wait(20_000);
  expect(finding()).toMatchObject({ situation: 'Put better', status: 'completed' });
});

test('who comes second to what becomes an idea gets the first one’s', async () => {
  const { wait, onServer, madeItems, shown, state } = await open(screws);
  const before = madeItems();
  const linked = seedId('idea', 3);
  Object.assign(onServer(), { teskId: linked, teskType: 'ImprovementIdea' });
  press('Address');
  await wait(1000);
  expect(madeItems()).toBe(before);
  expect(shown().routeName).toBe('TeskView');
  expect(state().appState.activeImprovementIdeaId).toBe(linked);
  expect(alerts()).toEqual([expect.stringMatching(/^A colleague was faster/)]);
});

test.each([
  ['before the press', exit, /^GET .*findings/, 1, 0],
  ['while the quick action is made', exit, /^POST .*quick-actions/, 1, 0],
  ['while the idea is made', screws, /^POST .*tesks/, 1, 0],
  ['just after the link', exit, /^GET .*findings/, 3, 1], // who made the item is there by then
])('a colleague is faster %s: their link holds, and no word is lost', async (...moment) => {
  const [, id, step, nth, addressed] = moment;
  const { wait, world, onServer, events, shown, state } = await open(id);
  const linked = seedId('quickAction', 8);
  let count = 0;
  world.rule = ({ request }) => {
    if (step.test(request) && ++count === nth)
      Object.assign(onServer(), { teskId: linked, teskType: 'QuickAction' });
    return undefined;
  };
  if (id === exit) await solve(wait);
  else press('Address');
  await wait(1000);
  expect(alerts()).toEqual([expect.stringMatching(/^A colleague was faster: .* of your own/)]);
  expect(onServer().teskId).toBe(linked);
  expect(events('finding.Address')).toHaveLength(addressed);
  const { activeQuickActionId, activeImprovementIdeaId } = state().appState;
  if (id === exit) {
    expect(shown().routeName).toBe('QuickActionView');
    expect(world.db.quickActions.get(activeQuickActionId).afterPhase.solution).toBe('Moved it');
  } else expect(world.db.ideas.get(activeImprovementIdeaId).owner).toBe(seedId('account', 1));
});

test.each([
  [/^PATCH .*quick-actions/, { status: 500 }],
  [/^POST|^GET .*stream/, 'brokenOff'],
] as const)(
  'a solution stays written and goes on with the same item after %s',
  async (step, fault) => {
    const { goBack, wait, world, madeItems, shown, state } = await open();
    const before = madeItems();
    world.rule = ({ request }) => (step.test(request) ? fault : undefined);
    await solve(wait);
    expect(alerts()).toEqual([expect.stringMatching(/^Error/)]);
    goBack();
    press('Address');
    await wait();
    expect(screen.getByLabelText('What did you do?').props.value).toBe(' Moved it ');

    world.rule = () => undefined;
    press('Mark as Resolved');
    await wait(1000);
    expect(shown().routeName).toBe('QuickActionView');
    expect(madeItems()).toBe(before + 1);
    expect(hasDrafts(state())).toBe(false);
  },
);

test('a colleague is faster between two tries: the second finishes what the first has made', async () => {
  const { wait, world, onServer, madeItems, state } = await open();
  const before = madeItems();
  world.rule = ({ request }) => (/^PATCH .*findings/.test(request) ? { status: 500 } : undefined);
  await solve(wait);
  expect(alerts()).toEqual([expect.stringMatching(/^Error/)]);
  world.rule = () => undefined;
  await wait(5 * 3_600_000);
  const linked = seedId('quickAction', 8);
  Object.assign(onServer(), { teskId: linked, teskType: 'QuickAction' });

  press('Mark as Resolved');
  await wait(1000);
  expect(alerts()).toEqual([expect.stringMatching(/^A colleague was faster/)]);
  expect([onServer().teskId, madeItems()]).toEqual([linked, before + 1]);
  const own = world.db.quickActions.get(state().appState.activeQuickActionId);
  expect(own.afterPhase.solution).toBe('Moved it');
});

test.each([0, 1])(
  'is addressed at once on a line that loses every second answer: %i',
  async (first) => {
    const { wait, world, madeItems, shown } = await open(screws);
    const before = madeItems();
    let count = first;
    world.rule = () => (++count % 2 === 0 ? 'brokenOff' : undefined);
    press('Address');
    await wait(1000);
    expect(alerts()).toEqual([]);
    expect([shown().routeName, madeItems()]).toEqual(['TeskView', before + 1]);
  },
);

test.each([exit, screws])(
  'is not addressed while changes that were refused wait under its routine: %s',
  async (id) => {
    const { wait, world, finding, madeItems, shown } = await open(id);
    const before = madeItems();
    world.rule = ({ request }) => (request.startsWith('PATCH') ? { status: 400 } : undefined);
    updateFinding(finding()!, { situation: 'Put better' });
    if (id === exit) await solve(wait);
    else press('Address');
    await wait(10_000);
    expect(alerts()).toEqual([
      expect.stringMatching(/^Something went wrong: [^]*Details: Refused/),
    ]);
    expect(madeItems()).toBe(before);
    expect(shown().routeName).toBe(id === exit ? 'FindingAddress' : 'FindingDetail');
  },
);

test('one that was just changed is addressed as it is now', async () => {
  const { wait, finding, shown, state } = await open(exit);
  updateFinding(finding()!, { situation: 'Put better', teskType: 'ImprovementIdea' });
  await wait();
  press('Address');
  await wait();
  screen.getByText('Uploading your changes...');
  await wait(10_000);
  expect(alerts()).toEqual([]);
  expect(shown().routeName).toBe('TeskView');
  expect(activeImprovementIdea(state())).toMatchObject({ name: 'Put better' });
});

test('one raised in a round that is still on its way is addressed once both are there', async () => {
  const { wait, shown } = await open('local-1', undefined, async ({ run, state }) => {
    await run(createRoutine({ routineDefinition: seedId('routineDefinition', 1) }));
    const own = { dueDate: null, assignees: [], media: [], teskType: 'ImprovementIdea' as const };
    const routine = state().appState.activeRoutineId;
    await run(create({ id: 'local-1', situation: 'A leak', routine, ...own }));
  });
  press('Address');
  await wait(20_000);
  expect(alerts()).toEqual([]);
  expect(shown().routeName).toBe('TeskView');
});

test('one that the back end lacks is never asked for, and can’t be addressed yet', async () => {
  const { requests, wait } = await open('local-1', undefined, async ({ run, world }) => {
    world.rule = ({ request }) => (request.startsWith('POST {o}/findings') ? 'silence' : undefined);
    const own = { dueDate: null, assignees: [], media: [], teskType: 'QuickAction' as const };
    await run(create({ id: 'local-1', situation: 'A leak', routine: walk, ...own }));
  });
  await wait(1000);
  screen.getByText('A leak');
  expect(requests().filter((request) => request.includes('local'))).toEqual([]);
  expect(screen.queryByLabelText('Options')).toBeNull();
  expect(screen.getByRole('button', { name: 'Address' })).toBeDisabled();
});

test.each([
  ['corrected', ['A big leak']],
  ['deleted', []],
  ['deleted in its editor', []],
])('one that the back end refuses can be %s', async (what, expected) => {
  const { wait, world, state, shown } = await open('local-1', undefined, async ({ run, world }) => {
    world.rule = ({ body }) => (Object(body).situation === 'A leak' ? { status: 400 } : undefined);
    const own = { dueDate: null, assignees: [], media: [], teskType: 'QuickAction' as const };
    await run(create({ id: 'local-1', situation: 'A leak', routine: walk, ...own }), 8_000);
  });
  if (what !== 'deleted') {
    press('Options');
    press('Edit');
    write('Finding name', 'A big leak');
  }
  if (what === 'corrected') press('Save');
  else {
    press('Something went wrong');
    answerAlert('Delete');
    answerAlert('Delete'); // it asks first
  }
  await wait(20_000);
  expect(shown().routeName).toBe(what === 'corrected' ? 'FindingDetail' : 'Main');
  const raised = world.db.findings.all().filter(({ situation }) => situation.includes('leak'));
  expect(raised.map(({ situation }) => situation)).toEqual(expected);
  expect([hasPendingJobs(state()), alerts().length]).toEqual([false, expected.length ? 0 : 2]);
  expect(hasDrafts(state())).toBe(false);
});

test('whoever writes goes on while it goes out again that a colleague has overwritten', async () => {
  const { run, wait, world } = await open(exit, undefined, async ({ run }) => {
    const own = { dueDate: null, assignees: [], media: [], teskType: 'QuickAction' as const };
    await run(create({ id: 'local-1', situation: 'A leak', routine: walk, ...own }), 8_000);
  });
  const there = () => world.db.findings.all().filter((one) => one.situation.includes('leak'));
  await run(setActiveFinding(there()[0]!.id));
  press('Options');
  press('Edit');
  world.db.findings.remove(there()[0]!.id);
  world.distance = 1_000;
  let text = 'A leak below press 4';
  for (let second = 0; second < 20; second++) {
    write('Finding name', (text += '!'));
    await wait(1_000);
    expect(screen.getByLabelText('Finding name').props.value).toBe(text);
  }
  press('Save');
  await wait(30_000);
  expect(there().map(({ situation }) => situation)).toEqual([text]);
});

test('one whose change the back end refuses says so, and takes the change back', async () => {
  const { wait, world, finding, onServer } = await open();
  const { situation } = onServer();
  world.rule = ({ request }) => (request.startsWith('PATCH') ? { status: 400 } : undefined);
  updateFinding(finding()!, { situation: 'A bad word' });
  await wait(8_000);
  expect(screen.getByText('A bad word')).toBeOnTheScreen();
  press('Something went wrong');
  answerAlert('Discard changes');
  answerAlert('Discard changes'); // it asks first
  await wait(5_000);
  expect(screen.getByText(situation)).toBeOnTheScreen();
  expect(screen.queryByLabelText('Something went wrong')).toBeNull();
});

test('a deleted finding leaves its routine, and the others stay', async () => {
  const { wait, world, shown, finding } = await open();
  press('Options');
  press('Delete');
  expect(alerts()).toEqual([expect.stringMatching(/^Delete finding\?/)]);
  answerAlert('Delete');
  expect(shown().routeName).toBe('Main');
  await wait(60_000);
  expect(finding()).toBeUndefined();
  const left = world.db.findings.all().filter(({ routine }) => routine === walk);
  expect(left.map(({ id }) => id)).toEqual(seedIds('finding', 2, 3, 4));
});

test('nobody changes a finding whose routine can’t be had', async () => {
  const withoutRoutine: First = async ({ run, store, world }) => {
    world.rule = ({ request }) => (request.includes('/routines/') ? { status: 500 } : undefined);
    store.dispatch({ type: DELETE_SINGLE, payload: { id: walk } });
    await run(fetchFinding(exit));
  };
  const { state, wait, shown } = await open(exit, 'carla@example.com', withoutRoutine);
  expect(normalizedRoutineById(state(), walk)).toBeNull();
  expect(screen.queryByLabelText('Options')).toBeNull();
  fireEvent.press(screen.getByText('The emergency exit is blocked by a pallet'));
  await wait();
  expect(shown().routeName).toBe('FindingDetail');
});

test('a change keeps what colleagues changed since; a line with < waits', async () => {
  const { wait, finding, onServer, events, shown } = await open();
  press('Options');
  press('Edit');
  Object.assign(onServer(), { dueDate: '2031-01-01T00:00:00.000Z' });
  write('Finding name', 'Blocked <again');
  screen.getByText("Remove the '<' character to continue");
  press('Save');
  press('Back');
  press('Save and close');
  expect(shown().routeName).toBe('EditFinding');

  write('Finding name', 'Blocked again ');
  chooseIn('Resolution Flow', 'Improvement Idea');
  press('Save');
  expect(shown().routeName).toBe('FindingDetail');
  expect(finding()).toMatchObject({ situation: 'Blocked again', teskType: 'ImprovementIdea' });
  expect(events('finding.Edit')).toMatchObject([{ fieldsChanged: ['situation', 'teskType'] }]);
  await wait(60_000);
  expect(onServer()).toMatchObject({
    situation: 'Blocked again',
    teskType: 'ImprovementIdea',
    dueDate: '2031-01-01T00:00:00.000Z',
  });
});

test('a finding that became an item stays of its kind', async () => {
  await open(extinguisher);
  press('Options');
  press('Edit');
  expect(screen.getByLabelText('Resolution Flow').props.editable).toBe(false);
  expect(screen.queryByTestId('picker')).toBeNull();
});

test('one deleted by a colleague is gone once somebody tries to solve it', async () => {
  const { wait, world, finding, madeItems } = await open();
  const before = madeItems();
  world.db.findings.remove(exit);
  await solve(wait);
  expect(madeItems()).toBe(before);
  expect(finding()).toBeUndefined();
  expect(alerts()).toEqual([expect.stringMatching(/^Finding deleted/)]);
  screen.getByText('This finding has been updated');
});

test('what was written about one finding never solves another', async () => {
  const { wait, run } = await open();
  press('Address');
  await wait();
  write('What did you do?', 'Moved it');
  await run(setActiveFinding(seedId('finding', 4)));
  expect(screen.getByLabelText('What did you do?').props.value).toBe('');
});

test('five people at most are assigned, and their order is no change', async () => {
  const { wait, shown, finding } = await open(screws);
  press('Options');
  press('Edit');
  press('Assignees');
  const pressPerson = (name: string) => fireEvent.press(screen.getAllByText(name).at(-1)!);
  pressPerson('Kira Kern');
  screen.getByText('You can add only 5 assignees');
  pressPerson('Anna Albers');
  pressPerson('Anna Albers');
  press('Back');
  expect(shown().routeName).toBe('EditFinding');

  press('Assignees');
  pressPerson('Anna Albers');
  pressPerson('Kira Kern');
  press('Apply');
  press('Save');
  await wait(60_000);
  const names = finding()!.assignees!.map((person) => recordOf(person)?.displayname);
  expect(names).toEqual(['Bernd', 'Carla', 'Farid', 'Ayşe', 'Kira']);
});

test('one that isn’t on the device comes with its routine, which lets it be changed', async () => {
  const { wait } = await open(exit, 'carla@example.com', async ({ store }) => {
    store.dispatch({ type: DELETE_SINGLE, payload: { id: walk } });
    store.dispatch(deleteMultipleByRoutineId(walk));
  });
  await wait(1000);
  screen.getByText('The emergency exit is blocked by a pallet');
  press('Options');
  screen.getByText('Edit');
});

test('one that a colleague has just raised opens while own changes of the round wait', async () => {
  const raised = seedId('finding', 99);
  const { finding, wait } = await open(raised, undefined, async ({ state, world }) => {
    world.rule = ({ request }) => (request.startsWith('PATCH') ? 'silence' : undefined);
    updateRoutine(routineById(state(), walk)!, { notes: 'Slippery' });
    const { findings } = world.db;
    findings.add({ ...findings.get(exit), id: raised, situation: 'Oil on the floor' });
  });
  screen.getByText('Oil on the floor');
  updateFinding(finding()!, { situation: 'Oil everywhere' });
  await wait();
  screen.getByText('Oil everywhere');
});

test('one deleted by somebody else says so', async () => {
  const { run, world } = await open();
  world.db.findings.remove(exit);
  await run(fetchFinding(exit), 1000);
  screen.getByText('This finding has been updated');
});

test('who goes on with a half-changed finding sees what a colleague has changed since', async () => {
  const { onServer, run, wait } = await open();
  const edit = async () => {
    act(() => NavigationService.navigate({ routeName: 'EditFinding' }));
    await wait(400);
  };
  await edit();
  write('Finding name', 'The exit is blocked again');
  press('Assignees');
  await wait(400);
  fireEvent.press(screen.getAllByText('Kira Kern').at(-1)!);
  press('Apply');
  act(() => NavigationService.navigate({ routeName: 'Main' }));
  const [anna, carla, kira] = seedIds('account', 1, 3, 11);
  const theirs = { dueDate: '2027-05-05T00:00:00.000Z', assignees: [anna, carla] };
  Object.assign(onServer(), { situation: 'The exit is free', ...theirs });
  await run(fetchFinding(exit));
  await edit();
  const both = 'The exit is free\nThe exit is blocked again';
  expect(screen.getByLabelText('Finding name').props.value).toBe(both);
  write('Finding name', `${both}!`);
  press('Save');
  await wait(60_000);
  expect(onServer()).toMatchObject({ situation: `${both}!`, dueDate: theirs.dueDate });
  expect([...onServer().assignees].sort()).toEqual([anna, carla, kira]);
});
