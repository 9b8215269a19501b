import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';

import { idOf } from 'app/data/framework';
import { currentSession } from 'app/data/sessions/selectors';
import { improvementIdeaKind, quickActionKind, type TeskKind } from 'app/data/teskKinds';
import { read } from 'app/state/read';
import type { Id } from 'app/utils/types';

import { likes } from './currentCopies';
import { request } from './request';

/** Of each item that was just liked or unliked: whether the back end has a like once it has answered. */
const lastAnswers = new Map<Id, Promise<boolean>>();

/** Shows the change at once, and takes it back by its opposite when the back end refuses it. */
function likeSaga(kind: TeskKind, change: 'like' | 'unlike') {
  const isLike = change === 'like';
  return function* like({ payload: { id } }: { payload: { id: Id } }): SagaIterator<void> {
    const noteEnd = likes.note(id);
    const item = yield* read(kind.byId, id);
    let isLiked = Boolean(item?.likedByMe);
    yield put(kind[`${change}Local`](id));

    const earlier = lastAnswers.get(id);
    let end = (_: boolean) => {};
    const answer = new Promise<boolean>((resolve) => (end = resolve));
    lastAnswers.set(id, answer);
    const organizationId = idOf(item && kind.organizationOf(item)) ?? '';
    const sessionToken = yield* read(currentSession);
    try {
      // Sent side by side, the two could reach the back end in the wrong order.
      if (earlier) isLiked = yield call(() => earlier);
      yield* request(kind[`${change}Remote`]({ id, organizationId, sessionToken }));
      isLiked = isLike;
    } catch {
      const isLast = lastAnswers.get(id) === answer;
      if (isLast && isLiked !== isLike) yield put(kind[isLike ? 'unlikeLocal' : 'likeLocal'](id));
    } finally {
      if (lastAnswers.get(id) === answer) lastAnswers.delete(id);
      noteEnd();
      end(isLiked);
    }
  };
}

export const likeQuickActionSaga = likeSaga(quickActionKind, 'like');
export const unlikeQuickActionSaga = likeSaga(quickActionKind, 'unlike');
export const likeImprovementIdeaSaga = likeSaga(improvementIdeaKind, 'like');
export const unlikeImprovementIdeaSaga = likeSaga(improvementIdeaKind, 'unlike');
