import type { SagaIterator } from 'redux-saga';
import { takeEvery } from 'redux-saga/effects';

import { fetchSiteUsers, save, searchAccounts as search } from 'app/data/accounts/actions';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { callerSelector } from 'app/data/callerSelector';
import { idOf } from 'app/data/framework';
import { saveCurrent } from 'app/queue/saveCurrent';
import { savePeople } from 'app/sagas/accounts';
import { request } from 'app/sagas/request';
import { isolated } from 'app/state/isolate';
import type { Listener } from 'app/state/network/types';
import { read } from 'app/state/read';

export const FETCH_ACCOUNTS = 'app/AddTeskTeam/FETCH_ACCOUNTS' as const;
export const SEARCH_ACCOUNTS = 'app/AddTeskTeam/SEARCH_ACCOUNTS' as const;

export const fetchAccounts = () => ({ type: FETCH_ACCOUNTS });

export const searchAccounts = (payload: { terms: string; isCoach?: boolean } & Listener) => ({
  type: SEARCH_ACCOUNTS,
  payload,
});

/** Brings the people of the user's site. */
function* fetchSitePeople(): SagaIterator<void> {
  const caller = yield* read(callerSelector);
  const site = idOf((yield* read(currentAccountSelector)).site)!;
  try {
    const page = yield* request(fetchSiteUsers({ ...caller, siteId: site }));
    yield* savePeople(page, { filters: { site, isDeleted: false } });
  } catch {
    // The lists stay as they are, and the request itself was logged.
  }
}

/** Looks in the whole organisation; what earlier searches found stays in the lists. */
function* searchPeople({ payload }: ReturnType<typeof searchAccounts>): SagaIterator<void> {
  const caller = yield* read(callerSelector);
  const query = {
    terms: payload.terms.trim(),
    'filters[isCoach]': payload.isCoach || undefined,
    'filters[isDeleted]': false,
    'filters[organization]': caller.organizationId,
  };
  try {
    const page = yield* request(search({ ...caller, payload: query }));
    yield* saveCurrent(page, save(page));
    payload.onSuccess?.(page);
  } catch (error) {
    // Logged as well: what was found before stays.
    payload.onSuccess?.(null, error);
  }
}

/** Every request runs by itself: a later search never loses what an earlier one finds. */
export function* addTeskTeamSaga(): SagaIterator<void> {
  yield takeEvery(FETCH_ACCOUNTS, isolated(fetchSitePeople));
  yield takeEvery(SEARCH_ACCOUNTS, isolated(searchPeople));
}
