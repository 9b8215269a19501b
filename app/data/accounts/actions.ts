import { copyOf, oneOf, pageOf } from 'app/data/answers';
import { apiRequest, type Caller, dataAction, type Given, type Read } from 'app/data/framework';
import type { Listener, QueryMap } from 'app/state/network/types';
import { AppConfig } from 'app/utils/config';
import type { Id } from 'app/utils/types';

import * as types from './constants';
import { entity } from './entity';
import type { Account } from './types';

/** Which page of the organisation's people a list wants. */
export interface AccountListQuery extends Listener {
  terms?: string;
  accountLocalFilters?: {
    site?: Id; // or a value of `FILTERS`
    isDeleted?: boolean;
    teams?: Id[];
    status?: Account['status'];
  };
  accountLimit?: number;
  lastUserIndex?: number; // offset of the first wanted record
}

/** What is sent of an account; null takes all its tags away. */
type AccountChanges = Omit<Given<Account>, 'siteAttributes'> & {
  siteAttributes?: Given<Account>['siteAttributes'] | null;
};

export interface AccountUpdate {
  id: Id;
  data: AccountChanges;
  metadata?: {
    onSuccess?: () => void;
    /** The changes once more, laid over the own account as the back end has it by now. */
    over?: (now: Read<Account>) => AccountChanges;
  };
}

const ALL = 1000;

/** The account of who is signed in, with all that colleagues don't see. */
export const OWN_ACCOUNT = `${AppConfig.apiURL}/me`;

export const fetchList = (params?: AccountListQuery) => ({
  type: types.FETCH_ACCOUNT_LIST,
  payload: { params },
});

export const fetchListRemote = (params: QueryMap, { organizationId, sessionToken }: Caller) =>
  apiRequest(
    types.FETCH_ACCOUNT_LIST_REMOTE,
    'GET',
    `/stream/${organizationId}/accounts`,
    sessionToken,
    { params, answer: pageOf(entity) },
  );

export const list = ({ organizationId, sessionToken, limit = ALL }: Caller & { limit?: number }) =>
  apiRequest(
    types.FETCH_ACCOUNTS,
    'GET',
    `/organizations/${organizationId}/accounts/`,
    sessionToken,
    { params: { limit }, answer: pageOf(entity) },
  );

export const fetchSiteUsers = ({
  organizationId,
  sessionToken,
  siteId,
  limit = ALL,
}: Caller & { siteId: Id; limit?: number }) =>
  apiRequest(
    types.FETCH_SITE_ACCOUNTS,
    'GET',
    `/stream/${organizationId}/accounts/`,
    sessionToken,
    {
      params: { limit, 'filters[isDeleted]': false, 'filters[site]': siteId },
      answer: pageOf(entity),
    },
  );

export const searchAccounts = ({
  organizationId,
  sessionToken,
  payload,
  limit = ALL,
}: Caller & { payload: QueryMap; limit?: number }) =>
  apiRequest(types.SEARCH_ACCOUNTS, 'GET', `/stream/${organizationId}/accounts/`, sessionToken, {
    params: { ...payload, limit },
    answer: pageOf(entity),
  });

export const fetchById = ({
  organizationId,
  sessionToken,
  accountId,
}: Caller & { accountId: Id }) =>
  apiRequest(
    types.FETCH_ACCOUNT,
    'GET',
    `/organizations/${organizationId}/accounts/${accountId}`,
    sessionToken,
    { answer: copyOf(entity) },
  );

export const update = (
  id: AccountUpdate['id'],
  data: AccountUpdate['data'],
  metadata?: AccountUpdate['metadata'],
) => ({ type: types.UPDATE, payload: { id, data, metadata } });

export const updateRemote = (
  id: Id,
  data: AccountChanges,
  { organizationId, sessionToken }: Caller,
) =>
  apiRequest(
    types.UPDATE_REMOTE,
    'PUT',
    `/organizations/${organizationId}/accounts/${id}`,
    sessionToken,
    { data, answer: oneOf(entity), readAt: OWN_ACCOUNT },
  );

/** Without a path the picture is removed. */
export const updateProfileImage = (imagePath?: string | null) => ({
  type: types.UPDATE_PROFILE_IMAGE,
  payload: { imagePath },
});

/** Takes a list answer whole. */
export const save = (reply?: { results?: Given<Account>[] }) =>
  dataAction('UPDATE', reply?.results ?? [], [entity]);

/**
 * Takes the success action of a request, or an edited account as its `payload`. Nothing else but a new
 * session changes the account of the signed-in person.
 */
export const saveSingle = ({ payload }: { payload?: unknown }) => ({
  ...dataAction('UPDATE', payload ? [payload] : [], [entity]),
  meta: types.ACCOUNT_ITSELF,
});
