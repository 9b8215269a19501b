import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';

import { findingsByRoutineId } from 'app/data/findings/selectors';
import { idsOf, tableOf } from 'app/data/framework';
import { entityLocalId, presentId } from 'app/queue/selectors';
import { storeDrafts } from 'app/state/drafts/draftAt';
import { forgetDraftsOn } from 'app/state/drafts/reducer';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

const TABLES = ['challenges', 'findings', 'quickActions', 'routines', 'tesks'] as const;

const isStored = (state: RootState, id: Id) =>
  TABLES.some((table) => presentId(state, id) in tableOf(table)(state));

/**
 * Drafts about a record are deleted with the record, and with a routine those about its findings. They stay when
 * the record is only stored under a new id.
 */
export function* forgetDrafts({
  payload,
}: {
  payload: { id: Id } | { ids: Id[] };
}): SagaIterator<void> {
  const ids = 'ids' in payload ? payload.ids : [payload.id];
  yield call(storeDrafts);
  for (const id of ids) {
    if (yield* read(isStored, id)) continue;
    for (const gone of [id, ...idsOf(yield* read(findingsByRoutineId, id))])
      yield put(forgetDraftsOn([gone, yield* read(entityLocalId, gone)]));
  }
}
