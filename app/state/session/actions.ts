import { osName } from 'app/platform/device';
import { REGISTER_DEVICE_TOKEN } from 'app/state/appState/startupConstants';
import { createRequestAction } from 'app/state/network/actions';
import { aRecord } from 'app/state/network/answers';
import type { RequestConfig } from 'app/state/network/types';
import { AppConfig } from 'app/utils/config';

import {
  CHECK_ACCOUNT_STATUS,
  CHECK_ACCOUNT_STATUS_REMOTE,
  FORGET_AZURE_TOKENS,
  LOGIN_WITH_AZURE,
  LOGIN_WITH_AZURE_FAILURE,
  LOGIN_WITH_AZURE_SUCCESS,
  LOGIN_WITH_EMAIL,
  LOGIN_WITH_GOOGLE,
  LOGIN_WITH_GOOGLE_REMOTE,
  LEAVE_ATTEMPT,
  LEAVE_SESSION,
  LOGIN_WITH_SSO,
  LOGOUT,
  LOGOUT_REMOTE,
  RECOVER_PASSWORD,
  REGISTER,
  REGISTER_LOGIN_REMOTE,
  REGISTER_REMOTE,
  SET_CURRENT,
} from './constants';
import type {
  AzureLogin,
  AzureState,
  Credentials,
  LeftSession,
  Registration,
  RegistrationForm,
} from './types';

export const setCurrent = (sessionId: string) => ({ type: SET_CURRENT, payload: { sessionId } });

export const loginWithAzure = (payload: AzureLogin = {}) => ({ type: LOGIN_WITH_AZURE, payload });

export const loginWithAzureSuccess = (
  payload: Pick<AzureState, 'session' | 'user' | 'storage'>,
) => ({ type: LOGIN_WITH_AZURE_SUCCESS, payload });

/** For a state that stays on the device after its session. */
export const forgetAzureTokens = () => ({ type: FORGET_AZURE_TOKENS });

export const loginWithAzureFailure = (payload: unknown) => ({
  type: LOGIN_WITH_AZURE_FAILURE,
  payload,
});

/** Keyboards put a blank behind an address, which not every back end overlooks. */
const withPlainEmail = <Form extends { email: string }>(form: Form): Form => ({
  ...form,
  email: form.email.trim(),
});

export const checkAccountStatus = (email: string) => ({
  type: CHECK_ACCOUNT_STATUS,
  payload: withPlainEmail({ email }),
});

/** The person has left the screen from which they tried to sign in: nobody waits for the answer any more. */
export const leaveAttempt = () => ({ type: LEAVE_ATTEMPT });

export const recoverPassword = (payload: { email: string }) => ({
  type: RECOVER_PASSWORD,
  payload: withPlainEmail(payload),
});

export const loginWithEmail = (email: string, password: string) => ({
  type: LOGIN_WITH_EMAIL,
  payload: withPlainEmail({ email, password }),
});

export interface LogoutAction {
  type: typeof LOGOUT;
  meta?: { keepPendingQueue: true; isUnexpected?: true };
}

export const logout = (): LogoutAction => ({ type: LOGOUT });

/**
 * Ends a session whose user was not asked whether changes that are still queued may be lost: they
 * survive until the next sign-in.
 */
export const logoutKeepingWork = (): LogoutAction => ({
  type: LOGOUT,
  meta: { keepPendingQueue: true },
});

/** Like `logoutKeepingWork`, for a session that the back end refuses: its user may be in the middle of a text. */
export const leaveExpiredSession = (): LogoutAction => ({
  type: LOGOUT,
  meta: { keepPendingQueue: true, isUnexpected: true },
});

/** The back end sends the messages of this session to this device. */
export const registerDeviceToken = (token: string, sessionToken: string) =>
  post(
    REGISTER_DEVICE_TOKEN,
    '/me/device/',
    { deviceToken: token, type: osName },
    { headers: { Authorization: sessionToken } },
  );

export const loginWithGoogle = () => ({ type: LOGIN_WITH_GOOGLE });

export const register = (payload: RegistrationForm) => ({
  type: REGISTER,
  payload: withPlainEmail(payload),
});

export const loginWithSSO = (email: string) => ({ type: LOGIN_WITH_SSO, payload: { email } });

export const checkAccountStatusRemote = <Status extends object>(email: string) =>
  post(CHECK_ACCOUNT_STATUS_REMOTE, '/accounts/status', { email }, { answer: aRecord<Status>() });

/** The back end is to know that nobody uses this session any more. */
export const leaveSession = (payload: LeftSession) => ({ type: LEAVE_SESSION, payload });

export const logoutRemote = ({ deviceToken, sessionToken }: LeftSession) =>
  post(LOGOUT_REMOTE, '/logout', { deviceToken }, { headers: { Authorization: sessionToken } });

export const loginWithGoogleRemote = <Session extends object>(token: string) =>
  post(LOGIN_WITH_GOOGLE_REMOTE, '/auth/google', { token }, { answer: aRecord<Session>() });

export const registerRemote = (data: Registration) =>
  post(REGISTER_REMOTE, '/accounts/register', data);

export const loginAfterRegisterRemote = <Session extends object>(data: Credentials) =>
  post(REGISTER_LOGIN_REMOTE, '/login/', data, { answer: aRecord<Session>() });

const post = <Body = unknown>(
  requestId: string,
  path: string,
  data: object,
  options?: Pick<RequestConfig<Body>, 'headers' | 'answer'>,
) =>
  createRequestAction(requestId, {
    url: `${AppConfig.apiURL}${path}`,
    method: 'POST',
    data,
    ...options,
  });
