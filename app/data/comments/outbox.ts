import { createSelector } from 'reselect';

import type { Capture } from 'app/data/arrivals';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import type { CommentDraft } from './actions';

/**
 * Comments on their way to the back end. One that it refuses stays until its text has found its way back
 * to who wrote it, be it in another visit of the thread. Whether one has arrived that was on its way when
 * the app ended, the thread tells, the next time that it comes.
 */
export interface OutgoingComment {
  draft: CommentDraft; // the very object that was sent tells one from another
  commentable: Id;
  capture: SentCapture;
  /** "taken": its writer has it again. It may have arrived all the same. */
  stage: 'sent' | 'returned' | 'taken';
}

/** By what a comment is known again that was sent without an answer. */
type SentCapture = Pick<Capture, 'id' | 'since' | 'known'>;

const PREFIX = 'app/data/comments/outbox/';
const SEND = `${PREFIX}SEND` as const;
const PASS_ON = `${PREFIX}PASS_ON` as const;
const CLEAR = `${PREFIX}CLEAR` as const;

/** Sent by this run of the app. */
const sent = new WeakSet<CommentDraft>();

export function draftSent(draft: CommentDraft, commentable: Id, capture: SentCapture) {
  sent.add(draft);
  return { type: SEND, payload: { draft, commentable, capture, stage: 'sent' as const } };
}

const passOn = (draft: CommentDraft, stage: OutgoingComment['stage']) => ({
  type: PASS_ON,
  payload: { draft, stage },
});

export const draftRefused = (draft: CommentDraft) => passOn(draft, 'returned');

/** It is in its writer's hands again. */
export const draftTaken = (draft: CommentDraft) => passOn(draft, 'taken');

/** It has arrived, and with it whatever was in doubt of the same words. */
export const draftCleared = (draft: CommentDraft) => ({ type: CLEAR, payload: { draft } });

type OutboxAction = ReturnType<typeof draftSent | typeof passOn | typeof draftCleared>;

const EMPTY: OutgoingComment[] = [];

export function outboxReducer(state = EMPTY, action: OutboxAction): OutgoingComment[] {
  switch (action.type) {
    case SEND:
      return [...state, action.payload];
    case PASS_ON:
      return state.map((comment) =>
        comment.draft === action.payload.draft ? { ...comment, ...action.payload } : comment,
      );
    case CLEAR: {
      const cleared = state.find(({ draft }) => draft === action.payload.draft);
      return state.filter(
        (comment) =>
          comment !== cleared &&
          (comment.stage !== 'taken' || comment.capture.id !== cleared?.capture.id),
      );
    }
    default:
      return state;
  }
}

export const outgoingComments = (state: RootState) => state.outbox ?? EMPTY;

const outboxOf = createSelector(
  [outgoingComments, (_: RootState, commentable: Id) => commentable],
  (outbox, commentable) => {
    const here = outbox.filter((comment) => comment.commentable === commentable);
    const inStage = (stage: OutgoingComment['stage']) =>
      here.filter((comment) => comment.stage === stage);
    return {
      underWay: inStage('sent').map(({ draft }) => draft),
      lost: inStage('sent').filter(({ draft }) => !sent.has(draft)),
      returned: inStage('returned')[0]?.draft,
    };
  },
);

/** Those whose words would be gone with the state. */
export const unsentComments = (state: RootState): OutgoingComment[] =>
  outgoingComments(state).filter(({ stage }) => stage !== 'taken');

export const draftsUnderWay = (state: RootState, commentable: Id) =>
  outboxOf(state, commentable).underWay;

/** Those that an earlier run of the app has sent, and that nobody waits for any more. */
export const lostComments = (state: RootState, commentable: Id) =>
  outboxOf(state, commentable).lost;

export const returnedDraft = (state: RootState, commentable: Id): CommentDraft | undefined =>
  outboxOf(state, commentable).returned;
