import type { SagaIterator } from 'redux-saga';
import { call, getContext, put } from 'redux-saga/effects';

import { noteCreation } from './actions';

/** What the worker and the handlers of one job know of each other; the worker puts it into their context. */
export interface JobRun {
  /** The time limit of the job has passed. */
  isLate: boolean;
  /** A creation has been sent whose reply is not stored yet. */
  isCreating: boolean;
  /** What lists held when they were first read in this round of the queue, by their requests. */
  newest: Map<string, { items: unknown[]; isWhole: boolean }>;
}

/**
 * Runs what sends a creation and stores its reply. The time limit of a job never cuts this: a
 * creation whose reply is lost would be sent again and make the item twice.
 */
export function* undivided(creation: () => SagaIterator<void>): SagaIterator<void> {
  const run: JobRun = yield getContext('run');
  run.isCreating = true;
  yield put(noteCreation());
  try {
    yield call(creation);
  } finally {
    run.isCreating = false;
  }
}
