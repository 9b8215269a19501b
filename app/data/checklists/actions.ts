import type { Given } from 'app/data/framework';

import * as types from './constants';
import type { RoutineChecklist } from './types';

// Both change this device only; answers reach the back end with their routine.

export const create = (payload: Given<RoutineChecklist>) => ({ type: types.CREATE, payload });

export const update = (payload: Given<RoutineChecklist>) => ({ type: types.UPDATE, payload });
