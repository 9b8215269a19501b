import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { idOf } from 'app/data/framework';
import { currentSession } from 'app/data/sessions/selectors';
import { improvementIdeaKind, quickActionKind, type TeskKind } from 'app/data/teskKinds';
import { read } from 'app/state/read';
import type { Id } from 'app/utils/types';

import { lastWord } from './lastWord';
import { request } from './request';

function likeSaga(kind: TeskKind, change: 'like' | 'unlike') {
  return function* like({ payload: { id } }: { payload: { id: Id } }): SagaIterator<void> {
    const item = yield* read(kind.byId, id);
    const organizationId = idOf(item && kind.organizationOf(item)) ?? '';
    const sessionToken = yield* read(currentSession);
    function* show({ likedByMe }: { likedByMe?: unknown }): SagaIterator<void> {
      const isShown = Boolean((yield* read(kind.byId, id))?.likedByMe);
      if (isShown !== Boolean(likedByMe))
        yield put(kind[`${isShown ? 'unlike' : 'like'}Local`](id));
    }
    const liked = { likedByMe: change === 'like' };
    yield* show(liked);
    try {
      yield* lastWord({
        id,
        before: { likedByMe: item?.likedByMe },
        related: ['totalLikes'],
        *send() {
          yield* request(kind[`${change}Remote`]({ id, organizationId, sessionToken }));
          return liked;
        },
        show,
      });
    } catch {
      // The failure is logged, and the like is taken back here. It may have arrived: only the back end knows.
      yield put(kind.fetchSingle(id));
    }
  };
}

export const likeQuickActionSaga = likeSaga(quickActionKind, 'like');
export const unlikeQuickActionSaga = likeSaga(quickActionKind, 'unlike');
export const likeImprovementIdeaSaga = likeSaga(improvementIdeaKind, 'like');
export const unlikeImprovementIdeaSaga = likeSaga(improvementIdeaKind, 'unlike');
