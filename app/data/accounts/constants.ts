import { createResourceActionTypes, PREFIX } from 'app/data/framework';

export const RESOURCE_KEY = 'accounts';
export const REDUCER_KEY = RESOURCE_KEY;

export const FETCH_ACCOUNTS = `${PREFIX}FETCH_ACCOUNTS`;
export const FETCH_ACCOUNTS_START = `${FETCH_ACCOUNTS}_START`;
export const FETCH_ACCOUNTS_SUCCESS = `${FETCH_ACCOUNTS}_SUCCESS`;
export const FETCH_ACCOUNTS_FAILURE = `${FETCH_ACCOUNTS}_FAILURE`;

export const FETCH_SITE_ACCOUNTS = `${PREFIX}FETCH_SITE_ACCOUNTS`;
export const FETCH_SITE_ACCOUNTS_START = `${FETCH_SITE_ACCOUNTS}_START`;
export const FETCH_SITE_ACCOUNTS_SUCCESS = `${FETCH_SITE_ACCOUNTS}_SUCCESS`;
export const FETCH_SITE_ACCOUNTS_FAILURE = `${FETCH_SITE_ACCOUNTS}_FAILURE`;

export const SEARCH_ACCOUNTS = `${PREFIX}SEARCH_ACCOUNTS`;
export const SEARCH_ACCOUNTS_START = `${SEARCH_ACCOUNTS}_START`;
export const SEARCH_ACCOUNTS_SUCCESS = `${SEARCH_ACCOUNTS}_SUCCESS`;
export const SEARCH_ACCOUNTS_FAILURE = `${SEARCH_ACCOUNTS}_FAILURE`;

export const FETCH_ACCOUNT = `${PREFIX}FETCH_ACCOUNT`;
export const FETCH_ACCOUNT_START = `${FETCH_ACCOUNT}_START`;
export const FETCH_ACCOUNT_SUCCESS = `${FETCH_ACCOUNT}_SUCCESS`;
export const FETCH_ACCOUNT_FAILURE = `${FETCH_ACCOUNT}_FAILURE`;

export const FETCH_ACCOUNT_LIST = `${PREFIX}FETCH_ACCOUNT_LIST`;
export const FETCH_ACCOUNT_LIST_REMOTE = `${PREFIX}FETCH_ACCOUNT_LIST_REMOTE`;
export const FETCH_ACCOUNT_LIST_REMOTE_SUCCESS = `${FETCH_ACCOUNT_LIST_REMOTE}_SUCCESS`;
export const FETCH_ACCOUNT_LIST_REMOTE_FAILURE = `${FETCH_ACCOUNT_LIST_REMOTE}_FAILURE`;

export const UPDATE = `${PREFIX}${RESOURCE_KEY}/UPDATE`;
export const UPDATE_REMOTE = `${PREFIX}${RESOURCE_KEY}/UPDATE_REMOTE`;
export const UPDATE_REMOTE_SUCCESS = `${UPDATE_REMOTE}_SUCCESS`;
export const UPDATE_REMOTE_FAILURE = `${UPDATE_REMOTE}_FAILURE`;

export const UPDATE_PROFILE_IMAGE = `${PREFIX}${RESOURCE_KEY}/UPDATE_PROFILE_IMAGE`;

/** Marks an action that is about one account, and doesn't bring copies of it with something else. */
export const ACCOUNT_ITSELF = 'account itself';

/** How the account stream is asked for unless told otherwise. */
export const REQUEST_PARAMS = Object.freeze({
  DEFAULT_ORDER_BY_FIELD: 'createdAt',
  DEFAULT_ORDER: 'desc',
  DEFAULT_LIMIT: 20,
  INITIAL_ACCOUNT_INDEX: 0,
} as const);

/** Values of the site filter that are no site's id. */
export const FILTERS = Object.freeze({ ALL_SITES: 'all', MY_SITE: 'my_site' } as const);

export default createResourceActionTypes(RESOURCE_KEY);
