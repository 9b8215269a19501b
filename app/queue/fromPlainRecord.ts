import { isRecord } from 'app/utils/isRecord';
import type { RootState } from 'app/state/store';

import { ENTITIES, OPERATIONS } from './constants';
import { findRoutineChange } from './findRoutineChange';
import { initialState } from './reducer';
import { raisedFinding } from './routineChanges';
import { mapShared, sharedChange } from './sharedLists';
import type { QueueEntity, QueueState, QueueTask } from './types';
import { withIds } from './withIds';

/**
 * Brings what waits in a record that was saved as plain text into the form of today. Its changes hold
 * whole lists and whole routines. Nobody knows what the person had before her when she made them, so
 * they add what they hold, and take nothing away.
 */
export function fromPlainRecord(record: Record<string, unknown>): Record<string, unknown> {
  if (!isRecord(record.queue)) return record;
  const saved = { ...initialState, ...record.queue } as QueueState;
  const state = { queue: saved } as RootState;
  const jobs = Object.entries(saved.jobs).map(([id, job]) => {
    const tasks = job.tasks.map((task) => ({
      ...task,
      data: dataOf(state, job.entity, task),
      since: String(task.data.createdAt ?? ''), // there is nothing better to go by
    }));
    return [id, { ...job, tasks }];
  });
  const queue: QueueState = {
    ...saved,
    jobs: Object.fromEntries(jobs),
    pendingJobIds: saved.pendingJobIds.filter((id) => id in saved.jobs),
  };
  return { ...record, queue };
}

function dataOf(state: RootState, entity: QueueEntity, { op, data }: QueueTask) {
  if (entity === ENTITIES.FINDING) return raisedFinding(data);
  if (op === OPERATIONS.CREATE) return data;
  if (entity === ENTITIES.ROUTINE) {
    return findRoutineChange(state, { before: {}, after: data, mayRemove: false });
  }
  return mapShared(entity, withIds(data), (left) => sharedChange(state, undefined, left));
}
