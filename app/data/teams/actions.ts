import { dataAction, type Given, normalise } from 'app/data/framework';
import type { FetchOutcome, Listener, OutcomeListener } from 'app/state/network/types';
import type { ListQuery } from 'app/utils/queryParams';
import type { Id } from 'app/utils/types';

import * as types from './constants';
import { entity } from './entity';
import type { Team } from './types';

export const fetchList = (query: ListQuery & Listener = {}) => ({
  type: types.FETCH_LIST,
  payload: query,
});

export const fetchSingle = (id: Id, onEnd?: (outcome: FetchOutcome) => void) => ({
  type: types.FETCH_SINGLE,
  payload: { id },
  meta: { onEnd },
});

/** The team with the ids of all who are to be its members. */
export type TeamMembersUpdate = Omit<Given<Team>, 'id' | 'members'> & { id: Id; members: Id[] };

/**
 * `versions`: the members as the person found them, and as they tried to save them before. Whoever has
 * joined or left since stays so.
 */
export const updateMembers = (
  team: TeamMembersUpdate,
  versions?: Id[][],
  onOutcome?: OutcomeListener,
) => ({
  type: types.UPDATE_MEMBERS,
  payload: { team, versions, onOutcome },
});

export const saveList = (teams: Given<Team>[] = []) => dataAction('SAVE', teams, [entity]);

export const saveSingle = (team: Given<Team>) => dataAction('SAVE', team, entity);

/** On this device only; the back end isn't told. */
export const deleteSingle = (id: Id) => ({ type: types.DELETE_SINGLE, payload: { id } });

/** Replaces the stored team whole; the records that it holds are not stored. */
export const setSingle = (team: Given<Team> & { id: Id }) => ({
  type: types.SET_SINGLE,
  payload: normalise(team, entity).tables.teams![team.id],
});
