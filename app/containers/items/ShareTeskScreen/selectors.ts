import { createSelector, weakMapMemoize } from 'reselect';

import { accountsSelector as accountsTable } from 'app/data/accounts/selectors';
import type { Account } from 'app/data/accounts/types';
import type { Stored } from 'app/data/framework';
import { currentAccountId } from 'app/state/appState/selectors';
import { getUserFullName } from 'app/utils/getUserFullName';

export type ShareAccount = ReturnType<typeof shareAccountOf>;

const shareAccountOf = weakMapMemoize((account: Stored<Account>) => {
  const { _id: id, displayname, familyname, email, photo, position } = account;
  return { id, name: getUserFullName(account), displayname, familyname, email, photo, position };
});

/** Everybody who is known here, oneself apart. */
export const accountsSelector = createSelector([accountsTable, currentAccountId], (accounts, me) =>
  Object.values(accounts)
    .filter(({ _id }) => _id !== me)
    .map((account) => shareAccountOf(account)),
);
