/*
 * Runs the app against a simulated back end and checks what is left on both sides when somebody
 * gives up work that was refused. `app.world.rule` decides for a request whether it meets a fault
 * or, with `undefined`, goes through; the tests swap it midway to change how the back end behaves.
 * Work is dispatched first and given time to be refused, because `giveUpSaga` returns at once for
 * an item without refused changes. After that the store in `app.state()` is compared with the
 * tables in `app.world.db`. The helpers share the variable `app` and read it when they are called.
 */
import { create as createFinding } from 'app/data/findings/actions';
import { findingsByRoutineId } from 'app/data/findings/selectors';
import * as quickActions from 'app/data/quickActions/actions';
import * as routines from 'app/data/routines/actions';
import { routineById } from 'app/data/routines/selectors';
import * as ideas from 'app/data/tesks/actions';
import { idsOf, type Given } from 'app/data/framework';
import type { Routine } from 'app/data/routines/types';
import { giveUp, reenqueueJob } from 'app/queue/actions';
import { entitySyncStatus, hasPendingJobs, isQueueEmpty } from 'app/queue/selectors';
import { showAlert } from 'app/platform/alert';
import { tellSyncError } from 'app/services/guards';
import { currentAccountId } from 'app/state/appState/selectors';
import { REHYDRATE } from 'app/state/persistence/constants';
import {
  setActiveFinding,
  setActiveImprovementIdea,
  setActiveQuickAction,
} from 'app/state/appState/actions';
import { logoutKeepingWork } from 'app/state/session/actions';
import type { AppAction } from 'app/state/store';

import { seedId } from '../../backend/seed/ids';
import { alerts, answerAlert, startSignedIn } from '../../tests/support/app';
import type { Fault, SentRequest } from '../../tests/support/world';

// `showAlert` has to be a mock, since a test below reads the message and the buttons from its last
// call.
jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

const [quickAction, idea, round] = [
  seedId('quickAction', 2),
  seedId('idea', 2),
  seedId('routine', 1),
];

/**
 * Assigned anew before each test. Code that runs while the file loads, such as the tables of
 * `test.each`, can therefore use it only inside functions.
 */
let app: Awaited<ReturnType<typeof startSignedIn>>;
beforeEach(async () => {
  app = await startSignedIn();
  await app.run(quickActions.fetchSingle(quickAction));
  await app.run(ideas.fetchSingle(idea));
  await app.run(routines.fetchSingle(round));
  app.store.dispatch(setActiveQuickAction(quickAction));
  app.store.dispatch(setActiveImprovementIdea(idea));
  // Reading still works while changes are refused: `giveUpSaga` fetches the back end's copy before
  // it drops anything, so a refused GET would end in an alert instead.
  app.world.rule = ({ request }) => (/^GET/.test(request) ? undefined : { status: 403 });
});

const shownRound = () => routineById(app.state(), round)!;
/**
 * The second argument is the round as it was before the changes. Both are read from the store at
 * the moment of the call.
 */
const walk = (changes: Given<Routine>) =>
  routines.update({ ...shownRound(), ...changes }, shownRound());
const finding = { situation: 'Oil', routine: round, media: [], assignees: [] };
const statusOf = (id: string) => entitySyncStatus(app.state(), id);

const due = '2031-01-01T00:00:00.000Z';

test.each<[string, string, AppAction, () => { notes?: string }]>([
  [
    'quick action',
    quickAction,
    quickActions.updateSingle({ notes: 'Mine', dueDate: due }),
    () => app.state().data.quickActions[quickAction]!,
  ],
  [
    'idea',
    idea,
    ideas.update(idea, { notes: 'Mine', dueDate: due }),
    () => app.state().data.tesks[idea]!,
  ],
])(
  'who gives up a refused change of a %s sees what the back end has, and colleagues’ changes arrive again',
  async (_, id, change, stored) => {
    const table = id === idea ? app.world.db.ideas : app.world.db.quickActions;
    const before = stored();
    await app.run(change, 8_000);
    table.get(id).notes = 'His';
    expect([statusOf(id), stored().notes]).toEqual(['error', 'Mine']);

    // Without a connection the fetch fails before `dropJob` is reached, so the change and its
    // error stay, and one alert tells of it.
    app.world.isOffline = true;
    await app.run(giveUp(id), 100);
    expect([statusOf(id), stored().notes, alerts().length]).toEqual(['error', 'Mine', 1]);

    app.world.isOffline = false;
    await app.run(giveUp(id), 100);
    expect([statusOf(id), hasPendingJobs(app.state())]).toEqual(['synced', false]);
    // Spreading `before` checks the due date too, which was changed along with the notes: it must
    // be back at its old value. Only `updatedAt` may differ.
    expect(stored()).toMatchObject({ ...before, notes: 'His', updatedAt: expect.anything() });
  },
);

test('of a round go the changes, but not the findings that were raised in it', async () => {
  const { findings } = shownRound();
  app.store.dispatch(createFinding({ id: 'local-own', ...finding }));
  // One new finding waits in its own job, the other travels inside this change. `slice(1)` also
  // takes the round's first finding out, which has to be back once the change is given up.
  await app.run(
    walk({
      notes: 'Mine',
      findings: [...shownRound().findings.slice(1), { id: 'local-within', ...finding }] as never,
    }),
    8_000,
  );
  expect(findingsByRoutineId(app.state(), round)).toHaveLength(findings.length + 2);
  await app.run(giveUp(round), 100);
  expect(shownRound()).toMatchObject({ notes: app.world.db.routines.get(round).notes });
  const left = idsOf(shownRound().findings);
  // The copy from the back end comes first, then the two findings that it lacks.
  expect(left).toEqual([...idsOf(findings), 'local-own', 'local-within']);
  expect(idsOf(findingsByRoutineId(app.state(), round)).sort()).toEqual([...left].sort());
  // `local-own` keeps the refusal that its own job met. `local-within` went down with the round's
  // change and has only just been given a job by `showRoutine`, so it is still pending.
  expect([round, 'local-own', 'local-within'].map(statusOf)).toEqual([
    'synced',
    'error',
    'pending',
  ]);
  app.world.rule = () => undefined;
  await app.run(reenqueueJob('local-own'), 10_000);
  // Both must have arrived exactly once: with 3 findings at the start, 5 are expected, and a
  // finding sent twice would make 6.
  const there = app.world.db.findings.all().filter((one) => one.routine === round);
  expect(there).toHaveLength(findings.length + 2);
});

test.each([
  [
    'quick action',
    () => app.store.dispatch(quickActions.create({ name: 'Oil', images: [], challenge: null })),
  ],
  ['idea', () => app.store.dispatch(ideas.create({ name: 'Oil', images: [], challenge: null }))],
  [
    'round',
    () =>
      app.store.dispatch(routines.create({ routineDefinition: seedId('routineDefinition', 1) })),
  ],
  [
    'finding',
    () =>
      app.store.dispatch(createFinding({ id: 'local-new', ...finding })) &&
      app.store.dispatch(setActiveFinding('local-new')),
  ],
])('a new %s that was refused is deleted here', async (_, capture) => {
  // Only ids are compared, over all the tables that a capture may touch, so an entry left behind
  // in `streamItems` would show as well.
  const tables = () => {
    const { quickActions, tesks, streamItems, routines, findings } = app.state().data;
    return [quickActions, tesks, streamItems, routines, findings].map((table) =>
      Object.keys(table),
    );
  };
  const before = tables();
  capture();
  await app.world.pass(8_000);
  const [job] = Object.values(app.state().queue.jobs);
  expect(statusOf(job!.id)).toBe('error');
  expect(tables()).not.toEqual(before);
  app.world.rule = () => undefined;
  // Called for its effect alone: it takes away the requests so far, the refused creation among
  // them, so that the last check sees just what giving up sends.
  app.sent();
  await app.run(giveUp(job!.id), 10_000);
  expect(tables()).toEqual(before);
  expect(hasPendingJobs(app.state())).toBe(false);
  expect(app.sent().filter(({ request }) => !/^GET/.test(request))).toEqual([]);
});

/**
 * Later tests pick from this by index, 0 for the quick action and 2 for the round, so the order
 * matters.
 */
const captures: [string, AppAction][] = [
  ['quick action', quickActions.create({ name: 'Oil', images: [], challenge: null })],
  ['idea', ideas.create({ name: 'Oil', images: [], challenge: null })],
  ['round', routines.create({ routineDefinition: seedId('routineDefinition', 1) })],
];
const isCreation = ({ request }: SentRequest) => request.startsWith('POST {o}/');
const stuckId = () => Object.values(app.state().queue.jobs).find(({ error }) => error)!.id;
const countThere = () => {
  const { quickActions: actions, ideas: all, routines: rounds } = app.world.db;
  return [actions, all, rounds].reduce((sum, table) => sum + table.all().length, 0);
};

test('what the app goes on sending by itself can’t be thrown away', async () => {
  app.world.rule = (sent) => (isCreation(sent) ? { status: 503 } : undefined);
  const before = countThere();
  for (const [, capture] of captures) await app.run(capture, 6_000);
  const id = stuckId();
  tellSyncError(id);
  const [, message, buttons] = jest.mocked(showAlert).mock.lastCall!;
  expect(message).toMatch(/The app keeps trying by itself\.$/);
  expect(buttons!.map(({ text }) => text)).toEqual(['Cancel', 'Retry']);
  // No button offers this, but the saga must hold out by itself: a job that is still being retried
  // counts as not refused, and nothing is dropped.
  await app.run(giveUp(id));
  app.world.rule = () => undefined;
  await app.world.pass(60_000);
  // Three captures, three new items: a lost one would give 2, a repeated one 4.
  expect([countThere(), hasPendingJobs(app.state())]).toEqual([before + 3, false]);
});

/** From now on the back end refuses everything, and the answer to the first creation gets lost. */
async function captureAndDelete(capture: AppAction, fault: Fault) {
  // The rule replaces itself at the first creation: that request meets `fault`, and whatever
  // follows, retries and reads included, gets 403.
  app.world.rule = (sent) => {
    if (!isCreation(sent)) return undefined;
    app.world.rule = () => ({ status: 403 });
    return fault;
  };
  await app.run(capture, 30_000);
  tellSyncError(stuckId());
  // The first answer only opens a second question, and the deletion starts when that is answered
  // too.
  answerAlert('Delete');
  expect(alerts().at(-1)).toMatch(/^Delete .*\?: /);
  answerAlert('Delete');
  await app.world.pass(10_000);
  expect(hasPendingJobs(app.state())).toBe(false);
}

test.each(captures)(
  'a refused %s that has arrived in truth is deleted there too, however long that takes',
  async (_, capture) => {
    const before = countThere();
    await captureAndDelete(capture, 'brokenOff');
    // The item did reach the back end although its answer broke off, and it is still there because
    // the deletion is refused as well.
    expect(countThere()).toBe(before + 1);
    startAgain();
    await app.world.pass(10 * 60_000);
    let tries = 0;
    // Only the first DELETE fails, as `tries` is counted up for no other request. The app has to
    // try once more by itself.
    app.world.rule = ({ request }) =>
      request.startsWith('DELETE') && ++tries === 1 ? { status: 503 } : undefined;
    await app.run(logoutKeepingWork()); // her session has expired
    await app.signIn('anna@example.com');
    await app.loadItems(); // lists bring it back until it is deleted there
    await app.world.pass(60_000);
    // The deletion has to outlast the restart, ten minutes of refusals, a failed try and a new
    // sign-in, all without an alert.
    expect([countThere(), alerts()]).toEqual([before, []]);
    expect(JSON.stringify(app.state().data)).not.toContain('"Oil"');
  },
);

test('the round that she walks with her tablet stays when she deletes the refused one on her phone', async () => {
  const rounds = app.world.db.routines;
  const before = rounds.all();
  await captureAndDelete(captures[2]![1], 'brokenOff');
  const walked = rounds.all().find((one) => !before.includes(one))!;
  // Borrowed answers make the round look walked on another device, so it is no longer as the phone
  // created it.
  walked.checklistResponse = rounds.get(seedId('routine', 2)).checklistResponse;
  app.world.rule = () => undefined;
  await app.world.pass(10 * 60_000);
  expect(rounds.all()).toContain(walked);
  // `hasPendingJobs` was false already in `captureAndDelete`. This also makes sure that no
  // deletion goes on waiting for a round that is to stay.
  expect(isQueueEmpty(app.state())).toBe(true);
});

/** Her computer makes an item of the same name. */
async function enterElsewhere() {
  const { db, ask } = app.world;
  // A Map keeps the order of insertion, so the last key belongs to the newest session.
  const token = [...db.sessions.keys()].at(-1)!;
  const { organization } = db.accounts.get(currentAccountId(app.state())!);
  // This goes past `app.world.rule`: one test calls it while everything is refused, and still
  // finds the item afterwards.
  await ask('POST', `/organizations/${organization}/quick-actions`, token, { name: 'Oil' });
}
const oilThere = () => app.world.db.quickActions.all().filter(({ name }) => name === 'Oil');
const startAgain = () => {
  // The trip through JSON leaves only what could be saved, as plain copies that share nothing with
  // the running store.
  const kept = JSON.parse(JSON.stringify(app.state()));
  app.store.dispatch({ type: REHYDRATE, payload: { ...kept, queue: { ...kept.queue } } });
};

test('what she has made of the same name since, with another device, stays', async () => {
  // Answered with 503, the creation never arrives, unlike with `brokenOff`. The only item of that
  // name is then the one made elsewhere, and the pending deletion must not take it for its own.
  await captureAndDelete(captures[0]![1], { status: 503 });
  await app.world.pass(3 * 60_000);
  await enterElsewhere();
  app.world.rule = () => undefined;
  await app.world.pass(60_000);
  expect(oilThere()).toHaveLength(1);
});

test('what she enters elsewhere because the phone’s was refused stays when she deletes that', async () => {
  await app.run(captures[0]![1], 8_000);
  app.world.rule = () => undefined;
  // Entered after the refusal but before giving up, so at that moment an item of the same name
  // exists that the phone didn't create.
  await enterElsewhere();
  startAgain();
  await app.run(giveUp(stuckId()), 60_000);
  expect([oilThere().length, hasPendingJobs(app.state())]).toEqual([1, false]);
});

test('a change that goes out again meanwhile is not given up', async () => {
  const isChange = ({ request }: SentRequest) => request.startsWith('PATCH');
  app.world.rule = (sent) => (isChange(sent) ? { status: 500 } : undefined);
  await app.run(quickActions.updateSingle({ notes: 'Mine' }), 8_000);
  app.world.rule = (sent) => (isChange(sent) ? { slow: 3_000 } : undefined);
  // Waits in small steps until the app's own retry is on its way, so that giving up falls into the
  // 3 seconds before its answer.
  while (![...app.world.underWay].some(isChange)) await app.world.pass(100);
  await app.run(giveUp(quickAction), 10_000);
  const [shown, there] = [app.state().data.quickActions, app.world.db.quickActions.all()];
  // Compared with the back end rather than with a fixed text: what counts is that both sides agree
  // once the slow answer is in.
  expect(shown[quickAction]!.notes).toBe(there.find(({ id }) => id === quickAction)!.notes);
});
