import { createSelector } from 'reselect';

import type { Capture } from 'app/data/arrivals';
import { FORGET_DRAFTS, type forgetDraftsOn } from 'app/state/drafts/reducer';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import type { CommentDraft } from './actions';

/**
 * Comments on their way to the back end. One that it refuses stays until its text has found its way back
 * to who wrote it, be it in another visit of the thread.
 */
export interface OutgoingComment {
  draft: CommentDraft; // the very object that was sent tells one from another
  commentable: Id;
  on: 'improvementIdea' | 'quickAction' | 'challenge';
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
export const SEND_LOST = `${PREFIX}SEND_LOST` as const;

export const draftSent = (comment: Omit<OutgoingComment, 'stage'>) => ({
  type: SEND,
  payload: comment,
});

const passOn = (draft: CommentDraft, stage: OutgoingComment['stage']) => ({
  type: PASS_ON,
  payload: { draft, stage },
});

export const draftRefused = (draft: CommentDraft) => passOn(draft, 'returned');

/** It is in its writer's hands again. */
export const draftTaken = (draft: CommentDraft) => passOn(draft, 'taken');

/** It has arrived, or its item is gone. */
export const draftCleared = (draft: CommentDraft) => ({ type: CLEAR, payload: { draft } });

/** What the app was sending when it ended goes on its way again. */
export const sendLostComments = () => ({ type: SEND_LOST });

type OutboxAction =
  | ReturnType<typeof draftSent | typeof passOn | typeof draftCleared>
  | ReturnType<typeof forgetDraftsOn>;

const EMPTY: OutgoingComment[] = [];

export function outboxReducer(state = EMPTY, action: OutboxAction): OutgoingComment[] {
  switch (action.type) {
    case SEND: {
      const { capture } = action.payload;
      const isTakenBack = (one: OutgoingComment) =>
        one.stage === 'taken' && one.capture.id === capture.id;
      // Whoever sends the same words again may have sent them already: since the first time.
      const before = state.find(isTakenBack);
      return [
        ...state.filter((one) => !isTakenBack(one)),
        { ...action.payload, capture: before?.capture ?? capture, stage: 'sent' },
      ];
    }
    case PASS_ON:
      return state.map((comment) =>
        comment.draft === action.payload.draft ? { ...comment, ...action.payload } : comment,
      );
    case CLEAR:
      return state.filter(({ draft }) => draft !== action.payload.draft);
    case FORGET_DRAFTS:
      return state.filter(({ commentable }) => !action.payload.ids.includes(commentable));
    default:
      return state;
  }
}

export const outgoingComments = (state: RootState) => state.outbox ?? EMPTY;

const outboxOf = createSelector(
  [outgoingComments, (_: RootState, commentable: Id) => commentable],
  (outbox, commentable) => {
    const draftsIn = (stage: OutgoingComment['stage']) =>
      outbox
        .filter((comment) => comment.commentable === commentable && comment.stage === stage)
        .map(({ draft }) => draft);
    return { underWay: draftsIn('sent'), returned: draftsIn('returned') };
  },
);

/** Those whose words would be gone with the state. */
export const unsentComments = (state: RootState): OutgoingComment[] =>
  outgoingComments(state).filter(({ stage }) => stage !== 'taken');

export const draftsUnderWay = (state: RootState, commentable: Id) =>
  outboxOf(state, commentable).underWay;

export const returnedDraft = (state: RootState, commentable: Id): CommentDraft | undefined =>
  outboxOf(state, commentable).returned[0];
