import type { Id } from 'app/utils/types';
import { AppConfig } from 'app/utils/config';
import { createRequestAction } from 'app/state/network/actions';
import type { HttpMethod, RequestConfig } from 'app/state/network/types';
import { DATA_ACTION_TYPES, type DataActionName } from './constants';
import type { Relation } from './entity';
import { normalise } from './normalise';

/** Puts server records, and all that they hold, into their tables; fails without a record. */
export function dataAction(name: DataActionName, input: unknown, relation: Relation) {
  return { type: DATA_ACTION_TYPES[name], payload: normalise(input, relation).tables };
}

export type DataAction = ReturnType<typeof dataAction>;

/** Who asks: every request of the data layer is made for the signed-in account. */
export interface Caller {
  organizationId: Id;
  sessionToken: string;
}

/** What goes out with a request, and what it is to bring: `{ answer: oneOf(team) }`. */
export type RequestContent<Body> = Pick<
  RequestConfig<Body>,
  'params' | 'data' | 'answer' | 'readAt'
>;

/** The request for a path below the API's address, its outcome actions typed after `requestId`. */
export function apiRequest<Body = unknown>(
  requestId: string,
  method: HttpMethod,
  path: string,
  sessionToken: string,
  content: RequestContent<Body> = {},
) {
  return createRequestAction(requestId, {
    url: `${AppConfig.apiURL}${path}`,
    method,
    headers: { Authorization: sessionToken },
    ...content,
  });
}
