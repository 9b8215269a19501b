import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';

import { wholeListState, type KnownList } from 'app/components/NoRows/listState';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { hasAnswered } from 'app/state/network/failures';
import { getRequestById, isOffline } from 'app/state/network/selectors';
import type { AppAction } from 'app/state/store';

const AGAIN_MS = 3000;

/** Asks for a thread when its screen opens, and again until somebody answers. */
export function useThread(fetchComments: () => AppAction, requestId: string): KnownList {
  const { state, offline, request } = useShallowEqualSelector({
    state: (root) => wholeListState(root, requestId),
    offline: isOffline,
    request: (root) => getRequestById(root, requestId),
  });
  const ask = useActions(fetchComments);

  const open = useEffectEvent(() => void ask());
  useLayoutEffect(() => open(), []);

  const { error } = request;
  const isDue = Boolean(error) && !hasAnswered(error) && !offline;
  useEffect(() => {
    if (!isDue) return undefined;
    const timer = setTimeout(open, AGAIN_MS);
    return () => clearTimeout(timer);
  }, [isDue]);

  // What came of another item's thread says nothing of this one.
  const [before] = useState(request);
  return { state: request === before ? 'asked' : state, retry: () => void ask() };
}
