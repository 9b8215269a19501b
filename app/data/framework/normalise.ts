import { isRecord } from 'app/utils/isRecord';
import type { Id } from 'app/utils/types';
import { type Entity, type Relation, replaceRelated, Union } from './entity';
import type { DataState, Table } from './types';

/** What one reply puts into the tables; a table that it does not touch is absent. */
export type DataPayload = { [K in keyof DataState]?: DataState[K] };

/**
 * Takes server records apart: each goes into the table of its kind, and an id stands in its place.
 * What is no record in a relation (an id, null, the path of a photo not yet uploaded) stays.
 */
export function normalise(input: unknown, relation: Relation) {
  if (typeof input !== 'object' || input === null) {
    throw new Error(
      `There is no record to normalise, only ${input === null ? 'null' : typeof input}`,
    );
  }
  const tables: Record<string, Table<object>> = {};
  // Records read from the store share their related records: each is taken apart once.
  const done = new Map<object, unknown>();

  const store = (
    value: unknown,
    to: Entity | Union,
    parent: unknown,
    field: string | null,
  ): unknown => {
    if (!isRecord(value)) return value;
    if (to instanceof Union) {
      const kind = to.kinds[String(value.type)];
      return kind ? { id: store(value, kind, parent, field), schema: value.type } : value;
    }
    const stored = done.get(value);
    if (stored !== undefined) return stored;

    const id = value[to.idAttribute] as Id | undefined | null;
    if (id === undefined || id === null) return value;
    done.set(value, id);
    const processed = to.process ? to.process(value as never, parent, field) : value;
    const record = replaceRelated(processed, to.definition, store) as object;
    const table = (tables[to.key] ??= {});
    table[id] = table[id] ? { ...table[id], ...record } : record;
    return id;
  };

  const result = replaceRelated(input, relation, store);
  return { tables: tables as DataPayload, result };
}
