import { useState } from 'react';
import { shallowEqual } from 'react-redux';

import { remoteForm } from 'app/queue/ids';
import { creations, queueSelector, waitingCreations } from 'app/queue/selectors';
import { useShallowEqualSelector } from 'app/state/hooks';
import type { Id } from 'app/utils/types';

import { idFor, shownRows } from './shownRows';

interface Options {
  scope: string;
  hasOwnOrder: boolean;
  showsAll: boolean;
}

/** What the pages have brought for this scope. */
interface Brought {
  scope: string;
  /** How many have come. */
  pages: number;
  /** The ids of all records, in the order of the list. */
  ids: readonly Id[];
  /** So many rows show in any case: stored ones, as far as the pages have none. */
  least: number;
}

interface Page {
  ids: readonly Id[];
  /** Whether it belongs above those that came before. */
  isOnTop: boolean;
  /** Whether all that came before counts no more. */
  isRefresh: boolean;
  /** Whether nothing more is to come. */
  isLast: boolean;
}

/**
 * So many stored rows more show where no page can be had. The next page stands below them: nobody wants to read
 * many old ones first.
 */
const FEW = 5;

/**
 * The rows of a list that show now: what its pages have brought, and until the first and where no other can be
 * had, a few that are stored. At the top all stands in its order. Away from there nothing moves, and what comes
 * follows below. So do later pages of matches: better ones would push away what people look at.
 */
export function useShownRows<Row>(rows: readonly Row[], { scope, hasOwnOrder, showsAll }: Options) {
  const { made, idMapping } = useShallowEqualSelector({
    // What is new stands at the top; among the best matches it would be gone once it was sent.
    made: hasOwnOrder ? creations : waitingCreations,
    idMapping: (state) => queueSelector(state).idMapping,
  });
  const [latest, setBrought] = useState<Brought>({ scope, pages: 0, ids: [], least: FEW });
  // Of what came for the last search, that which fits the next one stays until there is more.
  const brought = latest.scope === scope ? latest : { ...latest, scope, pages: 0, least: FEW };
  const { pages, ids, least } = brought;
  /** For which scope people have left the top of the list. */
  const [scrolled, setScrolled] = useState<string>();
  const [last, setLast] = useState<readonly Row[]>([]);

  const isSteady = scrolled === scope || (hasOwnOrder && pages > 1);
  const next = shownRows(rows, {
    brought: ids,
    made,
    // What was made here may have got the back end's id meanwhile.
    passed: isSteady ? last.map(idFor).flatMap((id) => [id, remoteForm(idMapping, id) ?? id]) : [],
    isInOrder: pages > 0 && !hasOwnOrder,
    least: showsAll ? Infinity : least,
  });
  // A list takes another array for news, and asks for more again.
  const shown = shallowEqual(next, last) ? last : next;
  if (shown !== last) setLast(shown);

  return {
    shown,
    /** Whether a page has come. */
    hasBegun: pages > 0,
    /** Whether all has come that there is. */
    isWhole: pages > 0 && least === Infinity,

    /** Takes in a page. */
    take({ ids: found, isOnTop, isRefresh, isLast }: Page) {
      setBrought((before) => {
        const goesOn = !isRefresh && before.scope === scope && before.pages > 0;
        const old = goesOn ? before.ids : [];
        return {
          scope,
          pages: goesOn ? before.pages + 1 : 1,
          ids: [...new Set(isOnTop ? [...found, ...old] : [...old, ...found])],
          least: isLast ? Infinity : 0,
        };
      });
    },

    /** Shows a few stored rows below so many. */
    goOnBelow: (count: number) => setBrought({ ...brought, least: Math.max(least, count + FEW) }),

    /** Hears whether people have left the top. */
    leaveTop: (isAway: boolean) => setScrolled(isAway ? scope : undefined),
  };
}
