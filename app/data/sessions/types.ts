import type { Account } from 'app/data/accounts/types';

export interface SignInSession {
  _id: string /* the session token */;
  account: Account;
  ttl: number; /* not read */
}
