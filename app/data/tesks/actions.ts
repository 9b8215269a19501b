import { oneOf } from 'app/data/answers';
import { apiRequest, type Caller, dataAction, type Given } from 'app/data/framework';
import type { FetchOutcome } from 'app/state/network/types';
import type { Id } from 'app/utils/types';
import * as types from './constants';
import { entity } from './entity';
import type { ImprovementIdea } from './types';

type Idea = Given<ImprovementIdea>;

/** What a screen changes of an idea; under `cycle` it names only the answers that change. */
export type TeskUpdatePatch = Idea;

export interface NewImprovementIdea {
  name: string;
  images?: string[]; // local paths
  challenge: Id | null;
}

const pathOf = (organizationId: Id) => `/organizations/${organizationId}/tesks`;

export const create = (payload: NewImprovementIdea) => ({ type: types.CREATE, payload });

export const createRemote = (data: Idea, { organizationId, sessionToken }: Caller) =>
  apiRequest(types.CREATE_REMOTE, 'POST', pathOf(organizationId), sessionToken, {
    data,
    answer: oneOf(entity),
  });

/** `onEnd` hears what came of this very request. */
export const fetchSingle = (id: Id, onEnd?: (outcome: FetchOutcome) => void) => ({
  type: types.FETCH_SINGLE,
  payload: { id },
  meta: { onEnd },
});

export const save = (answer?: { results?: Idea[] }) =>
  dataAction('UPDATE', answer?.results ?? [], [entity]);

/** Takes the idea itself, or an action that carries it. */
export const saveSingle = (given?: Idea | { payload?: Idea }) => {
  const idea = given && 'payload' in given ? given.payload : given;
  return dataAction('UPDATE', idea ? [idea] : [], [entity]);
};

export const like = (id: Id) => ({ type: types.LIKE_IMPROVEMENT_IDEA, payload: { id } });

export const unlike = (id: Id) => ({ type: types.UNLIKE_IMPROVEMENT_IDEA, payload: { id } });

export const likeLocal = (id: Id) => ({ type: types.LIKE_LOCAL_IMPROVEMENT_IDEA, payload: { id } });

export const unlikeLocal = (id: Id) => ({
  type: types.UNLIKE_LOCAL_IMPROVEMENT_IDEA,
  payload: { id },
});

export const likeRemote = ({ id, organizationId, sessionToken }: Caller & { id: Id }) =>
  apiRequest(
    types.LIKE_REMOTE_IMPROVEMENT_IDEA,
    'POST',
    `${pathOf(organizationId)}/${id}/like`,
    sessionToken,
  );

export const unlikeRemote = ({ id, organizationId, sessionToken }: Caller & { id: Id }) =>
  apiRequest(
    types.UNLIKE_REMOTE_IMPROVEMENT_IDEA,
    'POST',
    `${pathOf(organizationId)}/${id}/unlike`,
    sessionToken,
  );

/**
 * The workflow changes the active idea, whatever the id. `seen` is the copy that the screen shows: of
 * a list of photos only those are removed that stood in it.
 */
export const update = (id: Id, data: TeskUpdatePatch, seen?: Idea) => ({
  type: types.UPDATE,
  payload: { id, data },
  meta: { seen },
});

export const updateLocal = (id: Id, data: Idea) => ({
  type: types.UPDATE_LOCAL,
  payload: { id, data },
});

/** Changes some fields of an idea, its stages apart, on this device only. */
export const updateTesk = (id: Id, changes: Idea) => ({
  type: types.UPDATE_TESK,
  payload: { ...changes, id },
});

export const updateRemote = (id: Id, data: Idea, { organizationId, sessionToken }: Caller) =>
  apiRequest(types.UPDATE_REMOTE, 'PUT', `${pathOf(organizationId)}/${id}`, sessionToken, {
    data,
    answer: oneOf(entity),
  });

/** The request alone: `deleteTeskLocal` takes the idea off this device. */
export const deleteTesk = ({ organizationId, teskId, sessionToken }: Caller & { teskId: Id }) =>
  apiRequest(types.DELETE_TESK, 'DELETE', `${pathOf(organizationId)}/${teskId}/`, sessionToken);

export const deleteTeskLocal = (id: Id) => ({ type: types.DELETE_TESK, payload: { id } });

export const fetchSimilarImprovementIdeas = (term: string) => ({
  type: types.FETCH_SIMILAR_IMPROVEMENT_IDEAS,
  payload: { term },
});

export const translateImprovementIdea = (id: Id) => ({
  type: types.TRANSLATE_IMPROVEMENT_IDEA,
  payload: { id },
});
