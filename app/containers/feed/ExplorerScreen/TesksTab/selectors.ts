import { createSelector } from 'reselect';

import { KEEP_SAME_LIST, newestFirst } from 'app/data/framework';
import { narrowedTo, narrowingContext } from 'app/data/streamItems/narrowing';
import { normalizedStreamItems } from 'app/data/streamItems/selectors';
import type { TeskLocalFilters } from 'app/state/appState/types';
import type { RootState } from 'app/state/store';
import { nameSearch } from 'app/utils/searchFuzzily';
import type { Id } from 'app/utils/types';

type Narrowing = [filters: TeskLocalFilters, group: Id | null, searchTerm?: string];

/**
 * The stored entries that a group or, without one, the filters leave, and the search in what they
 * leave: the best match first, or without a search the newest.
 */
export const filteredStreamItems = createSelector(
  [
    normalizedStreamItems,
    narrowingContext,
    (_: RootState, ...[filters]: Narrowing) => filters,
    (_: RootState, ...[, group]: Narrowing) => group,
    (_: RootState, ...[, , searchTerm = '']: Narrowing) => searchTerm.trim(),
  ],
  (table, context, filters, groupId, term) => {
    const isWanted = narrowedTo(context, filters, groupId, term);
    const items = Object.values(table).filter(isWanted);
    return term ? nameSearch.fuzzily(items, term) : items.sort(newestFirst);
  },
  KEEP_SAME_LIST,
);
