import { dataAction, type Given } from 'app/data/framework';
import type { Routine } from 'app/data/routines/types';
import type { FetchOutcome, Listener } from 'app/state/network/types';
import type { ListQuery } from 'app/utils/queryParams';
import type { Id } from 'app/utils/types';

import * as types from './constants';
import { entity } from './entity';
import type { Finding } from './types';

export { addressFinding } from './addressFinding';

/** A finding takes the tags of its routine, as that one was read. */
type NewFinding = Omit<Given<Finding>, 'siteAttributes'> & {
  siteAttributes?: Given<Routine>['siteAttributes'];
};

export const create = (payload: NewFinding) => ({ type: types.CREATE, payload });

export const fetchList = (params: ListQuery & Listener = {}) => ({
  type: types.FETCH_LIST,
  payload: params,
});

export const fetchSingle = (id: Id, onEnd?: (outcome: FetchOutcome) => void) => ({
  type: types.FETCH_SINGLE,
  payload: { id },
  meta: { onEnd },
});

export const saveList = (findings: Given<Finding>[]) => dataAction('SAVE', findings, [entity]);

export const saveSingle = (finding: Given<Finding>) => dataAction('SAVE', finding, entity);

// The following delete on this device only; the back end is told by the change of the routine.

export const deleteSingle = (id: Id) => ({ type: types.DELETE_SINGLE, payload: { id } });

export const deleteMultiple = (ids: Id[]) => ({ type: types.DELETE_MULTIPLE, payload: { ids } });

export const deleteMultipleByRoutineId = (routineId: Id) => ({
  type: types.DELETE_MULTIPLE_BY_ROUTINE_ID,
  payload: { routineId },
});

export const deleteMultipleByRoutineDefinitionId = (routineDefinitionId: Id) => ({
  type: types.DELETE_MULTIPLE_BY_ROUTINE_DEFINITION_ID,
  payload: { routineDefinitionId },
});
