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
/** So many more may be there: to sort out the oldest with each new picture would hold up who scrolls. */
const LEEWAY = 100;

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
      const { [url]: before, ...others } = state.cache;
      const cache = { ...others, [url]: path };
      if (Object.keys(cache).length <= MOST_COPIES + LEEWAY) return { ...state, cache };
      const newest = Object.entries(cache).slice(-MOST_COPIES);
      return { ...state, cache: Object.fromEntries(newest) };
    }
    case CLEAR_CACHE:
      return { ...state, cache: {} };
    default:
      return state;
  }
}
