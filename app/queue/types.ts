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
  /** A moment, by the clock of the back end, that had surely passed by then: nothing older came from this work. */
  since: Time;
  /** Items of the same name that the device knew by then; only of creations. */
  known?: Id[];
  /**
   * The person has deleted what this creates. An earlier try may have brought it to the back end: there it
   * is looked for, among all that was made before this moment, and deleted too.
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
   * Of a new item that was refused although an earlier try may have brought it to the back end: by then it
   * was there. Without this it surely isn't.
   */
  arrivedBy?: Time;
}

/** A change of a round that the back end has, and that a colleague's save may have crossed. */
export interface SentChange {
  change: TaskData;
  /** What had the place of its single values. */
  before: TaskData;
  /** When it was sent, by the clock of the device. */
  at: number;
}

/** What is to be looked for again in a round. */
export interface SentChanges {
  changes: SentChange[];
  /** How often something was put back, one time after the other. */
  tries: number;
}

export interface QueueState {
  pendingJobIds: Id[];
  currentJobId: Id | null;
  jobs: Record<Id, QueueJob>;
  /** From the id made on the device to the server's; null until the item is created there. */
  idMapping: Record<Id, Id | null>;
  /**
   * From the path of a photo to the media record that the back end made of it; null when the person
   * took the photo away before the back end had it.
   */
  uploads: Record<string, Id | null>;
  /** By the back end's ids of the rounds; nobody waits for these. */
  sent: Record<Id, SentChanges>;
  /** The tasks that are being sent. Starts afresh with the app, as `currentJobId` does. */
  underWay: Id[] | null;
  /** The last moment that has surely passed; nothing before the first task. */
  since?: Time;
}
