import { createSelector } from 'reselect';

import { accountsSelector as accountsTable } from 'app/data/accounts/selectors';
import { currentAccountId } from 'app/state/appState/selectors';
import { getUserFullName } from 'app/utils/getUserFullName';

export type ShareAccount = ReturnType<typeof accountsSelector>[number];

/** Everybody who is known here, oneself apart. */
export const accountsSelector = createSelector([accountsTable, currentAccountId], (accounts, me) =>
  Object.values(accounts)
    .filter(({ _id }) => _id !== me)
    .map((account) => {
      const { _id: id, email, photo, position } = account;
      return { id, name: getUserFullName(account), email, photo, position };
    }),
);
