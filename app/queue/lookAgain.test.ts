import * as findings from 'app/data/findings/actions';
import { findingById, findingsByRoutineId } from 'app/data/findings/selectors';
import * as quickActions from 'app/data/quickActions/actions';
import * as routines from 'app/data/routines/actions';
import { routineById } from 'app/data/routines/selectors';
import { improvementIdeaKind, quickActionKind } from 'app/data/teskKinds';
import * as ideas from 'app/data/tesks/actions';
import { documentsFolder, writeText } from 'app/platform/files';
import { onLifecycleChange } from 'app/platform/lifecycle';
import { deleteFinding, updateFinding, updateRoutine } from 'app/services/updateRoutine';
import { PURGE, REHYDRATE } from 'app/state/persistence/constants';
import { reconcilePersistedState } from 'app/state/persistence/reconcile';
import { setActiveFinding } from 'app/state/appState/actions';
import { logout } from 'app/state/session/actions';
import { valueAt, withValues } from 'app/utils/paths';
import type { Id } from 'app/utils/types';

import { ALDER, seedId } from '../../backend/seed/ids';
import { startSignedIn } from '../../tests/support/app';
import { initialState } from './reducer';
import { entityLocalId, hasPendingJobs } from './selectors';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));
jest.mock('app/platform/lifecycle', () => ({
  ...jest.requireActual('app/platform/lifecycle'),
  onLifecycleChange: jest.fn(() => () => undefined),
}));

const HOUR = 3_600_000;
const id = seedId('routine', 1);

let app: Awaited<ReturnType<typeof startSignedIn>>;
beforeEach(async () => {
  jest.mocked(onLifecycleChange).mockClear();
  app = await startSignedIn();
  await app.run(routines.fetchSingle(id));
  app.sent();
});

const shown = () => routineById(app.state(), id)!;
const findingsThere = () => app.world.db.findings.all().filter((one) => one.routine === id);
const textsThere = () => findingsThere().map(({ situation }) => situation);
const requests = () => app.sent().map(({ request }) => request.replace(/[\da-f]{24}/g, '…'));

/** What Ben does on his own device. */
function ben(method: string, path: string, body?: object) {
  app.world.db.sessions.set('ben', seedId('account', 2));
  return app.world.ask(method, `/organizations/${ALDER}/${path}`, 'ben', body);
}

/** Ben saves the round as he has it at this moment; it arrives when the result is called. */
function benSaves(changes: object = {}) {
  const { notes, status, media, siteAttributes, checklistResponse } = app.world.db.routines.get(id);
  const held = findingsThere().map(({ situation, dueDate, assignees, media, ...own }) => ({
    id: own.id,
    ...{ situation, dueDate, assignees, media },
  }));
  const round = { notes, status, media, siteAttributes, checklistResponse, findings: held };
  return () => ben('PATCH', `routines/${id}`, { ...round, ...changes });
}

async function raise(situation: string, name?: string) {
  const media = name ? [documentsFolder + name] : [];
  for (const path of media) await writeText(path, path);
  const own = { dueDate: null, assignees: [], media: media as never, teskType: 'QuickAction' };
  app.store.dispatch(
    findings.create({ id: `local-${situation}`, routine: id, situation, ...own } as never),
  );
  await app.world.pass(6_000);
  expect(textsThere()).toContain(situation);
}

test('a finding that a crossing save has taken away is there again, with its photo, and stays open', async () => {
  const save = benSaves({ notes: 'His' });
  await raise('Mine', 'mine.jpg');
  const [opened] = findingsByRoutineId(app.state(), id).slice(-1);
  app.store.dispatch(setActiveFinding(opened!.id));
  const key = entityLocalId(app.state(), opened!.id);
  await save();
  expect(textsThere()).not.toContain('Mine');

  // The screens ask for fresh copies, and an editor goes on with the finding as it was.
  const seen: (string | undefined)[] = [];
  const stop = app.store.subscribe(() => {
    const { activeFindingId } = app.state().appState;
    seen.push(findingById(app.state(), activeFindingId)?.situation);
    expect(entityLocalId(app.state(), activeFindingId)).toBe(key);
  });
  await app.run(findings.fetchSingle(opened!.id));
  updateFinding(opened!, { dueDate: '2031-01-01T00:00:00.000Z' });
  const faults = ['lostAnswer' as const];
  app.world.rule = ({ request }) => (request === 'POST {o}/findings' ? faults.shift() : undefined);
  await app.world.pass(200_000);
  updateFinding(opened!, { situation: 'Put better' });
  await app.world.pass(30_000);
  stop();
  expect(new Set(seen)).toEqual(new Set(['Mine', 'Put better']));
  const [again, ...others] = findingsThere().slice(4);
  expect(others).toEqual([]);
  expect(again).toMatchObject({ situation: 'Put better', dueDate: '2031-01-01T00:00:00.000Z' });
  expect(again!.media.map((one) => app.world.db.media.get(one).originalFileName)).toEqual([
    'mine.jpg',
  ]);
  expect(faults).toEqual([]);
  expect(app.sent().filter(({ file }) => file)).toHaveLength(1);
  expect(app.state().appState.activeFindingId).toBe(again!.id);
});

test('a copy that was asked for right after a finding came and took long says nothing of later saves', async () => {
  const save = benSaves();
  await raise('Mine');
  app.world.faults.push({ late: 14_000 }, { status: 503 });
  await app.run(routines.fetchSingle(id), 1_000);
  await save();
  expect(textsThere()).not.toContain('Mine');
  await app.world.pass(40_000);
  expect(textsThere()).toContain('Mine');
});

test('what a colleague does right after a save shows once the round was looked at again', async () => {
  updateRoutine(shown(), { notes: 'Oil' });
  await app.world.pass(6_000);
  await benSaves({ status: 'completed' })();
  expect(shown().status).not.toBe('completed');
  await app.world.pass(20_000);
  expect(shown()).toMatchObject({ notes: 'Oil', status: 'completed' });
});

test('a date stays that she has changed twice, also where a crossing save brings back her first one', async () => {
  const [one] = findingsThere();
  const setDate = async (dueDate: string) => {
    updateFinding(findingById(app.state(), one!.id)!, { dueDate });
    await app.world.pass(6_000);
  };
  const saveOfBefore = benSaves();
  await setDate('2031-01-01T00:00:00.000Z');
  const saveOfFirst = benSaves();
  await saveOfBefore();
  await setDate('2031-02-02T00:00:00.000Z');
  await saveOfFirst();
  await app.world.pass(40_000);
  expect(findingsThere()[0]!.dueDate).toBe('2031-02-02T00:00:00.000Z');
});

test('edits, notes and photos that a crossing save has taken away are there again, a newer value stays', async () => {
  const [first, second] = [seedId('finding', 1), seedId('finding', 2)];
  const save = benSaves();
  const finding = (one: Id) => findingById(app.state(), one)!;
  await writeText(`${documentsFolder}mine.jpg`, 'mine');
  updateRoutine(shown(), {
    notes: 'Oil',
    status: 'completed',
    media: [`${documentsFolder}mine.jpg`] as never,
  });
  updateFinding(finding(first), { dueDate: '2031-01-01T00:00:00.000Z' });
  updateFinding(finding(second), { situation: 'Put better' });
  await app.world.pass(8_000);
  expect(app.world.db.routines.get(id).notes).toBe('Oil');
  await save();
  await ben('PATCH', `findings/${second}`, { situation: 'Put best' });
  await app.world.pass(30_000);
  expect(app.world.db.routines.get(id)).toMatchObject({
    notes: 'Oil',
    status: 'completed',
    media: [expect.any(String)],
  });
  expect(findingsThere().slice(0, 2)).toMatchObject([
    { dueDate: '2031-01-01T00:00:00.000Z' },
    { situation: 'Put best' },
  ]);
  expect(app.state().queue.sent).toEqual({});
});

test.each([
  ['a quick action', quickActionKind, 'beforePhase.media'],
  ['an idea', improvementIdeaKind, 'cycle.relatePhotos'],
])(
  'a photo and a line in the notes of %s are there again after a crossing save',
  async (_, kind, path) => {
    const isIdea = kind === improvementIdeaKind;
    const item = seedId(isIdea ? 'idea' : 'quickAction', 2);
    await app.run(kind.fetchSingle(item));
    const there = () => (isIdea ? app.world.db.ideas : app.world.db.quickActions).get(item);
    const photos = () => valueAt(there(), path) as Id[];
    const before = { notes: 'His', ...withValues({}, { [path]: photos() }) };
    await writeText(`${documentsFolder}mine.jpg`, 'mine');
    const changes = {
      notes: 'Oil',
      ...withValues({}, { [path]: [`${documentsFolder}mine.jpg`] }),
    } as never;
    app.store.dispatch(kind.setActive(item));
    app.store.dispatch(isIdea ? ideas.update(item, changes) : quickActions.updateSingle(changes));
    await app.world.pass(6_000);
    const [mine] = photos();
    await ben(isIdea ? 'PUT' : 'PATCH', `${kind.path}/${item}`, before);
    expect(photos()).not.toContain(mine);
    await app.world.pass(40_000);
    expect(photos()).toContain(mine);
    expect(there().notes.split('\n').sort()).toEqual(['His', 'Oil']);
    expect(app.state().queue.sent).toEqual({});
  },
);

test('an answer into which a colleague has put his line again is not doubled', async () => {
  const { checklist } = app.world.db.routines.get(id);
  const { items } = app.world.db.checklists.get(checklist!);
  const answered = (response: string) =>
    items.map((one) => ({ ...one, response: one.id === 'item-2' ? response : null }));
  const { id: sheet } = (await ben('POST', `checklists/${checklist}/responses`, {
    items: answered('A box'),
  })) as { id: Id };
  await ben('PATCH', `routines/${id}`, { checklistResponse: sheet });
  await app.run(routines.fetchSingle(id));
  const hers = { id: sheet, items: answered('Two boxes') };
  updateRoutine(shown(), { checklistResponse: hers });
  await app.world.pass(6_000);
  const there = () => app.world.db.checklistResponses.get(sheet).items[1]!.response;
  expect(there()).toBe('Two boxes');
  await ben('PATCH', `checklists/${checklist}/responses/${sheet}`, {
    items: answered('Two boxes\nA box'),
  });
  await app.world.pass(60_000);
  expect(there()).toBe('Two boxes');
});

test('a line that has arrived without an answer is there once, and not the one that it has replaced', async () => {
  updateRoutine(shown(), { notes: 'Oil' });
  await app.world.pass(6_000);
  updateRoutine(shown(), { notes: 'Oil below press 4' });
  const faults = ['lostAnswer' as const];
  app.world.rule = ({ request }) => (request.startsWith('PATCH') ? faults.shift() : undefined);
  await app.world.pass(10_000);
  const there = () => app.world.db.routines.get(id).notes;
  expect(there()).toBe('Oil below press 4');
  await benSaves({ notes: 'Oil below press 4\nHis' })();
  await app.world.pass(200_000);
  expect(there()).toBe('Oil below press 4\nHis');
});

test('a photo that was taken away again at once stays away', async () => {
  const photo = `${documentsFolder}mine.jpg`;
  await writeText(photo, 'mine');
  updateRoutine(shown(), { media: [photo] as never });
  await app.world.pass(6_000);
  const there = () => app.world.db.routines.get(id).media;
  expect(there()).toHaveLength(1);
  updateRoutine(shown(), { media: [] });
  await app.world.pass(6_000);
  updateRoutine(shown(), { notes: 'Oil' });
  await app.world.pass(60_000);
  expect(there()).toEqual([]);
});

test('what was removed on purpose stays removed', async () => {
  const save = benSaves();
  await raise('Mine');
  await raise('Another');
  await save();
  deleteFinding(findingsByRoutineId(app.state(), id).find((one) => one.situation === 'Mine')!);
  await app.world.pass(40_000);
  expect(textsThere().slice(4)).toEqual(['Another']);

  await benSaves({ findings: findingsThere().slice(0, 4) })();
  await app.run(routines.fetchSingle(id), 40_000);
  expect(textsThere()).toHaveLength(4);
  expect(findingsByRoutineId(app.state(), id)).toHaveLength(4);
});

test('after a start the app still knows what it has to look for', async () => {
  const save = benSaves();
  await raise('Mine', 'mine.jpg');
  const saved = JSON.parse(JSON.stringify(app.state()));
  await app.run({ type: PURGE });
  await save();
  const payload = reconcilePersistedState(saved, { queue: initialState });
  await app.run({ type: REHYDRATE, payload }, 40_000);
  expect(findingsThere().slice(4)).toMatchObject([
    { situation: 'Mine', media: [expect.any(String)] },
  ]);
  expect(app.sent().filter(({ file }) => file)).toHaveLength(1);
});

describe('whoever puts the phone away at once', () => {
  /** The system stops the timers of an app that nobody sees. */
  async function leave(time = 3 * HOUR) {
    for (const [tell] of jest.mocked(onLifecycleChange).mock.calls) tell('background');
    await app.world.pass(1_000);
    jest.setSystemTime(Date.now() + time);
  }

  test('loses nothing that was gone by then', async () => {
    const save = benSaves();
    await raise('Mine');
    await save();
    await leave();
    await app.world.pass(10_000);
    expect(textsThere()).toContain('Mine');
  });

  test('brings nothing back that a colleague has taken away hours later', async () => {
    await raise('Mine');
    await leave();
    await benSaves({ findings: findingsThere().slice(0, 4) })();
    await app.world.pass(60_000);
    expect(textsThere()).not.toContain('Mine');
    expect(app.state().queue.sent).toEqual({});
  });

  test.each([
    ['brings nothing back that a colleague corrects until she returns', 5 * 60_000, false],
    ['loses nothing to a crossing save, if she is back at once', 0, true],
  ])('%s', async (_, time, isBack) => {
    const save = benSaves();
    updateRoutine(shown(), { notes: 'Oil', status: 'completed' });
    await raise('Mine');
    await app.world.pass(3_000);
    await leave(time);
    await save();
    await app.world.pass(60_000);
    const { notes, status } = app.world.db.routines.get(id);
    expect([notes === 'Oil', textsThere().includes('Mine')]).toEqual([isBack, isBack]);
    expect(status).toBe('completed'); // nobody reopens a round on purpose
    expect(app.state().queue.sent).toEqual({});
  });

  test("still has the answers that lay on a sheet of her own, beside the colleague's", async () => {
    const { checklist } = app.world.db.routines.get(id);
    const { items } = app.world.db.checklists.get(checklist!);
    const answer = (item: string, response: string | number) => ({
      items: items.map((one) => ({ ...one, response: one.id === item ? response : null })),
    });
    updateRoutine(shown(), {
      status: 'completed',
      checklistResponse: { id: 'local-hers', ...answer('item-2', 'A ladder') },
    });
    await app.world.pass(6_000);
    const sheet = (await ben('POST', `checklists/${checklist}/responses`, answer('item-6', 3))) as {
      id: Id;
    };
    await leave();
    await ben('PATCH', `routines/${id}`, { checklistResponse: sheet.id });
    await app.world.pass(30_000);
    const there = app.world.db.checklistResponses.get(sheet.id).items;
    expect(there.flatMap(({ response }) => response ?? [])).toEqual(['A ladder', 3]);
  });
});

test('a round that nobody can look at any more holds up no other', async () => {
  const other = seedId('routine', 2);
  await app.run(routines.fetchSingle(other));
  updateRoutine(routineById(app.state(), other)!, { notes: 'Oil' });
  await app.world.pass(6_000);
  const save = benSaves();
  await raise('Mine');
  await save();
  let status = 500;
  app.world.rule = ({ request }) => (request.includes(other) ? { status } : undefined);
  await app.world.pass(40_000);
  expect(textsThere()).toContain('Mine');
  status = 403; // she has lost the right to see it
  await app.world.pass(60_000);
  expect(app.state().queue.sent).toEqual({});
});

test('whoever signs in next on the phone puts nothing back', async () => {
  const save = benSaves();
  await raise('Mine');
  await save();
  await app.run(logout(), 1_000);
  await app.signIn('carla@example.com');
  await app.world.pass(60_000);
  expect(textsThere()).not.toContain('Mine');
});

test('two who set the same back and forth come to an end', async () => {
  updateRoutine(shown(), { name: 'Mine' });
  let saves = 0;
  app.world.rule = ({ request }) => {
    if (request.startsWith('PATCH')) {
      saves += 1;
      setTimeout(() => (app.world.db.routines.get(id).name = '5S walk'), 1_000);
    }
    return undefined;
  };
  await app.world.pass(10 * 60_000);
  expect(saves).toBeLessThan(8);
  expect([hasPendingJobs(app.state()), app.state().queue.sent]).toEqual([false, {}]);
});

test('somebody alone pays with one request for all that is done in a row', async () => {
  for (const notes of ['Oil', 'Oil\nWater', 'Oil\nWater\nDust']) {
    updateRoutine(shown(), { notes });
    await app.world.pass(5_000);
  }
  await app.world.pass(60_000);
  expect(requests()).toEqual([
    ...['GET {o}/routines/…', 'PATCH {o}/routines/…'],
    ...['GET {o}/routines/…', 'PATCH {o}/routines/…'],
    ...['GET {o}/routines/…', 'PATCH {o}/routines/…'],
    'GET {o}/routines/…',
  ]);
});
