import type { SagaIterator } from 'redux-saga';
import { delay, put } from 'redux-saga/effects';

import { fetchList as fetchGroups } from 'app/data/groups/actions';
import { FETCH_GROUPS_LIST_REMOTE } from 'app/data/groups/constants';
import { fetchList as fetchNotifications } from 'app/data/notifications/actions';
import { FETCH_NOTIFICATIONS } from 'app/data/notifications/constants';
import { fetchOrganizationCategories, fetchOrganizationTree } from 'app/state/appState/actions';
import {
  FETCH_ORGANIZATION_CATEGORIES_REMOTE,
  FETCH_ORGANIZATION_TREE_REMOTE,
} from 'app/state/appState/constants';
import { FETCH_CURRENT_ACCOUNT } from 'app/state/appState/startupConstants';
import { isRefused } from 'app/state/network/failures';
import { getRequestById, isOffline } from 'app/state/network/selectors';
import { now, read } from 'app/state/read';
import { sessionToken } from 'app/state/session/selectors';
import type { RootState } from 'app/state/store';

import { fetchCurrentAccount } from './actions';

const PERIOD = 10_000;

/** What every session needs, by the request that brings it. */
const NEEDED = {
  [FETCH_CURRENT_ACCOUNT]: fetchCurrentAccount,
  [FETCH_ORGANIZATION_TREE_REMOTE]: fetchOrganizationTree,
  [FETCH_ORGANIZATION_CATEGORIES_REMOTE]: fetchOrganizationCategories,
  [FETCH_NOTIFICATIONS]: fetchNotifications,
  [FETCH_GROUPS_LIST_REMOTE]: fetchGroups,
};

/**
 * The app may start without a network, or while the back end stumbles: whoever is new would have no
 * places to choose from, and everybody else old ones. What didn't come is asked for again until it does.
 */
export function* fetchMissing(): SagaIterator<void> {
  for (;;) {
    yield delay(PERIOD);
    const state = yield* read(now);
    const token = sessionToken(state);
    if (!token || isOffline(state)) continue;
    for (const [requestId, fetch] of Object.entries(NEEDED)) {
      if (isDue(state, requestId)) yield put(fetch(token));
    }
  }
}

/** What the back end refuses, it would refuse again. */
function isDue(state: RootState, requestId: string): boolean {
  const { isPending, error } = getRequestById(state, requestId);
  return isPending === undefined || (!isPending && Boolean(error) && !isRefused(error));
}
