import { createTableReducer, type Stored, without, withRecord } from 'app/data/framework';
import type { Id } from 'app/utils/types';

import * as types from './constants';
import { entity } from './entity';
import type { Team } from './types';

export const reducer = createTableReducer(entity, {
  [types.DELETE_SINGLE]: (table, { id }: { id: Id }) => without(table, id),
  [types.SET_SINGLE]: (table, team: Stored<Team>) => withRecord(table, team),
});
