import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { DATA_ACTION_TYPES, tableOf, without } from 'app/data/framework';
import { read } from 'app/state/read';
import type { Id } from 'app/utils/types';

/** Takes records off the device that the back end has no more. */
export function* drop(resource: 'challenges' | 'streamItems', ids: Id[]): SagaIterator<void> {
  if (ids.length === 0) return;
  const left = without<unknown>(yield* read(tableOf(resource)), ...ids);
  yield put({ type: DATA_ACTION_TYPES.SET, payload: { [resource]: left } });
}
