import { delay } from 'redux-saga/effects';

import { create, updateSingle } from 'app/data/quickActions/actions';
import { documentsFolder, writeText } from 'app/platform/files';
import { PURGE } from 'app/state/persistence/constants';
import { setCurrent } from 'app/state/session/actions';

import { startSignedIn } from '../../tests/support/app';
import type { Fault } from '../../tests/support/world';
import { createTask, reenqueueJob, setCurrentJob } from './actions';
import * as handlers from './handlers';
import { entitySyncStatus, jobError } from './selectors';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

const TOO_LONG = 'It tooked so long to upload your changes. Please try again.';

let app: Awaited<ReturnType<typeof startSignedIn>>;
beforeEach(async () => (app = await startSignedIn()));

const requests = () => app.sent().map(({ request }) => request);
const made = (name: string) =>
  app.world.db.quickActions.all().filter((item) => item.name === name).length;

let photos = 0;

/** Captures a quick action with a photo: asks for the organisation, uploads, creates. */
function capture(name: string, ...faults: Fault[]) {
  const photo = `${documentsFolder}${++photos}.jpg`;
  void writeText(photo, name);
  app.world.faults.push(...faults);
  app.store.dispatch(create({ name, images: [photo], challenge: null }));
  return app.state().appState.activeQuickActionId;
}

test('the time limit never cuts a creation, whose answer keeps it from being made twice', async () => {
  const id = capture('Slow', { late: 20_000 }, { late: 20_000 }, { late: 28_000 });
  await app.world.pass(62_000);
  expect([made('Slow'), entitySyncStatus(app.state(), id)]).toEqual([1, 'syncing']);
  await app.run(updateSingle({ beforePhase: { situation: 'Waits' } }), 15_000);
  expect(jobError(app.state(), id)).toBe(TOO_LONG);

  await app.run(reenqueueJob(id), 10_000);
  expect(entitySyncStatus(app.state(), id)).toBe('synced');
  expect(made('Slow')).toBe(1);
});

test('a job that hangs makes room for the next one, and has another turn after it', async () => {
  const hanging = capture('Hangs', { late: 0 }, { late: 58_000 });
  const next = capture('Next');
  await app.world.pass(59_000);
  expect(jobError(app.state(), hanging)).toBeNull();
  await app.world.pass(2_000);
  expect(jobError(app.state(), hanging)).toBe(TOO_LONG);
  await app.world.pass(4_000);
  expect([made('Hangs'), made('Next')]).toEqual([0, 1]);
  await app.world.pass(2_000);
  expect([made('Hangs'), made('Next')]).toEqual([1, 1]);
  expect(entitySyncStatus(app.state(), hanging)).toBe('synced');
  expect(entitySyncStatus(app.state(), next)).toBe('synced');
});

test('a job that nothing runs any more is found out within two minutes', async () => {
  app.world.isOffline = true;
  const stuck = capture('Stuck');
  capture('Next');
  app.store.dispatch(setCurrentJob(stuck));
  app.world.isOffline = false;
  await app.world.pass(59_000);
  expect(made('Next')).toBe(0);
  await app.world.pass(66_000);
  expect([made('Stuck'), made('Next')]).toEqual([1, 1]);
  expect(entitySyncStatus(app.state(), stuck)).toBe('synced');
});

test('what is left of a job when its owner is gone is not done under another name', async () => {
  const goOn = jest.fn();
  jest.spyOn(handlers, 'getJobTaskHandler').mockReturnValueOnce(function* () {
    yield delay(1_000);
    goOn();
  });
  await app.run(createTask({ id: 'a', entity: 'routine', op: 'update', data: {} }), 5_500);
  await app.run({ type: PURGE }, 5_000);
  expect(goOn).not.toHaveBeenCalled();
});

test('a refusal is told with the id of its log entry; what was sent before it stays sent', async () => {
  const id = capture('Refused', { late: 0 }, { late: 0 }, { late: 0 }, { status: 400 });
  app.store.dispatch(updateSingle({ notes: 'First' }));
  await app.world.pass(8_000);
  expect(jobError(app.state(), id)).toBe('Refused \n\nLog id: log-1');
  expect(app.state().queue.jobs[id]!.tasks.map(({ op }) => op)).toEqual(['update']);
  expect(made('Refused')).toBe(1);
});

test('a refused photo tells what the server said', async () => {
  const id = capture('Photo', { late: 0 }, { status: 413 });
  await app.world.pass(8_000);
  expect(jobError(app.state(), id)).toBe('Refused \n\nLog id: log-1');
});

test('a change that nobody can send says so', async () => {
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
  const token = app.state().session.current;
  const id = capture('Waits');
  lose();
  await app.world.pass(60_000);
  expect(requests()).toEqual([]);
  expect(entitySyncStatus(app.state(), id)).toBe('pending');
  regain(token);
  await app.world.pass(6_000);
  expect(made('Waits')).toBe(1);
  expect(app.state().appState.activeQuickActionId).not.toBe(id);
});
