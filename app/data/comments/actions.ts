import { listOf, oneOf } from 'app/data/answers';
import {
  apiRequest,
  type Caller,
  dataAction,
  DATA_ACTION_TYPES,
  type Given,
} from 'app/data/framework';
import type { Id } from 'app/utils/types';
import * as types from './constants';
import { entity } from './entity';
import type { Comment } from './types';

/** A mention is "@" and the account's id in the content, and the id in the list. */
export interface CommentDraft {
  content: string;
  accounts: Id[];
}

const threadOf = (organizationId: Id, kind: 'tesks' | 'quick-actions' | 'challenges', id: Id) =>
  `/organizations/${organizationId}/${kind}/${id}/comments/`;

export const createImprovementIdeaCommentRemote = (
  data: CommentDraft,
  { improvementIdeaId, organizationId, sessionToken }: Caller & { improvementIdeaId: Id },
) =>
  apiRequest(
    types.CREATE_IMPROVEMENT_IDEA_COMMENT_REMOTE,
    'POST',
    threadOf(organizationId, 'tesks', improvementIdeaId),
    sessionToken,
    { data, answer: oneOf(entity) },
  );

export const createQuickActionCommentRemote = (
  data: CommentDraft,
  { quickActionId, organizationId, sessionToken }: Caller & { quickActionId: Id },
) =>
  apiRequest(
    types.CREATE_QUICK_ACTION_COMMENT_REMOTE,
    'POST',
    threadOf(organizationId, 'quick-actions', quickActionId),
    sessionToken,
    { data, answer: oneOf(entity) },
  );

export const createChallengeComment = (payload: CommentDraft) => ({
  type: types.CREATE_CHALLENGE_COMMENT,
  payload,
});

export const createChallengeCommentRemote = ({
  currentChallengeId,
  organizationId,
  sessionToken,
  data,
}: Caller & { currentChallengeId: Id; data: CommentDraft }) =>
  apiRequest(
    types.CREATE_CHALLENGE_COMMENT_REMOTE,
    'POST',
    threadOf(organizationId, 'challenges', currentChallengeId),
    sessionToken,
    { data, answer: oneOf(entity) },
  );

export const listImprovementIdeaCommentsRemote = ({
  improvementIdeaId,
  organizationId,
  sessionToken,
}: Caller & { improvementIdeaId: Id }) =>
  apiRequest(
    types.FETCH_IMPROVEMENT_IDEA_COMMENTS_REMOTE,
    'GET',
    threadOf(organizationId, 'tesks', improvementIdeaId),
    sessionToken,
    { answer: listOf(entity) },
  );

export const listQuickActionCommentsRemote = ({
  quickActionId,
  organizationId,
  sessionToken,
}: Caller & { quickActionId: Id }) =>
  apiRequest(
    types.FETCH_QUICK_ACTION_COMMENTS_REMOTE,
    'GET',
    threadOf(organizationId, 'quick-actions', quickActionId),
    sessionToken,
    { answer: listOf(entity) },
  );

export const fetchChallengeCommentsList = () => ({ type: types.FETCH_CHALLENGE_COMMENTS });

export const fetchChallengeCommentsListRemote = ({
  currentChallengeId,
  organizationId,
  sessionToken,
}: Caller & { currentChallengeId: Id }) =>
  apiRequest(
    types.FETCH_CHALLENGE_COMMENTS_REMOTE,
    'GET',
    threadOf(organizationId, 'challenges', currentChallengeId),
    sessionToken,
    { answer: listOf(entity) },
  );

/** These take the place of all comments that are there. */
export const saveList = (comments?: Given<Comment>[]) => {
  const action = dataAction('UPDATE', comments ?? [], [entity]);
  return { ...action, payload: { comments: {}, ...action.payload } };
};

export const saveSingle = (comment: Given<Comment>) => dataAction('SAVE', comment, entity);

/** Beside those that are there. */
export const saveNews = (comments: Given<Comment>[]) => dataAction('SAVE', comments, [entity]);

/** On this device only; `deleteComment` of the app state tells the back end. */
export const deleteComment = (commentId: Id) => ({
  type: DATA_ACTION_TYPES.DELETE,
  payload: { commentId },
});

export const translateComment = (commentId: Id) => ({
  type: types.TRANSLATE_COMMENT,
  payload: { commentId },
});

export const fetchSingle = (commentId: Id) => ({
  type: types.FETCH_SINGLE_COMMENT,
  payload: { commentId },
});
