import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';

import { idOf } from 'app/data/framework';
import { currentSession } from 'app/data/sessions/selectors';
import { improvementIdeaKind, quickActionKind, type TeskKind } from 'app/data/teskKinds';
import { read } from 'app/state/read';
import type { Id } from 'app/utils/types';

import { likes } from './currentCopies';
import { request } from './request';

/** Until when the last like or unlike of each item waits for its answer. */
const lastAnswers = new Map<Id, Promise<void>>();

/** Shows the change at once, and takes it back by its opposite when the back end refuses it. */
function likeSaga(kind: TeskKind, change: 'like' | 'unlike') {
  const opposite = change === 'like' ? 'unlike' : 'like';
  return function* like({ payload: { id } }: { payload: { id: Id } }): SagaIterator<void> {
    const noteEnd = likes.note(id);
    const earlier = lastAnswers.get(id);
    let end = () => {};
    const answer = new Promise<void>((resolve) => (end = resolve));
    lastAnswers.set(id, answer);
    yield put(kind[`${change}Local`](id));
    const item = yield* read(kind.byId, id);
    const organizationId = idOf(item && kind.organizationOf(item)) ?? '';
    const sessionToken = yield* read(currentSession);
    try {
      // Sent side by side, the two could reach the back end in the wrong order.
      if (earlier) yield call(() => earlier);
      yield* request(kind[`${change}Remote`]({ id, organizationId, sessionToken }));
    } catch {
      yield put(kind[`${opposite}Local`](id));
    } finally {
      if (lastAnswers.get(id) === answer) lastAnswers.delete(id);
      noteEnd();
      end();
    }
  };
}

export const likeQuickActionSaga = likeSaga(quickActionKind, 'like');
export const unlikeQuickActionSaga = likeSaga(quickActionKind, 'unlike');
export const likeImprovementIdeaSaga = likeSaga(improvementIdeaKind, 'like');
export const unlikeImprovementIdeaSaga = likeSaga(improvementIdeaKind, 'unlike');
