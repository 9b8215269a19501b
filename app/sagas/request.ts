import type { SagaIterator } from 'redux-saga';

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
