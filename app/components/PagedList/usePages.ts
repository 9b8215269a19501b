import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { listState } from 'app/components/NoRows/listState';
import { idOf } from 'app/data/framework';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isAwaiting, isOffline } from 'app/state/network/selectors';
import type { Listener } from 'app/state/network/types';
import type { Id } from 'app/utils/types';

export interface PageRequest {
  /** Offset of the first record wanted. */
  from: number;
  /** Whether somebody has pulled the list down. */
  isRefresh: boolean;
  /** Tells whether the list still waits for it: since it was asked for, the list may have begun anew. */
  onSuccess: (...answer: Parameters<Required<Listener>['onSuccess']>) => boolean;
}

export interface Paging {
  /** How many rows the list shows. */
  rows: number;
  /** Under which id such requests go out, from whichever screen. */
  requestId: string;
  ask: (request: PageRequest) => void;
  /**
   * What the list looks for now, as text, if that can change or other lists share its request id: that there
   * was nothing is kept under both.
   */
  scope?: string;
  /** How many records come at a time. */
  pageSize?: number;
  /** Whether there is more than a first page to ask for. */
  isPaged?: boolean;
  /** Whether the end of the list asks for nothing more once all that there was has come. */
  stopsAtTotal?: boolean;
  /** Tells whether the list may ask now, if it can't at any time while online. */
  mayAsk?: () => boolean;
}

/**
 * So long a page that failed is left alone. Lists tell anew that their end is near whenever something
 * below the rows comes or goes, such as the sign that a page loads.
 */
const PAUSE_MS = 1000;

/** What the list's requests have brought since it last began with its first page. */
interface Run {
  next: number;
  /** Up to where it was read; the next page may begin before, as records move up. */
  reached: number;
  total: number;
  /** The records that have come, by their ids. */
  listed: Set<Id | undefined>;
  /** Whether a page has brought nothing new: whatever the back end says, it was the last. */
  isOver: boolean;
  isPending: boolean;
  /** When a page that somebody waits for could not be had. */
  missedAt?: number;
  /** How many rows there were after the last answer. */
  rows: number;
  /** With how many rows the end of the list was last near. */
  endOf?: number;
}

/** What came of the latest request; no count after a failure. */
interface Answer {
  scope: string;
  from: number;
  count?: number;
  /** Whether records may have been missed that have moved up into the pages before. */
  hasGap?: boolean;
}

const newRun = (): Run => ({
  next: 0,
  reached: 0,
  total: Infinity,
  listed: new Set(),
  isOver: false,
  isPending: false,
  rows: 0,
});

/**
 * Asks for a list page by page, while online. Other screens store such records too, so only the
 * answers to this list's own requests count, and of these only what came since it last began. A page
 * that could not be had is asked for again when somebody scrolls on.
 */
export function usePages({
  rows,
  requestId,
  ask,
  scope = '',
  pageSize = 20,
  isPaged = true,
  stopsAtTotal = true,
  mayAsk = () => true,
}: Paging) {
  const { offline, isBusy } = useShallowEqualSelector({
    offline: isOffline,
    isBusy: isAwaiting(requestId),
  });
  const run = useRef(newRun());
  const [answer, setAnswer] = useState<Answer | null>(); // null while the first page is awaited

  const canAsk = () => !offline && mayAsk();

  function request(from: number, isRefresh = false) {
    const own = run.current;
    own.isPending = true;
    own.missedAt = undefined;
    ask({
      from,
      isRefresh,
      onSuccess(page) {
        if (own !== run.current) return false;
        own.isPending = false;
        const total = page?.totalRecordsInData ?? Infinity;
        // For each that has gone from the back end's list since the last page, one has moved up there.
        const gone = from > 0 && total < own.total ? own.total - total : 0;
        if (page) {
          const ids = (page.results as { id: Id }[]).map((one) => idOf(one));
          // Where the list has changed since the last page, records listed before may stand in the place of new ones.
          const isNext = from === 0 || (from >= own.reached && total === own.total);
          own.isOver = isNext && ids.every((id) => own.listed.has(id));
          own.reached = Math.max(own.reached, from + pageSize);
          for (const id of ids) own.listed.add(id);
          own.next = gone ? Math.max(0, from - gone) : from + pageSize;
          own.total = total;
        } else own.missedAt = Date.now();
        setAnswer({ scope, from, count: page?.results.length, hasGap: gone > 0 });
        return true;
      },
    });
  }

  /** Asks for the next page, unless all that there was has come. */
  function readOn(isEndless = false) {
    const own = run.current;
    const { missedAt = 0 } = own;
    if (!isPaged || own.isPending || own.isOver || Date.now() - missedAt < PAUSE_MS) return;
    if (!canAsk()) {
      own.missedAt = 0;
      return;
    }
    // What has gone from the list here has gone from the back end's too.
    const gone = Math.min(own.next, Math.max(0, own.rows - rows));
    own.next -= gone;
    own.total -= gone;
    own.rows = rows;
    if (own.next < own.total || isEndless) request(own.next);
  }

  /** Begins with the first page, whatever is still under way. False when it can't. */
  function start(isRefresh = false): boolean {
    if (!canAsk()) return false;
    run.current = newRun();
    setAnswer(null);
    request(0, isRefresh);
    return true;
  }

  const onAnswer = useEffectEvent(() => {
    run.current.rows = rows;
    // A list tells once that its end is near. Where a page has added no row, that still holds.
    const isAtEnd = rows === 0 || run.current.endOf === rows;
    if (answer?.hasGap || (answer?.count && isAtEnd)) readOn();
  });
  useEffect(() => onAnswer(), [answer]);

  const hasFailed = Boolean(answer && answer.count === undefined);
  const isAnswered = answer?.scope === scope && !hasFailed;
  // Also while other screens ask for such records: they may belong here.
  const isLoading = !offline && (isBusy || answer === null);
  return {
    isLoading,
    name: requestId,
    scope,
    state: listState({ offline, isLoading, isAnswered, hasFailed }),
    /** Whether not even the first page could be had. */
    hasNothing: hasFailed && answer?.from === 0,
    start,
    retry() {
      if (!run.current.isPending) start();
    },
    /** A second pull changes nothing. */
    refresh() {
      const { isPending, next } = run.current;
      if (!isPending || next > 0) start(true);
    },
    fetchMore() {
      run.current.endOf = rows;
      readOn(!stopsAtTotal);
    },
    /** A list tells once that its end is near: whoever scrolls on there still wants what was missed. */
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const isNearEnd = contentSize.height - contentOffset.y < 2 * layoutMeasurement.height;
      if (isNearEnd && run.current.missedAt !== undefined) readOn();
    },
  };
}
