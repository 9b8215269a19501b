import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { listState } from 'app/components/NoRows/listState';
import { idOf } from 'app/data/framework';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isRefusedForGood } from 'app/state/network/failures';
import { forgetRetry, retryLater } from 'app/state/network/retries';
import { isAwaiting, isOffline } from 'app/state/network/selectors';
import type { Listener } from 'app/state/network/types';
import type { Id } from 'app/utils/types';

import { createReading, type Place } from './createReading';
import { idFor } from './shownRows';
import { useShownRows } from './useShownRows';

export interface PageRequest {
  /** Offset of the first record wanted. */
  from: number;
  /** Whether somebody has pulled the list down: then earlier pages don't count any more. */
  isRefresh: boolean;
  /**
   * Tells whether somebody still waits for the page. Nobody does if the list has begun anew since; nor if a page
   * failed that the list had asked for again by itself.
   */
  onSuccess: (...answer: Parameters<Required<Listener>['onSuccess']>) => boolean;
}

export interface Paging<Row> {
  /** All that is stored of the list, in its order. What of it shows is among the results. */
  rows: readonly Row[];
  /** The id of requests for such records, from whichever screen. */
  requestId: string;
  ask: (request: PageRequest) => void;
  /**
   * What the list looks for now, as text. Needed if that can change, or if other lists share the request id: the
   * app remembers by both that a list was empty.
   */
  scope?: string;
  /** How many records come at a time. */
  pageSize?: number;
  /** Whether there is more than a first page to ask for. */
  isPaged?: boolean;
  /** Whether the rows have an order of their own, such as the best match first, not that of the pages. */
  hasOwnOrder?: boolean;
  /** Whether all stored rows show at any time, as the list comes whole or they are its beginning. */
  showsAll?: boolean;
  /** Whether the end of the list asks for nothing more once all that there was has come. */
  stopsAtTotal?: boolean;
  /** Whether the page that came last is asked for again as soon as the connection returns. */
  isRenewed?: boolean;
  /** Tells whether the list may ask now, if it can't at any time while online. */
  mayAsk?: () => boolean;
}

/**
 * How long to wait after a page has failed. The end of the list is reported anew whenever something below the
 * rows comes or goes, such as the sign that a page loads: without a pause each failure would bring the next.
 */
const PAUSE_MS = 1000;

/** The progress of the list since it last began with its first page. */
interface Attempt {
  reading: ReturnType<typeof createReading>;
  isPending: boolean;
  /** When a page that somebody waits for could not be had. */
  missedAt?: number;
  /** How many of the records that have come were stored after the last answer. */
  stored: number;
  /** The last row when the end of the list was last near. */
  endOf?: Id;
}

/** The outcome of the latest request; no count after a failure. */
interface Answer {
  scope: string;
  count?: number;
  /** Whether the page may still come after this failure, if it is asked for again. */
  mayCome?: boolean;
  /** Whether nothing more is to come. */
  isLast?: boolean;
  /** Whether records may have been missed, as the list has changed meanwhile. */
  hasGap?: boolean;
}

interface InSight {
  /** Headers have no index. */
  viewableItems: { index: number | null }[];
}

const newAttempt = (pageSize: number): Attempt => ({
  reading: createReading(pageSize),
  isPending: false,
  stored: 0,
});

/**
 * Asks for a list page by page, while online, and tells which of its rows show by then. Other screens store
 * such records too, so only the answers to this list's own requests count, and of these only those that came since
 * it last began. A page that failed is asked for again after a while, and when somebody scrolls on.
 */
export function usePages<Row>({
  rows,
  requestId,
  ask,
  scope = '',
  pageSize = 20,
  isPaged = true,
  hasOwnOrder = false,
  showsAll = !isPaged,
  stopsAtTotal = true,
  isRenewed = false,
  mayAsk = () => true,
}: Paging<Row>) {
  const { offline, isBusy } = useShallowEqualSelector({
    offline: isOffline,
    isBusy: isAwaiting(requestId),
  });
  const [firstAttempt] = useState(() => newAttempt(pageSize));
  const attempt = useRef(firstAttempt);
  /** How many rows people have passed, those in sight included. */
  const passed = useRef(0);
  // In a browser `FlatList` throws if it gets another function later on.
  const onViewableItemsChanged = useCallback(({ viewableItems }: InSight) => {
    passed.current = Math.max(0, ...viewableItems.map(({ index }) => (index ?? -1) + 1));
  }, []);
  /** Null while the first page is awaited; nothing before the list was started. */
  const [answer, setAnswer] = useState<Answer | null>();
  const list = useShownRows(rows, { scope, hasOwnOrder, showsAll });
  const { shown, isAhead } = list;
  const hasFailed = Boolean(answer && answer.count === undefined);

  const canAsk = () => !offline && mayAsk();
  const countStored = () => rows.filter((row) => attempt.current.reading.has(idFor(row))).length;

  const end = shown.length > 0 ? idFor(shown.at(-1)) : undefined;
  const isAtEnd = () => end === undefined || end === attempt.current.endOf;

  function request(place: Place, { isRefresh = false, isAgain = false } = {}) {
    const { from, isOnTop } = place;
    const own = attempt.current;
    own.isPending = true;
    own.missedAt = undefined;
    ask({
      from,
      isRefresh,
      onSuccess(page, error) {
        if (own !== attempt.current) return false;
        own.isPending = false;
        let hasGap = false;
        let isLast = false;
        if (page) {
          const ids = (page.results as { id: Id }[]).map((one) => idOf(one));
          if (from === 0 && !isOnTop) own.reading = createReading(pageSize);
          hasGap = own.reading.take(place, ids, page.totalRecordsInData ?? Infinity);
          isLast = !isPaged || own.reading.hasAll();
          list.take({ ids, isRefresh, isLast, passed: passed.current });
        } else {
          own.missedAt = Date.now();
        }
        const mayCome = !isRefusedForGood(error);
        setAnswer({ scope, count: page?.results.length, mayCome, isLast, hasGap });
        return page !== null || !isAgain;
      },
    });
  }

  /** Asks for the next page, unless all that there was has come. */
  function readOn({ isEndless = false, isAgain = false } = {}) {
    const own = attempt.current;
    const { reading, missedAt = 0 } = own;
    const isWhole = !isPaged && reading.hasBegun();
    if (isWhole || answer === undefined) return;
    if (own.isPending || Date.now() - missedAt < PAUSE_MS) return;
    const stored = countStored();
    reading.lose(Math.max(0, own.stored - stored));
    own.stored = stored;
    const place = reading.nextPlace(isEndless);
    if (place && canAsk()) request(place, { isAgain });
    else if (place) own.missedAt = 0;
  }

  /** Begins with the first page, whatever is still under way. False when it can't. */
  function start(isRefresh = false): boolean {
    if (!canAsk()) return false;
    attempt.current = newAttempt(pageSize);
    setAnswer(null);
    request({ from: 0, isOnTop: false }, { isRefresh });
    return true;
  }

  const onAnswer = useEffectEvent(() => {
    attempt.current.stored = countStored();
    // `onEndReached` fires only once for the same end: if the page has added no row there, go on here.
    if (answer?.hasGap || (answer?.count && (isAtEnd() || isAhead))) readOn();
  });
  useEffect(() => onAnswer(), [answer]);

  function retry(isAgain = false) {
    if (attempt.current.isPending) return;
    attempt.current.missedAt = undefined;
    readOn({ isAgain });
  }
  // A person who waits at the end of a list can't scroll on to ask again.
  const askAgain = useEffectEvent(() => retry(true));
  useEffect(() => {
    if (answer?.count !== undefined) forgetRetry(attempt);
    else if (answer) retryLater(attempt, () => askAgain(), answer.mayCome);
  }, [answer]);
  useEffect(() => () => forgetRetry(attempt), []);

  // Without a connection people may have read stored rows that the pages have yet to reach.
  const onConnection = useEffectEvent(() => {
    if (offline) return;
    if (isRenewed) attempt.current.reading.stepBack();
    if (isRenewed || isAhead) readOn();
  });
  useEffect(() => onConnection(), [offline]);

  // A page may bring nothing that shows: then the next ones tell whether there is anything.
  const isAnswered = answer?.scope === scope && !hasFailed && (answer.isLast || shown.length > 0);
  // Also while other screens ask for such records: they may belong here.
  const isLoading = !offline && (isBusy || answer === null);
  return {
    rows: shown,
    isLoading,
    name: requestId,
    scope,
    state: listState({ offline, isLoading, isAnswered, hasFailed }),
    /** Whether more would show below the rows if it could be had. */
    isCutOff: hasFailed && !offline,
    start,
    retry: () => retry(),
    /** Like `retry`, but the person isn't told of another failure, as they have pressed nothing. */
    askAgain: () => retry(true),
    /** A second pull while the first page is on its way changes nothing. */
    refresh() {
      list.leaveTop(false);
      const { isPending, reading } = attempt.current;
      if (!isPending || reading.hasBegun()) start(true);
    },
    fetchMore() {
      attempt.current.endOf = end;
      readOn({ isEndless: !stopsAtTotal });
    },
    onViewableItemsChanged,
    /** `onEndReached` fires only once: a page that failed is asked for again as somebody scrolls on at the end. */
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      list.leaveTop(contentOffset.y > 0);
      const isNearEnd = contentSize.height - contentOffset.y < 2 * layoutMeasurement.height;
      if (isNearEnd && attempt.current.missedAt !== undefined) readOn();
    },
  };
}
