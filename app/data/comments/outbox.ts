import { createSelector } from 'reselect';

import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import type { CommentDraft } from './actions';

/**
 * Comments on their way to the back end. One that it refuses stays until its text has found its way
 * back to who wrote it, be it in another visit of the thread.
 */
interface OutgoingComment {
  draft: CommentDraft; // the very object that was sent tells one from another
  commentable: Id;
  isReturned: boolean;
}

declare module 'app/state/store' {
  interface ContainersState {
    commentsOutbox: OutgoingComment[];
  }
}

export const OUTBOX_KEY = 'commentsOutbox';

const PREFIX = 'app/data/comments/outbox/';
const SEND = `${PREFIX}SEND` as const;
const REFUSE = `${PREFIX}REFUSE` as const;
const CLEAR = `${PREFIX}CLEAR` as const;

export const draftSent = (draft: CommentDraft, commentable: Id) => ({
  type: SEND,
  payload: { draft, commentable, isReturned: false },
});

export const draftRefused = (draft: CommentDraft) => ({ type: REFUSE, payload: { draft } });

/** It has arrived, or is in its writer's hands again. */
export const draftCleared = (draft: CommentDraft) => ({ type: CLEAR, payload: { draft } });

type OutboxAction = ReturnType<typeof draftSent | typeof draftRefused | typeof draftCleared>;

const EMPTY: OutgoingComment[] = [];

export function outboxReducer(state = EMPTY, action: OutboxAction): OutgoingComment[] {
  switch (action.type) {
    case SEND:
      return [...state, action.payload];
    case REFUSE:
      return state.map((comment) =>
        comment.draft === action.payload.draft ? { ...comment, isReturned: true } : comment,
      );
    case CLEAR:
      return state.filter(({ draft }) => draft !== action.payload.draft);
    default:
      return state;
  }
}

const outboxOf = createSelector(
  [
    (state: RootState) => state.containers?.commentsOutbox ?? EMPTY,
    (_: RootState, commentable: Id) => commentable,
  ],
  (outbox, commentable) => {
    const drafts = (isReturned: boolean) =>
      outbox
        .filter(
          (comment) => comment.commentable === commentable && comment.isReturned === isReturned,
        )
        .map(({ draft }) => draft);
    return { underWay: drafts(false), returned: drafts(true) };
  },
);

/** Whether somebody's words would be gone with the state. */
export const hasUnsentComments = (state: RootState): boolean =>
  (state.containers?.commentsOutbox ?? EMPTY).length > 0;

export const draftsUnderWay = (state: RootState, commentable: Id) =>
  outboxOf(state, commentable).underWay;

export const returnedDraft = (state: RootState, commentable: Id): CommentDraft | undefined =>
  outboxOf(state, commentable).returned[0];
