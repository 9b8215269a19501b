import type { SagaIterator } from 'redux-saga';
import { call, cancelled, put } from 'redux-saga/effects';

import { now, read } from 'app/state/read';

import { requestError, requestStart, requestSuccess, updateRequestStatus } from './actions';
import { HTTP } from './http';
import { noteMoment } from './moments';
import type { HttpReply, ListTotals, RequestDescription } from './types';

/**
 * Sends a request, keeps its status and tells its outcome to reducers and screens. The reply that it
 * returns is the one to this very call, whoever else sends under the same id:
 * `const { data } = yield* sendRequest<Team>({ requestId, requestConfig })`. Fails with an `HttpError`.
 */
export function* sendRequest<Body = unknown>(
  request: RequestDescription<Body>,
): SagaIterator<HttpReply<Body>> {
  // By `call`: a cancelled caller would go on after a `yield*`, as the `finally` below still yields then.
  return yield call(exchange<Body>, request);
}

function* exchange<Body>({
  requestId: id,
  requestConfig,
}: RequestDescription<Body>): SagaIterator<HttpReply<Body>> {
  yield put(updateRequestStatus({ id, error: null, isPending: true }));
  yield put(requestStart(id));
  try {
    const noteAnswer = noteMoment(yield* read(now));
    const reply: HttpReply<Body> = yield call(HTTP.request, requestConfig);
    noteAnswer(reply.data);
    const data = reply.data ? totalsOf(reply.data) : null;
    yield put(updateRequestStatus({ id, error: null, isPending: false, data }));
    yield put(requestSuccess(id, reply));
    return reply;
  } catch (thrown) {
    const error = thrown as Error;
    yield put(updateRequestStatus({ id, error, isPending: false }));
    yield put(requestError(id, error));
    throw error;
  } finally {
    // A workflow that is cancelled while it waits gets no answer: the request would count as pending for ever.
    if (yield cancelled()) yield put(updateRequestStatus({ id, isPending: false }));
  }
}

function totalsOf(body: ListTotals): ListTotals {
  const totals: ListTotals = {};
  if (body.totalRecordsInData !== undefined) totals.totalRecordsInData = body.totalRecordsInData;
  if (body.totalResults !== undefined) totals.totalResults = body.totalResults;
  return totals;
}
