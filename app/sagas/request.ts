import type { SagaIterator } from 'redux-saga';

import { isMissing } from 'app/state/network/failures';
import { insistently } from 'app/state/network/insistently';
import { sendRequest } from 'app/state/network/sendRequest';
import type { RequestAction } from 'app/state/network/types';
import { Reporter } from 'app/utils/reporter';

/**
 * Sends a request action and gives the body of the reply to this very call. A failure is logged and
 * thrown, so that a workflow which has nothing to add can let it end its run.
 */
export function* request<Body = unknown>({ payload }: RequestAction<Body>): SagaIterator<Body> {
  try {
    const { data } = yield* sendRequest<Body>(payload);
    return data;
  } catch (error) {
    const { url } = payload.requestConfig;
    Reporter.warn(`Error trying to send request to the URL ${url}. Details: ${error}`);
    throw error;
  }
}

/** Deletes something on the back end. What somebody else has deleted first is gone all the same. */
export function* requestDeletion(action: RequestAction): SagaIterator<void> {
  try {
    yield* insistently(() => request(action));
  } catch (error) {
    if (!isMissing(error)) throw error;
  }
}
