import { isInDoubt } from 'app/data/arrivals';
import { comingMoment } from 'app/state/network/serverClock';
import type { Id, Time } from 'app/utils/types';

import {
  CHANGE_CREATION,
  COMPLETE_JOB,
  COMPLETE_TASK,
  CREATE_TASK,
  DROP_ITEM,
  DROP_JOB,
  ENTITIES,
  FORGET_SENT,
  FORGET_UPLOADS,
  GIVE_UP,
  MAKE_NEW_AGAIN,
  NOTE_SENT,
  NOTE_STOOD,
  NOTE_TIME,
  NOTE_UPLOAD,
  POSTPONE_JOB,
  RE_ENQUEUE_JOB,
  SET_CURRENT_JOB,
  SET_ID_MAP_VALUE,
  SET_JOB_ERROR,
  SET_TASKS_UNDER_WAY,
  TAKE_BACK,
} from './constants';
import type { QueueEntity, QueueOperation, SentChange, SentChanges, TaskData } from './types';

interface NewTask {
  /** The id of the job: that of the item as it was when the work was queued. */
  id: Id;
  entity: QueueEntity;
  op: QueueOperation;
  data: TaskData;
  /** Of a creation: items of the same name that the device knows already. */
  known?: Id[];
}

export const createTask = (payload: NewTask) => ({ type: CREATE_TASK, payload });

export const setCurrentJob = (jobId: Id | null) => ({ type: SET_CURRENT_JOB, payload: { jobId } });

/** Retry: the item's changes are sent again, its edits joined into one. */
export const reenqueueJob = (jobId: Id) => ({ type: RE_ENQUEUE_JOB, payload: { jobId } });

export const completeTask = (jobId: Id, taskId: Id) => ({
  type: COMPLETE_TASK,
  payload: { jobId, taskId },
});

export const completeJob = (jobId: Id) => ({ type: COMPLETE_JOB, payload: { jobId } });

export const setJobError = (jobId: Id, error?: string) => ({
  type: SET_JOB_ERROR,
  payload: { jobId, error, arrivedBy: isInDoubt(jobId) ? comingMoment() : undefined },
});

/** The job failed for a reason that may pass: it is tried again after all others. */
export const postponeJob = (jobId: Id, error: string) => ({
  type: POSTPONE_JOB,
  payload: { jobId, error },
});

/**
 * The person throws away what the back end has refused of an item: a new one is deleted, of any other the
 * back end's copy shows.
 */
export const giveUp = (id: Id) => ({ type: GIVE_UP, payload: { id } });

/** Nothing of what waits for the item is sent any more. */
export const dropJob = (jobId: Id) => ({ type: DROP_JOB, payload: { jobId } });

/** Drops what waits for an item that somebody has deleted, and the findings that were raised in it. */
export const dropItem = (id: Id) => ({ type: DROP_ITEM, payload: { id } });

/** The person deleted a new item at the time `takenBack`. An earlier try may have created it by then. */
export const takeBack = (jobId: Id, takenBack: Time) => ({
  type: TAKE_BACK,
  payload: { jobId, takenBack },
});

/** An item that waits to be created takes these changes along. */
export const changeCreation = (jobId: Id, changes: TaskData) => ({
  type: CHANGE_CREATION,
  payload: { jobId, changes },
});

export const setTasksUnderWay = (taskIds: Id[]) => ({
  type: SET_TASKS_UNDER_WAY,
  payload: { taskIds },
});

/** Keeps the time of the back end, for a start without a connection. */
export const noteTime = () => ({ type: NOTE_TIME });

export const setIdMapValue = (localId: Id, remoteId: Id | null) => ({
  type: SET_ID_MAP_VALUE,
  payload: { localId, remoteId },
});

/** The back end has this change of an item. Some seconds later the app looks whether the change still stands. */
export const noteSent = (
  id: Id,
  sent: Omit<SentChange, 'at'>,
  entity: SentChanges['entity'] = ENTITIES.ROUTINE,
) => ({
  type: NOTE_SENT,
  payload: { id, entity, sent: { ...sent, at: Date.now() } },
});

/** These changes still stood on the back end as the person left the app. */
export const noteStood = (id: Id, changes: SentChange[]) => ({
  type: NOTE_STOOD,
  payload: { id, changes },
});

/** These changes needn't be looked for again. `tries` counts how often in a row something had to be put back. */
export const forgetSent = (id: Id, changes: SentChange[], tries: number) => ({
  type: FORGET_SENT,
  payload: { id, changes, tries },
});

/** What was made here is gone from the back end, and waits to be made again. Screens may still know `remoteId`. */
export const makeNewAgain = (localId: Id, remoteId: Id) => ({
  type: MAKE_NEW_AGAIN,
  payload: { localId, remoteId },
});

/** The back end has this photo, under this id. */
export const noteUpload = (path: string, mediaId: Id) => ({
  type: NOTE_UPLOAD,
  payload: { path, mediaId },
});

/** For photos whose files are gone and which no change can name any more. */
export const forgetUploads = (paths: string[]) => ({ type: FORGET_UPLOADS, payload: { paths } });

export type QueueAction = ReturnType<
  | typeof createTask
  | typeof setCurrentJob
  | typeof reenqueueJob
  | typeof completeTask
  | typeof completeJob
  | typeof setJobError
  | typeof setIdMapValue
  | typeof noteUpload
  | typeof noteTime
  | typeof forgetUploads
  | typeof postponeJob
  | typeof dropItem
  | typeof dropJob
  | typeof takeBack
  | typeof changeCreation
  | typeof noteSent
  | typeof noteStood
  | typeof forgetSent
  | typeof makeNewAgain
  | typeof setTasksUnderWay
>;
