import type { SagaIterator } from 'redux-saga';
import { takeEvery } from 'redux-saga/effects';

import { callerSelector } from 'app/data/callerSelector';
import { improvementIdeaKind } from 'app/data/teskKinds';
import { deleteTesk as deleteRemote } from 'app/data/tesks/actions';
import { improvementIdeaById, mixpanelSelector } from 'app/data/tesks/selectors';
import { request } from 'app/sagas/request';
import { takeOffDevice } from 'app/sagas/takeOffDevice';
import { track } from 'app/sagas/track';
import { isolated } from 'app/state/isolate';
import { alertFailure } from 'app/state/network/alertFailure';
import { sendDeletion } from 'app/state/network/insistently';
import { read } from 'app/state/read';
import { TESK_DELETE } from 'app/utils/reporter';
import type { Id } from 'app/utils/types';

import { messages } from './messages';

const PREFIX = 'app/ImprovementIdeaViewScreen/';
export const DELETE_TESK = `${PREFIX}DELETE_TESK` as const;

export const deleteTesk = (id: Id) => ({ type: DELETE_TESK, payload: { id } });

function* deleteIdea({ payload: { id } }: ReturnType<typeof deleteTesk>): SagaIterator<void> {
  const idea = yield* read(improvementIdeaById, id);
  if (!idea) return;
  // By the time it is gone, another idea may be open.
  const summary = yield* read(mixpanelSelector);
  const caller = yield* read(callerSelector);
  try {
    yield* sendDeletion(() => request(deleteRemote({ ...caller, teskId: idea._id })));
  } catch {
    alertFailure(messages.delete, messages.deleteError);
    return;
  }
  yield* takeOffDevice(improvementIdeaKind, idea._id);
  yield track(TESK_DELETE, {
    cycle: idea.teskState,
    process: 'complete',
    status: 'success',
    teskType: 'improvementIdea',
    ...summary,
  });
}

export function* deleteImprovementIdeaSaga(): SagaIterator<void> {
  yield takeEvery(DELETE_TESK, isolated(deleteIdea));
}
