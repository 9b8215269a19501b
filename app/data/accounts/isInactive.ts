import type { Account } from 'app/data/accounts/types';

/** Somebody who was invited and has never signed in. */
export const isInactive = ({ status }: Partial<Pick<Account, 'status'>>) =>
  status === 'pending' || status === 'created';
