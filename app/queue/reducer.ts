/**
 * What users did offline waits here until the back end has it. What always holds:
 *
 * - A job is never removed; its list of tasks may become empty.
 * - A task leaves its job only when it is completed, when a retry joins it with other edits, when the
 *   person gives it up, or when the back end has the item no more. A task that is being sent is joined with
 *   nothing.
 * - A refused job keeps its tasks and its error, and waits for the user or for a further change.
 * - A job that failed for any other reason keeps its tasks and its error too, and goes behind all others.
 * - Every pending id names a job; a change that names no item is not taken in.
 * - A task is held by one job only.
 * - The back end's id of an item made here is never forgotten.
 */
import { randomId } from 'app/platform/randomId';
import { heardMoment, passedMoment } from 'app/state/network/serverClock';
import type { Id } from 'app/utils/types';

import type { QueueAction } from './actions';
import {
  CHANGE_CREATION,
  COMPLETE_JOB,
  COMPLETE_TASK,
  CREATE_TASK,
  DROP_ITEM,
  DROP_JOB,
  FORGET_SENT,
  FORGET_UPLOADS,
  MAKE_NEW_AGAIN,
  NOTE_SENT,
  NOTE_STOOD,
  NOTE_TIME,
  NOTE_UPLOAD,
  OPERATIONS,
  POSTPONE_JOB,
  RE_ENQUEUE_JOB,
  SET_CURRENT_JOB,
  SET_ID_MAP_VALUE,
  SET_JOB_ERROR,
  SET_TASKS_UNDER_WAY,
  TAKE_BACK,
} from './constants';
import { jobsOf, jobsWithin, remoteForm } from './ids';
import { pathsIn, removedIn } from './listChanges';
import { fillsAgain, mergeChanges } from './mergeChanges';
import type { QueueJob, QueueState, QueueTask, SentChange, SentChanges } from './types';

export const initialState: QueueState = {
  pendingJobIds: [],
  currentJobId: null,
  jobs: {},
  idMapping: {},
  uploads: {},
  sent: {},
  underWay: null,
};

export function reducer(state = initialState, action: QueueAction): QueueState {
  switch (action.type) {
    case CREATE_TASK:
      return createTask(state, action.payload);
    case RE_ENQUEUE_JOB:
      return reenqueue(state, action.payload.jobId);
    case COMPLETE_TASK:
      return completeTask(state, action.payload);
    case COMPLETE_JOB: {
      const { jobId } = action.payload;
      const at = state.pendingJobIds.indexOf(jobId);
      const pendingJobIds = state.pendingJobIds.filter((_, i) => i !== at);
      return { ...state, currentJobId: null, pendingJobIds };
    }
    case SET_JOB_ERROR: {
      const { jobId, error, arrivedBy } = action.payload;
      const job = state.jobs[jobId];
      const refused = job && { ...job, error: error || 'No error details.', arrivedBy };
      return {
        ...state,
        currentJobId: null,
        pendingJobIds: without(state.pendingJobIds, jobId),
        jobs: refused ? withJob(state, refused) : state.jobs,
      };
    }
    case POSTPONE_JOB: {
      const { jobId, error } = action.payload;
      const job = state.jobs[jobId];
      if (!job) return { ...state, currentJobId: null };
      return {
        ...state,
        currentJobId: null,
        pendingJobIds: [...without(state.pendingJobIds, jobId), jobId],
        jobs: withJob(state, { ...job, error: error || 'No error details.' }),
      };
    }
    case CHANGE_CREATION: {
      const { jobId, changes } = action.payload;
      const job = state.jobs[jobId];
      if (!job) return state;
      const tasks = job.tasks.map((task) =>
        task.op === OPERATIONS.CREATE ? { ...task, data: mergeChanges(task.data, changes) } : task,
      );
      const pendingJobIds = [...without(state.pendingJobIds, jobId), jobId];
      return { ...state, pendingJobIds, jobs: withJob(state, { ...job, tasks }) };
    }
    case DROP_JOB: {
      const { jobId } = action.payload;
      return jobsOf(state, jobId).reduce(dropOne, withoutSent(state, jobId));
    }
    case DROP_ITEM: {
      const { id } = action.payload;
      const jobs = [...jobsOf(state, id), ...jobsWithin(state, id)];
      return jobs.reduce(dropOne, withoutSent(state, id));
    }
    case NOTE_SENT: {
      const { id, entity, sent } = action.payload;
      const { changes, tries } = state.sent[id] ?? { changes: [], tries: 0 };
      return withSent(state, id, { entity, changes: [...changes, sent], tries });
    }
    case NOTE_STOOD: {
      const { id, changes: stood } = action.payload;
      const sent = state.sent[id];
      if (!sent) return state;
      const mark = (one: SentChange) => (stood.includes(one) ? { ...one, hasStood: true } : one);
      return withSent(state, id, { ...sent, changes: sent.changes.map(mark) });
    }
    case FORGET_SENT: {
      const { id, changes: done, tries } = action.payload;
      const sent = state.sent[id];
      if (!sent) return state;
      const changes = sent.changes.filter((one) => !done.includes(one));
      return withSent(state, id, { ...sent, changes, tries });
    }
    case MAKE_NEW_AGAIN: {
      const { localId, remoteId } = action.payload;
      const idMapping = { ...state.idMapping, [localId]: null, [remoteId]: localId };
      return { ...state, idMapping };
    }
    case TAKE_BACK:
      return takeBack(state, action.payload);
    case SET_TASKS_UNDER_WAY: {
      const { taskIds } = action.payload;
      return {
        ...state,
        underWay: taskIds,
        sendingSince: taskIds.length > 0 ? Date.now() : undefined,
      };
    }
    case NOTE_TIME:
      return { ...state, since: heardMoment() };
    case SET_CURRENT_JOB:
      return { ...state, currentJobId: action.payload.jobId };
    case SET_ID_MAP_VALUE: {
      const { localId, remoteId } = action.payload;
      return { ...state, idMapping: { ...state.idMapping, [localId]: remoteId } };
    }
    case NOTE_UPLOAD: {
      const { path, mediaId } = action.payload;
      // An id that is known already stays: an item may have gone out with it.
      return {
        ...state,
        uploads: { ...state.uploads, [path]: state.uploads[path] ?? mediaId },
      };
    }
    case FORGET_UPLOADS: {
      const uploads = { ...state.uploads };
      for (const path of action.payload.paths) delete uploads[path];
      return { ...state, uploads };
    }
    default:
      return state;
  }
}

type Payload<Type> = Extract<QueueAction, { type: Type; payload: unknown }>['payload'];

function createTask(state: QueueState, payload: Payload<typeof CREATE_TASK>): QueueState {
  const { id, entity, op, data, known } = payload;
  if (!id) return state;
  const job = state.jobs[id] ?? { id, entity, error: null, tasks: [] };
  const task: QueueTask = { id: randomId(), op, data, since: passedMoment(), known };
  return {
    ...state,
    since: heardMoment(),
    pendingJobIds: [...state.pendingJobIds, id],
    jobs: withJob(state, { ...job, tasks: [...job.tasks, task] }),
    uploads: withoutUse(state, removedIn(data)),
  };
}

/**
 * Marks these photos as not needed any more, unless the back end has them: the person took them away, or the
 * change that named them waits no more.
 */
function withoutUse({ uploads }: QueueState, named: unknown): QueueState['uploads'] {
  const paths = pathsIn(named).filter((path) => !(path in uploads));
  if (paths.length === 0) return uploads;
  return { ...uploads, ...Object.fromEntries(paths.map((path) => [path, null])) };
}

function reenqueue(state: QueueState, id: Id): QueueState {
  const found = jobsOf(state, id);
  const stuck = found.filter((job) => job.tasks.length > 0 || job.error);
  // The item's own job takes its turn even with nothing to send, as after any other retry.
  return (stuck.length > 0 ? stuck : found.slice(0, 1)).reduce(reenqueueOne, state);
}

function reenqueueOne(state: QueueState, job: QueueJob): QueueState {
  return {
    ...state,
    pendingJobIds: [...without(state.pendingJobIds, job.id), job.id],
    currentJobId: state.currentJobId === job.id ? null : state.currentJobId,
    jobs: withJob(state, {
      ...job,
      error: null,
      tasks: joinEdits(job.tasks, state.underWay ?? []),
    }),
  };
}

function joinEdits(tasks: QueueTask[], underWay: Id[]): QueueTask[] {
  const kept = tasks.filter((task) => task.op === OPERATIONS.CREATE || underWay.includes(task.id));
  const edits = tasks.filter((task) => task.op === OPERATIONS.UPDATE && !kept.includes(task));
  const isNew = kept.some((task) => task.op === OPERATIONS.CREATE);
  const joined: QueueTask[] = [];
  for (const edit of edits) {
    const last = joined.at(-1);
    // If the answer to the creation was lost, the item is looked for by every name that it has had.
    const isRenamed = isNew && last && 'name' in last.data && 'name' in edit.data;
    if (!last || isRenamed || fillsAgain(last.data, edit.data)) joined.push(edit);
    else joined.splice(-1, 1, { ...last, id: edit.id, data: mergeChanges(last.data, edit.data) });
  }
  return [...kept, ...joined];
}

function dropOne(state: QueueState, job: QueueJob): QueueState {
  return {
    ...state,
    currentJobId: state.currentJobId === job.id ? null : state.currentJobId,
    pendingJobIds: without(state.pendingJobIds, job.id),
    jobs: withJob(state, { ...job, error: null, tasks: [] }),
    uploads: withoutUse(state, job.tasks),
  };
}

/** Findings that were raised in a routine that is taken back are dropped. */
function takeBack(
  before: QueueState,
  { jobId: id, takenBack }: Payload<typeof TAKE_BACK>,
): QueueState {
  const state = jobsWithin(before, id).reduce(dropOne, before);
  const job = state.jobs[id];
  if (!job) return state;
  const tasks = job.tasks.map((task) =>
    task.op === OPERATIONS.CREATE ? { ...task, takenBack } : task,
  );
  const pendingJobIds = [...without(state.pendingJobIds, id), id];
  return { ...state, pendingJobIds, jobs: withJob(state, { ...job, error: null, tasks }) };
}

function completeTask(state: QueueState, payload: Payload<typeof COMPLETE_TASK>): QueueState {
  const { jobId, taskId } = payload;
  const holder = [state.jobs[jobId], ...jobsOf(state, jobId)].find((job) =>
    job?.tasks.some((task) => task.id === taskId),
  );
  if (!holder) return state;
  const tasks = holder.tasks.filter((task) => task.id !== taskId);
  return {
    ...state,
    jobs: withJob(state, { ...holder, error: null, tasks }),
    uploads: withoutUse(
      state,
      holder.tasks.filter((task) => task.id === taskId),
    ),
  };
}

function withoutSent(state: QueueState, id: Id): QueueState {
  return withSent(state, remoteForm(state.idMapping, id) ?? id);
}

function withSent(state: QueueState, id: Id, sent?: SentChanges): QueueState {
  const { [id]: _, ...others } = state.sent;
  if (sent && (sent.changes.length > 0 || sent.tries > 0)) {
    return { ...state, sent: { ...others, [id]: sent } };
  }
  return id in state.sent ? { ...state, sent: others } : state;
}

function withJob({ jobs }: QueueState, job: QueueJob): QueueState['jobs'] {
  return { ...jobs, [job.id]: job };
}

function without(ids: Id[], id: Id): Id[] {
  return ids.filter((one) => one !== id);
}
