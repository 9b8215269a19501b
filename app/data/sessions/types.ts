import type { Account } from 'app/data/accounts/types';
import type { Ref } from 'app/data/framework';

export interface SignInSession {
  _id: string /* the session token */;
  account: Ref<Account>;
  ttl: number; /* not read */
}
