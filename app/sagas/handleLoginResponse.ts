import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';

import { hasLocation } from 'app/data/accounts/hasLocation';
import { tableOf } from 'app/data/framework';
import { save } from 'app/data/sessions/actions';
import type { SignInSession } from 'app/data/sessions/types';
import { Media } from 'app/media';
import { NavigationService } from 'app/services/navigation/navigationService';
import { isolated } from 'app/state/isolate';
import { clearSavedState } from 'app/state/persistence/clearSavedState';
import { read } from 'app/state/read';
import { setCurrent } from 'app/state/session/actions';
import { SESSION_START } from 'app/utils/reporter';

import { track } from './track';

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
  yield put(save(session));
  yield put(setCurrent(session._id));
}

/**
 * Nobody takes over what another person left on this device, changes that still wait to be sent
 * included. Comes before anything of the new sign-in is stored; tells whether there was something.
 */
export function* clearOtherAccount({ account }: SignInSession): SagaIterator<boolean> {
  const sessions = yield* read(tableOf('sessions'));
  if (Object.values(sessions).every((known) => known.account === account?._id)) return false;
  yield call(isolated(Media.destroy));
  yield call(clearSavedState);
  // Else the app would open with the screens that they left open.
  NavigationService.resetAfterLogout();
  return true;
}
