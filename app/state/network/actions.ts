import {
  NETWORK_REQUEST,
  NETWORK_STATUS_OFFLINE,
  NETWORK_STATUS_ONLINE,
  NETWORK_UPDATE_REQUEST_STATUS,
} from './constants';
import type {
  HttpError,
  HttpReply,
  OutcomeListener,
  RequestAction,
  RequestConfig,
  RequestStatus,
} from './types';

export const createRequestAction = <Body = unknown>(
  requestId: string,
  requestConfig: RequestConfig<Body>,
  onOutcome?: OutcomeListener,
): RequestAction<Body> => ({
  type: NETWORK_REQUEST,
  payload: { requestId, requestConfig, ...(onOutcome && { onOutcome }) },
});

export const relaunchRequest = <Action extends Pick<RequestAction, 'payload'>>(
  action: Action,
): Action & RequestAction => ({ ...action, type: NETWORK_REQUEST });

export const networkStatusChange = (isOnline: boolean) => ({
  type: isOnline ? NETWORK_STATUS_ONLINE : NETWORK_STATUS_OFFLINE,
});

export const requestStart = (requestId: string) => ({ type: `${requestId}_START` });

export const requestSuccess = <Body>(requestId: string, reply?: Pick<HttpReply<Body>, 'data'>) => ({
  type: `${requestId}_SUCCESS`,
  payload: reply?.data,
});

/** The payload is what the server said, whatever it is; the message only when it said nothing. */
export const requestError = (
  requestId: string,
  error: Error & Partial<Pick<HttpError, 'response'>>,
) => ({
  type: `${requestId}_FAILURE`,
  payload: error.response ? error.response.data : { message: error.message },
  error: true,
  meta: error,
});

export const updateRequestStatus = ({
  id,
  error,
  isPending,
  data,
}: { id: string } & Partial<RequestStatus>) => ({
  type: NETWORK_UPDATE_REQUEST_STATUS,
  payload: { id, error, isPending, data },
});
