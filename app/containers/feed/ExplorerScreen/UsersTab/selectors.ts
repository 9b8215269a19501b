import { createSelector } from 'reselect';

import { peopleSearch } from 'app/data/accounts/searchPeople';
import { accountsSelector } from 'app/data/accounts/selectors';
import { KEEP_SAME_LIST, newestFirst } from 'app/data/framework';
import type { RootState } from 'app/state/store';

/** The people known here: the best match first, or without a search the newest. */
export const filteredAccounts = createSelector(
  [accountsSelector, (_: RootState, searchTerm = '') => searchTerm.trim()],
  (table, term) => {
    const accounts = Object.values(table).filter(({ isDeleted }) => !isDeleted);
    return term ? peopleSearch.fuzzily(accounts, term) : accounts.sort(newestFirst);
  },
  KEEP_SAME_LIST,
);
