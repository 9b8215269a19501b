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

/** What is kept of the list from one drawing to the next, as long as its scope stays. */
interface Kept<Row> {
  scope: string;
  /** How many pages have come. */
  pages: number;
  /** The ids of all records that they have brought. */
  ids: readonly Id[];
  /** Whether all that is stored shows. */
  isOpen: boolean;
  /** Whether people have left the top. */
  isAway: boolean;
  /** What stays where it is: all rows that showed last, but when a page comes only those passed by then. */
  fixed: readonly Row[];
}

interface Page {
  ids: readonly Id[];
  /** Whether all that came before counts no more. */
  isRefresh: boolean;
  /** Whether nothing more is to come. */
  isLast: boolean;
  /** How many rows people have passed by now, those in sight included. */
  passed: number;
}

/**
 * The rows of a list that show now. Until the first page has come, and while there is no connection, that is all
 * that is stored.
 *
 * At the top the rows stand in their order. Away from there nothing moves, and what a page brings follows below
 * what people have passed. Among the best matches later pages do so at the top too: better ones would push away
 * what people look at.
 */
export function useShownRows<Row>(rows: readonly Row[], { scope, hasOwnOrder, showsAll }: Options) {
  const { made, idMapping, offline } = useShallowEqualSelector({
    // What is new stands at the top; among the best matches it would be gone once it was sent.
    made: hasOwnOrder ? creations : waitingCreations,
    idMapping: (state) => queueSelector(state).idMapping,
    offline: isOffline,
  });
  const begin = { scope, pages: 0, ids: [], isOpen: true, isAway: false, fixed: [] };
  const [latest, setKept] = useState<Kept<Row>>(begin);
  const kept = latest.scope === scope ? latest : begin;
  const { pages, ids, isAway, fixed } = kept;
  const isOpen = kept.isOpen || offline;

  const isSteady = isAway || (hasOwnOrder && pages > 1);
  const next = shownRows(rows, {
    brought: ids,
    made,
    // What was made here may have got the back end's id meanwhile.
    fixed: isSteady ? fixed.map(idFor).flatMap((id) => [id, remoteForm(idMapping, id) ?? id]) : [],
    isOpen: isOpen || showsAll,
  });
  // A list takes another array for news, and asks for more again.
  const shown = shallowEqual(next, fixed) ? fixed : next;
  const now = { ...kept, isOpen, fixed: shown };
  if (!shallowEqual(now, latest)) setKept(now);

  return {
    shown,
    /** Whether stored rows may show that the pages have yet to reach. */
    isAhead: pages > 0 && isOpen,

    /** Takes in a page. */
    take({ ids, isRefresh, isLast, passed }: Page) {
      setKept((before) => {
        if (before.scope !== scope) return before;
        const { pages, ids: old } = isRefresh ? begin : before;
        const fixed = before.fixed.slice(0, passed);
        const above = new Set(fixed.map(idFor));
        return {
          ...before,
          pages: pages + 1,
          ids: [...old, ...ids],
          // Whoever is far below what it brings reads on there until the pages have caught up.
          isOpen: isLast || (before.isOpen && ids.every((id) => above.has(id))),
          fixed,
        };
      });
    },

    /** Hears whether people have left the top. */
    leaveTop(isAway: boolean) {
      setKept((before) => (before.isAway === isAway ? before : { ...before, isAway }));
    },
  };
}
