import type { Account } from 'app/data/accounts/types';
import type { StreamItem } from 'app/data/streamItems/types';

export interface AccountProfile {
  // computed figures of one person
  account: Account;
  stats: { highlightedTesks: number; completedTesks: number; inProgressTesks: number };
  activity: { lastCompletedTesks: StreamItem[]; currentCollaborators: Account[] }; // shown in this order
}
