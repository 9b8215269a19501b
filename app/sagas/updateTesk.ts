import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { challengesSelector } from 'app/data/challenges/selectors';
import * as quickActions from 'app/data/quickActions/actions';
import { quickActionById } from 'app/data/quickActions/selectors';
import { saveSingle as saveStreamItem } from 'app/data/streamItems/actions';
import { streamItemById } from 'app/data/streamItems/selectors';
import * as ideas from 'app/data/tesks/actions';
import { improvementIdeaById } from 'app/data/tesks/selectors';
import { createTask } from 'app/queue/actions';
import { ENTITIES, OPERATIONS } from 'app/queue/constants';
import { entityLocalId } from 'app/queue/selectors';
import type { QueueEntity, TaskData } from 'app/queue/types';
import { activeImprovementIdeaId, activeQuickActionId } from 'app/state/appState/selectors';
import { read } from 'app/state/read';
import type { AppAction } from 'app/state/store';
import type { Id } from 'app/utils/types';

/** Changes the active quick action at once; the queue tells the back end. */
export function* updateQuickActionSaga({
  payload,
}: ReturnType<typeof quickActions.updateSingle>): SagaIterator<void> {
  const item = yield* read(quickActionById, yield* read(activeQuickActionId));
  if (!item) return;
  yield* change(item, item.id, payload, ENTITIES.QUICK_ACTION, quickActions.updateLocal);
}

export function* updateImprovementIdeaSaga({
  payload,
}: ReturnType<typeof ideas.update>): SagaIterator<void> {
  const item = yield* read(improvementIdeaById, yield* read(activeImprovementIdeaId));
  if (!item) return;
  yield* change(item, item._id, payload.data, ENTITIES.IMPROVEMENT_IDEA, ideas.updateLocal);
}

interface Linked {
  challenge?: { _id?: Id } | Id | null;
}

function* change<Changes extends Linked & object>(
  item: Linked,
  id: Id,
  changes: Changes,
  entity: QueueEntity,
  updateLocal: (id: Id, changes: Changes) => AppAction,
): SagaIterator<void> {
  const jobId = yield* read(entityLocalId, id);
  const challenges = yield* read(challengesSelector);
  const link = linkOf(item, changes, (challenge) => challenge in challenges);
  const entry = yield* read(streamItemById, id);
  yield put(saveStreamItem({ ...entry, challengeId: link }));
  yield put(updateLocal(id, link ? { ...changes, challenge: link } : changes));
  yield put(
    createTask({ id: jobId, entity, op: OPERATIONS.UPDATE, data: { ...changes } as TaskData }),
  );
}

/** The challenge that the item's card shows: the new one if it is known here, else the one it has. */
function linkOf(item: Linked, changes: Linked, isKnown: (challenge: Id) => boolean): Id | null {
  if (changes.challenge === null) return null;
  const stored = idOf(item.challenge);
  if (changes.challenge === undefined) return stored && isKnown(stored) ? stored : null;
  const wanted = idOf(changes.challenge);
  return wanted && isKnown(wanted) ? wanted : null;
}

const idOf = (challenge: Linked['challenge']): Id | null =>
  (typeof challenge === 'object' ? challenge?._id : challenge) ?? null;
