import { isRecord } from 'app/utils/isRecord';
import { Entity, type Relation, replaceRelated, Union } from './entity';

type Fields = Record<string, unknown>;

/** The record with the defaults in `blank` for its missing fields; the record itself where none is missing. */
export function complete<R>(record: R, blank: object): R {
  let copy: Fields | undefined;
  for (const name in blank) {
    const value = (record as Fields)[name];
    const whole = completeField(value, (blank as Fields)[name]);
    if (whole !== value) (copy ??= { ...record } as Fields)[name] = whole;
  }
  return (copy as R | undefined) ?? record;
}

/** Whether any field of `blank` is undefined in the record. Quick, as each start checks all stored records. */
export function lacksFields(record: Fields, blank: Fields): boolean {
  for (const name in blank) {
    const value = record[name];
    if (value === undefined) return true;
    const due = blank[name];
    if (Array.isArray(due)) {
      if (due.length > 0 && (value as Fields[]).some((entry) => lacksFields(entry, due[0]))) {
        return true;
      }
    } else if (isRecord(due) && isRecord(value) && lacksFields(value, due)) return true;
  }
  return false;
}

const NONE: unknown[] = [];

function completeField(value: unknown, due: unknown): unknown {
  if (Array.isArray(due)) {
    if (!Array.isArray(value)) return NONE;
    const [pattern] = due as object[];
    const given = entriesOf(value);
    if (!pattern) return given;
    const entries = given.map((entry) => (isRecord(entry) ? complete(entry, pattern) : entry));
    return entries.some((entry, i) => entry !== given[i]) ? entries : given;
  }
  if (isRecord(due)) return complete(isRecord(value) ? value : {}, due);
  return value ?? due;
}

/** The list without gaps, and with each record once; the list itself where that is so. */
export function entriesOf<T>(list: T[]): T[] {
  const ids = new Set<unknown>();
  const isNew = (entry: T) => {
    const id = isRecord(entry) ? (entry._id ?? entry.id ?? entry) : entry;
    return id !== null && ids.size < ids.add(id).size;
  };
  const entries = list.filter(isNew);
  return entries.length < list.length ? entries : list;
}

/** The records of an answer, and those inside them, completed. `place`: where a list has them. */
export const completeAll = <T>(value: T, relation: Relation, place: string | null = null): T =>
  replaceRelated(value, relation, completeRelated, value, place) as T;

function completeRelated(
  value: unknown,
  to: Entity | Union,
  _: unknown,
  field: string | null,
): unknown {
  if (!isRecord(value)) return value;
  const entity = to instanceof Union ? to.kinds[String(value.type)] : to;
  const isAlone = field === null;
  if (!entity || (entity.isCut && !isAlone)) return value;
  const record = complete(withoutSecondId(value, entity), entity.blank);
  return replaceRelated(record, innerOf(entity), completeRelated);
}

/** Back ends may send an id as `_id`, too. A copy that is later given another `id` would keep the old `_id`. */
function withoutSecondId(record: Fields, { idAttribute }: Entity): Fields {
  if (idAttribute === '_id' || !('_id' in record)) return record;
  const { _id, ...others } = record;
  return others;
}

const inner = new WeakMap<Entity, Relation>();

/** The relations that lead to something to complete: a large page has thousands of the others. */
function innerOf(entity: Entity): Relation {
  const earlier = inner.get(entity);
  if (earlier) return earlier;
  const found = worthwhile(entity.definition) ?? {};
  inner.set(entity, found);
  return found;
}

function worthwhile(relation: Relation): Relation | undefined {
  if (relation instanceof Union) return relation;
  if (relation instanceof Entity) {
    const isWhole = Object.keys({ ...relation.blank, ...innerOf(relation) }).length === 0;
    return relation.isCut || isWhole ? undefined : relation;
  }
  if (Array.isArray(relation)) {
    const each = worthwhile(relation[0]);
    return each && [each];
  }
  const fields = Object.entries(relation).flatMap(([name, to]) => {
    const kept = worthwhile(to);
    return kept ? [[name, kept] as const] : [];
  });
  return fields.length > 0 ? Object.fromEntries(fields) : undefined;
}
