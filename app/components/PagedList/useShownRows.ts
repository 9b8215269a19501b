import { useState } from 'react';
import { shallowEqual } from 'react-redux';

import { remoteForm } from 'app/queue/ids';
import { creations, queueSelector, waitingCreations } from 'app/queue/selectors';
import { useShallowEqualSelector } from 'app/state/hooks';

import { idFor, shownRows, type Brought } from './shownRows';

interface Options {
  hasOwnOrder: boolean;
  /** Whether people have left the top of the list. */
  isScrolled: boolean;
}

/**
 * The rows of a list that show now. At its top all stands in its order; away from there nothing moves any more,
 * and what comes follows below. So do later pages of matches: better ones would push away what people look at.
 */
export function useShownRows<Row>(
  rows: readonly Row[],
  brought: Brought,
  { hasOwnOrder, isScrolled }: Options,
): readonly Row[] {
  const { made, idMapping } = useShallowEqualSelector({
    // What is new stands at the top; among the best matches it would be gone once it was sent.
    made: hasOwnOrder ? creations : waitingCreations,
    idMapping: (state) => queueSelector(state).idMapping,
  });
  const [last, setLast] = useState<readonly Row[]>([]);
  const isSteady = isScrolled || (hasOwnOrder && brought.pages > 1);
  // What was made here may have got the back end's id meanwhile.
  const passed = isSteady ? last.map(idFor).map((id) => remoteForm(idMapping, id) ?? id) : [];
  const shown = shownRows(rows, brought, { made, passed, hasOwnOrder });

  // A list takes other rows for news, and asks for more again.
  if (shallowEqual(shown, last)) return last;
  setLast(shown);
  return shown;
}
