/*
 * Drives a signed-in app against a simulated back end and clock, and checks what the queue's
 * worker sends, how often, and in what state it leaves the jobs. Actions dispatched to the store
 * become jobs; `app.world.pass` lets the time go by in which the worker picks them up, and the
 * tests then compare the back end's records with the queue's selectors. Trouble comes from
 * `faults`, used up in order by the requests, or from `rule`, asked anew for a request. The times
 * follow the worker's constants: a tick after 5 s, a turn of 55 s, a pause of 0.5 s after a task,
 * a check for hanging jobs each 60 s.
 */
import { delay } from 'redux-saga/effects';

import { update as updateRoutine } from 'app/data/routines/actions';
import { create, deleteSingle, fetchSingle, updateSingle } from 'app/data/quickActions/actions';
import { activeQuickAction } from 'app/data/quickActions/selectors';
import { create as createIdea, update as updateIdea } from 'app/data/tesks/actions';
import { documentsFolder, writeText } from 'app/platform/files';
import { createImprovementIdeaComment } from 'app/sagas/comments';
import { setActiveImprovementIdea, setActiveQuickAction } from 'app/state/appState/actions';
import { PURGE, REHYDRATE } from 'app/state/persistence/constants';
import { reconcilePersistedState } from 'app/state/persistence/reconcile';
import { setCurrent } from 'app/state/session/actions';

import { ALDER, seedId, seedIds } from '../../backend/seed/ids';
import { alerts, startSignedIn } from '../../tests/support/app';
import type { Fault } from '../../tests/support/world';
import { createTask, reenqueueJob, setCurrentJob } from './actions';
import * as handlers from './handlers';
import { initialState } from './reducer';
import { entityRemoteId, entitySyncStatus, hasPendingJobs, jobError } from './selectors';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

/**
 * Has to match the default text of the worker's `timeoutError` letter for letter, so the two can
 * only change together.
 */
const TOO_LONG = 'It tooked so long to upload your changes. Please try again.';

let app: Awaited<ReturnType<typeof startSignedIn>>;
beforeEach(async () => (app = await startSignedIn()));

const requests = () => app.sent().map(({ request }) => request);
/**
 * Counts on the back end, not in the store: 2 means that a capture was sent twice, 0 that it was
 * lost.
 */
const made = (name: string) =>
  app.world.db.quickActions.all().filter((item) => item.name === name).length;

/**
 * Isn't set back between tests, so that two captures don't share a file name.
 */
let photos = 0;

/** Captures a quick action with a photo: asks for the organisation, uploads, creates. */
function capture(name: string, ...faults: Fault[]) {
  const photo = `${documentsFolder}${++photos}.jpg`;
  void writeText(photo, name);
  // One fault meets one request, in the order of sending. `{ late: 0 }` changes nothing that the
  // tests look at and only fills a place, so that the next fault hits the request after it.
  app.world.faults.push(...faults);
  app.store.dispatch(create({ name, images: [photo], challenge: null }));
  // Read before anything is sent, this is the local id, which is also the id of the job. Once the
  // creation is answered the active id is another one, so tests keep this value.
  return app.state().appState.activeQuickActionId;
}

test('the time limit never cuts a creation, whose answer keeps it from being made twice', async () => {
  // The three requests take 20 + 25 + 28 = 73 s. Begun at the first tick, they end at about 78 s,
  // well after the limit has run out at 60 s.
  const id = capture('Slow', { late: 20_000 }, { slow: 25_000 }, { late: 28_000 });
  await app.world.pass(62_000);
  // At 62 s the item exists but its answer is still on the way. `runInTime` sees a creation under
  // way and waits for another round instead of cancelling. A cut here would show as an error in
  // place of 'syncing'.
  expect([made('Slow'), entitySyncStatus(app.state(), id)]).toEqual([1, 'syncing']);
  await app.run(updateSingle({ beforePhase: { situation: 'Waits' } }), 20_000);
  expect([made('Slow'), entitySyncStatus(app.state(), id)]).toEqual([1, 'synced']);
});

test('after the time limit nothing is sent again beside a change that may still arrive', async () => {
  capture('Slow');
  await app.world.pass(10_000);
  const photo = `${documentsFolder}later.jpg`;
  await writeText(photo, 'later');
  const late = { late: 25_000 };
  // The delays add up to 75 s, more than the 55 s of a turn, so this job is cut short while a
  // request may still arrive.
  app.world.faults.push(late, { late: 0 }, late, { late: 0 }, { slow: 25_000 });
  const besides: string[] = [];
  // Runs as a request goes out and notes which others are still on their way. Returning undefined
  // lets the request through as usual, and an empty list at the end proves that no two overlapped.
  app.world.rule = () => {
    besides.push(...[...app.world.underWay].map(({ request }) => request));
    return undefined;
  };
  await app.run(updateSingle({ beforePhase: { media: [photo] } }), 100_000);
  expect([besides, hasPendingJobs(app.state())]).toEqual([[], false]);
});

test('what somebody sends without the queue holds up no job that was cut short', async () => {
  capture('Slow');
  await app.world.pass(10_000);
  const photo = `${documentsFolder}later.jpg`;
  await writeText(photo, 'later');
  const late = { late: 25_000 };
  app.world.faults.push(late, { late: 0 }, late, { late: 0 }, { slow: 25_000 });
  // 65 s lie just beyond the tick and the limit (5 + 55), so the job has been cut when the
  // comments begin.
  await app.run(updateSingle({ beforePhase: { media: [photo] } }), 65_000);
  app.store.dispatch(setActiveImprovementIdea(seedId('idea', 14)));
  // A comment starts every 20 s and takes 29 s to be answered, so during the loop at least one is
  // under way. If `cutJob` were cleared only at a moment without any request, the job would wait
  // as long as somebody keeps writing.
  app.world.rule = ({ request }) => (request.includes('/comments') ? { late: 29_000 } : undefined);
  for (let i = 0; i < 5; i++) {
    app.store.dispatch(createImprovementIdeaComment({ content: `${i}`, accounts: [] }));
    await app.world.pass(20_000);
  }
  expect(hasPendingJobs(app.state())).toBe(false);
  await app.world.pass(60_000); // the next test is not to wait for her words
});

test('a job that hangs makes room for the next one, and has another turn after it', async () => {
  const hanging = capture('Hangs');
  await app.world.pass(8_000);
  // Has to come before the second capture, which becomes the active item and would get this edit
  // instead.
  app.store.dispatch(updateSingle({ notes: 'Waits' }));
  // The faults are pushed here, but the edit of the first item is ahead in the queue and runs into
  // the silence.
  const next = capture('Next', 'silence', 'silence');
  // The edit starts at about 11 s, so its turn ends at about 66 s: at 63 s there is no error yet,
  // at 68 s there is.
  await app.world.pass(55_000);
  expect(jobError(app.state(), hanging)).toBeNull();
  await app.world.pass(5_000);
  expect(jobError(app.state(), hanging)).toBe(TOO_LONG);
  await app.world.pass(10_000);
  expect(entitySyncStatus(app.state(), hanging)).toBe('synced');
  expect(entitySyncStatus(app.state(), next)).toBe('synced');
});

test('a job that nothing runs any more is found out within two minutes', async () => {
  app.world.isOffline = true;
  const stuck = capture('Stuck');
  capture('Next');
  // Makes the job current without any saga that runs it. `jobsNextTick` returns as long as a job
  // is current, so the other capture is stuck as well.
  app.store.dispatch(setCurrentJob(stuck));
  app.world.isOffline = false;
  await app.world.pass(59_000);
  expect(made('Next')).toBe(0);
  // `checkHangedJobs` has to meet the same current job at two checks in a row, at 60 s and 120 s.
  // The 125 s that have passed by now leave one more tick for sending both.
  await app.world.pass(66_000);
  expect([made('Stuck'), made('Next')]).toEqual([1, 1]);
  expect(entitySyncStatus(app.state(), stuck)).toBe('synced');
});

test('what is left of a job when its owner is gone is not done under another name', async () => {
  const goOn = jest.fn();
  // Stands in for one handler that is halfway through its work when the session ends.
  jest.spyOn(handlers, 'getJobTaskHandler').mockReturnValueOnce(function* () {
    yield delay(1_000);
    goOn();
  });
  // The handler starts at 5 s and would go on at 6 s. The purge at 5.5 s wins the race in
  // `mainWorker`, which cancels the run together with the job forked in it.
  await app.run(createTask({ id: 'a', entity: 'routine', op: 'update', data: {} }), 5_500);
  await app.run({ type: PURGE }, 5_000);
  expect(goOn).not.toHaveBeenCalled();
});

test('a refusal is told with the id of its log entry; what was sent before it stays sent', async () => {
  // Organisation, upload and creation succeed; the fourth request, which belongs to the edit, is
  // refused. The creation goes alone, so it has left the queue by then and a retry would send just
  // the edit.
  const id = capture('Refused', { late: 0 }, { late: 0 }, { late: 0 }, { status: 400 });
  app.store.dispatch(updateSingle({ notes: 'First' }));
  await app.world.pass(8_000);
  expect(jobError(app.state(), id)).toBe('Refused \n\nLog id: log-1');
  expect(app.state().queue.jobs[id]!.tasks.map(({ op }) => op)).toEqual(['update']);
  expect(made('Refused')).toBe(1);
});

test('a refused photo tells what the server said', async () => {
  // The second request is the upload, so the refusal comes before any creation is tried.
  const id = capture('Photo', { late: 0 }, { status: 413 });
  await app.world.pass(8_000);
  expect(jobError(app.state(), id)).toBe('Refused \n\nLog id: log-1');
});

test('a change that nobody can send says so', async () => {
  // `send` throws `Unsendable` before any request, and `close` makes that the job's error at once,
  // without another try.
  await app.run(createTask({ id: 'f', entity: 'finding', op: 'update', data: {} }), 5_000);
  expect(jobError(app.state(), 'f')).toBe(
    'No handler was found for the "update" operation of the "finding" entity.',
  );
});

test.each([
  ['a connection', () => (app.world.isOffline = true), () => (app.world.isOffline = false)],
  [
    'a session',
    () => app.store.dispatch(setCurrent('')),
    (token: string) => app.store.dispatch(setCurrent(token)),
  ],
])('without %s the work waits', async (_, lose, regain) => {
  // Taken before `lose`, which in the second case empties the session; `regain` needs it to put
  // the same one back.
  const token = app.state().session.current;
  const id = capture('Waits');
  lose();
  await app.world.pass(60_000);
  expect(requests()).toEqual([]);
  // Not 'error': without a connection or session the run ends before a job is begun, so nobody has
  // to press Retry.
  expect(entitySyncStatus(app.state(), id)).toBe('pending');
  regain(token);
  await app.world.pass(6_000);
  expect(made('Waits')).toBe(1);
  // The answer has replaced the local id by that of the back end.
  expect(app.state().appState.activeQuickActionId).not.toBe(id);
});

describe('a hard day', () => {
  // Jobs that are done keep their entry in `queue.jobs`, which is why 'synced' can be read here.
  const statuses = () =>
    Object.keys(app.state().queue.jobs).map((id) => entitySyncStatus(app.state(), id));
  const captureMany = (count: number) => {
    for (let i = 1; i <= count; i++) {
      app.store.dispatch(create({ name: `Item ${i}`, images: [], challenge: null }));
    }
  };

  test('a refused session puts nothing into error, and the next one sends all', async () => {
    const token = app.state().session.current;
    captureMany(3);
    // Ends the session on the back end alone; the app still holds the token and learns of it from
    // a 401.
    app.world.db.sessions.delete(token);
    await app.world.pass(30_000);
    // One request in 30 s, although there are three jobs and several ticks: after the 401 the
    // worker remembers the token and sends nothing more under it.
    expect(requests()).toEqual(['POST {o}/quick-actions']);
    expect(statuses()).toEqual(['pending', 'pending', 'pending']);
    await app.signIn('anna@example.com');
    await app.world.pass(10_000);
    expect(statuses()).toEqual(['synced', 'synced', 'synced']);
  });

  test.each([{}, '<html>Welcome to our guest network</html>'])(
    'an answer that holds no record is none: %j',
    async (body) => {
      // The creation gets status 200 with a body that isn't a record. Taking it for a success
      // would drop the task without an id for the item.
      const id = capture('Strange', { late: 0 }, { late: 0 }, { status: 200, body });
      await app.world.pass(6_000);
      expect(entitySyncStatus(app.state(), id)).toBe('error');
      await app.world.pass(10_000);
      expect([made('Strange'), entitySyncStatus(app.state(), id)]).toEqual([1, 'synced']);
    },
  );

  test('a creation whose answer was lost is found again, with what a colleague did to it', async () => {
    const id = capture('Lost', { late: 0 }, { late: 0 }, 'brokenOff');
    await app.world.pass(6_000);
    const [item] = app.world.db.quickActions.all().filter(({ name }) => name === 'Lost');
    // Changed between the lost answer and the next try, so that the assertions can tell the back
    // end's record from the local one.
    item!.notes = 'Seen';
    await app.world.pass(6_000);
    expect(made('Lost')).toBe(1);
    expect(entityRemoteId(app.state(), id)).toBe(item!.id);
    expect(app.state().data.quickActions[item!.id]!.notes).toBe('Seen');
  });

  test('two captures alike are two items, although one was sent in vain', async () => {
    // Meets the first of two captures with equal content. The search for its lost answer must not
    // take the other capture's item for its own, or only one would be made.
    app.world.faults.push('silence');
    captureMany(1);
    captureMany(1);
    await app.world.pass(60_000);
    expect([made('Item 1'), new Set(statuses())]).toEqual([2, new Set(['synced'])]);
  });

  test('what nobody has sent yet is made, however like an older item, also after a new start', async () => {
    const token = app.state().session.current;
    const path = `/organizations/${ALDER}/quick-actions`;
    await app.world.ask('POST', path, token, { name: 'Item 1', beforePhase: { media: [] } });
    // Makes the item on the back end clearly older than the capture that looks just like it.
    await app.world.pass(70_000);
    app.world.isOffline = true;
    captureMany(1);
    // A round trip through JSON leaves what a stored state would hold. After REHYDRATE the worker
    // doubts whatever waits, and still has to make the item instead of adopting the older one.
    const saved = JSON.parse(JSON.stringify(app.state()));
    const payload = reconcilePersistedState(saved, { queue: initialState });
    app.store.dispatch({ type: REHYDRATE, payload });
    app.world.isOffline = false;
    await app.world.pass(10_000);
    expect(made('Item 1')).toBe(2);
  });

  test('what names no item is refused, and blocks nothing', async () => {
    const { queue } = app.state();
    const change = { entity: 'routine', op: 'update', data: {} } as const;
    app.store.dispatch(createTask({ ...change, id: undefined as unknown as string }));
    // Compared by identity: the reducer has to return the very same state, with no job under the
    // key "undefined".
    expect(app.state().queue).toBe(queue);
  });

  test.each([
    { status: 503 },
    { status: 403, body: '<html>This network is for guests</html>' },
    { status: 404, body: '404 page not found' },
  ])('a minute of trouble behind working pings asks nobody to press Retry: %j', async (trouble) => {
    app.world.rule = () => trouble;
    captureMany(20);
    await app.world.pass(60_000);
    const tries = requests().filter((one) => one !== 'GET /me');
    // A failed job ends the run, so a minute has room for about twelve tries, one per tick of 5 s.
    expect(tries.length).toBeLessThan(15);
    app.world.rule = () => undefined;
    // At most five runs in a row are left out, about half a minute. Once one job succeeds the
    // others follow in the same run, half a second apart, so twenty need some 10 s.
    await app.world.pass(60_000);
    expect(new Set(statuses())).toEqual(new Set(['synced']));
  });

  test('changes of an item that a colleague deleted go with it', async () => {
    const id = seedId('quickAction', 2);
    await app.run(fetchSingle(id));
    app.store.dispatch(setActiveQuickAction(id));
    app.store.dispatch(updateSingle({ notes: 'Too late' }));
    // Removed before the next tick, so the edit is the first to meet the 404. `send` then asks
    // `isGone` and forgets the item instead of keeping an error.
    app.world.db.quickActions.remove(id);
    await app.world.pass(6_000);
    expect(alerts()).toEqual([expect.stringMatching(/^Tesk deleted: .*Quick Action/)]);
    expect(app.state().data.quickActions[id]).toBeUndefined();
    expect(hasPendingJobs(app.state())).toBe(false);
  });

  test('an item that the person deletes while an edit of it is under way does not come back', async () => {
    captureMany(1);
    await app.world.pass(10_000);
    const id = app.state().appState.activeQuickActionId;
    app.world.faults.push({ late: 0 }, { late: 3_000 });
    // The creation ended at about 5.5 s and the worker counts 5 s from there, so the edit goes out
    // at about 10.5 s. At 11 s it is under way, and its late answer comes after the deletion.
    await app.run(updateSingle({ notes: 'Too late' }), 1_000);
    await app.run(deleteSingle(id), 10_000);
    expect(made('Item 1')).toBe(0);
    expect(app.state().data.quickActions[id]).toBeUndefined();
    expect(app.state().data.streamItems).toEqual({});
  });

  test('what the person wrote last is shown at every moment', async () => {
    captureMany(1);
    const shown: number[] = [];
    // Looks at each change of the store, so even a short fall back to an older text is caught.
    // Without an item the value is -1, which breaks the order too if it comes after a number.
    app.store.subscribe(() =>
      shown.push(Number(activeQuickAction(app.state())?.beforePhase.situation ?? -1)),
    );
    app.world.distance = 400;
    // Twenty edits, 700 ms apart, last 14 s and span several ticks, so answers to older edits come
    // in among newer ones.
    for (let words = 1; words <= 20; words++) {
      app.store.dispatch(updateSingle({ beforePhase: { situation: `${words}` } }));
      await app.world.pass(700);
    }
    await app.world.pass(10_000);
    expect(statuses()).toEqual(['synced']);
    // Needs the numeric comparison: by default `sort` compares as text and puts 10 before 2.
    expect(shown).toEqual([...shown].sort((a, b) => a - b));
    expect(shown.at(-1)).toBe(20);
  });

  test('edits that wait go out as one; one that is under way stays as it is, whatever Retry joins', async () => {
    captureMany(1);
    const id = app.state().appState.activeQuickActionId;
    for (const notes of ['a', 'b']) app.store.dispatch(updateSingle({ notes }));
    app.store.dispatch(updateSingle({ beforePhase: { situation: 'Wet' } }));
    // The creation and the first request of the edit pass; the one that then takes 3 s is under
    // way from about 5.5 s, when the next edits and the Retry come at 6 s.
    app.world.faults.push({ late: 0 }, { late: 0 }, { late: 3_000 });
    await app.world.pass(6_000);
    app.store.dispatch(updateSingle({ afterPhase: { solution: 'Dry' } }));
    app.store.dispatch(updateSingle({ notes: 'c' }));
    app.store.dispatch(reenqueueJob(id));
    await app.world.pass(10_000);
    // `slice(1)` drops the creation, and `?? []` the requests without a body. Of the notes 'a' and
    // 'b' only the later one is sent.
    expect(
      app
        .sent()
        .slice(1)
        .flatMap(({ body }) => body ?? []),
    ).toEqual([
      { notes: 'b', beforePhase: { situation: 'Wet' } },
      { notes: 'c', afterPhase: { solution: 'Dry' } },
    ]);
  });
});

test('an item whose name was refused goes out once the name is mended', async () => {
  app.world.rule = ({ request, body }) =>
    request.startsWith('POST') && Object(body).name === 'Bad' ? { status: 400 } : undefined;
  // The creation stays in the queue with its error, so the new name has to reach that waiting
  // creation: an edit sent after it would come too late.
  await app.run(create({ name: 'Bad', images: [], challenge: null }), 10_000);
  const id = app.state().appState.activeQuickActionId;
  await app.run(updateSingle({ name: 'Good' }), 10_000);
  expect([made('Good'), made('Bad'), entitySyncStatus(app.state(), id)]).toEqual([1, 0, 'synced']);
});

test('what was corrected while the back end refused it goes out without a retry', async () => {
  await app.run(create({ name: 'Oil', images: [], challenge: null }), 10_000);
  const write = (situation: string) => updateSingle({ beforePhase: { situation } });
  app.world.rule = ({ body }) =>
    Object(body).beforePhase?.situation === 'Bad' ? { status: 400 } : undefined;
  app.world.distance = 1_000;
  app.store.dispatch(write('Bad'));
  // Steps of 100 ms make sure that the second edit falls while the first is on its way.
  // `processNextPendingJob` then finds a task it hasn't sent, and `close` postpones the job
  // instead of leaving it in error.
  while (app.world.underWay.size === 0) await app.world.pass(100);
  await app.run(write('Good'), 15_000);
  expect(app.world.db.quickActions.all().at(-1)!.beforePhase.situation).toBe('Good');
  expect(hasPendingJobs(app.state())).toBe(false);
});

test('what a crash has left of a capture shows again, as it was edited', async () => {
  app.world.isOffline = true;
  await app.run(create({ name: 'Oil', images: [], challenge: null }));
  await app.run(updateSingle({ beforePhase: { situation: 'Wet' } }));
  // Keeps the queue but empties the tables, as the worker promises to manage with the queue alone.
  const { data, ...state } = JSON.parse(JSON.stringify(app.state()));
  const payload = { ...state, data: { ...data, quickActions: {}, streamItems: {} } };
  await app.run({ type: REHYDRATE, payload });
  expect(activeQuickAction(app.state())).toMatchObject({
    name: 'Oil',
    beforePhase: { situation: 'Wet' },
  });
  expect(Object.values(app.state().data.streamItems)).toMatchObject([{ name: 'Oil' }]);
});

test('a capture for a place that was deleted meanwhile goes out for another one', async () => {
  const [gone, other] = seedIds('site', 1, 2);
  app.world.isOffline = true;
  await app.run(create({ name: 'Leak', images: [], challenge: null }));
  await app.run(createIdea({ name: 'Lid', images: [], challenge: null }));
  const { activeQuickActionId, activeImprovementIdeaId } = app.state().appState;
  app.world.db.sites.remove(gone!);
  app.world.isOffline = false;
  await app.world.pass(10_000);
  // Still the local ids, as neither creation has succeeded.
  const both = [activeQuickActionId, activeImprovementIdeaId];
  expect(both.map((id) => entitySyncStatus(app.state(), id))).toEqual(['error', 'error']);

  // No Retry follows: the edit alone has to bring a refused job back into the queue.
  app.store.dispatch(updateSingle({ location: { site: other } }));
  app.store.dispatch(updateIdea(activeImprovementIdeaId, { site: other }));
  await app.world.pass(10_000);
  expect(hasPendingJobs(app.state())).toBe(false);
  const { quickActions, ideas } = app.world.db;
  expect(quickActions.all().at(-1)).toMatchObject({ name: 'Leak', location: { site: other } });
  expect(ideas.all().at(-1)).toMatchObject({ name: 'Lid', site: other, siteAttributes: [] });
});

test('a line that loses every second answer holds nothing up for long', async () => {
  app.world.isOffline = true;
  for (let i = 1; i <= 10; i++) {
    capture(`No. ${i}`);
    const shown = activeQuickAction(app.state())!;
    // The first path is the file that `capture` has just written, found through the counter; only
    // the second is new, so each item should end with two photos.
    const media = [`${documentsFolder}${photos}.jpg`, `${documentsFolder}after ${i}.jpg`] as never;
    await writeText(media[1], 'after');
    const team = { coach: '', collaborators: [seedId('account', 14)] };
    app.store.dispatch(updateSingle({ beforePhase: { media }, team }, shown));
  }
  const round = seedId('routine', 1);
  const { checklist } = app.world.db.routines.get(round);
  const [question] = app.world.db.checklists.get(checklist!).items;
  const checklistResponse = { id: 'local-answers', items: [{ ...question, response: 'Yes' }] };
  await app.run(updateRoutine({ id: round, notes: 'Seen', checklist, checklistResponse }));
  let count = 0;
  // Counts all requests together: the 2nd, 4th, 6th and so on lose their answer, whichever job
  // they belong to.
  app.world.rule = () => (++count % 2 === 0 ? 'brokenOff' : undefined);
  app.world.isOffline = false;
  await app.world.pass(120_000);
  expect(hasPendingJobs(app.state())).toBe(false);
  const made = app.world.db.quickActions.all().filter(({ name }) => name.startsWith('No. '));
  // Checks two things at once: ten entries mean that no capture was lost or doubled, and a 2 in
  // each that no photo was.
  expect(made.map(({ beforePhase }) => beforePhase.media.length)).toEqual(Array(10).fill(2));
  expect(app.world.db.routines.get(round).notes).toBe('Seen');
});
