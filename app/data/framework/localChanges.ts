import { isRecord } from 'app/utils/isRecord';
import type { Id } from 'app/utils/types';
import { isField, isPhotos, type Field, type FieldsOf, type FieldTable } from './fields';
import { idsOf } from './related';
import { withRecords } from './tableReducer';
import type { Given, Stored, Table } from './types';

/*
 * What the user changed on the device, laid over what is stored. An absent field was not changed;
 * null and an empty list or text are changes: they take the stored value's place.
 */

type Fields = Record<string, unknown>;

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

/** `changes` over a stored item. Editors send the one field that changed: all others stay. */
export const mergeItem = <T>(
  fields: FieldsOf<T>,
  stored: Stored<T>,
  changes: Given<T>,
): Stored<T> => mergePart(fields, stored, changes) as Stored<T>;

function mergePart(table: FieldTable, stored: unknown, changes: unknown): unknown {
  if (!isRecord(changes) && !isRecord(stored)) return stored;
  const [merged, changed] = [{ ...(stored as Fields) }, (changes ?? {}) as Fields];
  for (const [name, line] of Object.entries(table)) {
    const merge = isField(line) ? mergeField : mergePart;
    const value = merge(line as Field & FieldTable, merged[name], changed[name]);
    if (value !== undefined) merged[name] = value;
  }
  return merged;
}

function mergeField(field: Field, stored: unknown, change: unknown): unknown {
  if (field.is === 'list') {
    const list = changedList(stored, change);
    return isPhotos(field) ? idsOf((list ?? []) as Id[]) : list;
  }
  if (change === undefined) return stored;
  return isRecord(stored) && isRecord(change) ? mergeFields(stored, change) : change;
}

/** The list that holds the change, an empty one too; without one the stored list. */
export const changedList = <L>(stored: L, change: unknown): L =>
  Array.isArray(change) ? (change as L) : stored;

/** Changes one stored record; the table stays as it is when it holds no such record. */
export function change<R>(table: Table<R>, id: Id, changed: (record: R) => R): Table<R> {
  const record = table[id];
  return record ? withRecords(table, { [id]: changed(record) }) : table;
}

interface Liked {
  likedByMe?: boolean;
  totalLikes?: number;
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
