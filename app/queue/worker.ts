import type { SagaIterator, Task } from 'redux-saga';
import { call, cancel, delay, fork, join, put, race, select, setContext } from 'redux-saga/effects';

import { isOffline } from 'app/state/network/selectors';
import { pingAPI } from 'app/state/network/pingAPI';
import { sessionToken } from 'app/state/session/selectors';
import { getErrorDetails } from 'app/utils/getErrorDetails';
import { IntlService } from 'app/utils/intlService';
import { messageScope } from 'app/utils/messages';
import { Reporter } from 'app/utils/reporter';

import { completeJob, completeTask, setCurrentJob, setJobError } from './actions';
import type { JobRun } from './creation';
import { getJobTaskHandler } from './handlers';
import { currentJobId, entityRemoteId, nextJobToProcess, tasksByJobId } from './selectors';
import type { QueueJob, QueueTask } from './types';

const TICK = 5_000;
const JOB_LIMIT = 55_000;
const TASK_PAUSE = 500;
const HANG_CHECK = 60_000;

const messages = messageScope('tovima.sagas.queue', {
  timeoutError: 'It tooked so long to upload your changes. Please try again.',
});

const timeoutError = () => IntlService.getIntl().formatMessage(messages.timeoutError);

/** Sends what waits in the queue whenever the back end can be reached. Lives as long as the app. */
export function* mainWorker(): SagaIterator<void> {
  for (;;) {
    yield delay(TICK);
    try {
      yield call(jobsNextTick);
    } catch (error) {
      Reporter.error(new Error(`Error processing pending jobs: ${error}`));
    }
  }
}

/** Runs job after job until none is left, one is stuck or the connection is gone. */
export function* jobsNextTick(): SagaIterator<void> {
  for (;;) {
    yield call(pingAPI);
    const job: QueueJob | null = yield select(nextJobToProcess);
    // Without a session the back end would refuse the job; it waits for the next sign-in.
    if ((yield select(isOffline)) || !(yield select(sessionToken))) return;
    if ((yield select(currentJobId)) || !job) return;

    const run: JobRun = { isLate: false, isCreating: false };
    const task: Task = yield fork(processNextPendingJob, job, run);
    yield race([join(task), delay(JOB_LIMIT)]);
    // The back end may have made the item already: only its reply keeps it from being made twice.
    while (task.isRunning() && run.isCreating) {
      run.isLate = true;
      yield race([join(task), delay(JOB_LIMIT)]);
    }
    if (task.isRunning()) {
      yield cancel(task);
      // It may have been cut in the pause after its last task.
      const left: QueueTask[] = yield select(tasksByJobId, job.id);
      yield put(left.length > 0 ? setJobError(job.id, timeoutError()) : completeJob(job.id));
    }
  }
}

/** Never fails: what goes wrong becomes the error of the job, which keeps the tasks not yet done. */
export function* processNextPendingJob(
  job: QueueJob,
  run: JobRun = { isLate: false, isCreating: false },
): SagaIterator<void> {
  yield setContext({ run });
  try {
    yield put(setCurrentJob(job.id));
    for (;;) {
      // Read afresh each time: what the user changes meanwhile goes along.
      const [task]: QueueTask[] = yield select(tasksByJobId, job.id);
      if (!task) break;
      if (run.isLate) throw new Error(timeoutError());
      const handler = getJobTaskHandler(job, task);
      if (!handler) {
        throw new Error(
          `No handler was found for the "${task.op}" operation of the "${job.entity}" entity.`,
        );
      }
      const remoteId: string | null = yield select(entityRemoteId, job.id);
      yield call(handler, { data: task.data, localId: job.id, remoteId });
      yield put(completeTask(job.id, task.id));
      yield delay(TASK_PAUSE);
    }
    yield put(completeJob(job.id));
  } catch (error) {
    yield put(setJobError(job.id, getErrorDetails(error)));
  }
}

/** Frees the queue from a job that stays current although nothing runs it any more. */
export function* checkHangedJobs(): SagaIterator<void> {
  let previous: string | null = yield select(currentJobId);
  for (;;) {
    yield delay(HANG_CHECK);
    const current: string | null = yield select(currentJobId);
    if (current && current === previous) yield put(setJobError(current, timeoutError()));
    previous = current;
  }
}
