import type { SagaIterator } from 'redux-saga';
import { call, delay, put, race, take } from 'redux-saga/effects';

import { currentAccountSelector } from 'app/data/accounts/selectors';
import { Media } from 'app/media';
import { showAlert } from 'app/platform/alert';
import { isUnanswered } from 'app/platform/signIn/authorizationError';
import { Azure } from 'app/services/azure';
import { isolated } from 'app/state/isolate';
import { NETWORK_STATUS_ONLINE } from 'app/state/network/constants';
import { retryNow } from 'app/state/network/retries';
import { isOnline } from 'app/state/network/selectors';
import { REHYDRATE } from 'app/state/persistence/constants';
import { read } from 'app/state/read';
import {
  leaveExpiredSession,
  loginWithAzure,
  loginWithAzureSuccess,
} from 'app/state/session/actions';
import { azureSession, azureStorage, sessionToken } from 'app/state/session/selectors';
import type { AzureSession, AzureStorage } from 'app/state/session/types';
import { getStore, type RootState } from 'app/state/store';
import { IntlService } from 'app/utils/intlService';
import { messageScope } from 'app/utils/messages';
import { Reporter } from 'app/utils/reporter';

import { isAzureSignInRunning, keepsMediaInAzure } from './signInWithAzure';

const PERIOD = 60_000;

const messages = messageScope('tovima.sagas.session', {
  alertTitle: 'Atention',
  expiredSession:
    'Your session has expired, you need to login again otherwise you will lose your "offline" Tesks',
});

let isAsking = false;

/** Renews the tokens of who signed in with Microsoft before they are needed. Lives as long as the app. */
export function* refreshAzureTokens(): SagaIterator<void> {
  for (;;) {
    // At the moment when the tokens run out: with old ones the storage refuses every photo.
    const left = (yield* read(endOfTokens)) - Date.now();
    const pause = left > 0 ? Math.min(left, PERIOD) : PERIOD;
    // After a start, or a time without a connection, the tokens may have run out long ago.
    yield race([delay(pause), take([REHYDRATE, NETWORK_STATUS_ONLINE])]);
    const token = yield* read(sessionToken);
    if (!token || isAsking || isAzureSignInRunning()) continue;
    if (Date.now() < (yield* read(endOfTokens)) || !(yield* read(isOnline))) continue;
    try {
      yield* refresh(token);
    } catch (error) {
      Reporter.warn('Error renewing the Azure tokens. Details: ', error);
      if (isUnanswered(error)) continue; // Microsoft has refused nothing
      yield delay(1000); // right after its start the app doesn't speak the person's language yet
      if (yield* read(isStill, token)) askToSignInAgain(token);
    }
  }
}

/** When the first of the Azure tokens runs out: never for who signed in otherwise. */
function endOfTokens(state: RootState): number {
  const session = azureSession(state);
  if (!session || Object.keys(session).length === 0) return Infinity;
  const needed = keepsMediaInAzure(currentAccountSelector(state))
    ? [session, azureStorage(state)]
    : [session];
  return Math.min(...needed.map((token) => token?.expireOn ?? 0));
}

/** Whether the session is still the one for which the tokens were asked for, and the device online. */
const isStill = (state: RootState, token: string) =>
  sessionToken(state) === token && isOnline(state);

function* refresh(token: string): SagaIterator<void> {
  const { userId } = (yield* read(azureSession))!;
  const session: AzureSession | null = yield call(Azure.silentlyRefreshSession, userId);
  if (!(yield* read(isStill, token))) return;
  let storage: AzureStorage | null = null;
  if (keepsMediaInAzure(yield* read(currentAccountSelector))) {
    if (!session) throw new Error('The Azure session can only be renewed by the user');
    storage = yield call(Azure.requestStorageAuth, session);
    if (!(yield* read(isStill, token))) return;
  }
  yield put(loginWithAzureSuccess({ session, storage }));
  // Without a connection the client starts later, with what is stored by now.
  yield call(isolated(Media.setAzureStorageToken), storage?.accessToken);
  retryNow(); // pictures were refused with the old token
}

/** The loop of renewals goes on while the question is open, but asks no second time. */
function askToSignInAgain(token: string): void {
  const { formatMessage } = IntlService.getIntl();
  isAsking = true;
  showAlert(formatMessage(messages.alertTitle), formatMessage(messages.expiredSession), [
    { onPress: () => signInAgain(token) },
  ]);
}

function signInAgain(token: string): void {
  isAsking = false;
  const { dispatch, getState } = getStore();
  if (sessionToken(getState()) !== token) return;
  dispatch(
    loginWithAzure({ onCancel: () => dispatch(leaveExpiredSession()), skipNavigation: true }),
  );
}
