import type { SagaIterator } from 'redux-saga';

import { sendRequest } from 'app/state/network/sendRequest';
import type { HttpMethod } from 'app/state/network/types';
import { read } from 'app/state/read';

import { callerSelector } from './callerSelector';
import { apiRequest, type RequestContent } from './framework/actions';

/**
 * Asks the back end in the name of who is signed in, and gives what it answers to this very call:
 * ``const team = yield* ask(FETCH_SINGLE, 'GET', `{o}/teams/${id}`, { answer: oneOf(entity) })``. In the
 * path `{o}` stands for the organisation's own address, `{org}` for its id alone. The status of the
 * request is kept under `requestId`, where screens read it. Fails with an `HttpError` and logs nothing.
 */
export function* ask<Body = unknown>(
  requestId: string,
  method: HttpMethod,
  path: string,
  content?: RequestContent<Body>,
): SagaIterator<Body> {
  const { organizationId, sessionToken } = yield* read(callerSelector);
  const address = path
    .replace(/^\{o\}/, '/organizations/{org}')
    .replace('{org}', () => organizationId);
  const { payload } = apiRequest(requestId, method, address, sessionToken, content);
  const { data } = yield* sendRequest<Body>(payload);
  return data;
}
