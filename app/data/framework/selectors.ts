import { createSelector } from 'reselect';
import type { Id } from 'app/utils/types';
import type { Entity } from './entity';
import { lastChange, readRecord } from './read';
import type { DataState, Read, ResourceKey, StateWithData, Stored, Table } from './types';

const EMPTY = {};

/** The stored table; an empty one when the state has none. */
export const tableOf =
  <K extends ResourceKey>(key: K) =>
  (state: StateWithData): DataState[K] =>
    state.data?.[key] ?? EMPTY;

/** The `data` slice as an input of memoised selectors: it changes only when such records may. */
export const dataShownBy =
  (entity: Entity) =>
  (state: StateWithData): DataState =>
    lastChange(state.data ?? (EMPTY as DataState), entity).data;

/** Stored records, read in the order of the ids. */
export function readRecords<T>(data: DataState, entity: Entity<T>, ids: Id[]): Read<T>[] {
  return ids.map((id) => readRecord(data, entity, id) as Read<T>);
}

/** Option of `createSelector`: a new list that holds the same elements is the old list. */
export const KEEP_SAME_LIST = {
  memoizeOptions: {
    resultEqualityCheck: (a: unknown, b: unknown) =>
      Array.isArray(a) &&
      Array.isArray(b) &&
      a.length === b.length &&
      a.every((element, i) => element === b[i]),
  },
};

/** Every stored record, read, in table order. */
export function createListSelector<T>(entity: Entity<T>) {
  return createSelector(
    [tableOf(entity.key), dataShownBy(entity)],
    (table, data) => readRecords(data, entity, Object.keys(table)),
    KEEP_SAME_LIST,
  );
}

/** The stored records that are wanted for what the caller asks for, sorted and read. */
export function createSearchSelector<T, Wanted>(
  entity: Entity<T>,
  isWanted: (record: Stored<T>, wanted: Wanted) => boolean | undefined,
  order: (a: Stored<T>, b: Stored<T>) => number,
) {
  return createSelector(
    [
      tableOf(entity.key) as unknown as (state: StateWithData) => Table<Stored<T>>,
      dataShownBy(entity),
      (_: StateWithData, wanted: Wanted) => wanted,
    ],
    (table, data, wanted) => {
      const ids = Object.keys(table).filter((id) => isWanted(table[id]!, wanted));
      ids.sort((a, b) => order(table[a]!, table[b]!));
      return readRecords(data, entity, ids);
    },
    KEEP_SAME_LIST,
  );
}

/** One record, read; nothing when it isn't stored. */
export function createByIdSelector<T>(entity: Entity<T>) {
  return (state: StateWithData, id: Id | null | undefined): Read<T> | undefined => {
    const record = id && state.data ? readRecord(state.data, entity, id) : undefined;
    return typeof record === 'string' ? undefined : record;
  };
}
