import { createSelector } from 'reselect';

import {
  createByIdSelector,
  dataShownBy,
  KEEP_SAME_LIST,
  readRecords,
  recordOf,
  tableOf,
  type Read,
  type Stored,
} from 'app/data/framework';
import { currentSessionSelector, normalizedCurrentSession } from 'app/data/sessions/selectors';
import { profileAccountIdSelector } from 'app/state/appState/selectors';
import { selectLanguage } from 'app/state/language/selectors';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import { entity } from './entity';
import type { Account } from './types';

export const accountsSelector = tableOf('accounts');

export const normalizedAccountByIdFactory =
  () =>
  (state: RootState, id: Id): Stored<Account> | undefined =>
    accountsSelector(state)[id];

/** The people who may be picked: those known not to be removed. */
export const normalizedAccountListSelector = createSelector(
  accountsSelector,
  (table) => Object.values(table).filter((account) => account.isDeleted === false),
  KEEP_SAME_LIST,
);

export const accountListSelector = createSelector(
  [normalizedAccountListSelector, dataShownBy(entity)],
  (accounts, data) =>
    readRecords(
      data,
      entity,
      accounts.map((account) => account._id),
    ),
  KEEP_SAME_LIST,
);

const NOBODY: Partial<Read<Account>> = Object.freeze({});

/** The signed-in person's account; an empty record when nobody is signed in. */
export const currentAccountSelector = (state: RootState): Partial<Read<Account>> =>
  recordOf(currentSessionSelector(state)?.account) ?? NOBODY;

/** What the signed-in person reads: their own language, their organisation's or the device's. */
export const currentLanguage = (state: RootState): string => {
  const { language, organization } = currentAccountSelector(state);
  return language || recordOf(organization)?.language || selectLanguage(state).locale;
};

export const normalizedCurrentAccount = (state: RootState): Stored<Account> | undefined => {
  const session = normalizedCurrentSession(state);
  return session && accountsSelector(state)[session.account];
};

export const accountById = createByIdSelector(entity);

/** Whom the profile screen shows. */
export const profileAccountSelector = (state: RootState) =>
  accountById(state, profileAccountIdSelector(state));
