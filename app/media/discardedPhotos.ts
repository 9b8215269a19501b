import type { SagaIterator } from 'redux-saga';
import { call, delay, select } from 'redux-saga/effects';

import { documentsFolder, namesIn } from 'app/platform/files';
import { jsonPieces } from 'app/state/persistence/json';
import { getPersistor } from 'app/state/persistence/persistor';
import { persistStorage } from 'app/state/persistence/persistStorage';
import type { RootState } from 'app/state/store';
import { FS } from 'app/utils/fs';

const PAUSE = 5_000;
/** Also what was left of one when the app ended while it was written. */
const PHOTO = /\.jpg(\.draft|\.new)?$/;

/**
 * Deletes the photos that somebody took and then discarded, or replaced by an edited one. Run it once,
 * when the app starts: later an open screen may hold photos that nothing else names.
 */
export function* deleteDiscardedPhotos(): SagaIterator<void> {
  const names: string[] = yield call(namesIn, documentsFolder);
  const left = new Set(names.filter((name) => PHOTO.test(name)));
  while (left.size > 0) {
    yield delay(PAUSE);
    if (getPersistor()?.isRestored()) break;
  }
  if (left.size === 0) return;

  yield call(getPersistor()!.saved); // which also waits for whoever is just coming back to their work
  const state: RootState = yield select();
  if (yield call(persistStorage.hasOthers)) return; // they may need any photo
  // Only their names count: the folder may have moved with an update of the app.
  for (const piece of jsonPieces(state)) {
    for (const name of left) if (piece.includes(name)) left.delete(name);
    yield delay(0);
  }
  for (const name of left) yield call(FS.deleteFile, `${documentsFolder}${name}`);
}
