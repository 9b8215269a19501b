/*
 * Signs a person in with Microsoft, or renews the tokens of a session that is already open.
 * `loginWithAzure` notes what the store holds, then waits for `askOnceFree`, which gets the tokens
 * and the session through `ask` and holds them back while another person's input is unsaved. Only
 * then does the store change: the other account's data is cleared, the tokens are kept and the
 * session is handled. After a failure the old tokens may be put back.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';

import { currentAccountSelector } from 'app/data/accounts/selectors';
import type { SignInSession } from 'app/data/sessions/types';
import { showAlert } from 'app/platform/alert';
import { LeftWindowError } from 'app/platform/signIn/authorizationError';
import { Azure } from 'app/services/azure';
import { NavigationService } from 'app/services/navigation/navigationService';
import { createRequestAction } from 'app/state/network/actions';
import { aRecord } from 'app/state/network/answers';
import { insistently } from 'app/state/network/insistently';
import { retryNow } from 'app/state/network/retries';
import type { HttpError } from 'app/state/network/types';
import { read } from 'app/state/read';
import {
  loginWithAzureFailure,
  loginWithAzureSuccess,
  type loginWithAzure as startLogin,
} from 'app/state/session/actions';
import { LOGIN_WITH_AZURE } from 'app/state/session/constants';
import { azureData, sessionToken } from 'app/state/session/selectors';
import type { AzureState, AzureStorage } from 'app/state/session/types';
import { AppConfig } from 'app/utils/config';
import { IntlService } from 'app/utils/intlService';
import { messageScope } from 'app/utils/messages';
import { Reporter } from 'app/utils/reporter';

import { clearOtherAccount, handleLoginResponse } from './handleLoginResponse';
import { isCancelled } from './isCancelled';
import { request } from './request';
import { unlessOvertaken } from './unlessOvertaken';

const messages = messageScope('tovima.sagas.loginWithAzure', {
  errorTitle: 'Error',
  genericError: 'Something went wrong, please try again.\n\nDetails: {details}',
});

const AZURE_STORAGE = 'EXTERNAL_AZURE_STORAGE_SERVICE';

/**
 * A counter, not a flag, because two sign-ins may overlap: when the first of two ends, 2 becomes 1
 * and the other still counts as running.
 */
let running = 0;

/** Whether somebody is signing in with Microsoft now. */
export const isAzureSignInRunning = () => running > 0;

/** Sign-in with Microsoft, also to renew it where the user stands. */
export function* loginWithAzure({
  payload: { onCancel, skipNavigation } = {},
}: Partial<ReturnType<typeof startLogin>>): SagaIterator<void> {
  // Both are read before the window opens, so that the `catch` can compare the session with the
  // present one and restore its tokens.
  const token = yield* read(sessionToken);
  const earlier = yield* read(azureData);
  try {
    const answer = yield* unlessOvertaken(askOnceFree);
    if (!answer) return;
    const { signedIn, ...tokens } = answer;
    // Must come before the new tokens are put, so that the clearing is over when they arrive. Its
    // result also decides about the navigation below.
    const isOtherPerson = yield* clearOtherAccount(signedIn);
    yield put(loginWithAzureSuccess(tokens));
    // `skipNavigation` counts only for the same person. With another one, `true && !true` gives
    // false, and they are not left on the screen of the person before.
    yield* handleLoginResponse(signedIn, skipNavigation && !isOtherPerson);
    retryNow(); // pictures were refused with the tokens before
  } catch (error) {
    yield put(loginWithAzureFailure(summaryOf(error)));
    // A window that was left lies between the two other cases: the tokens are restored as after a
    // real failure, but no alert is shown.
    const isLeft = error instanceof LeftWindowError;
    if (isCancelled(error) && !isLeft) {
      if (onCancel) yield call(onCancel);
      return;
    }
    // With the old tokens back in the store, the renewal asks the person again; without tokens it wouldn't.
    const isSameSession = token && token === (yield* read(sessionToken));
    // If the person signed out or a different session began meanwhile, the token in the store
    // differs and nothing is put back.
    if (isSameSession && earlier.session) yield put(loginWithAzureSuccess(tokensOf(earlier)));
    if (!isLeft) alertError(error);
  }
}

/** Another person may sign in from a window that was left open: unsaved input here is seen to first. */
function* askOnceFree(): SagaIterator<Answer> {
  const answer = yield* ask();
  const { _id } = yield* read(currentAccountSelector);
  // Without an `_id` nobody is signed in here, so a first sign-in goes straight on, as does a
  // renewal by the same person. An answer without an account counts as another person.
  if (_id && _id !== answer.signedIn.account?._id) {
    yield call(() => new Promise<void>(NavigationService.afterInput));
  }
  return answer;
}

interface Answer extends Pick<AzureState, 'session' | 'user' | 'storage'> {
  signedIn: SignInSession;
}

function* ask(): SagaIterator<Answer> {
  running += 1;
  try {
    const { session, user }: Awaited<ReturnType<typeof Azure.login>> = yield call(Azure.login);
    const login = createRequestAction<SignInSession>(LOGIN_WITH_AZURE, {
      answer: aRecord(),
      url: `${AppConfig.apiURL}/auth/azure-active-directory`,
      method: 'POST',
      data: { token: session.accessToken },
    });
    const signedIn = yield* insistently(() => request(login));
    // Awaited as part of the sign-in: if the storage refuses, `ask` fails as a whole and no tokens
    // are stored.
    const storage: AzureStorage | null = keepsMediaInAzure(signedIn.account)
      ? yield call(Azure.requestStorageAuth, session)
      : null;
    return { signedIn, session, user, storage };
  } finally {
    // In `finally`, so that the count also falls after an error or when the saga is cancelled.
    running -= 1;
  }
}

export function keepsMediaInAzure(account: { organization?: unknown } | undefined): boolean {
  // A missing organization, or one given as a bare id, has no `mediaProvider` and gives false.
  const organization = account?.organization as { mediaProvider?: string } | undefined;
  return organization?.mediaProvider === AZURE_STORAGE;
}

const tokensOf = ({ session, user, storage }: AzureState) => ({ session, user, storage });

/** The parts of a failure that the store may keep: the request itself holds a token. */
function summaryOf(thrown: unknown) {
  // An error code given as text goes before the HTTP status; with neither, `code` stays undefined.
  const { message, error, response } = thrown as HttpError & { error?: string };
  return { message, code: error ?? response?.status };
}

function alertError(thrown: unknown): void {
  // Prefers the reason in the failure's `json`. Without one, the thrown value itself is logged and
  // its text shown, such as "Error: timeout".
  const reason = (thrown as { json?: { error?: unknown } }).json?.error;
  Reporter.error(reason ?? thrown);
  const { formatMessage } = IntlService.getIntl();
  const details = JSON.stringify(reason ?? String(thrown));
  showAlert(formatMessage(messages.errorTitle), formatMessage(messages.genericError, { details }));
}
