import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { listState } from 'app/components/NoRows/listState';
import { idOf } from 'app/data/framework';
import { waitingCreations } from 'app/queue/selectors';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isRefusedForGood } from 'app/state/network/failures';
import { forgetMissing, noteMissing } from 'app/state/network/missing';
import { isAwaiting, isOffline } from 'app/state/network/selectors';
import type { Listener } from 'app/state/network/types';
import type { Id } from 'app/utils/types';

import { shownRows, type Brought } from './shownRows';

export interface PageRequest {
  /** Offset of the first record wanted. */
  from: number;
  /** Whether the list begins with it, and all that came before counts no more. */
  isFirst: boolean;
  /** Whether somebody has pulled the list down. */
  isRefresh: boolean;
  /**
   * Tells whether somebody still waits for it: since it was asked for, the list may have begun anew, and what
   * was only asked for once more can fail without a word.
   */
  onSuccess: (...answer: Parameters<Required<Listener>['onSuccess']>) => boolean;
}

export interface Paging<Row> {
  /** All that is stored of the list, in its order. What of it shows is among the results. */
  rows: readonly Row[];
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
  /** Whether the rows have an order of their own, such as the best match first, not that of the pages. */
  hasOwnOrder?: boolean;
  /** Whether all that is stored shows at any time, as it is how the list begins or comes whole. */
  showsAll?: boolean;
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

/** So long a first page may take before what is stored shows in its place. */
const PATIENCE_MS = 3000;

/** What the list's requests have brought since it last began with its first page. */
interface Run {
  next: number;
  /** Up to where it was read; the next page may begin before, as records move up. */
  reached: number;
  total: number;
  /** The records that have come, by their ids. */
  listed: Set<Id>;
  /** Whether a page has brought nothing new: whatever the back end says, it was the last. */
  isOver: boolean;
  isPending: boolean;
  /** When a page that somebody waits for could not be had. */
  missedAt?: number;
  /** How many of the listed records were stored after the last answer. */
  stored: number;
  /** The last row when the end of the list was last near. */
  endOf?: Id;
  /** How many records have come to its top since it began, from there on. */
  fresh: { from: number; count: number };
}

/** What came of the latest request; no count after a failure. */
interface Answer {
  scope: string;
  isFirst: boolean;
  count?: number;
  /** Whether it may come by itself after a failure. */
  mayCome?: boolean;
  /** Whether records may have been missed that have moved up into the pages before, or came to the top. */
  hasGap?: boolean;
}

/** Rows that show only as nothing else can be had: those below this height. */
interface Others {
  scope: string;
  height: number;
}

const NOTHING: Brought = { pageOf: new Map(), page: 0, isAll: false };

const newRun = (): Run => ({
  next: 0,
  reached: 0,
  total: Infinity,
  listed: new Set(),
  isOver: false,
  isPending: false,
  stored: 0,
  fresh: { from: 0, count: 0 },
});

/**
 * Asks for a list page by page, while online, and tells which of its rows show by then. Other screens store
 * such records too, so only the answers to this list's own requests count, and of these only what came since
 * it last began. A page that could not be had is asked for again when somebody scrolls on.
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
  mayAsk = () => true,
}: Paging<Row>) {
  const { offline, isBusy, newIds } = useShallowEqualSelector({
    offline: isOffline,
    isBusy: isAwaiting(requestId),
    newIds: waitingCreations,
  });
  const run = useRef(newRun());
  const [answer, setAnswer] = useState<Answer | null>(); // null while the first page is awaited
  const [brought, setBrought] = useState({ ...NOTHING, scope });
  const [others, setOthers] = useState<Others>();
  /** What of the list is in sight, and its whole height. */
  const sight = useRef({ top: 0, bottom: 0, height: 0 });

  const hasBegun = brought.scope === scope && brought.page > 0;
  // Of what came for the last search, that which fits the next one stays until there is more.
  const come = hasBegun ? brought : { ...NOTHING, pageOf: brought.pageOf };
  const showsOthers = others?.scope === scope || showsAll || (!hasBegun && offline);
  const shown = shownRows(
    rows,
    { ...come, isAll: come.isAll || showsOthers },
    { newIds, hasOwnOrder },
  );
  const last = idOf(shown.at(-1) as { id: Id } | undefined);

  const canAsk = () => !offline && mayAsk();
  const countStored = () =>
    rows.filter((row) => run.current.listed.has(idOf(row as { id: Id }))).length;

  const isAtEnd = () => last === undefined || run.current.endOf === last;

  /** Shows all that is stored, from this height on, until the reader has left it. */
  const showOthers = (height: number) =>
    setOthers((before) => (before?.scope === scope ? before : { scope, height }));

  function hideOthers() {
    const { top, bottom } = sight.current;
    const isAmongThem = others && top > 0 && bottom > others.height;
    if (others && hasBegun && !offline && !isAmongThem) setOthers(undefined);
  }

  /** Keeps what a page has brought, below what came before, or above it. */
  function keep(ids: Id[], { isFirst = false, isOnTop = false }) {
    const { isOver, next, total } = run.current;
    const isAll = !isPaged || isOver || next >= total;
    setBrought((before) => {
      const page = isFirst ? 1 : before.page + 1;
      const old = isFirst ? [] : [...before.pageOf];
      const fresh = ids
        .filter((id) => isFirst || !before.pageOf.has(id))
        .map((id) => [id, page] as const);
      const pageOf = new Map(isOnTop ? [...fresh, ...old] : [...old, ...fresh]);
      return { scope, page, pageOf, isAll };
    });
  }

  function request(from: number, { isRefresh = false, isOnTop = false, isAgain = false } = {}) {
    const own = run.current;
    const isFirst = from === 0 && !isOnTop;
    own.isPending = true;
    own.missedAt = undefined;
    ask({
      from,
      isFirst,
      isRefresh,
      onSuccess(page, error) {
        if (own !== run.current) return false;
        own.isPending = false;
        const total = page?.totalRecordsInData ?? Infinity;
        const isCounted = page !== null && !isFirst && total < Infinity && own.total < Infinity;
        const came = isCounted ? Math.max(0, total - own.total) : 0;
        // For each that has gone from the back end's list since the last page, one has moved up there.
        const gone = isCounted ? Math.max(0, own.total - total) : 0;
        if (page) {
          const ids = (page.results as { id: Id }[]).map((one) => idOf(one));
          own.fresh.count += came;
          if (isOnTop) {
            own.next += came - gone;
            const count = own.fresh.count - pageSize;
            own.fresh = count > 0 ? { from: from + pageSize, count } : { from: 0, count: 0 };
          } else {
            // Where the list has changed since the last page, records listed before may stand in the place of new ones.
            const isNext = isFirst || (from >= own.reached && total === own.total);
            own.isOver = isNext && ids.every((id) => own.listed.has(id));
            own.reached = Math.max(own.reached, from + pageSize);
            own.next = gone ? Math.max(0, from - gone) : from + Math.max(pageSize, came);
          }
          for (const id of ids) own.listed.add(id);
          own.total = total;
          keep(ids, { isFirst, isOnTop });
        } else {
          own.missedAt = Date.now();
          if (!hasBegun) showOthers(0);
        }
        const hasGap = gone > 0 || own.fresh.count > 0;
        const mayCome = !isRefusedForGood(error);
        setAnswer({ scope, isFirst, count: page?.results.length, mayCome, hasGap });
        return page !== null || !isAgain;
      },
    });
  }

  /** Asks for the next page, unless all that there was has come. */
  function readOn({ isEndless = false, isAgain = false } = {}) {
    const own = run.current;
    const { missedAt = 0 } = own;
    if ((!isPaged && own.next > 0) || own.isPending || Date.now() - missedAt < PAUSE_MS) return;
    if (own.isOver && own.fresh.count === 0) return;
    if (!canAsk()) {
      own.missedAt = 0;
      return;
    }
    if (own.fresh.count > 0) {
      request(own.fresh.from, { isOnTop: true, isAgain });
      return;
    }
    // What has gone from the list here has gone from the back end's too.
    const stored = countStored();
    const gone = Math.min(own.next, Math.max(0, own.stored - stored));
    own.next -= gone;
    own.total -= gone;
    own.stored = stored;
    if (own.next < own.total || isEndless) request(own.next, { isAgain });
  }

  /** Begins with the first page, whatever is still under way. False when it can't. */
  function start(isRefresh = false): boolean {
    if (!canAsk()) return false;
    run.current = newRun();
    setAnswer(null);
    request(0, { isRefresh });
    const own = run.current;
    const showStored = () => own === run.current && own.isPending && showOthers(0);
    if (!hasBegun) setTimeout(showStored, PATIENCE_MS);
    return true;
  }

  const onAnswer = useEffectEvent(() => {
    run.current.stored = countStored();
    hideOthers();
    // A list tells once that its end is near. Where a page has added nothing there, that still holds.
    if (answer?.hasGap || (answer?.count && isAtEnd())) readOn();
  });
  useEffect(() => onAnswer(), [answer]);

  function retry(isAgain = false) {
    if (run.current.isPending) return;
    run.current.missedAt = undefined;
    readOn({ isAgain });
  }
  // Whoever waits at the end of a list can't scroll on there.
  const askAgain = useEffectEvent(() => retry(true));
  useEffect(() => {
    if (answer?.count !== undefined) forgetMissing(run);
    else if (answer) noteMissing(run, () => askAgain(), answer.mayCome);
  }, [answer]);
  useEffect(() => () => forgetMissing(run), []);

  const onConnection = useEffectEvent(() => {
    if (offline && (!hasBegun || isAtEnd())) showOthers(hasBegun ? sight.current.height : 0);
    if (offline) return;
    hideOthers();
    if (hasBegun && run.current.missedAt !== undefined && isAtEnd()) readOn();
  });
  useEffect(() => onConnection(), [offline, scope]);

  const hasFailed = Boolean(answer && answer.count === undefined);
  // A page may bring nothing that shows: then the next ones tell whether there is anything.
  const isAnswered = answer?.scope === scope && !hasFailed && (come.isAll || shown.length > 0);
  // Also while other screens ask for such records: they may belong here.
  const isLoading = !offline && (isBusy || answer === null);
  return {
    rows: shown,
    isLoading,
    name: requestId,
    scope,
    state: listState({ offline, isLoading, isAnswered, hasFailed }),
    /** Whether not even the first page could be had. */
    hasNothing: hasFailed && answer?.isFirst === true,
    /** Whether more would show below the rows if it could be had. */
    isCutOff: hasFailed && !offline,
    start,
    retry: () => retry(),
    /** A second pull changes nothing. */
    refresh() {
      const { isPending, next } = run.current;
      if (!isPending || next > 0) start(true);
    },
    fetchMore() {
      run.current.endOf = last;
      if (offline) showOthers(sight.current.height);
      readOn({ isEndless: !stopsAtTotal });
    },
    /** A list tells once that its end is near: whoever scrolls on there still wants what was missed. */
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const [top, height] = [contentOffset.y, contentSize.height];
      sight.current = { top, bottom: top + layoutMeasurement.height, height };
      hideOthers();
      const isNearEnd = height - top < 2 * layoutMeasurement.height;
      if (isNearEnd && run.current.missedAt !== undefined) readOn();
    },
  };
}
