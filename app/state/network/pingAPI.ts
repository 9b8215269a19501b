import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';

import { inTime } from 'app/platform/inTime';
import { AppConfig } from 'app/utils/config';

import { networkStatusChange } from './actions';
import { createHttpClient } from './http';
import { isOffline, isOnline } from './selectors';

// A client of its own: its failures say nothing about the session.
const client = createHttpClient(15_000);

/** Completes when the back end answers, and fails otherwise. */
export async function sendPingRequest(): Promise<void> {
  const ping = client.request({
    url: AppConfig.networkStatusCheckURL,
    method: 'GET',
    // Another address each time: no cache on the way has the answer to it.
    params: { _: Date.now() },
    isAnyTextFine: true,
  });
  await inTime(ping, 20_000);
}

/** Asks the back end for a sign of life and keeps the network status up to date. */
export function* pingAPI(): SagaIterator<void> {
  let answered = true;
  try {
    yield call(sendPingRequest);
  } catch {
    answered = false;
  }
  const isNews: boolean = yield select(answered ? isOffline : isOnline);
  if (isNews) yield put(networkStatusChange(answered));
}
