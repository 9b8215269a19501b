import { isSameRecord, type Related } from 'app/data/framework';
import type { Id } from 'app/utils/types';

/** A team may have several leaders; the first is the one shown, and changes its members. */
export const isLedBy = (
  { leaders }: { leaders: Related<{ _id: Id }>[] },
  accountId: Id | undefined,
): boolean => isSameRecord(leaders[0], accountId);
