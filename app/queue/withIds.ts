import { isRecord } from 'app/utils/isRecord';

import type { TaskData } from './types';

/**
 * Changes with ids in place of the records that they name. Whole records would make a task large, and be out of
 * date by the time it is sent.
 */
export function withIds(changes: TaskData): TaskData {
  return Object.fromEntries(Object.entries(changes).map(([field, value]) => [field, idsIn(value)]));
}

function idsIn(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(idsIn);
  if (!isRecord(value)) return value;
  return value._id || value.id || withIds(value);
}
