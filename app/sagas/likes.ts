import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { currentSession } from 'app/data/sessions/selectors';
import type { Caller } from 'app/data/framework';
import * as quickActions from 'app/data/quickActions/actions';
import { quickActionById } from 'app/data/quickActions/selectors';
import * as ideas from 'app/data/tesks/actions';
import { improvementIdeaById } from 'app/data/tesks/selectors';
import type { RequestAction } from 'app/state/network/types';
import { read } from 'app/state/read';
import type { AppAction, RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import { request } from './request';

type Organization = { _id: Id } | Id | undefined;
type Change = (id: Id) => AppAction;
type Remote = (like: Caller & { id: Id }) => RequestAction;

const ofQuickAction = (state: RootState, id: Id): Organization =>
  quickActionById(state, id)?.location?.organization;

const ofIdea = (state: RootState, id: Id): Organization =>
  improvementIdeaById(state, id)?.organization;

/** Shows the change at once, and takes it back by its opposite when the back end refuses it. */
function likeSaga(organizationOf: typeof ofIdea, change: Change, remote: Remote, opposite: Change) {
  return function* like({ payload: { id } }: { payload: { id: Id } }): SagaIterator<void> {
    yield put(change(id));
    const organization = yield* read(organizationOf, id);
    const organizationId = typeof organization === 'object' ? organization._id : organization;
    const sessionToken = yield* read(currentSession);
    try {
      yield* request(remote({ id, organizationId: organizationId ?? '', sessionToken }));
    } catch {
      yield put(opposite(id));
    }
  };
}

const { likeLocal, unlikeLocal } = quickActions;
export const likeQuickActionSaga = likeSaga(
  ofQuickAction,
  likeLocal,
  quickActions.likeRemote,
  unlikeLocal,
);
export const unlikeQuickActionSaga = likeSaga(
  ofQuickAction,
  unlikeLocal,
  quickActions.unlikeRemote,
  likeLocal,
);
export const likeImprovementIdeaSaga = likeSaga(
  ofIdea,
  ideas.likeLocal,
  ideas.likeRemote,
  ideas.unlikeLocal,
);
export const unlikeImprovementIdeaSaga = likeSaga(
  ofIdea,
  ideas.unlikeLocal,
  ideas.unlikeRemote,
  ideas.likeLocal,
);
