import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';

import { hasLocation } from 'app/data/accounts/hasLocation';
import { tableOf } from 'app/data/framework';
import { save } from 'app/data/sessions/actions';
import type { SignInSession } from 'app/data/sessions/types';
import { Media } from 'app/media';
import { NavigationService } from 'app/services/navigation/navigationService';
import { noteTime } from 'app/queue/actions';
import { Analytics } from 'app/services/analytics';
import { isolated } from 'app/state/isolate';
import { putStateAside } from 'app/state/persistence/clearSavedState';
import { getPersistor } from 'app/state/persistence/persistor';
import { read } from 'app/state/read';
import { forgetAzureTokens, leaveSession, setCurrent } from 'app/state/session/actions';
import { presentSession, sessionToken } from 'app/state/session/selectors';
import { SESSION_START } from 'app/utils/reporter';
import type { Id } from 'app/utils/types';

import { dropState } from './dropState';
import { track } from './track';
import { hasWorkToKeep } from './unsentWork';

/** The end of every sign-in: the session is stored and current, and the user is shown in. */
export function* handleLoginResponse(
  session: SignInSession,
  skipNavigation = false,
): SagaIterator<void> {
  const isOtherPerson = yield* clearOtherAccount(session);
  yield* storeSession(session);
  if (skipNavigation && !isOtherPerson) return;
  yield track(SESSION_START, { process: 'loginResponse', status: 'success' });
  NavigationService.navigate({
    routeName: hasLocation(session.account) ? 'App' : 'ConfirmAccountLocation',
  });
}

export function* storeSession(session: SignInSession): SagaIterator<void> {
  yield* leaveEarlier(session);
  yield put(noteTime()); // the line may be gone from now on, and the clock of the device wrong
  yield put(save(session));
  yield put(setCurrent(session._id));
}

/** Ends the session that this one replaces: the back end would go on sending its messages to this device. */
function* leaveEarlier({ _id }: SignInSession): SagaIterator<void> {
  const earlier = yield* read(presentSession);
  if (earlier.sessionToken && earlier.sessionToken !== _id) yield put(leaveSession(earlier));
}

/**
 * Nobody gets to see what another person left on this device. Their unsent work is put aside until they sign in
 * again. To be called before anything of the new sign-in is stored; tells whether somebody else was here.
 */
export function* clearOtherAccount(session: SignInSession): SagaIterator<boolean> {
  const { account } = session;
  const [last] = Object.values(yield* read(tableOf('sessions')));
  if (last && last.account === account?._id) return false;
  if (last) {
    // What somebody has written to support since they signed out is theirs who signs in.
    if (yield* read(sessionToken)) yield call(isolated(Analytics.reset));
    yield* leaveEarlier(session);
    yield call(isolated(Media.destroy));
    yield* leaveStateOf(last.account);
    // Else the app would show the screens that the other person left open.
    NavigationService.resetAfterLogout();
  }
  if (account) yield call(getPersistor()!.bringBack, account._id);
  return Boolean(last);
}

function* leaveStateOf(owner: Id | null): SagaIterator<void> {
  if (!owner || !(yield* read(hasWorkToKeep))) {
    yield* dropState();
    return;
  }
  yield put(setCurrent(''));
  yield put(forgetAzureTokens());
  yield call(putStateAside, owner);
}
