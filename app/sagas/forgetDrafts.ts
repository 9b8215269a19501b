import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';

import { tableOf } from 'app/data/framework';
import { entityLocalId } from 'app/queue/selectors';
import { storeDrafts } from 'app/state/drafts/draftAt';
import { forgetDraftsOn } from 'app/state/drafts/reducer';
import { read } from 'app/state/read';
import type { Id } from 'app/utils/types';

const TABLES = ['challenges', 'findings', 'quickActions', 'routines'] as const;

/** What was begun about a record goes with it, unless only its id from this device has gone. */
export function* forgetDrafts({ payload: { id } }: { payload: { id: Id } }): SagaIterator<void> {
  for (const table of TABLES) if (id in (yield* read(tableOf(table)))) return;
  yield call(storeDrafts);
  yield put(forgetDraftsOn(yield* read(entityLocalId, id)));
}
