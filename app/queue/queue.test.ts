import type { RootState } from 'app/state/store';

import {
  completeJob,
  completeTask,
  createTask,
  reenqueueJob,
  setCurrentJob,
  setIdMapValue,
  setJobError,
  type QueueAction,
} from './actions';
import { reducer } from './reducer';
import {
  entityLocalId,
  entityRemoteId,
  entitySyncStatus,
  hasPendingJobs,
  jobError,
  nextJobToProcess,
  tasksByJobId,
} from './selectors';
import type { QueueOperation, TaskData } from './types';

const add = (id: string, op: QueueOperation = 'update', data: TaskData = {}) =>
  createTask({ id, entity: 'routine', op, data });
const run = (...actions: QueueAction[]) => actions.reduce(reducer, reducer(undefined, add('x')));
const stateOf = (queue: ReturnType<typeof run>, status = 'online') =>
  ({ queue, network: { status, requests: {} } }) as RootState;
const pending = (queue: ReturnType<typeof run>) => queue.pendingJobIds.slice(1);

test('a job is never removed; its list of tasks may become empty', () => {
  const before = run(add('a'));
  const after = reducer(before, completeTask('a', before.jobs.a!.tasks[0]!.id));
  expect(reducer(after, completeJob('a')).jobs.a).toMatchObject({ id: 'a', tasks: [] });
});

test('each change queues its job once more, and a completed run takes one turn away', () => {
  const queue = run(add('a', 'create'), add('b'), add('a'));
  expect(queue.jobs.a!.tasks.map((task) => task.op)).toEqual(['create', 'update']);
  expect(pending(queue)).toEqual(['a', 'b', 'a']);
  expect(pending(reducer(queue, completeJob('a')))).toEqual(['b', 'a']);
});

test('a failed job keeps its tasks and its error, and waits for the user or for a further change', () => {
  const failed = run(add('a'), add('a'), setCurrentJob('a'), setJobError('a', ''));
  expect(failed).toMatchObject({ currentJobId: null, jobs: { a: { error: 'No error details.' } } });
  expect(failed.jobs.a!.tasks).toHaveLength(2);
  expect(pending(failed)).toEqual([]);
  const changed = reducer(failed, add('a'));
  expect(pending(changed)).toEqual(['a']);
  expect(changed.jobs.a!.error).toBe('No error details.');
});

test('a retry joins the edits and keeps the creation', () => {
  const queue = run(
    add('a', 'create', { name: 'New' }),
    add('a', 'update', { beforePhase: { situation: 'Oil' }, categories: ['waste', 'cost'] }),
    add('a', 'update', { beforePhase: { media: ['p'] }, challenge: null }),
    add('a', 'update', { categories: ['quality'], beforePhase: { situation: undefined } }),
    add('b'),
    setJobError('a', 'Refused'),
    reenqueueJob('a'),
  );
  expect(pending(queue)).toEqual(['b', 'a']);
  expect(queue.jobs.a).toMatchObject({ error: null });
  expect(queue.jobs.a!.tasks.map((task) => task.data)).toEqual([
    { name: 'New' },
    {
      beforePhase: { situation: 'Oil', media: ['p'] },
      categories: ['quality'],
      challenge: null,
    },
  ]);
});

test('an item made here is found under both ids, in whichever job its changes wait', () => {
  const made = run(add('local', 'create'), setIdMapValue('local', null));
  expect(entityRemoteId(stateOf(made), 'local')).toBeNull();
  expect(entitySyncStatus(stateOf(made), 'local')).toBe('pending');

  const created = [
    completeTask('local', made.jobs.local!.tasks[0]!.id),
    setIdMapValue('local', 'server'),
    add('server'),
    setJobError('server', 'Refused'),
  ].reduce(reducer, made);
  const state = stateOf(created);
  for (const id of ['local', 'server']) {
    expect(entityLocalId(state, id)).toBe('local');
    expect(entityRemoteId(state, id)).toBe('server');
    expect(entitySyncStatus(state, id)).toBe('error');
    expect(jobError(state, id)).toBe('Refused');
    expect(tasksByJobId(state, id)).toEqual(created.jobs.server!.tasks);
    const retried = reducer(created, reenqueueJob(id));
    expect(retried.jobs.server!.error).toBeNull();
    expect(retried.pendingJobIds.at(-1)).toBe('server');
  }
});

test('the sync status follows the job and the connection', () => {
  const running = run(add('a'), setCurrentJob('a'));
  expect(entitySyncStatus(stateOf(running), 'a')).toBe('syncing');
  expect(entitySyncStatus(stateOf(running, 'offline'), 'a')).toBe('pending');
  expect(entitySyncStatus(stateOf(running), 'nobody')).toBe('synced');
});

test('an empty queue has nothing to run', () => {
  const before = run();
  const queue = [completeTask('x', before.jobs.x!.tasks[0]!.id), completeJob('x')].reduce(
    reducer,
    before,
  );
  expect(nextJobToProcess(stateOf(queue))).toBeNull();
  expect(hasPendingJobs(stateOf(queue))).toBe(false);
  expect(hasPendingJobs(stateOf(before))).toBe(true);
});
