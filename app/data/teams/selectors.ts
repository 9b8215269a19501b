import { createSelector } from 'reselect';

import {
  createByIdSelector,
  createListSelector,
  dataShownBy,
  KEEP_SAME_LIST,
  readRecords,
  type Stored,
  tableOf,
} from 'app/data/framework';
import { currentAccountId } from 'app/state/appState/selectors';

import { entity } from './entity';
import type { Team } from './types';

export const teamsSelector = tableOf('teams');

export const teamSelector = createListSelector(entity);

export const teamById = createByIdSelector(entity);

/** The teams that the signed-in person leads or belongs to, those led first. */
export const currentAccountTeamsIds = createSelector(
  [teamsSelector, currentAccountId],
  (teams, accountId) =>
    Object.values(teams)
      .filter(({ leaders, members }) => [leaders, members].some((ids) => ids.includes(accountId!)))
      .sort((a, b) => placeOf(a) - placeOf(b))
      .map((team) => team.id),
  KEEP_SAME_LIST,
);

/** A team of which the back end didn't say whether the person leads it comes before all others. */
const placeOf = ({ isLeader }: Partial<Stored<Team>>) =>
  isLeader === undefined ? 0 : isLeader ? 1 : 2;

/** The ids of all who lead or belong to these teams, the signed-in person included. */
export const currentAccountTeamMates = createSelector(
  [teamsSelector, currentAccountTeamsIds],
  (teams, ids) =>
    new Set(ids.flatMap((id) => [...(teams[id]?.leaders ?? []), ...(teams[id]?.members ?? [])])),
);

export const currentAccountTeams = createSelector(
  [currentAccountTeamsIds, dataShownBy(entity)],
  (ids, data) => readRecords(data, entity, ids),
  KEEP_SAME_LIST,
);
