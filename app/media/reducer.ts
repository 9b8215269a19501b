import type { MediaState } from 'app/state/store';

import type { MediaAction } from './actions';
import {
  CLEAR_CACHE,
  SET_CACHE_ENTRY,
  UPLOAD_IMAGE,
  UPLOAD_IMAGE_FAILURE,
  UPLOAD_IMAGE_SUCCESS,
} from './constants';

export const initialState: MediaState = { isUploadingImage: false, cache: {} };

export function reducer(state = initialState, action: MediaAction): MediaState {
  switch (action.type) {
    case UPLOAD_IMAGE:
      return { ...state, isUploadingImage: true };
    case UPLOAD_IMAGE_SUCCESS:
    case UPLOAD_IMAGE_FAILURE:
      return { ...state, isUploadingImage: false };
    case SET_CACHE_ENTRY: {
      const { url, path } = action.payload;
      return { ...state, cache: { ...state.cache, [url]: path } };
    }
    case CLEAR_CACHE:
      return { ...state, cache: {} };
    default:
      return state;
  }
}
