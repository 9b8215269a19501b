import { isRecord } from 'app/utils/isRecord';
import type { Id } from 'app/utils/types';
import { Entity, type Relation, replaceRelated, Union } from './entity';
import type { DataState, Read, ResourceKey } from './types';

/**
 * A stored record with its related records in place of their ids; the id itself when none is stored.
 *
 * What was read is remembered with the stored record, so that it stays the same object until that
 * record or one that it shows changes. Treat it as read-only: everyone who reads it shares it.
 */
export function readRecord<T>(data: DataState, entity: Entity<T>, id: Id): Read<T> | Id {
  return readRelated(data, entity, id) as Read<T> | Id;
}

interface Reading {
  value: unknown;
  /** What the value shows of other records. */
  parts: { of: Entity; id: unknown; value: unknown }[];
  stamp: number;
}

const readings = new WeakMap<object, Reading>();

function readRelated(data: DataState, entity: Entity, id: unknown): unknown {
  // A local change may have put a whole record where an id belongs.
  const stored = isRecord(id) ? id : data[entity.key]?.[id as Id];
  if (!stored) return id;

  const { stamp } = lastChange(data, entity.stored);
  const last = readings.get(stored);
  if (
    last &&
    (last.stamp === stamp ||
      last.parts.every((part) => readRelated(data, part.of, part.id) === part.value))
  ) {
    last.stamp = stamp;
    return last.value;
  }

  const parts: Reading['parts'] = [];
  const value = replaceRelated(stored, entity.stored, (related, to) => {
    const { of, id: relatedId } = resolve(related, to);
    if (!of) return related;
    const part = { of, id: relatedId, value: readRelated(data, of, relatedId) };
    parts.push(part);
    return part.value;
  });
  readings.set(stored, { value, parts, stamp });
  return value;
}

/** A relation to one of several kinds is stored as {id, schema}, any other as the id. */
function resolve(related: unknown, to: Entity | Union): { of?: Entity; id?: unknown } {
  if (to instanceof Entity) return { of: to, id: related };
  const { id, schema } = (related ?? {}) as { id?: unknown; schema?: string };
  return { of: schema === undefined ? undefined : to.kinds[schema], id };
}

interface Change {
  tables: ResourceKey[];
  data: DataState;
  stamp: number;
  /** The newest state in which the tables are still those, so that it is compared once. */
  until: DataState;
}

const changes = new Map<Relation, Change>();
let stamps = 0;

/** The state as it was when one of the tables that the relation leads to last changed. */
export function lastChange(data: DataState, relation: Relation): Change {
  const last = changes.get(relation);
  if (last?.until === data) return last;
  if (last?.tables.every((key) => last.data[key] === data[key])) {
    last.until = data;
    return last;
  }
  const tables = last?.tables ?? tablesOf(relation);
  const change = { tables, data, stamp: ++stamps, until: data };
  changes.set(relation, change);
  return change;
}

function tablesOf(relation: Relation): ResourceKey[] {
  if (relation instanceof Entity) {
    return [...new Set([relation.key, ...tablesOf(relation.stored)])];
  }
  const inner = relation instanceof Union ? relation.kinds : relation;
  return [...new Set(Object.values(inner).flatMap(tablesOf))];
}
