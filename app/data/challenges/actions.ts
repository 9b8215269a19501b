import { oneOf, pageOf } from 'app/data/answers';
import { apiRequest, type Caller, dataAction, type Given } from 'app/data/framework';
import { entity as streamItem } from 'app/data/streamItems/entity';
import type { FetchOutcome, Listener, QueryMap } from 'app/state/network/types';
import type { Id } from 'app/utils/types';
import * as types from './constants';
import { entity } from './entity';
import type { Challenge, ChallengePayload } from './types';

export interface ChallengeListQuery extends Listener {
  terms?: string;
  challengeLocalFilters?: { site?: Id; status?: string }; // a site id or one of `FILTERS`
  challengeLimit?: number;
  lastChallengeIndex?: number; // of the first record wanted
  resetCache?: boolean; // a fresh first page, which takes the place of all stored challenges
}

const pathOf = (organizationId: Id) => `/organizations/${organizationId}/challenges`;

export const fetchList = (queryParams: ChallengeListQuery) => ({
  type: types.FETCH_CHALLENGES_LIST,
  payload: { queryParams },
});

export const fetchListRemote = (params: QueryMap, { organizationId, sessionToken }: Caller) =>
  apiRequest(
    types.FETCH_CHALLENGES_LIST_REMOTE,
    'GET',
    `/stream/${organizationId}/challenges/`,
    sessionToken,
    { params: { ...params }, answer: pageOf(entity) },
  );

/** `onEnd` hears what came of this very request; a quiet one leaves it to the screen to say it. */
export const fetchSingle = (
  id: Id,
  onEnd?: (outcome: FetchOutcome) => void,
  { isQuiet = false } = {},
) => ({
  type: types.FETCH_SINGLE_CHALLENGE,
  payload: { id },
  meta: { onEnd, isQuiet },
});

export const fetchSingleRemote = (id: Id, { organizationId, sessionToken }: Caller) =>
  apiRequest(
    types.FETCH_SINGLE_CHALLENGE_REMOTE,
    'GET',
    `${pathOf(organizationId)}/${id}`,
    sessionToken,
    { answer: oneOf(entity) },
  );

/**
 * `onEnd` is told whether the back end has the challenge. After a failure, `names` holds the names of all tries,
 * as any of them may have arrived.
 */
export const create = (
  data: Partial<ChallengePayload>,
  onEnd?: (isSaved: boolean) => void,
  names = [data.name],
) => ({
  type: types.CREATE_CHALLENGE,
  payload: { data },
  meta: { onEnd, names },
});

export const createRemote = (
  data: Partial<ChallengePayload>,
  { organizationId, sessionToken }: Caller,
) =>
  apiRequest(types.CREATE_CHALLENGE_REMOTE, 'POST', pathOf(organizationId), sessionToken, {
    data,
    answer: oneOf(entity),
  });

/**
 * Changes the challenge that the challenge view shows. `versions` are the challenge as whoever changes it
 * found it, and as they tried to save it before; without them, the stored one.
 */
export const update = (
  data: Partial<ChallengePayload>,
  versions?: Partial<ChallengePayload>[],
  onEnd?: (isSaved: boolean) => void,
) => ({
  type: types.UPDATE_CHALLENGE,
  payload: { data },
  meta: { versions, onEnd },
});

export const updateLocal = (id: Id, data: Given<Challenge>) => ({
  type: types.UPDATE_CHALLENGE_LOCAL,
  payload: { id, data },
});

export const updateRemote = (
  id: Id,
  data: Partial<ChallengePayload>,
  { organizationId, sessionToken }: Caller,
) =>
  apiRequest(
    types.UPDATE_CHALLENGE_REMOTE,
    'PATCH',
    `${pathOf(organizationId)}/${id}`,
    sessionToken,
    { data, answer: oneOf(entity) },
  );

/** Deletes the challenge that the challenge view shows. */
export const deleteChallenge = () => ({ type: types.DELETE_CHALLENGE });

export const deleteRemote = (id: Id, { organizationId, sessionToken }: Caller) =>
  apiRequest(
    types.DELETE_CHALLENGE_REMOTE,
    'DELETE',
    `${pathOf(organizationId)}/${id}/`,
    sessionToken,
  );

export const deleteLocal = (id: Id) => ({ type: types.DELETE_CHALLENGE_LOCAL, payload: { id } });

interface Page {
  page: number; // from 1
  limit: number;
}

/** Asks for items of the challenge that the challenge view shows. */
export const fetchChallengeTesks = (payload: Page & Listener) => ({
  type: types.FETCH_CHALLENGE_TESKS,
  payload,
});

export const fetchChallengeTesksRemote = (
  id: Id,
  { organizationId, sessionToken, page, limit }: Caller & Page,
) =>
  apiRequest(
    types.FETCH_CHALLENGE_TESKS_REMOTE,
    'GET',
    `${pathOf(organizationId)}/${id}/tesks`,
    sessionToken,
    {
      params: { 'filters[type]': ['ImprovementIdea', 'QuickAction'], page, limit },
      answer: pageOf(streamItem),
    },
  );

interface ListAnswer {
  results?: Given<Challenge>[];
}

export const saveList = (answer?: ListAnswer) =>
  dataAction('UPDATE', answer?.results ?? [], [entity]);

export const setList = (answer?: ListAnswer) => dataAction('SET', answer?.results ?? [], [entity]);

export const saveSingle = (challenge: Given<Challenge>) => dataAction('UPDATE', challenge, entity);
