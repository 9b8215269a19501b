import { UPDATE_REMOTE } from 'app/data/accounts/constants';
import { Media } from 'app/media';
import { FETCH_PROFILE_REMOTE } from 'app/state/appState/constants';
import { getRequestById } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';

const isPending = (requestId: string) => (state: RootState) =>
  getRequestById(state, requestId).isPending === true;

export const isLoadingAccountProfile = isPending(FETCH_PROFILE_REMOTE);

const isUpdatingAccount = isPending(UPDATE_REMOTE);

/** Whether the photo is about to change. */
export const isLoading = (state: RootState) =>
  Media.selectors.isUploadingImage(state) || isUpdatingAccount(state);
