import { createTableReducer, type Stored, without, withRecord } from 'app/data/framework';
import type { Id } from 'app/utils/types';

import * as types from './constants';
import type { RoutineDefinition } from './types';

export const reducer = createTableReducer(types.RESOURCE_KEY, {
  [types.SET_SINGLE]: (table, definition: Stored<RoutineDefinition>) =>
    withRecord(table, definition),
  [types.DELETE_SINGLE]: (table, { id }: { id: Id }) => without(table, id),
});
