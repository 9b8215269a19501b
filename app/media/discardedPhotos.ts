import type { SagaIterator } from 'redux-saga';
import { call, delay } from 'redux-saga/effects';

import { cacheFolder, documentsFolder, namesIn } from 'app/platform/files';
import { jsonPieces } from 'app/state/persistence/json';
import { getPersistor } from 'app/state/persistence/persistor';
import { persistStorage } from 'app/state/persistence/persistStorage';
import { now, read } from 'app/state/read';
import { FS } from 'app/utils/fs';

import { fetchedFolder } from './sdk/fetchMedia';
import { cacheSelector } from './selectors';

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

  // Only their names count: the folder may have moved with an update of the app.
  const keepNamed = (text: string) => {
    for (const name of left) if (text.includes(name)) left.delete(name);
  };
  function* keepPresent(): SagaIterator<void> {
    for (const piece of left.size > 0 ? jsonPieces(yield* read(now)) : []) {
      keepNamed(piece);
      yield delay(0);
    }
  }
  yield* keepPresent();
  if (left.size === 0) return;
  try {
    yield call(getPersistor()!.saved); // somebody's work may just be on its way aside
    yield call(persistStorage.readOthers, keepNamed);
    yield call(getPersistor()!.saved); // or on its way back
  } catch {
    return; // what can't be read, or is still to be saved, may need any photo
  }
  yield* keepPresent();
  for (const name of left) yield call(FS.deleteFile, `${documentsFolder}${name}`);
}

/**
 * Deletes what was on its way through the cache when the app ended, and the copies that it ended too soon
 * to note: no browser empties its cache by itself. Run it once, as above.
 */
export function* deleteLostCopies(): SagaIterator<void> {
  const passing: string[] = yield call(namesIn, cacheFolder);
  const fetched: string[] = yield call(namesIn, fetchedFolder);
  const left = new Map([
    ...passing.filter((name) => PHOTO.test(name)).map((name) => [name, cacheFolder] as const),
    ...fetched.map((name) => [name, fetchedFolder] as const),
  ]);
  while (left.size > 0) {
    yield delay(PAUSE);
    if (getPersistor()?.isRestored()) break;
  }
  const known = Object.values(cacheSelector(yield* read(now)) ?? {});
  for (const path of known) left.delete(path.slice(path.lastIndexOf('/') + 1));
  for (const [name, folder] of left) yield call(FS.deleteFile, `${folder}${name}`);
}
