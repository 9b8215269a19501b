import { idOf } from 'app/data/framework';
import type { Id } from 'app/utils/types';

interface Known {
  /** What the pages have brought. */
  brought: readonly Id[];
  /** What was made here: it shows whatever has come. */
  made: readonly Id[];
  /** What stays where it is, above all else. */
  fixed: readonly Id[];
  /** Whether all that is stored shows. */
  isOpen: boolean;
}

export const idFor = (row: unknown): Id => idOf(row as { id: Id });

/**
 * Which of the stored rows show, and where. What people have passed stays where it is; what has come since
 * follows below it, in its order. Other screens store such records too: those that would stand below all
 * that came wait for their page, or people would read past all that is still to be put in between.
 */
export function shownRows<Row>(
  rows: readonly Row[],
  { brought, made, fixed, isOpen }: Known,
): readonly Row[] {
  const rowOf = new Map(rows.map((row) => [idFor(row), row]));
  const find = (ids: readonly Id[]): Row[] => ids.flatMap((id) => rowOf.get(id) ?? []);
  const come = new Set(find(brought));
  const end = rows.findLastIndex((row) => come.has(row)) + 1;
  const due = new Set(isOpen ? rows : [...rows.slice(0, end), ...find(made)]);

  const above = new Set(find(fixed));
  return [...above, ...rows.filter((row) => due.has(row) && !above.has(row))];
}
