/*
 * Fetches lists of people and single accounts, changes an account and replaces the profile
 * picture. Answers from the back end go into the store through `saveCurrent`. A change runs
 * through `lastWord`, which is handed the old values, a way to send and a way to show, so that a
 * refused change can be taken back. The picture is uploaded first and then dispatched as an
 * ordinary account update, which shares that handling.
 */
import type { SagaIterator } from 'redux-saga';
import { call, fork, put } from 'redux-saga/effects';

import * as accounts from 'app/data/accounts/actions';
import {
  FETCH_ACCOUNT,
  FETCH_ACCOUNT_LIST_REMOTE,
  FILTERS,
  REQUEST_PARAMS,
} from 'app/data/accounts/constants';
import { entity as accountEntity } from 'app/data/accounts/entity';
import { accountsSelector, currentAccountSelector } from 'app/data/accounts/selectors';
import type { Account } from 'app/data/accounts/types';
import { copyOf, oneOf, pageOf } from 'app/data/answers';
import { ask } from 'app/data/ask';
import { callerSelector } from 'app/data/callerSelector';
import { idOf, idsOf, type Stored } from 'app/data/framework';
import type { MediaObject } from 'app/data/photos/types';
import { Media } from 'app/media';
import { saveCurrent } from 'app/queue/saveCurrent';
import { withIds } from 'app/queue/withIds';
import { currentAccountId } from 'app/state/appState/selectors';
import { alertFailure } from 'app/state/network/alertFailure';
import { isNotFound, isRefused, outcomeOf } from 'app/state/network/failures';
import { isOffline } from 'app/state/network/selectors';
import type { FetchOutcome, ListAnswer } from 'app/state/network/types';
import { read } from 'app/state/read';
import { holds } from 'app/utils/holds';
import { messageScope } from 'app/utils/messages';
import { valuesAt } from 'app/utils/paths';
import { serializeQueryParams, type ListQuery } from 'app/utils/queryParams';
import { Reporter } from 'app/utils/reporter';
import type { Id } from 'app/utils/types';

import { fetchPage } from './fetching';
import { lastWord } from './lastWord';
import { followUp } from './followUp';
import { isWhole } from './reaches';
import { request } from './request';

const updateMessages = messageScope('tovima.sagas.updateAccount', {
  errorTitle: 'Error',
  genericError: 'Something went wrong, please try again.',
});

const imageMessages = messageScope('tovima.sagas.updateProfileImage', {
  errorTitle: 'Error',
  imageUploadError: 'An error occurred trying to upload your image.',
});

/**
 * `onSuccess` is split off for `fetchPage`, and the rest of the params describes the query. The
 * default `{}` lets `fetchList()` without arguments ask for the first page.
 */
export const fetchAccountListSaga = ({
  payload: { params: { onSuccess, ...asked } = {} },
}: ReturnType<typeof accounts.fetchList>) =>
  fetchPage({ onSuccess }, 'Error fetch accounts from stream', function* () {
    const { site } = yield* read(currentAccountSelector);
    const query = queryOf(asked, idOf(site));
    const params = serializeQueryParams(query);
    const path = '/stream/{org}/accounts/';
    const page = yield* ask(FETCH_ACCOUNT_LIST_REMOTE, 'GET', path, {
      params,
      answer: pageOf(accountEntity),
    });
    // Saved before the page is returned, so whoever receives the page finds its people in the
    // store.
    yield* savePeople(page, query);
    return page;
  });

/**
 * Stores a page of people. Lists only leave out people who have left the company. So once a list holds everybody
 * at a place, others who were known there are asked for one by one.
 */
export function* savePeople(
  page: ListAnswer<Account>,
  { terms, filters: { site, isDeleted, ...others } = {} }: ListQuery,
): SagaIterator<void> {
  yield* saveCurrent(page, accounts.save(page));
  // A missing person means something only if nothing else could have left them out. A search for
  // 'anna' or a team filter is narrowed, and so is a list whose `isDeleted` is true or not given.
  const isNarrowed = terms || isDeleted !== false || Object.values(others).some(Boolean);
  if (isNarrowed || !site || !isWhole(page)) return;
  // People stored at this site and known not to be deleted ought to be on the list. With `===
  // false`, those whose `isDeleted` is unknown are left out.
  const isThere = (one: Stored<Account>) => one.site === site && one.isDeleted === false;
  // A fork doesn't block, so the code here goes on while people are still being looked up. It is
  // attached, so it is cancelled along with the saga that runs it.
  yield fork(followUp<'accounts'>, page, idsOf(page.results), 'accounts', {
    wouldHold: isThere,
    refresh: followPerson,
  });
}

/**
 * Turns errors into an outcome instead of throwing them.
 */
function* followPerson({ _id }: Stored<Account>): SagaIterator<FetchOutcome> {
  try {
    yield* fetchPerson(_id);
    return 'found';
  } catch (error) {
    // Only a not-found error marks the person as deleted; after a lost connection, say, the record
    // stays as it is. Once marked, the person no longer passes `isThere`.
    if (isNotFound(error)) yield put(accounts.save({ results: [{ _id, isDeleted: true }] }));
    return outcomeOf(error);
  }
}

/**
 * The own account comes from `/me`, a colleague's from its id. Both are stored in the same way.
 */
export function* fetchPerson(id: Id): SagaIterator<void> {
  const isOwn = id === (yield* read(currentAccountId));
  const account = yield* isOwn ? fetchOwn() : fetchColleague(id);
  yield* saveCurrent(account, accounts.saveSingle({ payload: account }));
}

function queryOf(
  { terms, accountLocalFilters: wanted = {}, ...page }: accounts.AccountListQuery,
  ownSite?: Id,
): ListQuery {
  const { site, isDeleted = false, teams } = wanted;
  // People who have left are excluded unless asked for. `??` keeps a 0 that was passed in, where
  // `||` would replace it by the default.
  return {
    terms,
    filters: { site: siteOf(site, ownSite), isDeleted, teams },
    sort: {
      by: REQUEST_PARAMS.DEFAULT_ORDER_BY_FIELD,
      order: REQUEST_PARAMS.DEFAULT_ORDER,
      limit: page.accountLimit ?? REQUEST_PARAMS.DEFAULT_LIMIT,
      from: page.lastUserIndex ?? REQUEST_PARAMS.INITIAL_ACCOUNT_INDEX,
    },
  };
}

/**
 * Undefined stands for no site filter. It results from 'all', from no wish at all, and from
 * 'my_site' while the own site is unknown. Other values pass through as the id of a site.
 */
function siteOf(site: Id | undefined, ownSite: Id | undefined): Id | undefined {
  if (site === FILTERS.MY_SITE) return ownSite;
  return site === FILTERS.ALL_SITES ? undefined : site;
}

type Fields = Partial<Stored<Account>>;

/** A screen may show the change before the back end has accepted it: a refused change is taken back. */
export function* updateAccount({
  payload: { id, data, metadata },
}: ReturnType<typeof accounts.update>): SagaIterator<void> {
  // Has to be read before anything is sent, since these values are what a refused change goes back
  // to.
  const { [id]: before } = yield* read(accountsSelector);
  const changes = withIds(data); // whole records would take the tree of all places along
  const fields = Object.keys(changes);
  try {
    // Old values, answer and display are all cut down to `fields`, so that taking a change back
    // leaves the rest of the account alone.
    yield* lastWord({
      id,
      before: valuesAt(before, fields),
      *send() {
        // `over` computes the change from the account as it is now, so additions by others to the
        // same list are kept. It should return the same fields as `data`, because `fields` was
        // taken from there.
        const newest = metadata?.over && withIds(metadata.over(yield* fetchOwn()));
        const account = yield* send(id, newest ?? changes, before);
        yield* saveCurrent(account, accounts.saveSingle({ payload: account }));
        return valuesAt(account, fields);
      },
      *show(shown) {
        // Without an earlier record there is nothing to correct. `_id` comes last so that `shown`
        // can't replace it.
        if (before) yield put(accounts.saveSingle({ payload: { ...shown, _id: id } }));
      },
    });
  } catch {
    alertFailure(updateMessages.errorTitle, updateMessages.genericError);
    return;
  }
  // Outside the `try`, so an error thrown by the callback is not reported as a failed change.
  metadata?.onSuccess?.();
}

/** If the answer gets lost, the account itself tells whether the changes have arrived. */
function* send(id: Id, changes: Fields, before?: Fields): SagaIterator<Account> {
  try {
    const caller = yield* read(callerSelector);
    return yield* request(accounts.updateRemote(id, changes, caller));
  } catch (error) {
    // A refusal is a clear answer, and offline there is nobody to ask. In both cases the error
    // goes straight on.
    if (isRefused(error) || (yield* read(isOffline))) throw error;
    // Reads `/me`, so this presumes that `id` is the signed-in account. If this read fails too,
    // its error ends the attempt.
    const account = yield* fetchOwn();
    // If `employeeId: 'A-2'` was sent and the account now has it, the change counts as made;
    // otherwise the first error is thrown. `userId` is filled in for an account that lacks one,
    // and a value of its own wins.
    if (!holds({ userId: id, ...account }, changes, before)) throw error;
    return account;
  }
}

const fetchColleague = (id: Id) =>
  ask(FETCH_ACCOUNT, 'GET', `{o}/accounts/${id}`, { answer: copyOf(accountEntity) });

const fetchOwn = () => ask(FETCH_ACCOUNT, 'GET', '/me', { answer: oneOf(accountEntity) });

/** Without a path the picture is removed. */
export function* updateProfileImage({
  payload: { imagePath },
}: ReturnType<typeof accounts.updateProfileImage>): SagaIterator<void> {
  // Stays null when there is no path, and null is what removes the picture.
  let photo: Id | null = null;
  if (imagePath) {
    try {
      const uploaded: MediaObject | undefined = yield call(Media.uploadImage, imagePath);
      // An upload without a result is turned into an error, so it ends in the same alert as one
      // that fails.
      if (!uploaded) throw new Error('There is no such file');
      photo = uploaded.id;
    } catch (error) {
      Reporter.warn('Error uploading a profile image. Details: ', error);
      alertFailure(imageMessages.errorTitle, imageMessages.imageUploadError);
      // Ends here, since going on with null would remove the present picture.
      return;
    }
  }
  // Only the photo: the rest of the account may have been changed meanwhile, also with another device.
  const { _id } = yield* read(currentAccountSelector);
  if (_id) yield put(accounts.update(_id, { photo })); // else they have signed out
}
