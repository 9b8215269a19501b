/*
 * Measures the queue's reducer and selectors on plain states, without a store or a device, and
 * then the draining of a whole queue. The first two benches start from a queue of 1000 jobs and
 * push it through 50 reducer steps, with the selectors run after each, so a step's cost includes
 * what its new state makes them work out again. The last one takes its time from `drainQueue` and
 * sets it against the pauses and the request that each item can't avoid.
 */
import { completeTask, createTask, setIdMapValue } from 'app/queue/actions';
import { ENTITIES, OPERATIONS } from 'app/queue/constants';
import { reducer } from 'app/queue/reducer';
import { entitySyncStatus, hasPendingJobs, nextJobToProcess } from 'app/queue/selectors';
import type { QueueState } from 'app/queue/types';
import type { RootState } from 'app/state/store';

import { bench, ratio } from './bench';
import { withoutDevice } from './nativePackages';

const WAITING = 1000;
const CHANGES = 50;

const change = (job: number) =>
  createTask({
    id: `job ${job}`,
    entity: ENTITIES.QUICK_ACTION,
    op: OPERATIONS.UPDATE,
    data: { beforePhase: { situation: 'Oil on the floor' } },
  });

/**
 * Each job gets a server id as well, because `look` asks for the status by `server 0` to `server
 * 9`.
 */
function fullQueue(): QueueState {
  let queue = reducer(undefined, setIdMapValue('job 0', null));
  for (let job = 0; job < WAITING; job++) {
    queue = reducer(reducer(queue, change(job)), setIdMapValue(`job ${job}`, `server ${job}`));
  }
  return queue;
}

/** What the cards on the screen and the worker ask after each change. */
function look(queue: QueueState) {
  const state = { queue, network: { status: 'online', requests: {} } } as unknown as RootState;
  for (let job = 0; job < 10; job++) entitySyncStatus(state, `server ${job}`);
  hasPendingJobs(state);
  nextJobToProcess(state);
}

/** Milliseconds for each of some changes in a row. */
function timeOfEach(step: (queue: QueueState, i: number) => QueueState): number {
  let queue = fullQueue();
  const start = performance.now();
  for (let i = 0; i < CHANGES; i++) {
    // Each step works on the queue that the last one left, so the changes add up instead of
    // repeating on one state.
    queue = step(queue, i);
    look(queue);
  }
  return (performance.now() - start) / CHANGES;
}

// Dividing by 1 leaves plain milliseconds as the figure.
bench(`queue: adding a change to ${WAITING} waiting jobs, to 1 ms`, 1, () =>
  ratio(
    () => timeOfEach((queue, i) => reducer(queue, change(i))),
    () => 1,
  ),
);

bench(`queue: completing a task of ${WAITING} waiting jobs, to 1 ms`, 1, () =>
  ratio(
    () =>
      timeOfEach((queue, i) => {
        const id = `job ${i}`;
        // The ids run from `job 0` to `job 49`, all put there by `fullQueue`; `CHANGES` must not
        // exceed `WAITING`, or the job looked up would be undefined.
        return reducer(queue, completeTask(id, queue.jobs[id]!.tasks[0]!.id));
      }),
    () => 1,
  ),
);

const ITEMS = 200;
const ANSWER = 100;
const PAUSE = 500; // after a creation, and after the edits that follow it

bench(
  `queue: ${ITEMS} new items with 3 edits each, to their pauses and one request`,
  1.5,
  async () => {
    const { drainQueue } = await withoutDevice(() => import('./drainQueue'));
    const taken = await drainQueue(ITEMS, 3, ANSWER);
    // By this sum 200 items need 200 * (2 * 500 + 100) = 220000 ms, which counts as 1.
    return taken / (ITEMS * (2 * PAUSE + ANSWER));
  },
);
