import type { SagaIterator } from 'redux-saga';
import { put, takeEvery } from 'redux-saga/effects';

import { saveSingle } from 'app/data/accounts/actions';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import type { Account } from 'app/data/accounts/types';
import { idOf } from 'app/data/framework';
import { currentSession } from 'app/data/sessions/selectors';
import { saveCurrent } from 'app/queue/saveCurrent';
import { Analytics } from 'app/services/analytics';
import { injectSaga } from 'app/state/injection/injectSaga';
import { isolated } from 'app/state/isolate';
import { changeLocale } from 'app/state/language/actions';
import { read } from 'app/state/read';
import type { AppAction } from 'app/state/store';

import {
  DISABLE_ANALYTICS,
  ENABLE_ANALYTICS,
  ME_DATA,
  meDataSelector,
  UPDATE_ME_DATA,
  UPDATE_REMOTE_LOCALE_DATA,
  updateMeData,
  type updateRemoteLocaleData,
} from './state';

export function* accountSettingsSaga(): SagaIterator<void> {
  yield takeEvery(UPDATE_REMOTE_LOCALE_DATA, isolated(saveLanguage));
  yield takeEvery(`${ME_DATA}_SUCCESS`, isolated(storeSwitches));
  yield takeEvery(`${UPDATE_ME_DATA}_SUCCESS`, isolated(applyAccount));
  yield takeEvery(ENABLE_ANALYTICS, isolated(enable));
  yield takeEvery(DISABLE_ANALYTICS, isolated(disable));
}

/** For each screen whose changes need it. One copy runs from the first of them on. */
export const withAccountSettings = injectSaga({
  key: 'accountSettings',
  saga: accountSettingsSaga,
  mode: injectSaga.modes.DAEMON,
});

function* saveLanguage({
  payload: { language, onOutcome },
}: ReturnType<typeof updateRemoteLocaleData>): SagaIterator<void> {
  const sessionToken = yield* read(currentSession);
  const { organization, _id: user } = yield* read(currentAccountSelector);
  const data = { language };
  yield put(
    updateMeData({ sessionToken, organization: idOf(organization), user, data, onOutcome }),
  );
}

/** They may have been moved on another device, and stand in for a reply that fails. */
function* storeSwitches({ payload }: AppAction): SagaIterator<void> {
  const account = payload as Account;
  const switches = { _id: account._id, ...(yield* read(meDataSelector)) };
  yield* saveCurrent(account, saveSingle({ payload: switches }));
}

function* applyAccount({ payload }: AppAction): SagaIterator<void> {
  const account = payload as Account;
  yield* saveCurrent(account, saveSingle({ payload: account }));
  if (account.language) yield put(changeLocale(account.language));
}

const enable = () => Analytics.enable();
const disable = () => Analytics.disable();
