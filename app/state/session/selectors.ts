import type { RootState } from 'app/state/store';

import type { LeftSession } from './types';

// Plain reads of a path: the same state gives the same object, so there is nothing to memoise.

export const sessionToken = (state: RootState) => state.session?.current;

/** What the back end has to be told when the present session ends. */
export const presentSession = ({ session }: RootState): LeftSession => ({
  sessionToken: session.current,
  deviceToken: session.deviceToken,
});

export const azureData = (state: RootState) => state.session?.azure;

export const azureSession = (state: RootState) => azureData(state)?.session;

export const azureStorage = (state: RootState) => azureData(state)?.storage;

export const azureSessionToken = (state: RootState) => azureSession(state)?.accessToken;

export const azureStorageToken = (state: RootState) => azureStorage(state)?.accessToken;

export const isStorageTokenOld = (state: RootState): boolean =>
  Date.now() >= (azureStorage(state)?.expireOn ?? Infinity);
