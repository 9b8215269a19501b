import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';

import { entityLocalId, presentId } from 'app/queue/selectors';
import { storeDrafts } from 'app/state/drafts/draftAt';
import { forgetDraftsOn } from 'app/state/drafts/reducer';
import { read } from 'app/state/read';
import type { Id } from 'app/utils/types';

/** What was begun about a record goes with it, unless the record only gets its id from the back end. */
export function* forgetDrafts({ payload: { id } }: { payload: { id: Id } }): SagaIterator<void> {
  if ((yield* read(presentId, id)) !== id) return;
  yield call(storeDrafts);
  yield put(forgetDraftsOn(yield* read(entityLocalId, id)));
}
