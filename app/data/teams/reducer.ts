import { createTableReducer, type Stored, withRecord } from 'app/data/framework';

import * as types from './constants';
import type { Team } from './types';

export const reducer = createTableReducer(types.RESOURCE_KEY, {
  [types.SET_SINGLE]: (table, team: Stored<Team>) => withRecord(table, team),
});
