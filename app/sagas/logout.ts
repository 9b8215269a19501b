import type { SagaIterator } from 'redux-saga';
import { call, put, spawn } from 'redux-saga/effects';

import { currentAccountSelector } from 'app/data/accounts/selectors';
import { Media } from 'app/media';
import { leavePush } from 'app/platform/pushNotifications';
import { signOutOfGoogle } from 'app/platform/signIn/googleSignIn';
import { Analytics } from 'app/services/analytics';
import { Azure } from 'app/services/azure';
import { NavigationService } from 'app/services/navigation/navigationService';
import { isolated } from 'app/state/isolate';
import { read } from 'app/state/read';
import {
  forgetAzureTokens,
  leaveSession,
  setCurrent,
  type LogoutAction,
} from 'app/state/session/actions';
import { presentSession, sessionToken } from 'app/state/session/selectors';
import { Reporter, SESSION_CLOSE } from 'app/utils/reporter';

import { dropState } from './dropState';
import { track } from './track';
import { hasWorkToKeep } from './unsentWork';

/**
 * Ends the session, online or not. The order matters: steps that need the token or the state come before these
 * are wiped, and the back end's answer is not awaited. A step that fails doesn't stop the others.
 */
export function* logoutSaga({ meta }: LogoutAction): SagaIterator<void> {
  if (meta?.isUnexpected && !(yield* isInputSaved())) return;
  yield track(SESSION_CLOSE, { process: 'logOut' });
  yield call(isolated(Analytics.reset));
  yield spawn(isolated(Media.destroy));
  yield spawn(isolated(Azure.forgetTokens));
  yield spawn(leave, 'the push service', leavePush);
  yield put(leaveSession(yield* read(presentSession)));
  yield put(setCurrent(''));
  yield call(isolated(NavigationService.resetAfterLogout));
  if (meta?.keepPendingQueue && (yield* read(hasWorkToKeep))) {
    // The same user goes on with this work after the next sign-in; only the tokens must go.
    yield put(forgetAzureTokens());
  } else {
    yield call(isolated(dropState));
  }
  yield spawn(leave, 'Google', signOutOfGoogle);
}

/** Asks first what is to become of a text that somebody is typing. If they save it, it is kept like other work. */
function* isInputSaved(): SagaIterator<boolean> {
  // The dialog of new terms would hide the question, and can't be left without a session.
  if ((yield* read(currentAccountSelector)).tocsHasAccepted !== true) return true;
  const token = yield* read(sessionToken);
  yield call(() => new Promise<void>((resolve) => NavigationService.afterInput(resolve)));
  return (yield* read(sessionToken)) === token;
}

/** Signs out of an outside service. Some devices need a connection for that: a failure is only logged. */
function* leave(service: string, signOut: () => Promise<void>): SagaIterator<void> {
  try {
    yield call(signOut);
  } catch (error) {
    Reporter.warn(`Error signing out of ${service}. Details: `, error);
  }
}
