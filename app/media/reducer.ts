import type { MediaState } from 'app/state/store';

import type { MediaAction } from './actions';
import {
  CLEAR_CACHE,
  SET_CACHE_ENTRY,
  UPLOAD_IMAGE,
  UPLOAD_IMAGE_FAILURE,
  UPLOAD_IMAGE_SUCCESS,
} from './constants';

/** Somebody who looks at pictures every day would fill the device with them in a year. */
const MOST_COPIES = 1000;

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
      const others = Object.entries(state.cache).filter(([key]) => key !== url);
      const newest = [...others, [url, path]].slice(-MOST_COPIES);
      return { ...state, cache: Object.fromEntries(newest) };
    }
    case CLEAR_CACHE:
      return { ...state, cache: {} };
    default:
      return state;
  }
}
