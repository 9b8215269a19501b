import type { SagaIterator } from 'redux-saga';
import { takeEvery } from 'redux-saga/effects';

import { NETWORK_REQUEST } from 'app/state/network/constants';
import type { RequestAction } from 'app/state/network/types';

import { request } from './request';

/** Carries out every request action that somebody dispatches. Lives as long as the app. */
export function* watchNetworkRequests(): SagaIterator<void> {
  yield takeEvery(NETWORK_REQUEST, function* send(action: RequestAction) {
    const { onOutcome } = action.payload;
    try {
      yield* request(action);
    } catch (error) {
      // The failure is logged already; whoever sent the request is told here or by the outcome action.
      onOutcome?.(error);
      return;
    }
    onOutcome?.();
  });
}
