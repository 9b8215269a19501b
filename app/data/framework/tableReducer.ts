import type { UnknownAction } from 'redux';
import { isSame } from 'app/utils/isSame';
import type { Id } from 'app/utils/types';
import { DATA_ACTION_TYPES, type DataActionName } from './constants';
import type { DataPayload } from './normalise';
import { TABLES, type TableRule } from './tables';
import type { DataState, ResourceKey, Table } from './types';

/** What a resource does on its own action types, beside the generic ones. */
export type OwnCases<T> = Record<string, (table: T, payload: never) => T>;

/**
 * The reducer of one table: `TABLES` says what it does with the generic data actions, `own` what it
 * does with the resource's own types. Every other action leaves the table as it is. A record that
 * arrives unchanged keeps its place in memory, so that nothing that shows it is computed anew.
 */
export function createTableReducer<K extends ResourceKey>(
  key: K,
  own: OwnCases<DataState[K]> = {},
) {
  const { takes = [], replacedBy = [], merge, arrange } = TABLES[key] as TableRule<object>;
  const merging = typesOf(takes);
  const replacing = typesOf(replacedBy);

  const takeIn = (table: Table<object>, fragment: Table<object>, replaces: boolean) => {
    const incoming: Table<object> = {};
    let changed = false;
    for (const id in fragment) {
      const stored = table[id];
      const record = merge ? merge(fragment[id]!, stored) : fragment[id]!;
      incoming[id] = stored && isSame(record, stored) ? stored : record;
      changed ||= incoming[id] !== stored;
    }
    if (replaces) changed ||= !isSame(Object.keys(incoming), Object.keys(table));
    if (!changed) return table;
    if (replaces) return incoming;
    return arrange ? arrange(incoming, table) : withRecords(table, incoming);
  };

  return (table = {} as DataState[K], action: UnknownAction): DataState[K] => {
    const ownCase = own[action.type];
    if (ownCase) return ownCase(table, action.payload as never);
    const replaces = replacing.has(action.type);
    if (!replaces && !merging.has(action.type)) return table;
    const fragment = (action.payload as DataPayload | undefined)?.[key];
    return fragment ? (takeIn(table, fragment, replaces) as DataState[K]) : table;
  };
}

const typesOf = (names: DataActionName[]) =>
  new Set<string>(names.map((n) => DATA_ACTION_TYPES[n]));

/** The table with these records put under their ids. */
export function withRecords<R>(table: Table<R>, records: Table<R>): Table<R> {
  // In V8 twice as fast as spreading a table of thousands.
  const next: Table<R> = {};
  for (const id in table) next[id] = table[id]!;
  for (const id in records) next[id] = records[id]!;
  return next;
}

/** The table with this record, whole, in place of the one stored. */
export function withRecord<R extends { id: Id }>(table: Table<R>, record: R): Table<R> {
  return withRecords(table, { [record.id]: record });
}

/** The table without these records; the same table when it holds none of them. */
export function without<T extends Table<unknown>>(table: T, ...ids: Id[]): T {
  const present = ids.filter((id) => id in table);
  if (present.length === 0) return table;
  const rest = { ...table };
  for (const id of present) delete rest[id];
  return rest;
}

/** The table without the records that `leaves` picks; the same table when it picks none. */
export function withoutWhere<R>(table: Table<R>, leaves: (record: R) => boolean): Table<R> {
  return without(table, ...Object.keys(table).filter((id) => leaves(table[id]!)));
}
