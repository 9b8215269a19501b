import { useEffect, useEffectEvent, useLayoutEffect } from 'react';

import { wholeListState, type KnownList } from 'app/components/NoRows/listState';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isAnswered } from 'app/state/network/failures';
import { getRequestById, isOffline } from 'app/state/network/selectors';
import type { AppAction } from 'app/state/store';

const AGAIN_MS = 3000;

/** Asks for a thread when its screen opens, and again until somebody answers. */
export function useThread(fetchComments: () => AppAction, requestId: string): KnownList {
  const { state, offline, error } = useShallowEqualSelector({
    state: (root) => wholeListState(root, requestId),
    offline: isOffline,
    error: (root) => getRequestById(root, requestId).error,
  });
  const ask = useActions(fetchComments);

  // In time for the first picture: what came of another item's thread says nothing of this one.
  const open = useEffectEvent(() => void ask());
  useLayoutEffect(() => open(), []);

  const isDue = Boolean(error) && !isAnswered(error) && !offline;
  useEffect(() => {
    if (!isDue) return undefined;
    const timer = setTimeout(open, AGAIN_MS);
    return () => clearTimeout(timer);
  }, [isDue]);

  return { state, retry: () => void ask() };
}
