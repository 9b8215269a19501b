import type { SagaIterator } from 'redux-saga';

import { getStore } from '../store';
import { answerOf, statusOf, unlessNotFound } from './failures';
import { isOffline } from './selectors';

/**
 * Sends a request, and once more if no answer came: on a line that loses every second request, work that
 * needs two in a row would never end. Only for requests that may arrive twice.
 */
export function* insistently<Reply>(send: () => SagaIterator<Reply>): SagaIterator<Reply> {
  try {
    return yield* send();
  } catch (error) {
    if (!isLost(error)) throw error;
    return yield* send();
  }
}

/** Whether another try may get through. Nobody is kept waiting for it by a phone that knows that it is offline. */
const isLost = (error: unknown) => !answerOf(error) && !isOffline(getStore().getState());

/** Sends a change. Gives nothing if it was made, but its record couldn't be read: then the status is 200. */
export function* unlessUnread<Reply>(send: SagaIterator<Reply>): SagaIterator<Reply | undefined> {
  try {
    return yield* send;
  } catch (error) {
    if (statusOf(error) !== 200) throw error;
    return undefined;
  }
}

/** Deletes something on the back end. What somebody else has deleted first is gone all the same. */
export function* sendDeletion(send: () => SagaIterator): SagaIterator<void> {
  try {
    yield* insistently(send);
  } catch (error) {
    unlessNotFound(error);
  }
}

/** `insistently` outside of workflows. */
export async function sendInsistently<Reply>(send: () => Promise<Reply>): Promise<Reply> {
  try {
    return await send();
  } catch (error) {
    if (!isLost(error)) throw error;
    return send();
  }
}
