import type { SagaIterator } from 'redux-saga';
import { fork, takeLatest } from 'redux-saga/effects';

import { saveSingle } from 'app/data/accounts/actions';
import { hasLocation } from 'app/data/accounts/hasLocation';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import type { Account } from 'app/data/accounts/types';
import { saveCurrent } from 'app/queue/saveCurrent';
import { NavigationService } from 'app/services/navigation/navigationService';
import { currentAccountId } from 'app/state/appState/selectors';
import { FETCH_CURRENT_ACCOUNT_SUCCESS } from 'app/state/appState/startupConstants';
import { isolated } from 'app/state/isolate';
import { read } from 'app/state/read';
import { getStore, type AppAction } from 'app/state/store';

import { fetchNeeded } from './fetchNeeded';

/** Keeps the signed-in account up to date, and its owner out of the app until it has a location. */
export function* startupHandlerSaga(): SagaIterator<void> {
  yield takeLatest(FETCH_CURRENT_ACCOUNT_SUCCESS, isolated(takeCurrentAccount));
  yield fork(fetchNeeded);
}

function* takeCurrentAccount(action: AppAction): SagaIterator<void> {
  const account = action.payload as Account;
  // An answer that comes after a logout or a change of the user is nobody's any more.
  if (account._id !== (yield* read(currentAccountId))) return;
  yield* saveCurrent(account, saveSingle({ payload: account }));
  if (hasLocation(account) || isChoosingLocation()) return;
  // They may be in the middle of a text.
  NavigationService.afterInput(() => {
    const present = currentAccountSelector(getStore().getState());
    if (present._id !== account._id || hasLocation(present) || isChoosingLocation()) return;
    NavigationService.navigate({ routeName: 'ConfirmAccountLocation' });
  });
}

const isChoosingLocation = () =>
  NavigationService.isShown('ConfirmAccountLocation', 'RegisterAccountLocation');
