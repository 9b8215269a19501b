import { createTableReducer, without, withoutWhere } from 'app/data/framework';
import { withoutDefinition } from 'app/data/routineDefinitions/withoutDefinition';
import type { Id } from 'app/utils/types';

import * as types from './constants';
import { entity } from './entity';

export const reducer = createTableReducer(entity, {
  [types.DELETE_SINGLE]: (table, { id }: { id: Id }) => without(table, id),
  [types.DELETE_MULTIPLE]: (table, { ids }: { ids: Id[] }) => without(table, ...ids),
  [types.DELETE_MULTIPLE_BY_ROUTINE_ID]: (table, { routineId }: { routineId: Id }) =>
    withoutWhere(table, (finding) => finding.routine === routineId),
  [types.DELETE_MULTIPLE_BY_ROUTINE_DEFINITION_ID]: (
    table,
    { routineDefinitionId }: { routineDefinitionId: Id },
  ) => withoutDefinition(table, routineDefinitionId),
});
