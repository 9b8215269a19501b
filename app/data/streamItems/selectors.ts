import { createSelector, weakMapMemoize } from 'reselect';
import {
  createByIdSelector,
  createListSelector,
  dataShownBy,
  KEEP_SAME_LIST,
  type Read,
  readRecords,
  type Stored,
  tableOf,
} from 'app/data/framework';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';
import { storedEntry } from './entity';
import type { StreamItem } from './types';

export const normalizedStreamItems = tableOf('streamItems');

export const list = createListSelector(storedEntry);

const readById = createByIdSelector(storedEntry);

const unknownItem = weakMapMemoize((id: Id): Partial<Read<StreamItem>> & { id: Id } => ({ id }));

/** For an id that has no entry: a record with that id alone. */
export const streamItemById = (state: RootState, id: Id) => readById(state, id) ?? unknownItem(id);

export const streamItemByIdFactory = () => (state: RootState, id: Id) => streamItemById(state, id);

/** Fields of the stored entry, where related records are ids: { owner: accountId }. */
type StreamItemFilter = Partial<Stored<StreamItem>>;

export const listByFilter = createSelector(
  [
    normalizedStreamItems,
    dataShownBy(storedEntry),
    // As text, so that the same filter written anew is no new filter. One whose value is not known
    // yet (nobody's account id) must find nothing, not everything.
    (_: RootState, filter?: StreamItemFilter) =>
      JSON.stringify(filter ?? {}, (_field, value: unknown) => value ?? null),
  ],
  (table, data, filterText) => {
    const filter = JSON.parse(filterText) as StreamItemFilter;
    const ids = Object.keys(table).filter((id) => matches(table[id], filter));
    return readRecords(data, storedEntry, ids);
  },
  KEEP_SAME_LIST,
);

/** Whether the value holds all that the filter names: a list any of whose elements match each of its. */
function matches(value: unknown, filter: unknown): boolean {
  if (typeof filter !== 'object' || filter === null) return (value ?? null) === filter;
  if (typeof value !== 'object' || value === null) return false;
  if (Array.isArray(filter)) {
    return (
      Array.isArray(value) &&
      filter.every((each) => value.some((element) => matches(element, each)))
    );
  }
  return Object.entries(filter).every(([field, each]) =>
    matches((value as Record<string, unknown>)[field], each),
  );
}
