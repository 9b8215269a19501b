/*
 * Picks the challenges to list from the store and tells whether their request is pending. A search
 * term decides the order too: matches come as the fuzzy search returns them, otherwise the newest
 * lead.
 */
import { createSelector } from 'reselect';

import { FETCH_CHALLENGES_LIST_REMOTE } from 'app/data/challenges/constants';
import { challengesSelector } from 'app/data/challenges/selectors';
import { KEEP_SAME_LIST, newestFirst } from 'app/data/framework';
import { getRequestById } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';
import { searchFuzzily } from 'app/utils/searchFuzzily';

/** The challenges known here that some business unit takes part in, as they are listed. */
export const filteredChallenges = createSelector(
  [challengesSelector, (_: RootState, searchTerm = '') => searchTerm.trim()],
  (table, term) => {
    // Only an empty list of units excludes a challenge; one without the field stays. The filter's
    // new array also keeps the sort below off the store.
    const challenges = Object.values(table).filter(
      ({ businessUnits }) => businessUnits?.length !== 0,
    );
    return term
      ? searchFuzzily(challenges, term, ({ name }) => name ?? '')
      : challenges.sort(newestFirst);
  },
  KEEP_SAME_LIST,
);

export const isLoadingChallenges = (state: RootState): boolean =>
  Boolean(getRequestById(state, FETCH_CHALLENGES_LIST_REMOTE).isPending);
