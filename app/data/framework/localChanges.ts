import { isRecord } from 'app/utils/isRecord';
import type { Id } from 'app/utils/types';
import { withRecords } from './tableReducer';
import type { Table } from './types';

/*
 * What the user changed on the device, laid over what is stored. An absent field was not changed;
 * null and an empty list or text are changes: they take the stored value's place.
 */

/** `changes` over `stored`, field by field; without changes a copy of what is stored. */
export function mergeFields<T extends object>(stored: T | undefined, changes: unknown): T {
  const result = { ...stored } as Record<string, unknown>;
  if (isRecord(changes)) {
    for (const field in changes) {
      if (changes[field] !== undefined) result[field] = changes[field];
    }
  }
  return result as T;
}

/** As `mergeFields`, but records merge at any depth and lists by position. */
export function mergeDeep<T>(stored: T, changes: unknown): T;
export function mergeDeep(stored: unknown, changes: unknown): unknown {
  if (changes === undefined) return stored;
  if (Array.isArray(stored) && Array.isArray(changes)) {
    const rest = stored.slice(changes.length);
    return [...changes.map((change, i) => mergeDeep(stored[i], change)), ...rest];
  }
  if (!isRecord(stored) || !isRecord(changes)) return changes;
  const result = { ...stored };
  for (const field in changes) result[field] = mergeDeep(stored[field], changes[field]);
  return result;
}

/** The list that holds the change, an empty one too; without one the stored list. */
export const changedList = <L>(stored: L, change: unknown): L =>
  Array.isArray(change) ? (change as L) : stored;

/** Media records as ids; ids and the paths of photos not yet uploaded stay. */
export const mediaIds = (media: unknown): Id[] =>
  Array.isArray(media) ? media.map((each) => (isRecord(each) && each.id ? each.id : each)) : [];

/** Changes one stored record; the table stays as it is when it holds no such record. */
export function change<R>(table: Table<R>, id: Id, changed: (record: R) => R): Table<R> {
  const record = table[id];
  return record ? withRecords(table, { [id]: changed(record) }) : table;
}

interface Liked {
  likedByMe?: boolean;
  totalLikes: number;
}

export const liked = <R extends Liked>(record: R): R => ({
  ...record,
  likedByMe: true,
  totalLikes: (record.totalLikes ?? 0) + 1,
});

export const unliked = <R extends Liked>(record: R): R => ({
  ...record,
  likedByMe: false,
  totalLikes: Math.max((record.totalLikes ?? 0) - 1, 0),
});
