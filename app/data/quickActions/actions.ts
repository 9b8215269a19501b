import { oneOf } from 'app/data/answers';
import { apiRequest, type Caller, dataAction, type Given } from 'app/data/framework';
import type { NewImprovementIdea } from 'app/data/tesks/actions';
import type { FetchOutcome } from 'app/state/network/types';
import type { Id } from 'app/utils/types';
import * as types from './constants';
import { entity } from './entity';
import type { QuickAction } from './types';

type Changes = Given<QuickAction>;

export type NewQuickAction = NewImprovementIdea;

const pathOf = (organizationId: Id) => `/organizations/${organizationId}/quick-actions`;

export const create = (payload: NewQuickAction) => ({ type: types.CREATE, payload });

export const createRemote = (data: Changes, { organizationId, sessionToken }: Caller) =>
  apiRequest(types.CREATE_REMOTE, 'POST', pathOf(organizationId), sessionToken, {
    data,
    answer: oneOf(entity),
  });

export const saveSingle = (quickAction: Changes) => dataAction('UPDATE', quickAction, entity);

export const updateLocal = (id: Id, changes: Changes) => ({
  type: types.UPDATE_LOCAL,
  payload: { ...changes, id },
});

/**
 * Changes the active quick action. `seen` is the copy that the screen shows: of a list of photos only
 * those are removed that stood in it, as colleagues may have added others meanwhile.
 */
export const updateSingle = (payload: Changes, seen?: Changes) => ({
  type: types.UPDATE_SINGLE,
  payload,
  meta: { seen },
});

export const updateRemote = (id: Id, data: Changes, { organizationId, sessionToken }: Caller) =>
  apiRequest(types.UPDATE_REMOTE, 'PATCH', `${pathOf(organizationId)}/${id}`, sessionToken, {
    data,
    answer: oneOf(entity),
  });

/** Deletes the quick action on the back end, then here. */
export const deleteSingle = (id: Id) => ({ type: types.DELETE_SINGLE, payload: { id } });

export const deleteLocal = (id: Id) => ({ type: types.DELETE_LOCAL, payload: { id } });

export const deleteRemote = ({ id, organizationId, sessionToken }: Caller & { id: Id }) =>
  apiRequest(types.DELETE_REMOTE, 'DELETE', `${pathOf(organizationId)}/${id}`, sessionToken);

export const like = (id: Id) => ({ type: types.LIKE_QUICK_ACTION, payload: { id } });

export const unlike = (id: Id) => ({ type: types.UNLIKE_QUICK_ACTION, payload: { id } });

export const likeLocal = (id: Id) => ({ type: types.LIKE_LOCAL_QUICK_ACTION, payload: { id } });

export const unlikeLocal = (id: Id) => ({ type: types.UNLIKE_LOCAL_QUICK_ACTION, payload: { id } });

export const likeRemote = ({ id, organizationId, sessionToken }: Caller & { id: Id }) =>
  apiRequest(
    types.LIKE_REMOTE_QUICK_ACTION,
    'POST',
    `${pathOf(organizationId)}/${id}/like`,
    sessionToken,
  );

export const unlikeRemote = ({ id, organizationId, sessionToken }: Caller & { id: Id }) =>
  apiRequest(
    types.UNLIKE_REMOTE_QUICK_ACTION,
    'POST',
    `${pathOf(organizationId)}/${id}/unlike`,
    sessionToken,
  );

/** `onEnd` hears what came of this very request. */
export const fetchSingle = (id: Id, onEnd?: (outcome: FetchOutcome) => void) => ({
  type: types.FETCH_SINGLE,
  payload: { id },
  meta: { onEnd },
});

export const translateQuickAction = (id: Id) => ({
  type: types.TRANSLATE_QUICK_ACTION,
  payload: { id },
});
