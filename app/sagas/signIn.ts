/*
 * Takes a person from an email address to a session. The first step asks the back end about the
 * address and then either puts the login action of an outside provider or opens the password or
 * registration screen. The login sagas each obtain a session in their own way and hand it to
 * `handleLoginResponse`, which does the rest. Their requests run inside `unlessOvertaken`; when
 * that gives nothing back, the saga ends without an alert. Failures become alerts here, except for
 * password recovery, whose screen follows the request itself.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';

import type { AccountStatus } from 'app/data/accounts/types';
import type { SignInSession } from 'app/data/sessions/types';
import { showAlert } from 'app/platform/alert';
import {
  checkGooglePlayServices,
  configureGoogleSignIn,
  GoogleSignInError,
  signInWithGoogle,
} from 'app/platform/signIn/googleSignIn';
import { Auth0 } from 'app/services/auth0';
import { NavigationService } from 'app/services/navigation/navigationService';
import { windowQuestion } from 'app/services/windowQuestion';
import { createRequestAction, requestError } from 'app/state/network/actions';
import { alertFailure } from 'app/state/network/alertFailure';
import { aRecord } from 'app/state/network/answers';
import { insistently } from 'app/state/network/insistently';
import type { HttpError } from 'app/state/network/types';
import * as actions from 'app/state/session/actions';
import { LOGIN_WITH_EMAIL, LOGIN_WITH_SSO, RECOVER_PASSWORD } from 'app/state/session/constants';
import { AppConfig } from 'app/utils/config';
import { getErrorDetails } from 'app/utils/getErrorDetails';
import { IntlService } from 'app/utils/intlService';
import { messageScope, type MessageDescriptor } from 'app/utils/messages';
import { SESSION_START } from 'app/utils/reporter';

import { handleLoginResponse } from './handleLoginResponse';
import { isCancelled } from './isCancelled';
import { request } from './request';
import { track } from './track';
import { unlessOvertaken } from './unlessOvertaken';

export const statusMessages = messageScope('tovima.sagas.checkAccountStatus', {
  errorTitle: 'Error',
  notRegisteredUser: 'Your email is not registered, please contact your system administrator.',
  genericError: 'Something went wrong, please try again.',
});

const emailMessages = messageScope('tovima.sagas.loginWithEmail', {
  errorTitle: 'Error',
  invalidPasswordError: 'Invalid password or email.',
  tooManyAttemptsError: 'Too many attempts, try again after 10 minutes.',
  genericError: 'Something went wrong, please try again.',
});

const googleMessages = messageScope('tovima.sagas.loginWithGoogle', {
  errorTitle: 'Error',
  googlePlayServicesUnavailable: 'Google Play Services is not available in this device.',
  googleSignInError: 'Google SignIn was not completed successfully.',
});

const ssoMessages = messageScope('tovima.sagas.loginWithSSOI', {
  errorTitle: 'Error',
  genericError: 'Something went wrong, please try again.',
});

// Runs once as the module loads, so Google has its settings before `loginWithGoogle` can start.
configureGoogleSignIn({
  webClientId: AppConfig.googleWebClientId,
  pageHost: AppConfig.identityProviderURL,
});

/** Finds out how somebody signs in, and leads them there. */
export function* checkAccountStatus({
  payload: { email },
}: ReturnType<typeof actions.checkAccountStatus>): SagaIterator<void> {
  yield track(SESSION_START, { process: 'emailSubmited' });
  let account: AccountStatus | undefined;
  try {
    const question = actions.checkAccountStatusRemote<AccountStatus>(email);
    account = yield* unlessOvertaken(() => request(question));
  } catch (error) {
    // A failure without a response, such as a lost connection, leaves an empty object here, so
    // `type` is undefined and the generic text is shown. The choice rests on the `type` in the
    // body, not on the HTTP status.
    const { type } = ((error as HttpError).response?.data ?? {}) as { type?: string };
    const { notRegisteredUser, genericError } = statusMessages;
    alertFailure(
      statusMessages.errorTitle,
      type === 'NOT_FOUND' ? notRegisteredUser : genericError,
    );
    return;
  }
  if (!account) return;
  // A deleted account is told the same as an address that was never registered.
  if (account.isDeleted) {
    alertFailure(statusMessages.errorTitle, statusMessages.notRegisteredUser);
    return;
  }
  const { authenticationType } = account;
  // `providers` stands further down as a const, which works because the saga runs only after the
  // whole module has loaded. An account without `authenticationType` matches no provider, so its
  // `status` decides below.
  const provider = providers.find(({ word }) => authenticationType?.includes(word));
  if (provider) {
    // Only puts the action: the provider's login runs on its own, and this saga ends without
    // waiting for it.
    yield put(provider.signIn(account));
  } else if (account.status === 'joined') {
    // The password screen gets the address as it was typed, while the registration screen below
    // gets the one the back end holds.
    NavigationService.navigate({ routeName: 'Password', params: { email } });
  } else {
    const { displayname: firstName, familyname: lastName } = account;
    const params = { email: account.email, firstName, lastName };
    NavigationService.navigate({ routeName: 'Register', params });
  }
}

/** The first provider whose `word` is in the account's kind of sign-in is used. */
const providers = [
  { word: 'azure', signIn: () => actions.loginWithAzure() },
  { word: 'google', signIn: () => actions.loginWithGoogle() },
  { word: 'auth0', signIn: ({ email }: AccountStatus) => actions.loginWithSSO(email) },
];

export function* loginWithEmail({
  payload,
}: ReturnType<typeof actions.loginWithEmail>): SagaIterator<void> {
  yield track(SESSION_START, { process: 'passwordSubmitted' });
  let session: SignInSession | undefined;
  try {
    const login = post(LOGIN_WITH_EMAIL, '/login', payload);
    session = yield* unlessOvertaken(() => request(login));
  } catch (thrown) {
    // A 401 or 429 finds its own text in `refusals`. Any other status, say 500, finds none and
    // falls back to the generic one, and so does a failure without a response, which is looked up
    // as 0.
    const { message, response } = thrown as HttpError;
    yield track(SESSION_START, { process: 'loginResponse', status: 'fail', error: message });
    alertFailure(
      emailMessages.errorTitle,
      refusals[response?.status ?? 0] ?? emailMessages.genericError,
    );
    return;
  }
  // Stands outside the `try`, so an error while the session is being set up is not reported as a
  // refused password.
  if (session) yield* handleLoginResponse(session);
}

const refusals: Record<number, MessageDescriptor> = {
  401: emailMessages.invalidPasswordError,
  429: emailMessages.tooManyAttemptsError,
};

export function* loginWithGoogle(): SagaIterator<void> {
  try {
    const session = yield* unlessOvertaken(askGoogle);
    if (!session) return;
    // Inside the `try`, unlike in `loginWithEmail`: a failure here also ends in the Google alert,
    // and success is tracked only once the session has been handled.
    yield* handleLoginResponse(session);
    yield track(SESSION_START, { process: 'GoogleLogin', status: 'success' });
  } catch (error) {
    // `code` is false for errors that are not Google's own, such as a refused request to the back
    // end. They pass both tests and reach the alert that shows the reason.
    const code = error instanceof GoogleSignInError && error.code;
    if (code === 'cancelled') return;
    if (code === 'play_services_unavailable') {
      alertFailure(googleMessages.errorTitle, googleMessages.googlePlayServicesUnavailable);
    } else {
      const reason = JSON.stringify(withoutRequest(error));
      alertWithReason(googleMessages.errorTitle, googleMessages.googleSignInError, reason);
    }
  }
}

/**
 * Trades a Google token for a session. The check for Play Services comes first, because its error
 * must stop the login before Google's window opens.
 */
function* askGoogle(): SagaIterator<SignInSession | undefined> {
  yield call(checkGooglePlayServices);
  const { idToken }: Awaited<ReturnType<typeof signInWithGoogle>> = yield call(
    signInWithGoogle,
    windowQuestion(),
  );
  if (idToken) {
    const login = actions.loginWithGoogleRemote<SignInSession>(idToken);
    // Only the request is handed to `insistently`, so however often that runs it, the person is
    // not sent to Google again.
    return yield* insistently(() => request(login));
  }
  // A missing token is not thrown but told on the spot. The undefined then makes `loginWithGoogle`
  // stop, so that no second alert follows.
  alertWithReason(googleMessages.errorTitle, googleMessages.googleSignInError, '""');
  return undefined;
}

export function* loginWithSSOI({
  payload,
}: ReturnType<typeof actions.loginWithSSO>): SagaIterator<void> {
  try {
    // The Auth0 login and the exchange of its token form one task for `unlessOvertaken`. As with
    // Google, `insistently` covers the exchange alone and reuses the token in hand.
    const session = yield* unlessOvertaken(function* () {
      const { accessToken }: { accessToken: string } = yield call(Auth0.login, payload.email);
      const login = post(LOGIN_WITH_SSO, '/auth/auth0', { accessToken });
      return yield* insistently(() => request(login));
    });
    if (session) yield* handleLoginResponse(session);
  } catch (error) {
    // Somebody who closes the login on purpose needs no alert.
    if (isCancelled(error)) return;
    alertWithReason(ssoMessages.errorTitle, ssoMessages.genericError, getErrorDetails(error));
  }
}

/** The screen reads the outcome from the status of the request. */
export function* recoverPassword({
  payload,
}: ReturnType<typeof actions.recoverPassword>): SagaIterator<void> {
  const url = `${AppConfig.apiURL}/accounts/recover-password`;
  // Built without `post`, which would ask for a session record as the answer; here the answer
  // isn't used at all.
  const recovery = createRequestAction(RECOVER_PASSWORD, { url, method: 'POST', data: payload });
  try {
    yield* unlessOvertaken(() => request(recovery));
  } catch {
    // The failure is logged and shown already.
  }
}

/**
 * Shared by the email and SSO logins, whose answers must both be a record that can be read as a
 * session.
 */
const post = (requestId: string, path: string, data: object) =>
  createRequestAction<SignInSession>(requestId, {
    url: `${AppConfig.apiURL}${path}`,
    method: 'POST',
    data,
    answer: aRecord(),
  });

/**
 * Puts the untranslated reason on a line of its own below the translated text, for failures where
 * the text alone says too little.
 */
function alertWithReason(title: MessageDescriptor, text: MessageDescriptor, reason: string): void {
  const { formatMessage } = IntlService.getIntl();
  showAlert(formatMessage(title), `${formatMessage(text)}\n${reason}`);
}

/** Keeps only the answer of a failed request: the request itself holds the user's token. */
const withoutRequest = (error: unknown): unknown =>
  (error as Partial<HttpError>).config ? requestError('', error as HttpError).payload : error;
