import { photosSelector } from 'app/data/photos/selectors';
import type { MediaObject } from 'app/data/photos/types';
import { uploadedAs } from 'app/queue/selectors';
import type { RootState } from 'app/state/store';

import { platformPath } from './platformPath';
import { getResourceURL, type ImageSize } from './sdk/resources';

export const isUploadingImage = (state: RootState): boolean =>
  Boolean(state.media?.isUploadingImage);

/** Which local file holds the copy of which address. */
export const cacheSelector = (state: RootState) => state.media?.cache;

export const localPathByURL = (state: RootState, url: string): string | undefined =>
  cacheSelector(state)?.[url];

export const localPathByMediaObject = (
  state: RootState,
  media: MediaObject | string | null | undefined,
  size?: ImageSize,
): string | null => {
  if (!media || typeof media === 'string') return null;
  const path = localPathByURL(state, getResourceURL(media, { size }));
  return path ? platformPath(path) : null;
};

/** What the back end has made of the photo in this file, once it has it. */
export const sentPhoto = (state: RootState, path: string): MediaObject | undefined =>
  photosSelector(state)[uploadedAs(state, path) ?? ''];
