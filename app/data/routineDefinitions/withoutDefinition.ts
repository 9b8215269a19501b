import { isLocal, type Table, withoutWhere } from 'app/data/framework';
import type { Id } from 'app/utils/types';

interface OfDefinition {
  id: Id;
  routineDefinition?: Id | null;
}

/**
 * The table without the rounds or findings of a definition that is gone. Those that the back end lacks stay:
 * with them would go all that the person did.
 */
export const withoutDefinition = <R extends OfDefinition>(table: Table<R>, definition: Id) =>
  withoutWhere(
    table,
    ({ id, routineDefinition }) => routineDefinition === definition && !isLocal(id),
  );
