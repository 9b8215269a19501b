import type { UnknownAction } from 'redux';
import { REHYDRATE } from 'app/state/persistence/constants';
import { isSame } from 'app/utils/isSame';
import type { Id } from 'app/utils/types';
import { complete, lacksFields } from './complete';
import { DATA_ACTION_TYPES, type DataActionName } from './constants';
import type { Entity } from './entity';
import type { DataPayload } from './normalise';
import { TABLES, type TableRule } from './tables';
import type { ResourceKey, Stored, Table } from './types';

type Fields = Record<string, unknown>;

/** What a resource does on its own action types, beside the generic ones. */
type OwnCases<T> = Record<string, (table: T, payload: never) => T>;

/**
 * The reducer of one table: `TABLES` says what it does with the generic data actions, `own` what it
 * does with the resource's own types. Every other action leaves the table as it is. A record that
 * arrives unchanged keeps its place in memory, so that nothing that shows it is computed anew.
 */
export function createTableReducer<T>(
  { key, blank }: Entity<T>,
  own: OwnCases<Table<Stored<T>>> = {},
) {
  type Kept = Table<Stored<T>>;
  const { takes = [], replacedBy = [], merge, arrange } = TABLES[key] as TableRule<object>;
  const merging = typesOf(takes);
  const replacing = typesOf(replacedBy);

  const takeIn = (table: Table<object>, fragment: Table<object>, replaces: boolean) => {
    const incoming: Table<object> = {};
    let changed = false;
    for (const id in fragment) {
      const stored = table[id];
      const record = complete(merge ? merge(fragment[id]!, stored) : fragment[id]!, blank);
      incoming[id] = stored && isSame(record, stored) ? stored : record;
      changed ||= incoming[id] !== stored;
    }
    if (replaces) changed ||= !isSame(Object.keys(incoming), Object.keys(table));
    if (!changed) return table;
    if (replaces) return incoming;
    return arrange ? arrange(incoming, table) : withRecords(table, incoming);
  };

  /** What was stored before an update lacks the fields that it brought. */
  const completed = (table: Kept): Kept => {
    const wholes: Kept = {};
    for (const id in table) {
      const record = table[id]!;
      if (lacksFields(record, blank as Fields)) wholes[id] = complete(record, blank);
    }
    return withRecords(table, wholes);
  };

  return (table: Kept = {}, action: UnknownAction): Kept => {
    if (action.type === REHYDRATE) return completed(table);
    const ownCase = own[action.type];
    if (ownCase) return ownCase(table, action.payload as never);
    const replaces = replacing.has(action.type);
    if (!replaces && !merging.has(action.type)) return table;
    const fragment = (action.payload as DataPayload | undefined)?.[key];
    return fragment ? (takeIn(table, fragment, replaces) as Kept) : table;
  };
}

/** Whether the records of such an action become the whole table. */
export const isReplacedBy = (key: ResourceKey, type: string): boolean =>
  typesOf((TABLES[key] as TableRule<object>).replacedBy ?? []).has(type);

const typesOf = (names: DataActionName[]) =>
  new Set<string>(names.map((n) => DATA_ACTION_TYPES[n]));

/** The ids of tables made here: to list thousands of them takes longer than all the rest of a copy. */
const listed = new WeakMap<object, Id[]>();

const idsOf = (table: object): Id[] => listed.get(table) ?? Object.keys(table);

function copy<R>(table: Table<R>, ids: Id[]): Table<R> {
  const next: Table<R> = {};
  for (const id of ids) next[id] = table[id]!;
  listed.set(next, ids);
  return next;
}

/** The table with these records put under their ids; the same table when it holds them already. */
export function withRecords<R>(table: Table<R>, records: Table<R>): Table<R> {
  const changed = Object.keys(records).filter((id) => !isSame(records[id], table[id]));
  if (changed.length === 0) return table;
  const added = changed.filter((id) => !Object.hasOwn(table, id));
  const next = copy(table, idsOf(table).concat(added));
  for (const id of changed) next[id] = records[id]!;
  return next;
}

/** The table with this record, whole, in place of the one stored. */
export function withRecord<R extends { id: Id }>(table: Table<R>, record: R): Table<R> {
  return withRecords(table, { [record.id]: record });
}

/** The table without these records; the same table when it holds none of them. */
export function without<R>(table: Table<R>, ...ids: Id[]): Table<R> {
  const leaving = new Set(ids.filter((id) => Object.hasOwn(table, id)));
  if (leaving.size === 0) return table;
  return copy(
    table,
    idsOf(table).filter((id) => !leaving.has(id)),
  );
}

/** The table without the records that `leaves` picks; the same table when it picks none. */
export function withoutWhere<R>(table: Table<R>, leaves: (record: R) => boolean): Table<R> {
  return without(table, ...Object.keys(table).filter((id) => leaves(table[id]!)));
}
