import { idOf } from 'app/data/framework';
import type { Id } from 'app/utils/types';

interface Known {
  /** The records that came with the pages. */
  brought: readonly Id[];
  /** The records that were made here: they always show. */
  made: readonly Id[];
  /** The rows that stay where they are, above all others. */
  fixed: readonly Id[];
  /** Whether all that is stored shows. */
  isOpen: boolean;
}

export const idFor = (row: unknown): Id => idOf(row as { id: Id });

/**
 * Which of the stored rows show, and where. Rows that people have passed stay where they are; those that have
 * come since follow below, in their order. Other screens store such records too. A stored record that belongs
 * below all rows of the pages waits for its page: other rows are still to come in between, and people would have
 * passed their place.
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
