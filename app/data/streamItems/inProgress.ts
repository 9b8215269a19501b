import { createSelector } from 'reselect';

import { KEEP_SAME_LIST, newestFirst, type Stored, type Table } from 'app/data/framework';
import { currentAccountTeamMates } from 'app/data/teams/selectors';
import { currentAccountId } from 'app/state/appState/selectors';
import type { Id } from 'app/utils/types';

import { normalizedStreamItems } from './selectors';
import type { StreamItem } from './types';

/** Entries of items in progress that one of these people owns, coaches or works on, newest first. */
function inProgressOf(table: Table<Stored<StreamItem>>, isWanted: (accountId: Id) => boolean) {
  return Object.values(table)
    .filter(
      ({ status, owner, coach, collaborators }) =>
        status === 'inProgress' &&
        (isWanted(owner) || (coach && isWanted(coach)) || collaborators?.some(isWanted)),
    )
    .sort(newestFirst);
}

/** Those of the signed-in person. */
export const currentAccountInProgressTesks = createSelector(
  [normalizedStreamItems, currentAccountId],
  (table, accountId) => inProgressOf(table, (id) => id === accountId),
  KEEP_SAME_LIST,
);

/** Those of everybody who is in a team with the signed-in person. */
export const teamMatesInProgressTesks = createSelector(
  [normalizedStreamItems, currentAccountTeamMates],
  (table, teamMates) => inProgressOf(table, (id) => teamMates.has(id)),
  KEEP_SAME_LIST,
);
