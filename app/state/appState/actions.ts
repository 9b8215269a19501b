import { createRequestAction } from 'app/state/network/actions';
import { aList, aRecord } from 'app/state/network/answers';
import type { Listener, QueryMap, RequestConfig } from 'app/state/network/types';
import type { SimilarImprovementIdea } from 'app/state/store';
import { AppConfig } from 'app/utils/config';
import type { ListQuery } from 'app/utils/queryParams';
import type { Id } from 'app/utils/types';

import * as types from './constants';
import type {
  ListCounts,
  PageCounters,
  TeskHighlight,
  TeskStreamParams,
  TeskValidation,
} from './types';

export const setActiveQuickAction = (id: Id) => ({
  type: types.SET_ACTIVE_QUICK_ACTION,
  payload: { id },
});

export const setActiveImprovementIdea = (id: Id) => ({
  type: types.SET_ACTIVE_IMPROVEMENT_IDEA,
  payload: { id },
});

export const setActiveRoutine = (id: Id) => ({ type: types.SET_ACTIVE_ROUTINE, payload: { id } });

export const setActiveFinding = (id: Id) => ({ type: types.SET_ACTIVE_FINDING, payload: { id } });

export const setChallengeId = (id: Id) => ({ type: types.SET_CHALLENGE_ID, payload: { id } });

/** Without an id the profile is the signed-in account's. */
export const setAccountIdForProfile = (id?: Id) => ({
  type: types.SET_ACCOUNT_ID_FOR_PROFILE,
  payload: { id },
});

export const setChallengeTesksQueryParams = (counts: ListCounts) => ({
  type: types.SET_GET_CHALLENGE_TESKS_QUERY_PARAMS,
  payload: counts,
});

const setLastFetchedPages = (payload: Partial<PageCounters>) => ({
  type: types.SET_LAST_FETCHED_PAGES,
  payload,
});

export const setTesksLastFetchedPage = (tesks: number) => setLastFetchedPages({ tesks });

export const setChallengesLastFetchedPage = (challenges: number) =>
  setLastFetchedPages({ challenges });

export const setAccountsLastFetchedPage = (accounts: number) => setLastFetchedPages({ accounts });

export const setSimilarImprovementIdeas = (improvementIdeas: SimilarImprovementIdea[]) => ({
  type: types.SET_SIMILAR_IMPROVEMENT_IDEAS,
  payload: { improvementIdeas },
});

/** Keeps that nothing belongs to this list. */
export const noteEmptyList = (name: string) => ({
  type: types.NOTE_EMPTY_LIST,
  payload: { name },
});

/** Empties the list of types until those of this site are there. */
export const resetSituationTypes = (site?: Id) => ({
  type: types.RESET_SITUATION_TYPES,
  payload: { site },
});

export const fetchOrganizationTree = () => ({ type: types.FETCH_ORGANIZATION_TREE });

export const fetchOrganizationCategories = () => ({ type: types.FETCH_ORGANIZATION_CATEGORIES });

export const fetchSituationTypes = () => ({ type: types.FETCH_SITUATION_TYPES });

export const fetchCurrentTeskCategories = (sites: Id[]) => ({
  type: types.FETCH_CURRENT_TESK_CATEGORIES,
  payload: { sites },
});

export const fetchTeskStream = (params?: TeskStreamParams) => ({
  type: types.FETCH_TESK_STREAM,
  payload: { params },
});

export const fetchProfile = (params: { userId: Id }) => ({
  type: types.FETCH_PROFILE,
  payload: { params },
});

export const fetchTesksForValidations = (params?: ListQuery & Listener) => ({
  type: types.FETCH_TESKS_FOR_VALIDATIONS,
  payload: { params },
});

/** `onEnd` is told whether the back end has accepted the judgement. */
export const setTeskValidation = (
  payload: TeskValidation,
  onEnd?: (isAccepted: boolean) => void,
) => ({
  type: types.SET_TESK_VALIDATION,
  payload,
  meta: { onEnd },
});

export const setTeskHighlight = (
  payload: TeskHighlight,
  onEnd?: (isAccepted: boolean) => void,
) => ({
  type: types.SET_TESK_HIGHLIGHT,
  payload,
  meta: { onEnd },
});

export const deleteComment = (commentId: Id) => ({
  type: types.DELETE_COMMENT,
  payload: { commentId },
});

interface Caller {
  organizationId: Id;
  sessionToken: string;
}

export const fetchOrganizationTreeRemote = <Tree extends object>({
  organizationId,
  sessionToken,
}: Caller) =>
  get(
    types.FETCH_ORGANIZATION_TREE_REMOTE,
    `/organizations/${organizationId}/tree/`,
    sessionToken,
    {
      answer: aRecord<Tree>(),
    },
  );

export const fetchCurrentTeskCategoriesRemote = (
  { organizationId, sessionToken }: Caller,
  params: QueryMap,
) =>
  get(
    types.FETCH_CURRENT_TESK_CATEGORIES_REMOTE,
    `/organizations/${organizationId}/categories/list/`,
    sessionToken,
    { params, answer: aList() },
  );

export const fetchOrganizationCategoriesRemote = ({ organizationId, sessionToken }: Caller) =>
  get(
    types.FETCH_ORGANIZATION_CATEGORIES_REMOTE,
    `/organizations/${organizationId}/categories/`,
    sessionToken,
    { answer: aList() },
  );

export const fetchSituationTypesRemote = ({
  organizationId,
  quickActionSite,
  sessionToken,
}: Caller & { quickActionSite: Id }) =>
  get(
    types.FETCH_SITUATION_TYPES_REMOTE,
    `/organizations/${organizationId}/sites/${quickActionSite}/situation-types/list`,
    sessionToken,
    { answer: aList() },
  );

export const fetchTeskStreamRemote = (params: QueryMap, { organizationId, sessionToken }: Caller) =>
  get(types.FETCH_TESK_STREAM_REMOTE, `/stream/${organizationId}/tesks/`, sessionToken, {
    params,
    answer: aRecord(),
  });

export const checkAppVersion = () =>
  createRequestAction(types.CHECK_APP_VERSION, {
    url: `${AppConfig.apiURL}/version`,
    method: 'POST',
    data: { version: AppConfig.currentVersion },
    answer: aRecord(),
  });

const get = <Body>(
  requestId: string,
  path: string,
  sessionToken: string,
  query: Pick<RequestConfig<Body>, 'params' | 'answer'>,
) =>
  createRequestAction(requestId, {
    url: `${AppConfig.apiURL}${path}`,
    method: 'GET',
    ...query,
    headers: { Authorization: sessionToken },
  });
