import { UPDATE_REMOTE } from 'app/data/accounts/constants';
import { Media } from 'app/media';
import { FETCH_PROFILE_REMOTE } from 'app/state/appState/constants';
import { getRequestById, isOffline } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';

const isPending = (requestId: string) => (state: RootState) =>
  getRequestById(state, requestId).isPending === true;

/** Of a profile that isn't stored: whether it can't be had now. */
export const isProfileOutOfReach = (state: RootState) =>
  isOffline(state) || Boolean(getRequestById(state, FETCH_PROFILE_REMOTE).error);

const isUpdatingAccount = isPending(UPDATE_REMOTE);

/** Whether the photo is about to change. */
export const isLoading = (state: RootState) =>
  Media.selectors.isUploadingImage(state) || isUpdatingAccount(state);
