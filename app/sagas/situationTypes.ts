import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { callerSelector } from 'app/data/callerSelector';
import { activeQuickAction } from 'app/data/quickActions/selectors';
import { fetchSituationTypesRemote, resetSituationTypes } from 'app/state/appState/actions';
import { read } from 'app/state/read';

/** What the site of the active quick action offers; the reply is kept by the app state. */
export function* fetchSituationTypesSaga(): SagaIterator<void> {
  yield put(resetSituationTypes());
  const caller = yield* read(callerSelector);
  const site = (yield* read(activeQuickAction))?.location?.site;
  const quickActionSite = typeof site === 'object' ? site?._id : site;
  if (quickActionSite) yield put(fetchSituationTypesRemote({ ...caller, quickActionSite }));
}
