/*
 * Fetches the tree of places, the groups, the categories and the profiles of people, and passes
 * the replies on to the store. A saga that waits for its reply also catches the failure: the
 * item's categories raise an alert, the others leave it at the log, and what was stored before
 * stays. Groups and profiles are saved through `saveCurrent`, which gets the reply together with
 * the action to be saved.
 */
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { save as saveProfile } from 'app/data/accountProfiles/actions';
import type { ComputedProfile } from 'app/data/accountProfiles/types';
import { save as saveAccounts } from 'app/data/accounts/actions';
import { listOf } from 'app/data/answers';
import { ask } from 'app/data/ask';
import { callerSelector } from 'app/data/callerSelector';
import { idOf, recordOf } from 'app/data/framework';
import { saveList as saveGroups } from 'app/data/groups/actions';
import { FETCH_GROUPS_LIST_REMOTE } from 'app/data/groups/constants';
import { entity as group } from 'app/data/groups/entity';
import { saveTree } from 'app/data/organizations/actions';
import type { OrganizationTree } from 'app/data/organizations/types';
import { saveCurrent } from 'app/queue/saveCurrent';
import {
  fetchCurrentTeskCategoriesRemote,
  fetchOrganizationCategoriesRemote,
  fetchOrganizationTreeRemote,
  type fetchCurrentTeskCategories,
  type fetchProfile,
} from 'app/state/appState/actions';
import { FETCH_PROFILE_REMOTE } from 'app/state/appState/constants';
import { currentAccountId } from 'app/state/appState/selectors';
import { alertFailure } from 'app/state/network/alertFailure';
import { aRecord } from 'app/state/network/answers';
import { read } from 'app/state/read';
import { Reporter } from 'app/utils/reporter';

import { fetchPerson } from './accounts';
import { messages } from './messages';
import { request } from './request';

export function* fetchOrganizationTreeSaga(): SagaIterator<void> {
  const caller = yield* read(callerSelector);
  let tree: OrganizationTree;
  try {
    tree = yield* request(fetchOrganizationTreeRemote(caller));
  } catch {
    return; // the failure is logged; the stored tree stays
  }
  // A tree without an id of its own is stored under the organisation of the caller.
  yield put(saveTree({ ...tree, _id: tree._id ?? caller.organizationId }));
}

export function* fetchGroupsListSaga(): SagaIterator<void> {
  try {
    // All groups in one reply, because the saved list replaces the table: a single page would drop
    // the groups of the others.
    const path = '{o}/groups/?disablePagination=true';
    const groups = yield* ask(FETCH_GROUPS_LIST_REMOTE, 'GET', path, { answer: listOf(group) });
    yield* saveCurrent(groups, saveGroups(groups));
  } catch (error) {
    Reporter.warn(`Error fetching groups. Details: ${error}`);
  }
}

/** The categories of the sites of the item being edited; the reply is kept by the app state. */
export function* fetchTeskCategories({
  payload,
}: ReturnType<typeof fetchCurrentTeskCategories>): SagaIterator<void> {
  const caller = yield* read(callerSelector);
  try {
    yield* request(fetchCurrentTeskCategoriesRemote(caller, { sites: payload.sites }));
  } catch {
    alertFailure(messages.errorTitle, messages.categoriesError);
  }
}

/**
 * Only dispatches the request and ends. Unlike the saga above it doesn't wait for the reply, so
 * nothing here reacts to a failure.
 */
export function* fetchOrganizationCategories(): SagaIterator<void> {
  yield put(fetchOrganizationCategoriesRemote(yield* read(callerSelector)));
}

export function* fetchProfileSaga({
  payload: {
    params: { userId },
  },
}: ReturnType<typeof fetchProfile>): SagaIterator<void> {
  try {
    const profile = yield* ask(FETCH_PROFILE_REMOTE, 'GET', '{o}/computed/profile/', {
      params: { device: 'mobile', accountId: userId },
      answer: aRecord<ComputedProfile>(),
    });
    const { account, activity, stats } = profile;
    // Saved before the person is looked at, so the figures stay even if fetching the person fails.
    // `idOf` is needed because the account may be a record or a bare id.
    yield* saveCurrent(profile, saveProfile({ id: idOf(account), activity, stats }));
    // The answer may hold no more of the person than the id, and of one's own account an old copy.
    const person = recordOf(account);
    // A missing email is the sign of an incomplete record. A colleague's record with an email is
    // saved directly, a bare id leads to a request for the person, and one's own account is
    // fetched even when the record is complete.
    const isOwn = userId === (yield* read(currentAccountId));
    if (isOwn || !person?.email) yield* fetchPerson(userId);
    else yield* saveCurrent(profile, saveAccounts({ results: [person] }));
  } catch (error) {
    Reporter.warn(`Error fetching profile information. Details: ${error}`);
  }
}
