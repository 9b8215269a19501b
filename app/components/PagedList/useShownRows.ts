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
  /** The ids of all records in these pages. */
  ids: readonly Id[];
  /** Whether all stored rows show. */
  isOpen: boolean;
  /** Whether people have left the top. */
  isAway: boolean;
  /** The rows that stay where they are: those that showed last, but once a page has come only those passed. */
  fixed: readonly Row[];
}

interface Page {
  ids: readonly Id[];
  /** Whether earlier pages don't count any more. */
  isRefresh: boolean;
  /** Whether nothing more is to come. */
  isLast: boolean;
  /** How many rows people have passed by now, those in sight included. */
  passed: number;
}

/**
 * The rows of a list that show now. Until the first page has come, and while there is no connection, all stored
 * rows do.
 *
 * While people are at the top, the rows stand in their order. Once they have scrolled on, nothing moves, and new
 * rows follow below those that they have passed. Among the best matches new rows of later pages always do: better
 * matches would push away what people look at.
 */
export function useShownRows<Row>(rows: readonly Row[], { scope, hasOwnOrder, showsAll }: Options) {
  const { made, idMapping, offline } = useShallowEqualSelector({
    // New items stand at the top, so only unsent ones need this. Among the best matches, where a page may not hold
    // them yet, they would disappear once they are sent.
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
    // An item that was made here may have got the back end's id meanwhile.
    fixed: isSteady ? fixed.map(idFor).flatMap((id) => [id, remoteForm(idMapping, id) ?? id]) : [],
    isOpen: isOpen || showsAll,
  });
  // `FlatList` takes another array for new data, and asks for more again.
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
          // A person who is far below this page reads on among stored rows until the pages have caught up.
          isOpen: isLast || (before.isOpen && ids.every((id) => above.has(id))),
          fixed,
        };
      });
    },

    /** Notes whether people have left the top. */
    leaveTop(isAway: boolean) {
      setKept((before) => (before.isAway === isAway ? before : { ...before, isAway }));
    },
  };
}
