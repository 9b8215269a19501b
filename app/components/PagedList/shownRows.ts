import { idOf } from 'app/data/framework';
import type { Id } from 'app/utils/types';

/** What has come of a list, and how far it goes. */
export interface Brought {
  /** What the list looked for. */
  scope: string;
  /** How many pages have come since it began. */
  pages: number;
  /** The ids of all records that have come, in the order of the list. */
  ids: readonly Id[];
  /** So many rows show in any case: stored ones, as far as the pages have none. */
  least: number;
}

interface Options {
  /** What was made here: it shows whatever has come. */
  made: readonly Id[];
  /** What showed last and stays where it is. */
  passed: readonly Id[];
  /** Whether the rows have an order of their own, not that of the pages. */
  hasOwnOrder: boolean;
}

export const idFor = (row: unknown): Id => idOf(row as { id: Id });

/**
 * Which of the stored rows show, and where. What people have passed stays where it is; what has come since
 * follows below it, in its order. Other screens store such records too: those that would stand below the last
 * one that came wait for their page, or people would read past all that is still to be put in between.
 */
export function shownRows<Row>(
  rows: readonly Row[],
  { pages, ids, least }: Brought,
  { made, passed, hasOwnOrder }: Options,
): readonly Row[] {
  const rowOf = new Map(rows.map((row) => [idFor(row), row]));
  const find = (wanted: readonly Id[]): Row[] => wanted.flatMap((id) => rowOf.get(id) ?? []);
  const come = find(ids);
  const end = pages === 0 || hasOwnOrder ? 0 : rows.indexOf(come.at(-1)!) + 1;
  const due = new Set([...rows.slice(0, end), ...come, ...find(made)]);

  const above = new Set(find(passed));
  const below = rows.filter((row) => !above.has(row));
  let room = least - above.size - below.filter((row) => due.has(row)).length;
  return [...above, ...below.filter((row) => due.has(row) || room-- > 0)];
}
