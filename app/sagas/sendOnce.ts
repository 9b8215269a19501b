import type { SagaIterator } from 'redux-saga';

import type { CommentDraft } from 'app/data/comments/actions';
import type { Comment } from 'app/data/comments/types';
import { idOf, tableOf } from 'app/data/framework';
import { recordIn } from 'app/queue/answers';
import { answerOf, isBackEnds } from 'app/state/network/isMissing';
import type { RequestAction } from 'app/state/network/types';
import { currentAccountId } from 'app/state/appState/selectors';
import { read } from 'app/state/read';
import type { Id } from 'app/utils/types';

import { request } from './request';

/** How far the clocks of the device and the back end may differ. */
const SKEW_MS = 5 * 60_000;

interface FirstTry {
  at: number;
  thread: object; // the comments that were there before, by their ids
}

/** Comments of which nobody knows yet whether they have arrived, by their thread and text. */
const inDoubt = new Map<string, FirstTry>();

/** Those that were sent from here: the same words once more are another comment. */
const arrived = new Set<Id>();

/**
 * Sends a comment. Where the answer of the back end gets lost, the thread tells whether it has it:
 * whoever was told of a failure would write it once more.
 */
export function* sendComment(
  create: RequestAction,
  list: RequestAction,
  { content }: CommentDraft,
): SagaIterator<Comment> {
  const topic = `${create.payload.requestConfig.url} ${content}`;
  const earlier = inDoubt.get(topic);
  const first = earlier ?? { at: Date.now(), thread: yield* read(tableOf('comments')) };

  function* findSent(): SagaIterator<Comment | undefined> {
    const me = yield* read(currentAccountId);
    const since = new Date(first.at - SKEW_MS).toISOString();
    const thread = (yield* request<Comment[]>(list)) || [];
    return thread.find(
      (one) =>
        one.content === content &&
        idOf(one.createdBy) === me &&
        one.createdAt >= since &&
        !(one._id in first.thread) &&
        !arrived.has(one._id),
    );
  }

  let sent = earlier && (yield* findSent());
  try {
    sent ??= recordIn(yield* request<Comment>(create));
  } catch (error) {
    if (!isBackEnds(answerOf(error))) {
      inDoubt.set(topic, first);
      sent = yield* findSent();
    }
    if (!sent) throw error;
  }
  inDoubt.delete(topic);
  arrived.add(sent._id);
  return sent;
}
