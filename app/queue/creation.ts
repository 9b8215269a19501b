import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';

let isUnderWay = false;

/** Whether a creation has been sent whose reply is not stored yet. The worker runs one at a time. */
export const isCreating = () => isUnderWay;

/**
 * Runs what sends a creation and stores its reply. The time limit of a job never cuts this: a
 * creation whose reply is lost would be sent again and make the item twice.
 */
export function* undivided(creation: () => SagaIterator<void>): SagaIterator<void> {
  isUnderWay = true;
  try {
    yield call(creation);
  } finally {
    isUnderWay = false;
  }
}
