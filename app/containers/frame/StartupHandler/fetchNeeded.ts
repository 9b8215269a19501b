import type { SagaIterator } from 'redux-saga';
import { takeEvery } from 'redux-saga/effects';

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
import { NETWORK_STATUS_ONLINE } from 'app/state/network/constants';
import { isRefusedForGood } from 'app/state/network/failures';
import { forgetRetry, retryLater } from 'app/state/network/retries';
import { getRequestById } from 'app/state/network/selectors';
import { sessionToken } from 'app/state/session/selectors';
import { getStore, type AppAction } from 'app/state/store';

import { fetchCurrentAccount } from './actions';

/** What every session needs, by the request that brings it. */
const NEEDED = {
  [FETCH_CURRENT_ACCOUNT]: fetchCurrentAccount,
  [FETCH_ORGANIZATION_TREE_REMOTE]: fetchOrganizationTree,
  [FETCH_ORGANIZATION_CATEGORIES_REMOTE]: fetchOrganizationCategories,
  [FETCH_NOTIFICATIONS]: fetchNotifications,
  [FETCH_GROUPS_LIST_REMOTE]: fetchGroups,
};

type Needed = keyof typeof NEEDED;

const needed = Object.keys(NEEDED) as Needed[];

/**
 * The app may start without a network, or while the back end stumbles: whoever is new would have no
 * places to choose from, and everybody else old ones.
 */
export function* fetchNeeded(): SagaIterator<void> {
  for (const requestId of needed) {
    yield takeEvery(`${requestId}_SUCCESS`, () => forgetRetry(requestId));
    yield takeEvery(`${requestId}_FAILURE`, ({ meta }: AppAction) =>
      retryLater(requestId, () => ask(requestId), !isRefusedForGood(meta)),
    );
  }
  yield takeEvery(NETWORK_STATUS_ONLINE, askForOthers);
}

/** Offline some things aren't even asked for. */
function askForOthers(): void {
  const state = getStore().getState();
  needed.filter((id) => getRequestById(state, id).isPending === undefined).forEach(ask);
}

function ask(requestId: Needed): void {
  const { dispatch, getState } = getStore();
  const token = sessionToken(getState());
  if (token) dispatch(NEEDED[requestId](token));
}
