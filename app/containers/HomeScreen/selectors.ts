/*
 * Selects what the home screen shows: tesks in progress, unsynced items, running challenges, and
 * whether their requests are still pending. The ids in unsyncedIds part the tesks in two, so that
 * an item waiting to be synced appears in offlineTesks and not in onlineTesks as well.
 */
import { createSelector } from 'reselect';

import { FETCH_CHALLENGES_LIST_REMOTE } from 'app/data/challenges/constants';
import { challengesSelector as everyChallenge } from 'app/data/challenges/selectors';
import { FETCH_LIST as FETCH_FINDINGS } from 'app/data/findings/constants';
import { KEEP_SAME_LIST } from 'app/data/framework';
import {
  currentAccountInProgressTesks,
  teamMatesInProgressTesks,
} from 'app/data/streamItems/inProgress';
import { FETCH_LIST as FETCH_ROUTINE_DEFINITIONS } from 'app/data/routineDefinitions/constants';
import { FETCH_LIST as FETCH_ROUTINES } from 'app/data/routines/constants';
import { normalizedStreamItems } from 'app/data/streamItems/selectors';
import { FETCH_LIST as FETCH_TEAMS } from 'app/data/teams/constants';
import { unsyncedIds } from 'app/queue/selectors';
import { FETCH_TESK_STREAM_REMOTE } from 'app/state/appState/constants';
import { getRequestById } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';

export const tesksSelector = currentAccountInProgressTesks;

export const myTeamsInProgressTesks = teamMatesInProgressTesks;

/**
 * Narrower than its offline counterpart: it starts from the tesks in progress of the current
 * account, not from the whole table.
 */
export const onlineTesks = createSelector(
  [tesksSelector, unsyncedIds],
  (tesks, unsynced) => tesks.filter(({ id }) => !unsynced.has(id)),
  KEEP_SAME_LIST,
);

/** Whatever their status and whoever owns them. */
export const offlineTesks = createSelector(
  [normalizedStreamItems, unsyncedIds],
  (table, unsynced) => Object.values(table).filter(({ id }) => unsynced.has(id)),
  KEEP_SAME_LIST,
);

/** Those that have not ended, the one that ends first at the top. */
export const challengesSelector = createSelector(everyChallenge, (table) => {
  // toISOString writes UTC at a fixed width, so comparing such texts as strings follows the order
  // of time. This holds only while endAt is written the same way.
  const now = new Date().toISOString();
  // Object.values and filter make new arrays, so sorting in place does not touch the stored table.
  return Object.values(table)
    .filter(({ endAt }) => endAt > now)
    .sort((a, b) => (a.endAt < b.endAt ? -1 : 1));
});

const HOME_REQUESTS = [
  FETCH_CHALLENGES_LIST_REMOTE,
  FETCH_TESK_STREAM_REMOTE,
  FETCH_FINDINGS,
  FETCH_TEAMS,
];

/**
 * Compares with true, so a request whose isPending is not set counts as not pending.
 */
const isAnyPending = (state: RootState, ids: string[]) =>
  ids.some((id) => getRequestById(state, id).isPending === true);

/** Also while another screen asks for the same kind of records. */
export const isLoadingData = (state: RootState) => isAnyPending(state, HOME_REQUESTS);

/** Findings come with their routines, which are asked for after them. */
export const isLoadingRoutines = (state: RootState) =>
  isAnyPending(state, [FETCH_ROUTINE_DEFINITIONS, FETCH_ROUTINES]);
