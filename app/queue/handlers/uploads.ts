import type { SagaIterator } from 'redux-saga';
import { all, call, put, select } from 'redux-saga/effects';

import { fileOf } from 'app/data/arrivals';
import type { MediaObject } from 'app/data/photos/types';
import { uploadImage } from 'app/media/operations';
import { fileExists } from 'app/platform/files';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import { noteUpload } from '../actions';
import { isPath, type Photo } from '../sharedLists';
import { fetchToSave } from '../items';
import { uploadedAs } from '../selectors';
import type { QueueEntity } from '../types';

/** The ids of the photos, in their order; those still on the device are uploaded side by side. */
export function* uploadPhotos(photos: readonly Photo[] | null = []): SagaIterator<Id[]> {
  const ids: (Id | undefined)[] = yield all((photos ?? []).map((photo) => call(idOf, photo)));
  return ids.filter((id) => Boolean(id)) as Id[];
}

function* idOf(photo: Photo): SagaIterator<Id | undefined> {
  if (typeof photo !== 'string') return photo.id;
  if (!isPath(photo)) return photo;
  const earlier: Id | undefined = yield select(uploadedAs, photo);
  if (earlier) return earlier;
  const media: MediaObject | undefined = yield call(uploadImage, photo);
  return media?.id;
}

/** Leaves out the photos whose files are gone from the device: no item can have gone out with them. */
export function* sendable(paths: string[]): SagaIterator<string[]> {
  const left: string[] = [];
  for (const path of paths) {
    if ((yield* read(uploadedAs, path)) || (yield call(fileExists, path))) left.push(path);
  }
  return left;
}

/**
 * Uploads new photos of an item that the back end has, and gives the back end's copy from after that.
 * `photosOf` finds the photos in such a copy.
 */
export function* uploadFor<Item extends object>(
  entity: QueueEntity,
  id: Id,
  photos: readonly Photo[],
  photosOf: (item: Item) => readonly MediaObject[],
): SagaIterator<Item> {
  const isNew = (state: RootState) =>
    photos.some((photo) => isPath(photo) && !uploadedAs(state, photo));
  if (yield* read(isNew)) {
    yield* noteSentPhotos(photos, photosOf(yield* fetchToSave<Item>(entity, id)));
    yield call(uploadPhotos, photos);
  }
  return yield* fetchToSave<Item>(entity, id);
}

/** The app may have ended before it noted that a photo was sent: the item on the back end tells. */
export function* noteSentPhotos(
  photos: readonly Photo[],
  held: readonly MediaObject[],
): SagaIterator<void> {
  for (const photo of held) {
    const path = fileOf(photo, photos.filter(isPath));
    if (path) yield put(noteUpload(path, photo.id));
  }
}
