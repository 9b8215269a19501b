import type { SagaIterator } from 'redux-saga';

import { sendRequest } from 'app/state/network/sendRequest';
import type { HttpMethod } from 'app/state/network/types';
import { read } from 'app/state/read';
import { AppConfig } from 'app/utils/config';

import { callerSelector } from './callerSelector';
import { apiRequest, type RequestContent } from './framework/actions';

/**
 * Asks the back end in the name of who is signed in, and gives what it answers to this very call:
 * ``const team = yield* ask(FETCH_SINGLE, 'GET', `{o}/teams/${id}`, { answer: oneOf(entity) })``. In the
 * path, and in `readAt`, `{o}` stands for the organisation's own address, `{org}` for its id alone. The status of the
 * request is kept under `requestId`, where screens read it. Fails with an `HttpError` and logs nothing.
 */
export function* ask<Body = unknown>(
  requestId: string,
  method: HttpMethod,
  path: string,
  content?: RequestContent<Body>,
): SagaIterator<Body> {
  const { organizationId, sessionToken } = yield* read(callerSelector);
  const addressOf = (one: string) =>
    one.replace(/^\{o\}/, '/organizations/{org}').replace('{org}', () => organizationId);
  const readAt = content?.readAt && `${AppConfig.apiURL}${addressOf(content.readAt)}`;
  const whole = { ...content, readAt };
  const { payload } = apiRequest(requestId, method, addressOf(path), sessionToken, whole);
  const { data } = yield* sendRequest<Body>(payload);
  return data;
}
