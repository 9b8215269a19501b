import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { ask } from 'app/data/ask';
import type { Challenge } from 'app/data/challenges/types';
import { FETCH_SINGLE_REMOTE as FETCH_QUICK_ACTION } from 'app/data/quickActions/constants';
import type { QuickAction } from 'app/data/quickActions/types';
import { FETCH_SINGLE_REMOTE as FETCH_IDEA } from 'app/data/tesks/constants';
import type { ImprovementIdea } from 'app/data/tesks/types';
import { ENTITIES, SYNC_STATUS } from 'app/queue/constants';
import { statusOf } from 'app/queue/failures';
import { fetchItem, forgetItem } from 'app/queue/items';
import { entitySyncStatus, isUnchangedSince, presentId, queueSelector } from 'app/queue/selectors';
import type { QueueEntity } from 'app/queue/types';
import { read } from 'app/state/read';
import type { AppAction } from 'app/state/store';
import type { Id } from 'app/utils/types';

import { improvementIdeaKind, quickActionKind } from './teskKinds';

interface FetchAction {
  payload: { id: Id };
}

export function* fetchSingleQuickAction({ payload }: FetchAction): SagaIterator<void> {
  yield* refresh<QuickAction>({
    id: payload.id,
    requestId: FETCH_QUICK_ACTION,
    entity: ENTITIES.QUICK_ACTION,
    kind: quickActionKind,
    linked: (item, challenge) => (challenge ? { ...item, challenge } : item),
  });
}

export function* fetchSingleImprovementIdea({ payload }: FetchAction): SagaIterator<void> {
  yield* refresh<ImprovementIdea>({
    id: payload.id,
    requestId: FETCH_IDEA,
    entity: ENTITIES.IMPROVEMENT_IDEA,
    kind: improvementIdeaKind,
    // Only the list of links tells the challenge of an idea.
    linked: ({ challenge: _, ...item }, challenge) =>
      (challenge ? { ...item, challenge } : item) as ImprovementIdea,
  });
}

interface Refresh<Item> {
  id: Id;
  requestId: string;
  entity: QueueEntity;
  kind: { path: string; saveSingle(item: Item): AppAction };
  linked(item: Item, challenge: Challenge | null): Item;
}

function* refresh<Item>({
  id: given,
  requestId,
  entity,
  kind,
  linked,
}: Refresh<Item>): SagaIterator<void> {
  // Whoever asks may have opened the item before the back end had it.
  const id = yield* read(presentId, given);
  if ((yield* read(entitySyncStatus, id)) !== SYNC_STATUS.SYNCED) return;
  const asked = yield* read(queueSelector);
  try {
    const item = yield* fetchItem<Item>(entity, id);
    const challenge = yield* linkedChallenge(requestId, `{o}/${kind.path}/${id}/challenges`);
    // An edit made meanwhile is newer than this copy.
    if (yield* read(isUnchangedSince, asked, id))
      yield put(kind.saveSingle(linked(item, challenge)));
  } catch (error) {
    const isDeleted = statusOf(error) === 404 && (yield* read(isUnchangedSince, asked, id));
    if (isDeleted) yield* forgetItem(entity, id);
  }
}

function* linkedChallenge(requestId: string, path: string): SagaIterator<Challenge | null> {
  try {
    return (yield* ask<Challenge[]>(requestId, 'GET', path))[0] ?? null;
  } catch {
    return null; // the item itself is worth showing without it
  }
}
