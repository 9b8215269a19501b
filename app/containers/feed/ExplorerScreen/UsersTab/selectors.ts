import { createSelector } from 'reselect';

import { accountsSelector } from 'app/data/accounts/selectors';
import { KEEP_SAME_LIST, newestFirst } from 'app/data/framework';
import type { RootState } from 'app/state/store';
import { searchFuzzily } from 'app/utils/searchFuzzily';

/** The people known here: the best match first, or without a search the newest. */
export const filteredAccounts = createSelector(
  [accountsSelector, (_: RootState, searchTerm = '') => searchTerm.trim()],
  (table, term) => {
    const accounts = Object.values(table).filter(({ isDeleted }) => !isDeleted);
    return term
      ? searchFuzzily(accounts, term, ({ displayname, familyname, email }) =>
          [displayname, familyname, email].filter(Boolean).join(' '),
        )
      : accounts.sort(newestFirst);
  },
  KEEP_SAME_LIST,
);
