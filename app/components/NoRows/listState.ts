import { getRequestById, isOffline } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';

/** Of a list: it is on its way, the back end has said what belongs to it, or it could not be had. */
export type ListState = 'asked' | 'answered' | 'failed';

/** A list of which that is known. */
export interface KnownList {
  state: ListState;
  /** Under which is kept that nothing belongs to it; without it that holds only as long as the list is open. */
  name?: string;
  /** What it looks for, as text, if that can change. */
  scope?: string;
  /** Asks for it once more. */
  retry: () => void;
}

interface Known {
  offline: boolean;
  isLoading: boolean;
  isAnswered: boolean;
  hasFailed: boolean;
}

/** Offline nothing comes, whatever is still awaited; what was answered before still holds. */
export function listState({ offline, isLoading, isAnswered, hasFailed }: Known): ListState {
  if (offline) return isAnswered ? 'answered' : 'failed';
  if (isLoading) return 'asked';
  if (isAnswered) return 'answered';
  return hasFailed ? 'failed' : 'asked';
}

/** The same of a list that comes whole, under a request id of its own, whichever screen has asked for it. */
export function wholeListState(state: RootState, requestId: string): ListState {
  const { isPending, data, error } = getRequestById(state, requestId);
  return listState({
    offline: isOffline(state),
    isLoading: isPending === true,
    isAnswered: Boolean(data),
    hasFailed: Boolean(error),
  });
}
