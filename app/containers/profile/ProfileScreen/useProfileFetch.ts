import { useEffect, useEffectEvent } from 'react';

import { hasPendingJobs } from 'app/queue/selectors';
import { useFocusings } from 'app/services/navigation/useFocusings';
import { fetchProfile } from 'app/state/appState/actions';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import type { Id } from 'app/utils/types';

/**
 * Asks for what only somebody's profile tells, and again whenever the numbers in it may be others: once there
 * is a connection, and once people have finished something that they opened from there and it has been sent.
 * Gives the way to do so by hand.
 */
export function useProfileFetch(id: Id | undefined): () => void {
  const { offline, isSending } = useShallowEqualSelector({
    offline: isOffline,
    isSending: hasPendingJobs,
  });
  const fetch = useActions(fetchProfile);
  const focusings = useFocusings(() => true);
  const refresh = useEffectEvent(() => {
    if (id && !offline && focusings > 0) fetch({ userId: id });
  });
  useEffect(() => refresh(), [id, offline, isSending, focusings]);
  return () => id && fetch({ userId: id });
}
