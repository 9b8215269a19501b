import { createSelector, weakMapMemoize } from 'reselect';
import {
  createListSelector,
  createSearchSelector,
  idOf,
  KEEP_SAME_LIST,
  oldestFirst,
  type Read,
  recordOf,
  type Stored,
  tableOf,
} from 'app/data/framework';
import { isAwaiting } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';
import { getUserFullName } from 'app/utils/getUserFullName';
import type { Id } from 'app/utils/types';
import { FETCH_SINGLE_COMMENT, TRANSLATE_COMMENT } from './constants';
import { entity } from './entity';
import type { Comment, CommentListItem } from './types';

const commentsTable = tableOf('comments');

export const commentListSelector = createListSelector(entity);

export const normalizedCommentListSelector = createSelector(commentsTable, (table) =>
  Object.values(table),
);

export const commentById = (state: RootState, id: Id): Stored<Comment> | undefined =>
  commentsTable(state)[id];

const storedThread = createSearchSelector(
  entity,
  (comment, item: Id) => comment.commentable === item,
  oldestFirst,
);

const listItemOf = weakMapMemoize((comment: Read<Comment>): CommentListItem => {
  const { _id: id, content, createdBy, createdAt, accounts, lang, isTranslated = false } = comment;
  return {
    id,
    comment: content,
    commenter: {
      id: idOf(createdBy),
      name: getUserFullName(createdBy),
      photo: recordOf(createdBy)?.photo ?? null,
    },
    commentedAt: createdAt,
    accounts,
    lang,
    isTranslated,
  };
});

/** The comments on an idea, a quick action or a challenge, oldest first. */
export const commentsOn = createSelector(
  storedThread,
  (thread) => thread.map((comment) => listItemOf(comment)),
  KEEP_SAME_LIST,
);

const MOST_THREADS = 10;

/**
 * What stays when the thread of an item is fetched: those that were fetched last. Their screens may lie
 * below this one's, and some can be read without a connection.
 */
export function otherThreads(state: RootState, item: Id): Stored<Comment>[] {
  const others = normalizedCommentListSelector(state).filter((one) => one.commentable !== item);
  const items = [...new Set(others.map(({ commentable }) => commentable))];
  const kept = items.slice(1 - MOST_THREADS);
  return others.filter(({ commentable }) => kept.includes(commentable));
}

export const isTranslatingComment = isAwaiting(TRANSLATE_COMMENT);

export const isFetchingComment = isAwaiting(FETCH_SINGLE_COMMENT);
