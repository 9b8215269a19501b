import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { challengesSelector } from 'app/data/challenges/selectors';
import { idOf } from 'app/data/framework';
import * as quickActions from 'app/data/quickActions/actions';
import { quickActionById } from 'app/data/quickActions/selectors';
import { saveSingle as saveStreamItem } from 'app/data/streamItems/actions';
import { streamItemById } from 'app/data/streamItems/selectors';
import * as ideas from 'app/data/tesks/actions';
import { improvementIdeaById } from 'app/data/tesks/selectors';
import { createTask } from 'app/queue/actions';
import { ENTITIES, OPERATIONS } from 'app/queue/constants';
import { mapPhotoLists, photoChange, presentPhotos, type PhotoOwner } from 'app/queue/photoLists';
import { entityLocalId, presentId } from 'app/queue/selectors';
import type { TaskData } from 'app/queue/types';
import { withIds } from 'app/queue/withIds';
import { activeImprovementIdeaId, activeQuickActionId } from 'app/state/appState/selectors';
import { read } from 'app/state/read';
import type { AppAction } from 'app/state/store';
import type { Id } from 'app/utils/types';

/** Changes the active quick action at once; the queue tells the back end. */
export function* updateQuickActionSaga({
  payload,
  meta,
}: ReturnType<typeof quickActions.updateSingle>): SagaIterator<void> {
  const id = yield* read(presentId, yield* read(activeQuickActionId));
  yield* change(payload, meta?.read, {
    id,
    item: yield* read(quickActionById, id),
    entity: ENTITIES.QUICK_ACTION,
    updateLocal: quickActions.updateLocal,
  });
}

export function* updateImprovementIdeaSaga({
  payload,
  meta,
}: ReturnType<typeof ideas.update>): SagaIterator<void> {
  const id = yield* read(presentId, yield* read(activeImprovementIdeaId));
  yield* change(payload.data, meta?.read, {
    id,
    item: yield* read(improvementIdeaById, id),
    entity: ENTITIES.IMPROVEMENT_IDEA,
    updateLocal: ideas.updateLocal,
  });
}

interface Linked {
  challenge?: { _id?: Id } | Id | null;
}

interface Target<Changes> {
  id: Id;
  item: Linked | undefined;
  entity: PhotoOwner;
  updateLocal(id: Id, changes: Changes): AppAction;
}

function* change<Changes extends Linked & object>(
  changes: Changes,
  copy: Changes | undefined,
  { id, item, entity, updateLocal }: Target<Changes>,
): SagaIterator<void> {
  if (!item) return;
  const jobId = yield* read(entityLocalId, id);
  const challenges = yield* read(challengesSelector);
  const link = linkOf(item, changes, (challenge) => challenge in challenges);
  const entry = yield* read(streamItemById, id);
  yield put(saveStreamItem({ ...entry, challengeId: link }));

  const shown = yield* read((state) =>
    mapPhotoLists(entity, changes as TaskData, (photos) => presentPhotos(state, photos)),
  );
  yield put(updateLocal(id, { ...shown, ...(link && { challenge: link }) } as Changes));

  const data = yield* read((state) =>
    mapPhotoLists(entity, withIds(changes as TaskData), (photos, phase, field) =>
      photoChange(state, ((copy as TaskData)?.[phase] as TaskData)?.[field], photos),
    ),
  );
  yield put(createTask({ id: jobId, entity, op: OPERATIONS.UPDATE, data }));
}

/** The challenge that the item's card shows: the new one if it is known here, else the one it has. */
function linkOf(item: Linked, changes: Linked, isKnown: (challenge: Id) => boolean): Id | null {
  if (changes.challenge === null) return null;
  const stored = idOf(item.challenge) ?? null;
  if (changes.challenge === undefined) return stored && isKnown(stored) ? stored : null;
  const wanted = idOf(changes.challenge);
  return wanted && isKnown(wanted) ? wanted : null;
}
