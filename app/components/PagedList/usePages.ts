import { useEffect, useRef, useState } from 'react';

import { useShallowEqualSelector } from 'app/state/hooks';
import { getRequestById, isOffline } from 'app/state/network/selectors';
import type { Listener } from 'app/state/network/types';

export interface PageRequest extends Required<Listener> {
  /** Offset of the first record wanted. */
  from: number;
  /** Whether somebody has pulled the list down. */
  isRefresh: boolean;
}

export interface Paging {
  /** How many rows the list shows. */
  rows: number;
  /** Under which id such requests go out, from whichever screen. */
  requestId: string;
  ask: (request: PageRequest) => void;
  /** How many records come at a time. */
  pageSize?: number;
  /** Whether there is more than a first page to ask for. */
  isPaged?: boolean;
  /** Whether the end of the list asks for nothing more once all that there was has come. */
  stopsAtTotal?: boolean;
  /** Tells whether the list may ask now, if it can't at any time while online. */
  mayAsk?: () => boolean;
}

/** What the list's requests have brought since it last began with its first page. */
interface Run {
  next: number;
  total: number;
  isPending: boolean;
  /** With how many rows the end of the list was last near. */
  endOf?: number;
}

/** What came of the latest request; no count after a failure. */
interface Answer {
  from: number;
  count?: number;
}

const newRun = (): Run => ({ next: 0, total: Infinity, isPending: false });

/**
 * Asks for a list page by page, while online. Other screens store such records too, so only the
 * answers to this list's own requests count, and of these only what came since it last began. A page
 * that could not be had is asked for again when the end is near the next time.
 */
export function usePages({
  rows,
  requestId,
  ask,
  pageSize = 20,
  isPaged = true,
  stopsAtTotal = true,
  mayAsk = () => true,
}: Paging) {
  const { offline, isBusy } = useShallowEqualSelector({
    offline: isOffline,
    isBusy: (state) => getRequestById(state, requestId).isPending === true,
  });
  const run = useRef(newRun());
  const [answer, setAnswer] = useState<Answer | null>(); // null while the first page is awaited

  const canAsk = () => !offline && mayAsk();

  function request(from: number, isRefresh = false) {
    const own = run.current;
    own.isPending = true;
    ask({
      from,
      isRefresh,
      onSuccess(page) {
        own.isPending = false;
        if (page) {
          const total = page.totalRecordsInData ?? Infinity;
          // Where some have gone since the last page, as many have moved up into the pages before.
          const gone = from > 0 && total < own.total ? own.total - total : 0;
          own.next = gone ? Math.max(0, from - gone) : from + pageSize;
          own.total = total;
        }
        if (own === run.current) setAnswer({ from, count: page?.results.length });
      },
    });
  }

  /** Begins with the first page, whatever is still under way. False when it can't. */
  function start(isRefresh = false): boolean {
    if (!canAsk()) return false;
    run.current = newRun();
    setAnswer(null);
    request(0, isRefresh);
    return true;
  }

  // A list tells once that its end is near. Where a page has added no row, that still holds.
  useEffect(() => {
    const { next, total, isPending, endOf } = run.current;
    const isAtEnd = rows === 0 || endOf === rows;
    if (answer?.count && isPaged && canAsk() && !isPending && isAtEnd && next < total) {
      request(next);
    }
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each answer
  }, [answer]);

  const hasFailed = Boolean(answer && answer.count === undefined);
  return {
    /** Also while other screens ask for such records: they may belong here. */
    isLoading: isBusy || answer === null,
    hasFailed,
    /** Whether not even the first page could be had. */
    hasNothing: hasFailed && answer?.from === 0,
    start,
    /** A second pull changes nothing. */
    refresh() {
      const { isPending, next } = run.current;
      if (!isPending || next > 0) start(true);
    },
    fetchMore() {
      const { next, total, isPending } = run.current;
      run.current.endOf = rows;
      if (isPaged && canAsk() && !isPending && (next < total || !stopsAtTotal)) request(next);
    },
  };
}
