import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { currentAccountSelector } from 'app/data/accounts/selectors';
import { idOf } from 'app/data/framework';
import { currentSession } from 'app/data/sessions/selectors';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import type { Listener } from 'app/state/network/types';
import type { RootState } from 'app/state/store';

export interface PageRequest extends Required<Listener> {
  /** Offset of the first record wanted. */
  from: number;
  isRefresh: boolean;
}

interface List {
  /** What the list looks for now, as text. */
  scope: string;
  /** How many rows it shows. */
  rows: number;
  ask: (request: PageRequest) => void;
  /** Whether there is more than a first page to ask for. */
  isPaged?: boolean;
  /** Whether the end of the list asks for nothing more once all that there was has come. */
  stopsAtTotal?: boolean;
}

/** What the list's own requests have brought for one scope. */
interface Run {
  scope: string | null;
  brought: number;
  total: number;
  isPending: boolean;
  /** Whether not even the first page could be had. */
  hasNothing?: boolean;
  /** With how many rows the end of the list was last near. */
  endOf?: number;
}

const startOf = (scope: string | null): Run => ({
  scope,
  brought: 0,
  total: Infinity,
  isPending: false,
});

/**
 * Asks for a list page by page. Other screens store such records too, so only the answers to this
 * list's own requests count. Each scope starts with its first page, which is asked for as soon as
 * that is possible: while the explorer is shown, signed in and online.
 */
export function usePages({ rows, ask, isPaged = true, stopsAtTotal = true, ...list }: List) {
  const scope = `${useShallowEqualSelector(ownPlace)} ${list.scope}`;
  const navigation = useNavigation();
  const isReachable = useShallowEqualSelector(
    (state) => Boolean(currentSession(state)) && !isOffline(state),
  );
  const canAsk = () => navigation.isFocused() && isReachable;
  const run = useRef(startOf(null));
  /** What came of the latest request; null while the first page is awaited. */
  const [answer, setAnswer] = useState<{ hasFailed: boolean; isEmpty: boolean } | null>();

  function request(from: number, isRefresh = false) {
    const own = run.current;
    own.isPending = true;
    ask({
      from,
      isRefresh,
      onSuccess(page) {
        own.isPending = false;
        if (page) {
          own.brought = from + page.results.length;
          own.total = page.totalRecordsInData ?? Infinity;
        }
        own.hasNothing = !page && own.brought === 0;
        if (own === run.current) setAnswer({ hasFailed: !page, isEmpty: !page?.results.length });
      },
    });
  }

  function start(isRefresh = false) {
    run.current = startOf(scope);
    setAnswer(null);
    request(0, isRefresh);
  }

  const startOnce = useEffectEvent(() => {
    const { hasNothing, scope: asked } = run.current;
    if (canAsk() && (hasNothing || asked !== scope)) start();
  });
  useEffect(() => startOnce(), [scope, isReachable]);
  // Heard, not kept: else everything in the list would be drawn anew whenever a screen opens above it.
  useEffect(() => {
    const listener = navigation.addListener('didFocus', () => startOnce());
    return () => listener.remove();
  }, [navigation]);

  // A list tells once that its end is near. Where a page has added no row, that still holds.
  useEffect(() => {
    const { brought, total, isPending, endOf } = run.current;
    const isAtEnd = rows === 0 || endOf === rows;
    if (
      answer &&
      !answer.isEmpty &&
      isPaged &&
      canAsk() &&
      !isPending &&
      isAtEnd &&
      brought < total
    )
      request(brought);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each answer
  }, [answer]);

  return {
    scope,
    hasFailed: Boolean(answer?.hasFailed),
    /** While it is, another list's request of the same kind may end, which says nothing about this one. */
    isAwaited: answer === null,
    refresh() {
      if (canAsk()) start(true);
    },
    fetchMore() {
      const { brought, total, isPending } = run.current;
      run.current.endOf = rows;
      if (!isPaged || !canAsk() || isPending || (stopsAtTotal && brought >= total)) return;
      request(brought);
    },
  };
}

/** On which it depends what the back end gives. */
const ownPlace = (state: RootState) => {
  const { site, country, businessUnit } = currentAccountSelector(state);
  return [site, country, businessUnit].map((part) => idOf(part)).join(' ');
};
