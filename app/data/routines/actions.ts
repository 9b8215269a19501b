import { deleteMultipleByRoutineId } from 'app/data/findings/actions';
import { dataAction, type Given, normalise } from 'app/data/framework';
import { organizationClient } from 'app/data/organizations/organizationClient';
import { alertFailure } from 'app/state/network/alertFailure';
import type { FetchOutcome, Listener } from 'app/state/network/types';
import type { Thunk } from 'app/state/store';
import type { ListQuery } from 'app/utils/queryParams';
import { Reporter } from 'app/utils/reporter';
import { sharedMessages } from 'app/utils/sharedMessages';
import type { Id } from 'app/utils/types';

import * as types from './constants';
import { entity } from './entity';
import type { Routine } from './types';

/** What a routine is started with; the rest comes from its definition. */
export interface RoutineStartRequest {
  name?: string;
  routineDefinition: Id;
  selectedTeam?: Id | null;
  siteAttributes?: Id[];
}

export const create = (payload: RoutineStartRequest) => ({ type: types.CREATE, payload });

/**
 * Takes the whole routine with its changes, and `seen`, the copy in which the person made them. Of a
 * list, a text or the answers only what stood there is removed, as colleagues may have added to them
 * since; without `seen` nothing is.
 */
export const update = (payload: Given<Routine>, seen?: Given<Routine>) => ({
  type: types.UPDATE,
  payload,
  meta: { seen },
});

export const fetchList = (params: ListQuery & Listener = {}) => ({
  type: types.FETCH_LIST,
  payload: params,
});

export const fetchSingle = (id: Id, onEnd?: (outcome: FetchOutcome) => void) => ({
  type: types.FETCH_SINGLE,
  payload: { id },
  meta: { onEnd },
});

export const saveSingle = (routine: Given<Routine>) => dataAction('SAVE', routine, entity);

export const saveList = (routines: Given<Routine>[]) => dataAction('SAVE', routines, [entity]);

/** Replaces the stored routine whole; the records that it holds are not stored. */
export const setSingle = (routine: Given<Routine> & { id: Id }) => ({
  type: types.SET_SINGLE,
  payload: normalise(routine, entity).tables.routines![routine.id],
});

export const deleteMultipleByRoutineDefinitionId = (routineDefinitionId: Id) => ({
  type: types.DELETE_MULTIPLE_BY_ROUTINE_DEFINITION_ID,
  payload: { routineDefinitionId },
});

/** Deletes a routine on the back end, then here. The screen doesn't wait, so a failure speaks up. */
export const deleteSingle =
  (id: Id): Thunk<Promise<void>> =>
  async (dispatch, getState, hubs) => {
    try {
      await organizationClient(getState(), hubs).delete(`/routines/${id}`);
    } catch (error) {
      Reporter.warn(error);
      alertFailure(sharedMessages.error, undefined, error);
      return;
    }
    dispatch(hubs.Modules.Queue.actions.dropItem(id));
    dispatch({ type: types.DELETE_SINGLE, payload: { id } });
    dispatch(deleteMultipleByRoutineId(id));
  };
