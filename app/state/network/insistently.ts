import type { SagaIterator } from 'redux-saga';

import { answerOf } from './failures';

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

/** The same outside of workflows. */
export async function sendInsistently<Reply>(send: () => Promise<Reply>): Promise<Reply> {
  try {
    return await send();
  } catch (error) {
    if (answerOf(error)) throw error;
    return send();
  }
}
