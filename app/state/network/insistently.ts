import type { SagaIterator } from 'redux-saga';

import { answerOf, unlessMissing } from './failures';

/**
 * Sends a request that does no harm when it arrives twice, and once more when no answer came: on a line
 * that loses every second one, whatever needs two in a row would never end.
 */
export function* insistently<Reply>(send: () => SagaIterator<Reply>): SagaIterator<Reply> {
  try {
    return yield* send();
  } catch (error) {
    if (answerOf(error)) throw error;
    return yield* send();
  }
}

/** Deletes something on the back end. What somebody else has deleted first is gone all the same. */
export function* sendDeletion(send: () => SagaIterator): SagaIterator<void> {
  try {
    yield* insistently(send);
  } catch (error) {
    unlessMissing(error);
  }
}

/** `insistently` outside of workflows. */
export async function sendInsistently<Reply>(send: () => Promise<Reply>): Promise<Reply> {
  try {
    return await send();
  } catch (error) {
    if (answerOf(error)) throw error;
    return send();
  }
}
