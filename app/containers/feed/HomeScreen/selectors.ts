import { createSelector } from 'reselect';

import { FETCH_CHALLENGES_LIST_REMOTE } from 'app/data/challenges/constants';
import { challengesSelector as everyChallenge } from 'app/data/challenges/selectors';
import { FETCH_LIST as FETCH_FINDINGS } from 'app/data/findings/constants';
import { KEEP_SAME_LIST, newestFirst, type Stored, type Table } from 'app/data/framework';
import { FETCH_LIST as FETCH_ROUTINE_DEFINITIONS } from 'app/data/routineDefinitions/constants';
import { FETCH_LIST as FETCH_ROUTINES } from 'app/data/routines/constants';
import { normalizedStreamItems } from 'app/data/streamItems/selectors';
import type { StreamItem } from 'app/data/streamItems/types';
import { FETCH_LIST as FETCH_TEAMS } from 'app/data/teams/constants';
import { currentAccountTeamMates } from 'app/data/teams/selectors';
import { unsyncedIds } from 'app/queue/selectors';
import { FETCH_TESK_STREAM_REMOTE } from 'app/state/appState/constants';
import { currentAccountId } from 'app/state/appState/selectors';
import { isAwaiting, isOffline } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';
import { thisMinute } from 'app/utils/dates';
import type { Id } from 'app/utils/types';

/** What is in progress and one of these people owns, coaches or works on, newest first. */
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
export const tesksSelector = createSelector(
  [normalizedStreamItems, currentAccountId],
  (table, accountId) => inProgressOf(table, (id) => id === accountId),
  KEEP_SAME_LIST,
);

/** Those of everybody who is in a team with the signed-in person, who is among them. */
export const myTeamsInProgressTesks = createSelector(
  [normalizedStreamItems, currentAccountTeamMates],
  (table, teamMates) => inProgressOf(table, (id) => teamMates.has(id)),
  KEEP_SAME_LIST,
);

export const onlineTesks = createSelector(
  [tesksSelector, unsyncedIds],
  (tesks, unsynced) => tesks.filter(({ id }) => !unsynced.has(id)),
  KEEP_SAME_LIST,
);

/** Whatever their status and whoever owns them. */
export const offlineTesks = createSelector(
  [normalizedStreamItems, unsyncedIds],
  (table, unsynced) => [...unsynced].flatMap((id) => table[id] ?? []),
  KEEP_SAME_LIST,
);

/** Those that have not ended, the one that ends first at the top. */
export const challengesSelector = createSelector(
  [everyChallenge, thisMinute],
  (table) => {
    const now = new Date().toISOString();
    return Object.values(table)
      .filter(({ endAt }) => endAt > now)
      .sort((a, b) => (a.endAt < b.endAt ? -1 : 1));
  },
  KEEP_SAME_LIST,
);

const HOME_REQUESTS = [
  FETCH_CHALLENGES_LIST_REMOTE,
  FETCH_TESK_STREAM_REMOTE,
  FETCH_FINDINGS,
  FETCH_TEAMS,
];

/** Offline nothing comes, whatever is still awaited. */
const isAnyPending = (state: RootState, ids: string[]) =>
  !isOffline(state) && isAwaiting(...ids)(state);

/** Also while another screen asks for the same kind of records. */
export const isLoadingData = (state: RootState) => isAnyPending(state, HOME_REQUESTS);

/** Findings come with their routines, which are asked for after them. */
export const isLoadingRoutines = (state: RootState) =>
  isAnyPending(state, [FETCH_ROUTINE_DEFINITIONS, FETCH_ROUTINES]);
