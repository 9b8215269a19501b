import { useEffect, useEffectEvent } from 'react';

import { hasPendingJobs } from 'app/queue/selectors';
import { useFocusings } from 'app/services/navigation/useFocusings';
import { fetchProfile } from 'app/state/appState/actions';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import type { Id } from 'app/utils/types';

/**
 * Fetches somebody's profile, and again whenever its numbers may have changed: once there is a connection, and
 * once an item that was opened from there has been finished and sent. Gives a function that fetches it again.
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
