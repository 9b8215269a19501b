import type { Id } from 'app/utils/types';
import type { Account } from 'app/data/accounts/types';
import type { Ref } from 'app/data/framework';
import type { StreamItem, StreamItemReference } from 'app/data/streamItems/types';

/** Computed figures of one person. */
export interface AccountProfile {
  id: Id; // the account's
  stats: { highlightedTesks: number; completedTesks: number; inProgressTesks: number };
  activity: {
    lastCompletedTesks: Ref<StreamItem, StreamItemReference>[];
    currentCollaborators: Ref<Account>[];
  }; // shown in this order
}

/** The reply that holds them. */
export type ComputedProfile = Omit<AccountProfile, 'id'> & { account: Account | Id };
