import { oneOf } from 'app/data/answers';
import * as findings from 'app/data/findings/actions';
import { dataAction, type Given } from 'app/data/framework';
import { organizationClient } from 'app/data/organizations/organizationClient';
import * as routines from 'app/data/routines/actions';
import { isNotFound, outcomeOf } from 'app/state/network/failures';
import type { FetchOutcome, Listener } from 'app/state/network/types';
import type { Thunk } from 'app/state/store';
import type { ListQuery } from 'app/utils/queryParams';
import { Reporter } from 'app/utils/reporter';
import type { Id } from 'app/utils/types';

import * as types from './constants';
import { entity } from './entity';
import type { RoutineDefinition } from './types';

export const fetchList = (params: ListQuery & Listener = {}) => ({
  type: types.FETCH_LIST,
  payload: params,
});

/** Fetches the routines that somebody is to execute: those of their site, or all if they have no site yet. */
export const fetchAssigned = (
  account: Id | undefined,
  site: Id | null | undefined,
  { sort, onSuccess }: Pick<ListQuery, 'sort'> & Listener,
) =>
  fetchList({
    filters: { assignees: [account], site: site ?? undefined, isDeleted: false },
    relations: ['assignees', 'checklist', 'businessUnit', 'country', 'site', 'createdBy'],
    sort,
    onSuccess,
  });

export const saveSingle = (definition: Given<RoutineDefinition>) =>
  dataAction('SAVE', definition, entity);

export const saveList = (definitions: Given<RoutineDefinition>[]) =>
  dataAction('SAVE', definitions, [entity]);

/** On this device only; the back end isn't told. */
export const deleteSingle = (id: Id) => ({ type: types.DELETE_SINGLE, payload: { id } });

/**
 * Refreshes a definition. One that the back end no longer has goes with all that hangs on it, unless
 * nobody has looked at it: rounds that were begun are still to be finished.
 */
export const fetchSingle =
  (id: Id, { keepsRounds = false } = {}): Thunk<Promise<FetchOutcome>> =>
  async (dispatch, getState, hubs) => {
    const remove = () => {
      dispatch(deleteSingle(id));
      if (keepsRounds) return;
      dispatch(routines.deleteMultipleByRoutineDefinitionId(id));
      dispatch(findings.deleteMultipleByRoutineDefinitionId(id));
    };
    try {
      const client = organizationClient(getState(), hubs);
      const definition = await client.get(`/routine-definitions/${id}`, oneOf(entity));
      if (definition.isDeleted) remove();
      else dispatch(saveSingle(definition));
      return definition.isDeleted ? 'notFound' : 'found';
    } catch (error) {
      if (isNotFound(error)) remove();
      Reporter.warn(`Error fetching routine definition ${id}. Details: ${error}`);
      return outcomeOf(error);
    }
  };
