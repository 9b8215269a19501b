import { createSelector } from 'reselect';

import { challengesSelector } from 'app/data/challenges/selectors';
import { KEEP_SAME_LIST, newestFirst } from 'app/data/framework';
import type { RootState } from 'app/state/store';
import { nameSearch } from 'app/utils/searchFuzzily';

/** The challenges known here that some business unit takes part in, as they are listed. */
export const filteredChallenges = createSelector(
  [challengesSelector, (_: RootState, searchTerm = '') => searchTerm.trim()],
  (table, term) => {
    const challenges = Object.values(table).filter(
      ({ businessUnits }) => businessUnits?.length !== 0,
    );
    return term ? nameSearch.fuzzily(challenges, term) : challenges.sort(newestFirst);
  },
  KEEP_SAME_LIST,
);
