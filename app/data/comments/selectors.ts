import { createSelector } from 'reselect';
import { createListSelector, type Stored, tableOf } from 'app/data/framework';
import { getRequestById } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';
import { FETCH_SINGLE_COMMENT, TRANSLATE_COMMENT } from './constants';
import { entity } from './entity';
import type { Comment } from './types';

const commentsTable = tableOf('comments');

export const commentListSelector = createListSelector(entity);

export const normalizedCommentListSelector = createSelector(commentsTable, (table) =>
  Object.values(table),
);

export const commentById = (state: RootState, id: Id): Stored<Comment> | undefined =>
  commentsTable(state)[id];

export const isTranslatingComment = (state: RootState) =>
  Boolean(getRequestById(state, TRANSLATE_COMMENT).isPending);

export const isFetchingComment = (state: RootState) =>
  Boolean(getRequestById(state, FETCH_SINGLE_COMMENT).isPending);
