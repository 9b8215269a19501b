import type { SagaIterator } from 'redux-saga';
import { all, call, select } from 'redux-saga/effects';

import type { MediaObject } from 'app/data/photos/types';
import { uploadImage } from 'app/media/operations';
import type { Id } from 'app/utils/types';

import { uploadedAs } from '../selectors';

/** A photo that the back end has (its record or its id), or the path of one that it still lacks. */
export type Photo = { id?: Id } | string;

/** The ids of the photos, in their order; those still on the device are uploaded side by side. */
export function* uploadPhotos(photos: readonly Photo[] | null = []): SagaIterator<Id[]> {
  const ids: (Id | undefined)[] = yield all((photos ?? []).map((photo) => call(idOf, photo)));
  return ids.filter((id) => Boolean(id)) as Id[];
}

function* idOf(photo: Photo): SagaIterator<Id | undefined> {
  if (typeof photo !== 'string') return photo.id;
  if (!photo.includes('/')) return photo;
  const known: Id | undefined = yield select(uploadedAs, photo);
  if (known) return known;
  const media: MediaObject | undefined = yield call(uploadImage, photo);
  return media?.id;
}
