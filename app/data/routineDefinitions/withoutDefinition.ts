import { isLocal, type Table, withoutWhere } from 'app/data/framework';
import type { Id } from 'app/utils/types';

interface OfDefinition {
  id: Id;
  routineDefinition?: Id | null;
}

/**
 * The table without the rounds or findings of a deleted definition. Those that the back end lacks stay: else the
 * person's unsent work would be lost.
 */
export const withoutDefinition = <R extends OfDefinition>(table: Table<R>, definition: Id) =>
  withoutWhere(
    table,
    ({ id, routineDefinition }) => routineDefinition === definition && !isLocal(id),
  );
