import { createTableReducer, type Stored, without, withRecord } from 'app/data/framework';
import { withoutDefinition } from 'app/data/routineDefinitions/withoutDefinition';
import type { Id } from 'app/utils/types';

import * as types from './constants';
import { entity } from './entity';
import type { Routine } from './types';

export const reducer = createTableReducer(entity, {
  [types.SET_SINGLE]: (table, routine: Stored<Routine>) => withRecord(table, routine),
  [types.DELETE_SINGLE]: (table, { id }: { id: Id }) => without(table, id),
  [types.DELETE_MULTIPLE_BY_ROUTINE_DEFINITION_ID]: (
    table,
    { routineDefinitionId }: { routineDefinitionId: Id },
  ) => withoutDefinition(table, routineDefinitionId),
});
