import {
  CLEAR_CACHE,
  SET_CACHE_ENTRY,
  UPLOAD_IMAGE,
  UPLOAD_IMAGE_FAILURE,
  UPLOAD_IMAGE_SUCCESS,
} from './constants';

export const uploadImage = () => ({ type: UPLOAD_IMAGE });

export const uploadImageSuccess = () => ({ type: UPLOAD_IMAGE_SUCCESS });

export const uploadImageFailure = () => ({ type: UPLOAD_IMAGE_FAILURE });

export const setCacheEntry = (url: string, path: string) => ({
  type: SET_CACHE_ENTRY,
  payload: { url, path },
});

export const clearCache = () => ({ type: CLEAR_CACHE });

export type MediaAction = ReturnType<
  | typeof uploadImage
  | typeof uploadImageSuccess
  | typeof uploadImageFailure
  | typeof setCacheEntry
  | typeof clearCache
>;
