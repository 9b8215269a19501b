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
  /** A time before the task was queued, by the clock of the back end: an older item can't have come from it. */
  since: Time;
  /** Only for a creation: items of the same name that the device knew when the task was queued. */
  known?: Id[];
  /**
   * When the person deleted the item that this task creates. An earlier try may have made the item on the back
   * end before this time: then it is deleted there too.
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
   * Only for a new item that was refused: an earlier try may have made it on the back end before this time.
   * Without this time the item surely isn't there.
   */
  arrivedBy?: Time;
}

/** A change that the back end has taken, but that a colleague's save may have undone. */
export interface SentChange {
  change: TaskData;
  /** The single values that the change has replaced. */
  before: TaskData;
  /** When it was sent, by the clock of the device. */
  at: number;
  /** Whether the change still stood as the person left the app. */
  hasStood?: boolean;
}

/** The changes of an item that are to be looked for again. */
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
  /** From each earlier id of an item to its next id; null while the next id is awaited. */
  idMapping: Record<Id, Id | null>;
  /**
   * From the path of a photo to the media record that the back end made of it; null when the person
   * took the photo away before the back end had it.
   */
  uploads: Record<string, Id | null>;
  /** By the back end's ids of the items: changes that have arrived and are to be looked for again. */
  sent: Record<Id, SentChanges>;
  /** The tasks that are being sent. Starts afresh with the app, as `currentJobId` does. */
  underWay: Id[] | null;
  /** Since when tasks are being sent, by the clock of the device. Outlives the app. */
  sendingSince?: number;
  /** The time heard last from the back end, for a start without a connection. */
  since?: Time;
}
