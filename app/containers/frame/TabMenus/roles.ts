import type { currentAccountSelector } from 'app/data/accounts/selectors';

type Account = ReturnType<typeof currentAccountSelector>;

/** Who may create challenges and routines, and is asked what to create. */
export const isCreator = (account: Account): boolean =>
  Boolean(
    account.isAdmin ||
    account.isSiteAdmin ||
    account.isBusinessUnitAdmin ||
    account.isOrganizationAdmin ||
    account.isCoach,
  );

/** For the user menu, validators of money are administrators too. */
export const isAdministrator = (account: Account): boolean =>
  isCreator(account) || Boolean(account.canDoFinancialValidation);
