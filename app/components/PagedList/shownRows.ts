import { idOf } from 'app/data/framework';
import type { Id } from 'app/utils/types';

/** What the pages of a list have brought so far. */
export interface Brought {
  /** The ids of all records in the order of the list, each with the number of its page. */
  pageOf: ReadonlyMap<Id, number>;
  /** The number of the newest page; 0 as long as the list waits for its first one. */
  page: number;
  /** Whether nothing more is to come. */
  isAll: boolean;
}

interface Options {
  /** What was made here: it shows whatever has come. */
  newIds: Id[];
  hasOwnOrder: boolean;
}

/**
 * What of the stored rows shows. Other screens store such records too: as long as more pages are to come,
 * those that would stand below the last one that came wait for theirs, or people would read past all that
 * is still to be put in between. Where the rows have an order of their own, each page stands below the last.
 */
export function shownRows<Row>(
  rows: readonly Row[],
  { pageOf, page, isAll }: Brought,
  { newIds, hasOwnOrder }: Options,
): readonly Row[] {
  const idFor = (row: Row) => idOf(row as { id: Id });
  const ids = rows.map(idFor);
  const places = new Map(ids.map((id, place) => [id, place]));
  const last = [...pageOf.keys()].findLast((id) => places.has(id));
  const end = hasOwnOrder || page === 0 || last === undefined ? -1 : places.get(last)!;
  const shown = rows.filter(
    (_, i) => isAll || i <= end || pageOf.has(ids[i]!) || newIds.includes(ids[i]!),
  );
  if (!hasOwnOrder) return shown;
  const pageFor = (row: Row) => pageOf.get(idFor(row)) ?? (newIds.includes(idFor(row)) ? 1 : page);
  return shown.sort((a, b) => pageFor(a) - pageFor(b));
}
