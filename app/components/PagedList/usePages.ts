import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { listState } from 'app/components/NoRows/listState';
import { idOf } from 'app/data/framework';
import { creations, waitingCreations } from 'app/queue/selectors';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isRefusedForGood } from 'app/state/network/failures';
import { forgetMissing, noteMissing } from 'app/state/network/missing';
import { isAwaiting, isOffline } from 'app/state/network/selectors';
import type { Listener } from 'app/state/network/types';
import type { Id } from 'app/utils/types';

import { createReading, type Place } from './createReading';
import { shownRows, type Brought } from './shownRows';

export interface PageRequest {
  /** Offset of the first record wanted. */
  from: number;
  /** Whether somebody has pulled the list down: then all that came before counts no more. */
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

/** What became of the list since it last began with its first page. */
interface Run {
  reading: ReturnType<typeof createReading>;
  isPending: boolean;
  /** When a page that somebody waits for could not be had. */
  missedAt?: number;
  /** How many of the records that have come were stored after the last answer. */
  stored: number;
  /** The last row when the end of the list was last near. */
  endOf?: Id;
}

/** What came of the latest request; no count after a failure. */
interface Answer {
  scope: string;
  isFirst: boolean;
  count?: number;
  /** Whether it may come by itself after a failure. */
  mayCome?: boolean;
  /** Whether records may have been missed, as the list has changed meanwhile. */
  hasGap?: boolean;
}

/** Rows that show only as nothing else can be had: those below this height. */
interface Others {
  scope: string;
  height: number;
}

const NOTHING: Brought = { pageOf: new Map(), page: 0, isAll: false };

const newRun = (pageSize: number): Run => ({
  reading: createReading(pageSize),
  isPending: false,
  stored: 0,
});

/**
 * Asks for a list page by page, while online, and tells which of its rows show by then. Other screens store
 * such records too, so only the answers to this list's own requests count, and of these only what came since
 * it last began. A page that could not be had is asked for again by itself, and when somebody scrolls on.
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
    // What is new stands at the top; among the best matches it would be gone once it was sent.
    newIds: hasOwnOrder ? creations : waitingCreations,
  });
  const [firstRun] = useState(() => newRun(pageSize));
  const run = useRef(firstRun);
  /** Null while the first page is awaited; nothing before the list was started. */
  const [answer, setAnswer] = useState<Answer | null>();
  const [brought, setBrought] = useState({ ...NOTHING, scope });
  const [others, setOthers] = useState<Others>();
  /** What of the list is in sight, and its whole height. */
  const sight = useRef({ top: 0, bottom: 0, height: 0 });

  const hasBegun = brought.scope === scope && brought.page > 0;
  const isAll = hasBegun && brought.isAll;
  const showsOthers = others?.scope === scope || showsAll || (!hasBegun && offline);
  // Of what came for the last search, that which fits the next one stays until there is more.
  const { pageOf } = brought;
  const page = hasBegun ? brought.page : 0;
  const shown = shownRows(
    rows,
    { pageOf, page, isAll: isAll || showsOthers },
    { newIds, hasOwnOrder },
  );
  const last = idOf(shown.at(-1) as { id: Id } | undefined);

  const canAsk = () => !offline && mayAsk();
  const countStored = () =>
    rows.filter((row) => run.current.reading.has(idOf(row as { id: Id }))).length;

  const isAtEnd = () => last === undefined || run.current.endOf === last;

  /** Shows all that is stored, from this height on, until the reader has left it. */
  const showOthers = (height: number) =>
    setOthers((before) => (before?.scope === scope ? before : { scope, height }));

  function hideOthers() {
    const { top, bottom } = sight.current;
    const isAmongThem = others && top > 0 && bottom > others.height;
    if (others && hasBegun && !offline && !isAmongThem) setOthers(undefined);
  }

  /**
   * Keeps what a page has brought, below what came before, or above it. So does a first page that comes by
   * itself, long after it was asked for: people read on meanwhile, and what they see goes on below it.
   */
  function keep(ids: Id[], { isFirst = false, isRefresh = false, isOnTop = false }) {
    const isAll = !isPaged || run.current.reading.hasAll();
    setBrought((before) => {
      const isJoined = before.scope === scope && ids.some((id) => before.pageOf.has(id));
      const isAnew = isFirst && (isRefresh || !isJoined);
      const page = isAnew ? 1 : before.page + 1;
      const old = isAnew ? [] : [...before.pageOf];
      const fresh = ids
        .filter((id) => isAnew || !before.pageOf.has(id))
        .map((id) => [id, page] as const);
      const pageOf = new Map(isFirst || isOnTop ? [...fresh, ...old] : [...old, ...fresh]);
      return { scope, page, pageOf, isAll };
    });
  }

  function request(place: Place, { isRefresh = false, isAgain = false } = {}) {
    const { from, isOnTop } = place;
    const isFirst = from === 0 && !isOnTop;
    const own = run.current;
    own.isPending = true;
    own.missedAt = undefined;
    ask({
      from,
      isRefresh,
      onSuccess(page, error) {
        if (own !== run.current) return false;
        own.isPending = false;
        let hasGap = false;
        if (page) {
          const ids = (page.results as { id: Id }[]).map((one) => idOf(one));
          if (isFirst) own.reading = createReading(pageSize);
          hasGap = own.reading.take(place, ids, page.totalRecordsInData ?? Infinity);
          keep(ids, { isFirst, isRefresh, isOnTop });
        } else {
          own.missedAt = Date.now();
          if (!hasBegun) showOthers(0);
        }
        const mayCome = !isRefusedForGood(error);
        setAnswer({ scope, isFirst, count: page?.results.length, mayCome, hasGap });
        return page !== null || !isAgain;
      },
    });
  }

  /** Asks for the next page, unless all that there was has come. */
  function readOn({ isEndless = false, isAgain = false } = {}) {
    const own = run.current;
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
    run.current = newRun(pageSize);
    setAnswer(null);
    request({ from: 0, isOnTop: false }, { isRefresh });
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
  const isAnswered = answer?.scope === scope && !hasFailed && (isAll || shown.length > 0);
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
      const { isPending, reading } = run.current;
      if (!isPending || reading.hasBegun()) start(true);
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
