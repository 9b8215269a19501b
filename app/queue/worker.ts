/**
 * Sends what waits in the queue. What always holds:
 *
 * - Every capture gets to the back end once, or waits where the person sees it. If the answer was lost, the item
 *   is looked for before it is sent again. Only findings that a colleague's save has taken away are created again.
 * - The queue alone is enough to send everything, even with empty tables.
 * - While a task is being sent, it isn't changed, and nothing else sends it. A task leaves the queue once the
 *   back end has it, or has twice said that there is no such item.
 * - One job runs at a time, and holds up the others for no longer than its own turn. Only a missing
 *   connection or session stops them all.
 * - Edits of one item that wait together go out as a single one, as far as that means the same.
 */
import type { SagaIterator, Task } from 'redux-saga';
import {
  call,
  cancel,
  delay,
  fork,
  join,
  put,
  race,
  select,
  setContext,
  take,
  takeEvery,
} from 'redux-saga/effects';

import { doubtAll, isCreationUnderWay } from 'app/data/arrivals';
import { callerSelector } from 'app/data/callerSelector';
import type { Caller } from 'app/data/framework';
import { isUploading } from 'app/media/operations';
import { endIfExpired, isToldToSignIn } from 'app/state/network/expiredSession';
import { answerOf, isNotFound, isRefusedForGood, statusOf } from 'app/state/network/failures';
import { endOfChanges } from 'app/state/network/http';
import { pingAPI } from 'app/state/network/pingAPI';
import { isOffline } from 'app/state/network/selectors';
import { rememberTime } from 'app/state/network/serverClock';
import { PURGE, REHYDRATE } from 'app/state/persistence/constants';
import { sessionToken } from 'app/state/session/selectors';
import { getErrorDetails } from 'app/utils/getErrorDetails';
import { IntlService } from 'app/utils/intlService';
import { isSame } from 'app/utils/isSame';
import { messageScope } from 'app/utils/messages';
import { Reporter } from 'app/utils/reporter';

import {
  completeJob,
  completeTask,
  noteTime,
  postponeJob,
  setCurrentJob,
  setJobError,
  setTasksUnderWay,
} from './actions';
import { OPERATIONS } from './constants';
import { forgetItem, isGone } from './items';
import { getJobTaskHandler } from './handlers';
import { showCaptures } from './handlers/showCaptures';
import { fillsAgain, joinedData } from './mergeChanges';
import { newRun, type Run } from './run';
import {
  currentJobId,
  entityRemoteId,
  isTimeKept,
  jobError,
  nextJobToProcess,
  pendingJobIds,
  queueSelector,
  tasksByJobId,
} from './selectors';
import type { QueueJob, QueueState, QueueTask } from './types';

const TICK = 5_000;
const JOB_LIMIT = 55_000;
const TASK_PAUSE = 500;
const HANG_CHECK = 60_000;
/** So long a request may stand still on its way, and arrive although the app has ended meanwhile. */
const STANDSTILL = 20_000;
const MOST_LEFT_OUT = 5;

const messages = messageScope('tovima.sagas.queue', {
  timeoutError: 'It tooked so long to upload your changes. Please try again.',
});

const timeoutError = () => IntlService.getIntl().formatMessage(messages.timeoutError);

/** An error that every later try would meet again. */
class Unsendable extends Error {}

/** The session that the back end has refused: nothing goes out until there is another one. */
let refusedToken: string | undefined;

/**
 * Runs in a row in which a job had to be postponed. While nothing but such jobs waits, more and more
 * of the next ones are left out: a back end in trouble is not helped by a try every few seconds.
 */
const trouble = { runs: 0, toLeaveOut: 0, pending: null as string[] | null };

/** A job that was cut short. It waits as long as its last request may still arrive, and undo a newer change. */
let cutJob: string | undefined;

/** The workflow that sends the current job. */
let running: Task<boolean> | undefined;

/** Sends what waits in the queue whenever the back end can be reached. Lives as long as the app. */
export function* mainWorker(): SagaIterator<void> {
  yield takeEvery(REHYDRATE, doubtKept);
  for (;;) {
    yield delay(TICK);
    try {
      // A job that outlived its owner's session would go out under another name.
      yield race([call(jobsNextTick), take(PURGE)]);
    } catch (error) {
      Reporter.error(new Error(`Error processing pending jobs: ${error}`, { cause: error }));
    }
  }
}

/** After a start nobody knows which of the waiting changes the last run of the app has sent already. */
function* doubtKept(): SagaIterator<void> {
  yield* showCaptures();
  const queue: QueueState = yield select(queueSelector);
  const { idMapping, jobs, since, sendingSince = 0, pendingJobIds: pending } = queue;
  rememberTime(since);
  const tasks = Object.values(jobs).flatMap((job) => job.tasks);
  const raised = tasks.flatMap(({ data }) => Object.keys(Object(data.findings)));
  const waiting = Object.keys({ ...idMapping, ...jobs }).filter((id) => !idMapping[id]);
  doubtAll(
    [...waiting, ...raised],
    Object.values(idMapping).filter((id) => id !== null),
  );
  // A search in vain proves nothing as long as the last request of that run may still arrive.
  const rest = sendingSince + STANDSTILL - Date.now();
  if (rest <= 0) return;
  cutJob = pending[0];
  yield delay(Math.min(rest, STANDSTILL)); // the clock may have been set meanwhile
  cutJob = undefined;
}

/** Runs job after job until none is left, or one fails in a way that the next one would share. */
export function* jobsNextTick(): SagaIterator<void> {
  const run = newRun();
  for (let isAnswering = false; ;) {
    // After a job that went well there is no need to ask whether the back end can be reached.
    if (!isAnswering) yield call(pingAPI);
    if (yield select(isOffline)) return;
    if (!(yield select(isTimeKept))) yield put(noteTime());
    const { sessionToken: token, organizationId }: Caller = yield select(callerSelector);
    if (!token || !organizationId || (yield select(currentJobId))) return;

    const job: QueueJob | null = yield select(nextJobToProcess);
    if (!job || job.id === cutJob) return;
    if (token === refusedToken) {
      if (!isToldToSignIn()) yield call(endIfExpired, 401, token);
      return;
    }
    const isTroubled = job.error && (yield select(pendingJobIds)) === trouble.pending;
    if (isTroubled && trouble.toLeaveOut-- > 0) return;
    isAnswering = yield call(runInTime, job, run);
    if (!isAnswering) return;
    trouble.runs = 0;
  }
}

/** Gives the job its turn, and tells whether the next one may follow at once. */
function* runInTime(job: QueueJob, run: Run): SagaIterator<boolean> {
  const task: Task<boolean> = yield fork(processNextPendingJob, job, run);
  running = task;
  // A creation on its way isn't cut off: its answer would be lost, and all jobs would have to wait until the new
  // item is found. Nor are photos: they would go on beside those of the next job, on a line that is slow already.
  do yield race([join(task), delay(JOB_LIMIT)]);
  while (task.isRunning() && (isCreationUnderWay() || isUploading()));
  if (!task.isRunning()) return task.result() ?? false;
  yield cancel(task);
  cutJob = job.id;
  void endOfChanges().then(() => (cutJob = undefined));
  yield call(tryLater, job.id, timeoutError());
  return false;
}

/**
 * Never fails: what goes wrong becomes the error of the job, which keeps the tasks not yet done.
 * Tells whether the next job may follow at once.
 */
export function* processNextPendingJob(job: QueueJob, run = newRun()): SagaIterator<boolean> {
  yield setContext({ run });
  const token: string | undefined = yield select(sessionToken);
  let tasks: QueueTask[] = [];
  try {
    yield put(setCurrentJob(job.id));
    for (;;) {
      // Read afresh each time: what the user changes meanwhile goes along.
      tasks = yield select(tasksByJobId, job.id);
      if (tasks.length === 0) break;
      yield call(send, job, leading(tasks));
      yield delay(TASK_PAUSE);
    }
    yield put(completeJob(job.id));
    return true;
  } catch (error) {
    const left: QueueTask[] = yield select(tasksByJobId, job.id);
    // What the handler itself has put off to a task of its own is no news.
    const isChanged =
      left.some((task) => !tasks.includes(task)) && !isSame(joinedData(left), joinedData(tasks));
    const isHidden = left.some((task) => task.takenBack);
    return yield call(close, job.id, { token, error, isChanged, isHidden });
  }
}

interface Failure {
  /** The session under which the job was sent. */
  token: string | undefined;
  error: unknown;
  /** Whether the item was changed meanwhile: the change may mend what the back end has refused. */
  isChanged: boolean;
  /** Whether the item doesn't show any more: nobody would see the error, nor try again. */
  isHidden: boolean;
}

/** What a failure means for the job, and whether the next one may follow at once. */
function* close(
  jobId: string,
  { token, error, isChanged, isHidden }: Failure,
): SagaIterator<boolean> {
  // A single 404 may come from a back end that is just starting: only a second one counts.
  const mayPass = isNotFound(error) && !(yield select(jobError, jobId));
  if (error instanceof Unsendable || (isRefusedForGood(error) && !mayPass && !isHidden)) {
    const fail = isChanged ? postponeJob : setJobError;
    yield put(fail(jobId, getErrorDetails(error)));
    return true;
  }
  if (statusOf(error) === 401) {
    refusedToken = token;
    yield put(setCurrentJob(null));
  } else yield call(tryLater, jobId, getErrorDetails(error), answerOf(error) !== undefined);
  return false;
}

function* tryLater(jobId: string, error: string, isTroubled = false): SagaIterator<void> {
  yield call(pingAPI);
  if (yield select(isOffline)) {
    yield put(setCurrentJob(null)); // nothing is wrong with the job: it waits like all others
    return;
  }
  yield call(postpone, jobId, error);
  if (!isTroubled) return; // the trouble is the line's, not the back end's
  trouble.runs += 1;
  trouble.toLeaveOut = Math.min(2 ** (trouble.runs - 1), MOST_LEFT_OUT + 1) - 1;
  trouble.pending = yield select(pendingJobIds);
}

function* postpone(jobId: string, error: string): SagaIterator<void> {
  // The job may have been cut short in the pause after its last task.
  const left: QueueTask[] = yield select(tasksByJobId, jobId);
  yield put(left.length > 0 ? postponeJob(jobId, error) : completeJob(jobId));
}

/** A creation goes alone, edits go together as far as they follow each other. */
function leading(tasks: QueueTask[]): [QueueTask, ...QueueTask[]] {
  const end = tasks.findIndex(
    ({ op, data }, i) =>
      op !== OPERATIONS.UPDATE || fillsAgain(joinedData(tasks.slice(0, i)), data),
  );
  const count = end === -1 ? tasks.length : Math.max(end, 1);
  return tasks.slice(0, count) as [QueueTask, ...QueueTask[]];
}

function* send(job: QueueJob, tasks: [QueueTask, ...QueueTask[]]): SagaIterator<void> {
  const [first] = tasks;
  const handler = getJobTaskHandler(job, first);
  if (!handler) {
    throw new Unsendable(
      `No handler was found for the "${first.op}" operation of the "${job.entity}" entity.`,
    );
  }
  const remoteId: string | null = yield select(entityRemoteId, job.id);
  const isMade = first.op === OPERATIONS.CREATE && remoteId && remoteId !== job.id;
  if (isMade && !first.takenBack) {
    yield put(completeTask(job.id, first.id)); // the back end has it
    return;
  }
  yield put(setTasksUnderWay(tasks.map(({ id }) => id)));
  try {
    yield call(handler, {
      data: joinedData(tasks),
      localId: job.id,
      remoteId,
      since: first.since,
      known: first.known,
      takenBack: first.takenBack,
    });
    for (const { id } of tasks) yield put(completeTask(job.id, id));
  } catch (error) {
    const isLost = first.op === OPERATIONS.UPDATE && remoteId && isNotFound(error);
    if (!isLost || !(yield call(isGone, job.entity, remoteId))) throw error;
    // If another change has found out first, the person was told, and nothing is left of this job.
    const isNews = (yield select(tasksByJobId, job.id)).length > 0;
    if (isNews) yield call(forgetItem, job.entity, remoteId);
  } finally {
    yield put(setTasksUnderWay([]));
  }
}

/** Frees the queue from a job that stays current although nothing runs it any more. */
export function* checkHangedJobs(): SagaIterator<void> {
  let previous: string | null = yield select(currentJobId);
  for (;;) {
    yield delay(HANG_CHECK);
    const current: string | null = yield select(currentJobId);
    const isHanging = current && current === previous && !running?.isRunning();
    if (isHanging) yield call(postpone, current, timeoutError());
    previous = current;
  }
}
