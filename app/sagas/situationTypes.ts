import type { SagaIterator, Task } from 'redux-saga';
import { cancel, fork, put } from 'redux-saga/effects';

import { callerSelector } from 'app/data/callerSelector';
import { idOf } from 'app/data/framework';
import { activeQuickAction } from 'app/data/quickActions/selectors';
import { fetchSituationTypesRemote, resetSituationTypes } from 'app/state/appState/actions';
import { situationTypesSite } from 'app/state/appState/selectors';
import type { RequestAction } from 'app/state/network/types';
import { read } from 'app/state/read';

import { request } from './request';

// The app state keeps whatever is answered, so nobody may go on asking for another item's site.
let asking: Task | undefined;

/** What the site of the active quick action offers; the reply is kept by the app state. */
export function* fetchSituationTypesSaga(): SagaIterator<void> {
  if (asking) yield cancel(asking);
  const caller = yield* read(callerSelector);
  const quickActionSite = idOf((yield* read(activeQuickAction))?.location.site);
  // Each site has its own types. Those of the same site stay until newer ones come.
  if (!quickActionSite || quickActionSite !== (yield* read(situationTypesSite)))
    yield put(resetSituationTypes(quickActionSite));
  if (!quickActionSite) return;
  asking = yield fork(send, fetchSituationTypesRemote({ ...caller, quickActionSite }));
}

function* send(action: RequestAction): SagaIterator<void> {
  try {
    yield* request(action);
  } catch {
    // The failure is logged; the list stays as it is.
  }
}
