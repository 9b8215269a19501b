import { createTableReducer, type Stored, without, withRecord } from 'app/data/framework';
import type { Id } from 'app/utils/types';

import * as types from './constants';
import { entity } from './entity';
import type { RoutineDefinition } from './types';

export const reducer = createTableReducer(entity, {
  [types.SET_SINGLE]: (table, definition: Stored<RoutineDefinition>) =>
    withRecord(table, definition),
  [types.DELETE_SINGLE]: (table, { id }: { id: Id }) => without(table, id),
});
