import { createTableReducer, type Stored, without, withRecord } from 'app/data/framework';
import type { Id } from 'app/utils/types';

import * as types from './constants';
import type { Team } from './types';

export const reducer = createTableReducer(types.RESOURCE_KEY, {
  [types.DELETE_SINGLE]: (table, { id }: { id: Id }) => without(table, id),
  [types.SET_SINGLE]: (table, team: Stored<Team>) => withRecord(table, team),
});
