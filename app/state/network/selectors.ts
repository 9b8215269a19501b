/*
 * Reads connectivity and the status of single requests from the network state. `isAwaiting` builds
 * on `getRequestById`, so an id that was never sent counts as not pending.
 */
import type { RootState } from 'app/state/store';

import { NETWORK_STATUS } from './constants';
import type { RequestStatus } from './types';

/**
 * One frozen object for each miss, as a new `{}` every time would look like a change to
 * subscribers.
 */
const NEVER_SENT: Partial<RequestStatus> = Object.freeze({});

export const isOnline = (state: RootState) => state.network?.status === NETWORK_STATUS.ONLINE;

export const isOffline = (state: RootState) => state.network?.status === NETWORK_STATUS.OFFLINE;

export const getRequestById = (
  state: RootState | undefined,
  requestId: string,
): Partial<RequestStatus> => state?.network?.requests?.[requestId] ?? NEVER_SENT;

/** Tells whether one of these requests is under way: `const isSaving = isAwaiting(UPDATE_REMOTE)`. */
export const isAwaiting =
  (...requestIds: string[]) =>
  (state: RootState): boolean =>
    requestIds.some((id) => getRequestById(state, id).isPending === true);
