import { UPDATE_REMOTE } from 'app/data/accounts/constants';
import { Media } from 'app/media';
import { FETCH_PROFILE_REMOTE } from 'app/state/appState/constants';
import { getRequestById, isAwaiting, isOffline } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';

/** Of a profile that isn't stored: whether it can't be had now. */
export const isProfileOutOfReach = (state: RootState) =>
  isOffline(state) || Boolean(getRequestById(state, FETCH_PROFILE_REMOTE).error);

const isUpdatingAccount = isAwaiting(UPDATE_REMOTE);

/** Whether the photo is about to change. */
export const isLoading = (state: RootState) =>
  Media.selectors.isUploadingImage(state) || isUpdatingAccount(state);
