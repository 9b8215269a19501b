import type { SagaIterator } from 'redux-saga';

import { getStore } from '../store';
import { answerOf, statusOf, unlessNotFound } from './failures';
import { isOffline } from './selectors';

/**
 * Sends a request, and once more if no answer came: on a line that loses every second request, work that
 * needs two requests in a row would never end. Only for requests that may arrive twice. After `limit`
 * milliseconds the request counts as out of date, and isn't sent again.
 */
export function* insistently<Reply>(
  send: () => SagaIterator<Reply>,
  limit = Infinity,
): SagaIterator<Reply> {
  const startedAt = Date.now();
  try {
    return yield* send();
  } catch (error) {
    if (!isLost(error) || Date.now() - startedAt > limit) throw error;
    return yield* send();
  }
}

/** Whether a second try may get through. A phone that knows that it is offline keeps nobody waiting for one. */
export const isLost = (error: unknown) => !answerOf(error) && !isOffline(getStore().getState());

/** Sends a change. Gives nothing if the back end has made the change, but the record couldn't be read after it. */
export function* unlessUnread<Reply>(send: SagaIterator<Reply>): SagaIterator<Reply | undefined> {
  try {
    return yield* send;
  } catch (error) {
    if (statusOf(error) !== 200) throw error;
    return undefined;
  }
}

/** Deletes something on the back end. It is no failure if somebody else has deleted it first. */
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
