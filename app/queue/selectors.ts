import { createSelector } from 'reselect';

import { KEEP_SAME_LIST } from 'app/data/framework';
import { isOffline } from 'app/state/network/selectors';
import { heardMoment } from 'app/state/network/serverClock';
import type { RootState } from 'app/state/store';
import type { Id, Time } from 'app/utils/types';

import { ENTITIES, OPERATIONS, SYNC_STATUS } from './constants';
import { jobsOf, jobsWithin, localForm, remoteForm } from './ids';
import { initialState } from './reducer';
import type { QueueEntity, QueueJob, QueueState, QueueTask, SyncStatus } from './types';

const KEPT_TIME = 10 * 60_000;

const ROUND_PARTS: QueueEntity[] = [ENTITIES.ROUTINE, ENTITIES.FINDING];

const queue = (state: RootState): QueueState => state.queue ?? initialState;

/** The queue as it is now, for `isUnchangedSince`. */
export const queueSelector = queue;

export const currentJobId = (state: RootState) => queue(state).currentJobId;

export const pendingJobIds = (state: RootState) => queue(state).pendingJobIds;

export const entityLocalId = (state: RootState, id: Id): Id =>
  localForm(queue(state).idMapping, id);

export const entityRemoteId = (state: RootState, id: Id): Id | null =>
  remoteForm(queue(state).idMapping, id);

/** The id under which an item is known now: the back end's, once there is one. */
export const presentId = (state: RootState, id: Id): Id =>
  entityRemoteId(state, id) ?? entityLocalId(state, id);

/** The media record that the back end made of a photo of this device. */
export const uploadedAs = (state: RootState, path: string): Id | undefined =>
  queue(state).uploads[path] ?? undefined;

export const jobById = (state: RootState, id: Id): QueueJob | null =>
  jobsOf(queue(state), id)[0] ?? null;

export const currentJob = (state: RootState): QueueJob | null => {
  const { currentJobId: id, jobs } = queue(state);
  return (id && jobs[id]) || null;
};

/** All that waits for an item, under whichever form of its id it was queued. */
export const tasksByJobId = (state: RootState, id: Id): QueueTask[] =>
  jobsOf(queue(state), id).flatMap((job) => job.tasks);

/** Whether the job holds work of the person: the creation of an item that she has deleted since is none. */
const holdsWork = ({ tasks: [first] }: QueueJob): boolean => Boolean(first && !first.takenBack);

/** The routines of which the back end lacks changes, or findings that were raised in them. */
export const unsentRounds = createSelector([queue], ({ idMapping, jobs }) =>
  Object.values(jobs).flatMap((job) => {
    const { id, entity, tasks } = job;
    if (!holdsWork(job) || !ROUND_PARTS.includes(entity)) return [];
    const round = entity === ENTITIES.ROUTINE ? id : (tasks[0]!.data.routine as Id);
    return remoteForm(idMapping, round) ?? round;
  }),
);

/** Whether changes of a routine wait, or findings that were raised in it. */
export const hasUnsentParts = (state: RootState, id: Id): boolean =>
  [...jobsOf(queue(state), id), ...jobsWithin(queue(state), id)].some(
    (job) => job.tasks.length > 0,
  );

/** Whether the next start, which may be one without a connection, knows the time of the back end. */
export const isTimeKept = (state: RootState): boolean => {
  const [heard = '', kept = ''] = [heardMoment(), queue(state).since];
  return heard === kept || Date.parse(heard) - Date.parse(kept) < KEPT_TIME;
};

const creationOf = (state: RootState, id: Id): QueueTask | undefined =>
  tasksByJobId(state, id).find((task) => task.op === OPERATIONS.CREATE);

/** Whether only this device has the item. */
export const isCreationWaiting = (state: RootState, id: Id): boolean =>
  creationOf(state, id) !== undefined;

/** The ids of all items that only this device has. */
export const waitingCreations = createSelector(
  [(state: RootState) => queue(state).jobs],
  (jobs) =>
    Object.entries(jobs)
      .filter(([, { tasks }]) => tasks.some((task) => task.op === OPERATIONS.CREATE))
      .map(([id]) => id),
  KEEP_SAME_LIST,
);

/** The ids of all items that were made here, also of those that the back end has by now. */
export const creations = createSelector(
  [waitingCreations, (state: RootState) => queue(state).idMapping],
  (waiting, idMapping) => [...waiting, ...Object.values(idMapping).filter((id) => id !== null)],
  KEEP_SAME_LIST,
);

/** What a new item was called as it was captured. */
export const capturedName = (state: RootState, id: Id): string => {
  const { name, situation } = creationOf(state, id)?.data ?? {};
  return String(name ?? situation ?? '');
};

/** When an item was made here, as long as the back end lacks it. */
export const capturedAt = (state: RootState, id: Id): Time | undefined =>
  creationOf(state, id)?.data.capturedAt as Time | undefined;

/** When an item was last changed here, as long as the back end lacks the change. */
export const changedAt = (state: RootState, id: Id): Time | undefined =>
  tasksByJobId(state, id).at(-1)?.since;

/** What waits for an item behind the changes that are being sent. */
export const laterTasks = (state: RootState, id: Id): QueueTask[] => {
  const { underWay } = queue(state);
  return tasksByJobId(state, id).filter((task) => !underWay?.includes(task.id));
};

export const nextJobToProcess = (state: RootState): QueueJob | null => {
  const { pendingJobIds: ids, jobs } = queue(state);
  return (ids[0] !== undefined && jobs[ids[0]]) || null;
};

export const jobError = (state: RootState, id: Id): string | null =>
  jobsOf(queue(state), id).find((job) => job.error)?.error ?? null;

/**
 * Whether the back end has refused changes of the item for good. Only these can be thrown away: other failed
 * changes are sent again by themselves, and may have arrived already.
 */
export const hasRefusedChanges = (state: RootState, id: Id): boolean =>
  jobsOf(queue(state), id).some((job) => job.error && !pendingJobIds(state).includes(job.id));

export const entitySyncStatus = (state: RootState, id: Id): SyncStatus => {
  const { currentJobId: running, idMapping } = queue(state);
  const jobs = jobsOf(queue(state), id);
  if (jobs.some((job) => job.error)) return SYNC_STATUS.ERROR;
  const isRunning =
    running && (running === localForm(idMapping, id) || running === remoteForm(idMapping, id));
  if (isRunning && !isOffline(state)) return SYNC_STATUS.SYNCING;
  return jobs.some((job) => job.tasks.length > 0) ? SYNC_STATUS.PENDING : SYNC_STATUS.SYNCED;
};

/** Whether the back end lacks changes of the item, also while they are being sent or have failed. */
export const isSyncPending = (state: RootState, id: Id): boolean =>
  entitySyncStatus(state, id) !== SYNC_STATUS.SYNCED;

/** Whether changes of the item wait or go out; those that failed can be corrected. */
export const isBeingSent = (state: RootState, id: Id): boolean =>
  ([SYNC_STATUS.PENDING, SYNC_STATUS.SYNCING] as SyncStatus[]).includes(
    entitySyncStatus(state, id),
  );

/** The ids of all items of which the back end lacks changes, each in both forms. */
export const unsyncedIds = createSelector(
  [queue, (state: RootState) => state.network],
  (queued, network) => {
    const state = { queue: queued, network } as RootState;
    const { currentJobId: running, idMapping, jobs } = queued;
    const ids = [...Object.keys(jobs), ...(running ? [running] : [])];
    return new Set(
      ids
        .filter((id) => isSyncPending(state, id))
        .flatMap((id) => [localForm(idMapping, id), remoteForm(idMapping, id) ?? id]),
    );
  },
);

/**
 * Whether the back end's copy of an item, asked for when the queue was as given, may take the place of
 * the stored one: no change of the item waits, and no change was sent meanwhile, which the copy may lack.
 */
export const isUnchangedSince = (state: RootState, asked: QueueState, id: Id): boolean => {
  const before = jobsOf(asked, id);
  const now = jobsOf(queue(state), id);
  return (
    now.length === before.length &&
    now.every((job, i) => job === before[i]) &&
    entitySyncStatus(state, id) === SYNC_STATUS.SYNCED
  );
};

export const waitingJobs = createSelector(
  (state: RootState) => queue(state).jobs,
  (jobs) => Object.values(jobs).filter(holdsWork),
);

export const hasPendingJobs = (state: RootState): boolean => waitingJobs(state).length > 0;

/** Whether the queue has nothing to do, not even to delete what may have arrived. */
export const isQueueEmpty = createSelector(
  (state: RootState) => queue(state).jobs,
  (jobs) => Object.values(jobs).every(({ tasks }) => tasks.length === 0),
);
