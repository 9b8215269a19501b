import type { Id, Time } from 'app/utils/types';

import type { ENTITIES, OPERATIONS, SYNC_STATUS } from './constants';

export type QueueEntity = (typeof ENTITIES)[keyof typeof ENTITIES];
export type QueueOperation = (typeof OPERATIONS)[keyof typeof OPERATIONS];
export type SyncStatus = (typeof SYNC_STATUS)[keyof typeof SYNC_STATUS];

/** What a job handler needs to know of one change; each handler knows its own fields. */
export type TaskData = Record<string, unknown>;

export interface QueueTask {
  id: Id;
  op: QueueOperation;
  data: TaskData;
  /** A time before this was queued, by the clock of the back end: nothing older there can have come from it. */
  since: Time;
  /** Items of the same name that the device knew by then; only of creations. */
  known?: Id[];
  /**
   * Set once the person has deleted what this creates. An earlier try may have made it on the back end
   * before this time: there it is looked for, and deleted too.
   */
  takenBack?: Time;
}

/** The work that waits for one item. */
export interface QueueJob {
  id: Id;
  entity: QueueEntity;
  error: string | null;
  tasks: QueueTask[];
  /**
   * Of a new item that was refused: an earlier try may have made it on the back end, before this time.
   * Without this it surely isn't there.
   */
  arrivedBy?: Time;
}

/** A change of an item that has arrived, but that a colleague's save may have undone. */
export interface SentChange {
  change: TaskData;
  /** The single values that it has replaced. */
  before: TaskData;
  /** When it was sent, by the clock of the device. */
  at: number;
  /** It was still there as the person left the app. */
  hasStood?: boolean;
}

/** What is to be looked for again in an item. */
export interface SentChanges {
  /** Findings are looked at with their round. */
  entity: Exclude<QueueEntity, 'finding'>;
  changes: SentChange[];
  /** How many times in a row something had to be put back. */
  tries: number;
}

export interface QueueState {
  pendingJobIds: Id[];
  currentJobId: Id | null;
  jobs: Record<Id, QueueJob>;
  /** From each earlier id of an item to the next one; null while that is still awaited. */
  idMapping: Record<Id, Id | null>;
  /**
   * From the path of a photo to the media record that the back end made of it; null when the person
   * took the photo away before the back end had it.
   */
  uploads: Record<string, Id | null>;
  /** What has arrived of items, by the back end's ids of these. */
  sent: Record<Id, SentChanges>;
  /** The tasks that are being sent. Starts afresh with the app, as `currentJobId` does. */
  underWay: Id[] | null;
  /** The time heard last from the back end, for a start without a connection. */
  since?: Time;
}
