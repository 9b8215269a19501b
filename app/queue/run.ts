import type { Id } from 'app/utils/types';

/** What the jobs have learnt from the back end since the queue last began to send. */
export interface Run {
  /** What lists held when they were read, by their requests. */
  lists: Map<string, { items: unknown[]; isWhole: boolean; askedAt: number }>;
  /** What somebody has deleted: items, and that to which others were to be linked. */
  gone: Set<Id>;
}

/** The worker puts it into the context of the handlers. */
export const newRun = (): Run => ({ lists: new Map(), gone: new Set() });
