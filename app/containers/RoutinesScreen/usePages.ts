import { useRef } from 'react';

import { useShallowEqualSelector } from 'app/state/hooks';
import { getRequestById, isOffline } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';

const PAGE_SIZE = 50;

interface Page {
  skip: number;
  limit: number;
}

/**
 * Counts the pages of a list that is open. Whether one loads, every screen that asks under the same
 * request id decides together.
 */
export function usePages(requestId: string, ask: (page: Page) => void) {
  const { offline, isLoading, hasFailed } = useShallowEqualSelector({
    offline: isOffline,
    isLoading: (state: RootState) => getRequestById(state, requestId).isPending === true,
    hasFailed: (state: RootState) => Boolean(getRequestById(state, requestId).error),
  });
  const number = useRef(1);

  function fetchPage(next: number) {
    if (offline) return;
    number.current = next;
    ask({ skip: (next - 1) * PAGE_SIZE, limit: PAGE_SIZE });
  }

  return {
    isLoading,
    fetchFirst: () => fetchPage(1),
    /** After a failure it is the same page once more, or its rows would be missing. */
    fetchNext: () => {
      if (!isLoading) fetchPage(number.current + (hasFailed ? 0 : 1));
    },
  };
}
