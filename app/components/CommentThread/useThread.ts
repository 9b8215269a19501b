import { useEffect, useEffectEvent, useLayoutEffect } from 'react';

import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isAnswered } from 'app/state/network/failures';
import { getRequestById, isOffline } from 'app/state/network/selectors';
import type { AppAction } from 'app/state/store';

const AGAIN_MS = 3000;

/**
 * Asks for a thread when its screen opens, and again until somebody answers. Tells whether it comes
 * only with the network: until then there is no more to show than what is stored.
 */
export function useThread(fetchComments: () => AppAction, requestId: string): boolean {
  const { offline, error, isPending } = useShallowEqualSelector({
    offline: isOffline,
    error: (state) => getRequestById(state, requestId).error,
    isPending: (state) => getRequestById(state, requestId).isPending,
  });
  const isUnanswered = Boolean(error) && !isAnswered(error);
  const ask = useActions(fetchComments);

  // In time for the first picture: a thread that isn't asked for yet would look empty.
  const open = useEffectEvent(() => void ask());
  useLayoutEffect(() => open(), []);

  const isDue = isUnanswered && !offline;
  useEffect(() => {
    if (!isDue) return undefined;
    const timer = setTimeout(open, AGAIN_MS);
    return () => clearTimeout(timer);
  }, [isDue]);

  return isUnanswered || (offline && Boolean(isPending));
}
