/*
 * Fetches, creates, deletes and translates the comments of improvement ideas, quick actions and
 * challenges. A description of each kind of item feeds two factories, which build its fetching and
 * its creating workflow. A new comment is first noted in the outbox, then delivered unless an
 * earlier try turns out to have arrived, and only then stored and counted. Comments that an
 * earlier run of the app left in the outbox go through the same delivery. Workflows fix the item's
 * id before their first request, because the user may open another item while they wait.
 */
import type { SagaIterator } from 'redux-saga';
import { all, call, delay, put, race, take } from 'redux-saga/effects';

import { oneOf } from 'app/data/answers';
import { doubt, findSent, sendNow, type Sighting } from 'app/data/arrivals';
import { ask } from 'app/data/ask';
import { callerSelector } from 'app/data/callerSelector';
import * as comments from 'app/data/comments/actions';
import { FETCH_SINGLE_COMMENT, TRANSLATE_COMMENT } from 'app/data/comments/constants';
import { entity as commentEntity } from 'app/data/comments/entity';
import { commentById, commentsOn, otherThreads } from 'app/data/comments/selectors';
import {
  draftCleared,
  draftRefused,
  draftSent,
  outgoingComments,
  SEND_LOST,
  type OutgoingComment,
} from 'app/data/comments/outbox';
import type { Comment } from 'app/data/comments/types';
import { idOf, idsOf, tableOf, type Caller } from 'app/data/framework';
import { improvementIdeaKind, quickActionKind, teskKinds, type TeskKind } from 'app/data/teskKinds';
import { isGone } from 'app/queue/items';
import { changing, saveCurrent } from 'app/queue/saveCurrent';
import type { deleteComment } from 'app/state/appState/actions';
import { DELETE_COMMENT_REMOTE } from 'app/state/appState/constants';
import { challengeIdSelector, currentAccountId } from 'app/state/appState/selectors';
import { isolated } from 'app/state/isolate';
import { alertFailure } from 'app/state/network/alertFailure';
import { NETWORK_STATUS_ONLINE } from 'app/state/network/constants';
import { insistently, sendDeletion } from 'app/state/network/insistently';
import { hasAnswered, isNotFound, isRefusedForGood } from 'app/state/network/failures';
import { passedMoment } from 'app/state/network/serverClock';
import { sendRequest } from 'app/state/network/sendRequest';
import type { RequestAction } from 'app/state/network/types';
import { read } from 'app/state/read';
import type { AppAction, RootState } from 'app/state/store';
import { messageScope } from 'app/utils/messages';
import { Reporter } from 'app/utils/reporter';
import type { Id } from 'app/utils/types';

import { challengeKind } from './challenges';
import { messages } from './messages';
import { request } from './request';
import { tellIfGone } from './tellIfGone';
import { MARK, translate } from './translations';

const PREFIX = 'app/TeskCommentsScreen/' as const;

export const FETCH_IMPROVEMENT_IDEA_COMMENTS = `${PREFIX}FETCH_IMPROVEMENT_IDEA_COMMENTS` as const;
export const CREATE_IMPROVEMENT_IDEA_COMMENT = `${PREFIX}CREATE_IMPROVEMENT_IDEA_COMMENT` as const;
export const FETCH_QUICK_ACTION_COMMENTS = `${PREFIX}FETCH_QUICK_ACTION_COMMENTS` as const;
export const CREATE_QUICK_ACTION_COMMENT = `${PREFIX}CREATE_QUICK_ACTION_COMMENT` as const;

/**
 * Serves as a request id only, for the quiet fetch after a creation.
 */
const FETCH_NEWS = `${PREFIX}FETCH_NEWS`;

/**
 * Carries no id: the workflow takes the idea that is active when it starts.
 */
export const fetchImprovementIdeaComments = () => ({ type: FETCH_IMPROVEMENT_IDEA_COMMENTS });

export const createImprovementIdeaComment = (payload: comments.CommentDraft) => ({
  type: CREATE_IMPROVEMENT_IDEA_COMMENT,
  payload,
});

export const fetchQuickActionComments = () => ({ type: FETCH_QUICK_ACTION_COMMENTS });

export const createQuickActionComment = (payload: comments.CommentDraft) => ({
  type: CREATE_QUICK_ACTION_COMMENT,
  payload,
});

export const commentsMessages = messageScope('tovima.containers.TeskCommentsScreen', {
  title: 'Comments',
  noCommentsFoundTitle: 'Nothing to see here...',
  noCommentsFoundText: 'There are no comments to show yet. Write yours in the box below.',
  offlineTitle: 'Comments will show as soon as you are online.',
  errorFetchCommentsTitle: 'Error',
  errorFetchCommentsMessage:
    'There was an error fetching the comments of this tesk, please try again.',
  errorCreateCommentTitle: 'Error',
  errorCreateCommentMessage:
    'There was an error creating the comment for this tesk, please try again.',
  delete: 'Delete',
  cancel: 'Cancel',
  deleteCommentConfirmationTitle: 'Delete Comment?',
  deleteCommentConfirmationMessage:
    'Are you sure you want to delete this Comment? This action cannot be undone.',
});

/** The kind of item to which a thread belongs. */
interface Thread {
  /**
   * Is saved with each outgoing comment and is the key in `threads`, so that a later session finds
   * the right description again.
   */
  on: OutgoingComment['on'];
  kind: Parameters<typeof tellIfGone>[1];
  activeId(state: RootState): Id;
  /**
   * Only builds the request. The fetch, the search for news and the check for an earlier arrival
   * each send it in their own way.
   */
  list(id: Id, caller: Caller): RequestAction<Comment[]>;
  create(id: Id, caller: Caller, comment: comments.CommentDraft): RequestAction<Comment>;
  /** What a new comment does to the stored records, in this order. */
  added(state: RootState, id: Id, comment: AppAction): AppAction[];
}

const improvementIdeaThread: Thread = {
  on: 'improvementIdea',
  kind: improvementIdeaKind,
  activeId: improvementIdeaKind.activeId,
  list: (id, caller) =>
    comments.listImprovementIdeaCommentsRemote({ ...caller, improvementIdeaId: id }),
  create: (id, caller, data) =>
    comments.createImprovementIdeaCommentRemote(data, { ...caller, improvementIdeaId: id }),
  // Both actions are built from one state before either is dispatched, so the order doesn't change
  // the count.
  added: (state, id, comment) => [counted(state, improvementIdeaKind, id), comment],
};

const quickActionThread: Thread = {
  on: 'quickAction',
  kind: quickActionKind,
  activeId: quickActionKind.activeId,
  list: (id, caller) => comments.listQuickActionCommentsRemote({ ...caller, quickActionId: id }),
  create: (id, caller, data) =>
    comments.createQuickActionCommentRemote(data, { ...caller, quickActionId: id }),
  added: (state, id, comment) => [comment, counted(state, quickActionKind, id)],
};

const challengeThread: Thread = {
  on: 'challenge',
  kind: challengeKind,
  activeId: challengeIdSelector,
  list: (id, caller) =>
    comments.fetchChallengeCommentsListRemote({ ...caller, currentChallengeId: id }),
  create: (id, caller, data) =>
    comments.createChallengeCommentRemote({ ...caller, currentChallengeId: id, data }),
  // Challenges keep no count of comments, so storing the comment is all there is to do.
  added: (_, __, comment) => [comment],
};

const threads = {
  improvementIdea: improvementIdeaThread,
  quickAction: quickActionThread,
  challenge: challengeThread,
};

/**
 * Builds an action with the new total, not with a difference, so it needs a fresh state and should
 * be dispatched at once. With a change of 1 a missing count becomes 1; with -1 a count of 3
 * becomes 2, and 0 stays 0.
 */
function counted(state: RootState, kind: TeskKind, id: Id, change = 1): AppAction {
  const { commentsField: field } = kind;
  const counts: { [Field in typeof field]?: number } = kind.byId(state, id) ?? {};
  return kind.updateCounts(id, { [field]: Math.max(0, (counts[field] ?? 0) + change) });
}

/**
 * The count fields of all kinds together, since a deletion knows the id of the item but not its
 * kind.
 */
const COUNTS = Object.values(teskKinds).map(({ commentsField }) => commentsField);

function fetchSaga(thread: Thread) {
  return function* fetch(): SagaIterator<void> {
    // Read once, before the request. The error handling, the saving and the counting below all
    // refer to this item, even if another is active by then.
    const id = yield* read(thread.activeId);
    let list: Comment[];
    try {
      list = yield* request(thread.list(id, yield* read(callerSelector)));
    } catch (error) {
      // When the item itself is gone, tellIfGone has dealt with the failure, and a second message
      // would only confuse.
      if (yield* tellIfGone(error, thread.kind, id, { isOwn: true })) return;
      // Without a connection the screen says so, and asks again once there is one.
      if (!hasAnswered(error)) return;
      // An empty thread says by itself that it could not be loaded.
      if ((yield* read(commentsOn, id)).length === 0) return;
      alertFailure(
        commentsMessages.errorFetchCommentsTitle,
        commentsMessages.errorFetchCommentsMessage,
      );
      return;
    }
    // Read after the answer, so that threads stored in the meantime are taken along. Comments of
    // this item that the back end no longer lists are in neither part and thereby disappear.
    const others = yield* read(otherThreads, id);
    yield* saveCurrent(list, comments.saveList([...others, ...list]));
    // Has to follow the saving, because it counts what is stored.
    yield* countAgain(thread, id);
  };
}

/** Cards and menus say how many comments an item has: as many as the thread that was just fetched. */
function* countAgain({ on }: Thread, id: Id): SagaIterator<void> {
  // There is no count to correct on a challenge, and teskKinds has no entry for it.
  if (on === 'challenge') return;
  const { commentsField, updateCounts } = teskKinds[on];
  // Counts the stored thread instead of the answer, which may be older than a comment made or
  // deleted during the request.
  yield put(updateCounts(id, { [commentsField]: (yield* read(commentsOn, id)).length }));
}

/** The person's own comments: among them is one that was sent without an answer. */
const ownComments = (state: RootState, list: Comment[]): Sighting<Comment>[] =>
  list
    .filter(({ createdBy }) => idOf(createdBy) === currentAccountId(state))
    .map((one) => ({ thing: one, text: one.content, createdAt: one.createdAt }));

/** Adds comments that colleagues have written since the thread was opened. All others stay as they are shown. */
function* listen(thread: Thread, id: Id): SagaIterator<void> {
  const { payload } = thread.list(id, yield* read(callerSelector));
  try {
    // The request has an id of its own, so that the thread doesn't show as loading.
    const { data: list } = yield* sendRequest({ ...payload, requestId: FETCH_NEWS });
    // Read after the answer: a comment stored during the request is then known and isn't
    // overwritten.
    const known = yield* read(tableOf('comments'));
    // Known comments are left out even if their text differs. Otherwise a translated comment would
    // fall back to its original text.
    const news = list.filter(({ _id }) => !(_id in known));
    yield* saveCurrent(list, comments.saveNews(news));
    yield* countAgain(thread, id);
  } catch (error) {
    // Only logged, because the person's own comment has been accepted and stored by now; an alert
    // would look as if it had failed.
    Reporter.warn(`Error fetching the comments of ${id}. Details: ${error}`);
  }
}

/** Comments that this run of the app is sending: the workflow that waits for the answer sees to the rest. */
const awaited = new WeakSet<comments.CommentDraft>();

/**
 * Builds the workflow for a new comment. The draft object itself identifies the entry in the
 * outbox, so the same object has to go into draftSent, draftRefused and draftCleared.
 */
function createSaga(thread: Thread) {
  return function* create({ payload }: { payload: comments.CommentDraft }): SagaIterator<void> {
    const id = yield* read(thread.activeId);
    // All that a later session needs to finish the job: the words, the item, its kind, and a
    // capture of who said it, since when, and which comments were known before. Anything in the
    // thread beyond the known ones may be this comment.
    const sent = {
      draft: payload,
      commentable: id,
      on: thread.on,
      capture: {
        id: `${yield* read(currentAccountId)} on ${id}: ${payload.content}`,
        since: passedMoment(),
        known: idsOf(yield* read(commentsOn, id)),
      },
    };
    // Must come before the entry in the outbox. sendLostCommentsSaga takes each entry that isn't
    // in this set for a leftover and would deliver it a second time alongside this workflow.
    awaited.add(payload);
    // Noted before anything is sent, so that the entry exists if the app ends during the request.
    yield put(draftSent(sent));
    let comment: Comment;
    try {
      comment = yield* deliver(thread, sent);
    } catch (error) {
      // Comes first, so that the draft is no longer marked as being on its way, whichever message
      // follows.
      yield put(draftRefused(payload));
      if (yield* tellIfGone(error, thread.kind, id)) return;
      alertFailure(
        commentsMessages.errorCreateCommentTitle,
        commentsMessages.errorCreateCommentMessage,
      );
      return;
    }
    // The draft leaves the outbox before the comment is stored, so that these steps don't show the
    // same words twice.
    yield put(draftCleared(payload));
    for (const change of yield* read(thread.added, id, comments.saveSingle(comment))) {
      yield put(change);
    }
    // Another item's thread may be open by now.
    if ((yield* read(thread.activeId)) === id) yield* listen(thread, id);
  };
}

type Sent = Pick<OutgoingComment, 'draft' | 'commentable' | 'capture'>;

/** Makes a comment, unless an earlier try has. */
function* deliver(
  thread: Thread,
  { draft, commentable: id, capture }: Sent,
): SagaIterator<Comment> {
  // The text isn't part of the stored capture, so it is taken from the draft here, for a first try
  // and for a later session alike.
  const wanted = { ...capture, texts: [draft.content] };
  const caller = yield* read(callerSelector);
  // Fetches the thread and keeps the person's own comments, so that a colleague's identical words
  // are never taken for an arrival. This request may be repeated freely, as it changes nothing.
  const look = function* (): SagaIterator<Sighting<Comment>[]> {
    const list = yield* insistently(() => request(thread.list(id, caller)));
    return yield* read(ownComments, list);
  };
  // First looks for an earlier arrival and creates the comment only if there is none. Unlike the
  // look, the creation isn't wrapped in `insistently`, since blind repetition could make the
  // comment twice.
  const send = function* (): SagaIterator<Comment> {
    return (
      (yield* findSent(wanted, look)) ??
      (yield* sendNow(wanted, () => request(thread.create(id, caller, draft)), look))
    );
  };
  // Calling the generator function runs nothing yet; the look and the creation both happen inside
  // `changing`, which is told that the item's counts are affected.
  return yield* changing(id, COUNTS, send());
}

/**
 * The longest wait between two tries when no sign of a connection comes first.
 */
const PAUSE_MS = 60_000;

/**
 * Sends comments again that were on their way when the app ended; any of them may have arrived. A refused comment
 * waits in its thread for its writer. The next session goes on with comments that are left.
 */
export function* sendLostCommentsSaga(): SagaIterator<void> {
  const left = (yield* read(outgoingComments)).filter(({ draft }) => !awaited.has(draft));
  // Done for all leftovers before the first is sent, including refused ones: their writer may send
  // them again, and they might have arrived after all.
  for (const { capture } of left) doubt(capture);
  // Refused drafts are not sent again without their writer.
  const lost = left.filter(({ stage }) => stage === 'sent');
  // All deliveries run side by side. SEND_LOST wins the race and thereby cancels those still under
  // way. Without leftovers the race ends at once.
  yield race([all(lost.map((comment) => call(isolated(deliverLost), comment))), take(SEND_LOST)]);
}

function* deliverLost({ on, ...sent }: OutgoingComment): SagaIterator<void> {
  const { draft, commentable } = sent;
  // Left only when the comment is delivered or refused for good.
  for (;;) {
    try {
      const comment = yield* deliver(threads[on], sent);
      yield put(draftCleared(draft));
      yield put(comments.saveSingle(comment));
      // The item may have been fetched at the start, with this comment in its count already.
      const { kind } = threads[on];
      // Fetches the item again instead of adding one to its count. An item that isn't stored shows
      // no count, so nothing is fetched for it.
      if (yield* read(kind.byId, commentable)) yield put(kind.fetchSingle(commentable));
      return;
    } catch (error) {
      // Other failures, such as a missing connection, say nothing final about the comment: the
      // draft stays marked as sent, and the loop tries again after the pause.
      if (isRefusedForGood(error)) {
        // If the item no longer exists, there is no thread in which the draft could wait, so it is
        // dropped. With any other final refusal it is kept for its writer.
        const isHomeless = isNotFound(error) && (yield* isGone(on, commentable));
        yield put((isHomeless ? draftCleared : draftRefused)(draft));
        return;
      }
    }
    // Whichever comes first: the connection returns, or a minute passes.
    yield race([take(NETWORK_STATUS_ONLINE), delay(PAUSE_MS)]);
  }
}

export const fetchImprovementIdeaCommentsSaga = fetchSaga(improvementIdeaThread);
export const createImprovementIdeaCommentSaga = createSaga(improvementIdeaThread);
export const fetchQuickActionCommentsSaga = fetchSaga(quickActionThread);
export const createQuickActionCommentSaga = createSaga(quickActionThread);
export const fetchChallengeCommentsSaga = fetchSaga(challengeThread);
export const createChallengeCommentSaga = createSaga(challengeThread);

interface CommentAction {
  payload: { commentId: Id };
}

export function* deleteCommentSaga({
  payload: { commentId },
}: ReturnType<typeof deleteComment>): SagaIterator<void> {
  // By the time of the answer another thread may be stored.
  const item = (yield* read(commentById, commentId))?.commentable;
  try {
    const send = () => ask(DELETE_COMMENT_REMOTE, 'DELETE', `{o}/comments/${commentId}`);
    // A comment that isn't stored has no known item. The deletion is sent nevertheless, and no
    // count changes afterwards.
    yield* changing(item ?? '', COUNTS, sendDeletion(send));
  } catch (error) {
    // The comment and the count are untouched up to here, so there is nothing to restore.
    alertFailure(messages.errorTitle, messages.deleteCommentErrorMessage, error);
    return;
  }
  yield put(comments.deleteComment(commentId));
  // The comment names its item but not the item's kind, so each kind is asked whether it has that
  // id. For a comment on a challenge none of them matches, and no count changes.
  for (const kind of Object.values(teskKinds)) {
    if (item && (yield* read(kind.byId, item))) yield put(yield* read(counted, kind, item, -1));
  }
}

export function* translateCommentSaga({
  payload: { commentId },
}: CommentAction): SagaIterator<void> {
  const content = (yield* read(commentById, commentId))?.content;
  const translated = yield* translate({ content }, TRANSLATE_COMMENT);
  // Read again, since the comment may have been deleted or replaced during the translation. A
  // deleted one must not come back, and a changed one keeps its newer fields.
  const comment = yield* read(commentById, commentId);
  if (comment && translated) yield put(comments.saveSingle({ ...comment, ...translated, ...MARK }));
}

/** Fetches the original text of a comment that shows a translation. */
export function* fetchSingleCommentSaga({
  payload: { commentId },
}: CommentAction): SagaIterator<void> {
  try {
    const path = `{o}/comments/${commentId}`;
    const comment = yield* ask(FETCH_SINGLE_COMMENT, 'GET', path, { answer: oneOf(commentEntity) });
    // Storing the fetched comment under the same id puts its original text in the place of the
    // translation.
    yield* saveCurrent(comment, comments.saveSingle(comment));
  } catch (error) {
    // The translation simply stays on display, so a log entry is enough.
    Reporter.warn(`Error fetching comment ${commentId}. Details: ${error}`);
  }
}
