import { useEffectEvent, useLayoutEffect } from 'react';

import { useFocusings } from 'app/services/navigation/useFocusings';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isAwaiting, isOffline } from 'app/state/network/selectors';

import { wholeListState, type KnownList } from './listState';

interface WholeList {
  /** Under which the list goes out, from whichever screen, and nothing else does. */
  requestId: string;
  hasRows: boolean;
  fetch: () => void;
}

/**
 * A list that comes whole, and that other screens ask for as well. What is stored shows without asking;
 * where nothing is, and nobody knows yet whether that is all, the list is asked for as soon as it is shown.
 */
export function useWholeList({ requestId, hasRows, fetch }: WholeList) {
  const navigation = useNavigation();
  const { state, isLoading, offline } = useShallowEqualSelector({
    state: (root) => wholeListState(root, requestId),
    isLoading: (root) => !isOffline(root) && isAwaiting(requestId)(root),
    offline: isOffline,
  });
  const ask = () => {
    if (!offline && !isLoading) fetch();
  };

  const askIfUnknown = useEffectEvent(() => {
    if (!hasRows && state !== 'answered' && navigation.isFocused()) ask();
  });
  // While it was covered the request may have failed.
  const focusings = useFocusings(() => !hasRows);
  useLayoutEffect(() => askIfUnknown(), [hasRows, offline, focusings]);

  return { isLoading, state, name: requestId, retry: ask } satisfies KnownList & {
    isLoading: boolean;
  };
}
