import { idOf } from 'app/data/framework';
import type { Id } from 'app/utils/types';

interface Known {
  /** What the pages have brought, in the order of the list. */
  brought: readonly Id[];
  /** What was made here: it shows whatever has come. */
  made: readonly Id[];
  /** What showed last and stays where it is. */
  passed: readonly Id[];
  /** Whether the stored rows stand in the order of the pages. */
  isInOrder: boolean;
  /** So many rows show in any case: stored ones, as far as the pages have none. */
  least: number;
}

export const idFor = (row: unknown): Id => idOf(row as { id: Id });

/**
 * Which of the stored rows show, and where. What people have passed stays where it is; what has come since
 * follows below it, in its order. Other screens store such records too: those that would stand below the last
 * one that came wait for their page, or people would read past all that is still to be put in between.
 */
export function shownRows<Row>(
  rows: readonly Row[],
  { brought, made, passed, isInOrder, least }: Known,
): readonly Row[] {
  const rowOf = new Map(rows.map((row) => [idFor(row), row]));
  const find = (ids: readonly Id[]): Row[] => ids.flatMap((id) => rowOf.get(id) ?? []);
  const come = find(brought);
  const end = isInOrder ? rows.indexOf(come.at(-1)!) + 1 : 0;
  const due = new Set([...rows.slice(0, end), ...come, ...find(made)]);

  const above = new Set(find(passed));
  const below = rows.filter((row) => !above.has(row));
  let room = least - above.size - below.filter((row) => due.has(row)).length;
  return [...above, ...below.filter((row) => due.has(row) || room-- > 0)];
}
