import { createSelector } from 'reselect';

import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import type { CommentDraft } from './actions';

/**
 * Comments on their way to the back end. One that it refuses, or that was on its way when the app
 * ended, stays until its text has found its way back to who wrote it, be it in another visit of the
 * thread.
 */
export interface OutgoingComment {
  draft: CommentDraft; // the very object that was sent tells one from another
  commentable: Id;
  isReturned: boolean;
}

const PREFIX = 'app/data/comments/outbox/';
const SEND = `${PREFIX}SEND` as const;
const REFUSE = `${PREFIX}REFUSE` as const;
const CLEAR = `${PREFIX}CLEAR` as const;

/** Sent by this run of the app. */
const sent = new WeakSet<CommentDraft>();

export function draftSent(draft: CommentDraft, commentable: Id) {
  sent.add(draft);
  return { type: SEND, payload: { draft, commentable, isReturned: false } };
}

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
  [(state: RootState) => state.outbox ?? EMPTY, (_: RootState, commentable: Id) => commentable],
  (outbox, commentable) => {
    const here = outbox.filter((comment) => comment.commentable === commentable);
    const drafts = (isReturned: boolean) =>
      here
        .filter((comment) => (comment.isReturned || !sent.has(comment.draft)) === isReturned)
        .map(({ draft }) => draft);
    return { underWay: drafts(false), returned: drafts(true) };
  },
);

/** Whether somebody's words would be gone with the state. */
export const hasUnsentComments = (state: RootState): boolean => (state.outbox ?? EMPTY).length > 0;

export const draftsUnderWay = (state: RootState, commentable: Id) =>
  outboxOf(state, commentable).underWay;

export const returnedDraft = (state: RootState, commentable: Id): CommentDraft | undefined =>
  outboxOf(state, commentable).returned[0];
