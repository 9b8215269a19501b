import { useState } from 'react';
import { shallowEqual } from 'react-redux';

import { remoteForm } from 'app/queue/ids';
import { creations, queueSelector, waitingCreations } from 'app/queue/selectors';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import type { Id } from 'app/utils/types';

import { idFor, shownRows } from './shownRows';

interface Options {
  scope: string;
  hasOwnOrder: boolean;
  showsAll: boolean;
}

/** What is kept of the list for this scope. */
interface Kept<Row> {
  scope: string;
  /** How many pages have come. */
  pages: number;
  /** The ids of all records that they have brought, in the order of the list. */
  ids: readonly Id[];
  /** Whether all that is stored shows. */
  isOpen: boolean;
  /** The rows that showed last, and how many of them stay where they are. */
  last: readonly Row[];
  fixed: number;
}

interface Page {
  ids: readonly Id[];
  /** Whether it belongs above those that came before. */
  isAbove: boolean;
  /** Whether all that came before counts no more. */
  isRefresh: boolean;
  /** Whether nothing more is to come. */
  isLast: boolean;
  /** How many rows people have passed by now, those in sight included. */
  passed: number;
}

/**
 * The rows of a list that show now: what its pages have brought, and all that is stored until the first one has
 * come and while there is no connection. At the top all stands in its order. Away from there nothing moves, and
 * what a page brings follows below what people have passed. So do later pages of matches: better ones would push
 * away what people look at.
 */
export function useShownRows<Row>(rows: readonly Row[], { scope, hasOwnOrder, showsAll }: Options) {
  const { made, idMapping, offline } = useShallowEqualSelector({
    // What is new stands at the top; among the best matches it would be gone once it was sent.
    made: hasOwnOrder ? creations : waitingCreations,
    idMapping: (state) => queueSelector(state).idMapping,
    offline: isOffline,
  });
  const nothing: Kept<Row> = { scope, pages: 0, ids: [], isOpen: true, last: [], fixed: 0 };
  const [latest, setKept] = useState(nothing);
  const kept = latest.scope === scope ? latest : nothing;
  const { pages, last } = kept;
  const isOpen = kept.isOpen || offline;
  /** For which scope people have left the top of the list. */
  const [scrolled, setScrolled] = useState<string>();

  const isSteady = scrolled === scope || (hasOwnOrder && pages > 1);
  const above = isSteady ? last.slice(0, kept.fixed).map(idFor) : [];
  const next = shownRows(rows, {
    brought: kept.ids,
    made,
    // What was made here may have got the back end's id meanwhile.
    passed: above.flatMap((id) => [id, remoteForm(idMapping, id) ?? id]),
    isInOrder: !hasOwnOrder,
    isOpen: isOpen || showsAll,
  });
  // A list takes another array for news, and asks for more again.
  const shown = shallowEqual(next, last) ? last : next;
  const now = { ...kept, isOpen, last: shown, fixed: Infinity };
  if (!shallowEqual(now, latest)) setKept(now);

  return {
    shown,
    /** Whether people may read what is stored before the pages have come that far. */
    isAhead: pages > 0 && isOpen,

    /** Takes in a page. */
    take({ ids, isAbove, isRefresh, isLast, passed }: Page) {
      setKept((before) => {
        const { pages, ids: old } = isRefresh || before.scope !== scope ? nothing : before;
        const above = before.last.slice(0, passed).map(idFor);
        return {
          ...before,
          scope,
          pages: pages + 1,
          ids: [...new Set(isAbove ? [...ids, ...old] : [...old, ...ids])],
          // Whoever is far below what it brings reads on there until the pages have caught up.
          isOpen: isLast || (before.isOpen && ids.every((id) => above.includes(id))),
          fixed: passed,
        };
      });
    },

    /** Hears whether people have left the top. */
    leaveTop: (isAway: boolean) => setScrolled(isAway ? scope : undefined),
  };
}
