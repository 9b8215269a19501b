/*
 * Applies an edit of a quick action or an improvement idea to the stored item and its feed card,
 * then queues the update for the back end. Both sagas end in `change`, which derives two forms of
 * the same edit: `data` for the queue, with shared lists expressed as changes, and `shown` for the
 * local state. The order matters: `shown` is computed from `data`, and the card from the item as
 * it reads after the local update.
 */
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { challengesSelector } from 'app/data/challenges/selectors';
import { idOf, type Given } from 'app/data/framework';
import type * as quickActions from 'app/data/quickActions/actions';
import type { QuickAction } from 'app/data/quickActions/types';
import { saveSingle as saveStreamItem } from 'app/data/streamItems/actions';
import { streamItemById } from 'app/data/streamItems/selectors';
import {
  improvementIdeaKind,
  quickActionKind,
  shownInFeed,
  type TeskKind,
} from 'app/data/teskKinds';
import type * as ideas from 'app/data/tesks/actions';
import type { ImprovementIdea } from 'app/data/tesks/types';
import { createTask } from 'app/queue/actions';
import { OPERATIONS } from 'app/queue/constants';
import { mapShared, presentNames, sharedAfter, sharedChange } from 'app/queue/sharedLists';
import { entityLocalId, presentId } from 'app/queue/selectors';
import { withIds } from 'app/queue/withIds';
import { read } from 'app/state/read';
import { valueAt } from 'app/utils/paths';
import type { Id } from 'app/utils/types';

/** Changes the quick action on the screen at once; the queue tells the back end. */
export function* updateQuickActionSaga({
  payload,
  meta,
}: ReturnType<typeof quickActions.updateSingle>): SagaIterator<void> {
  yield* change(quickActionKind, payload, meta.seen);
}

export function* updateImprovementIdeaSaga({
  payload,
  meta,
}: ReturnType<typeof ideas.update>): SagaIterator<void> {
  yield* change(improvementIdeaKind, payload.data, meta.seen);
}

type Changes = Given<QuickAction> | Given<ImprovementIdea>;

function* change(kind: TeskKind, changes: Changes, copy?: Changes): SagaIterator<void> {
  // A screen may save late, when another item is open already: the screen's copy tells which item it means.
  const id = yield* read(presentId, idOf(copy) ?? (yield* read(kind.activeId)));
  const item = yield* read(kind.byId, id);
  // Without a stored item nothing is shown and no job is queued.
  if (!item) return;
  const challenges = yield* read(challengesSelector);
  const link = linkOf(item, changes, (challenge) => challenge in challenges);
  // Shared lists are compared with what the screen showed, or with the stored item if no copy came
  // along.
  const data = yield* read((state) =>
    mapShared(kind.type, withIds(changes), (left, path) =>
      sharedChange(state, valueAt(copy ?? item, path), left),
    ),
  );
  const shown = yield* read((state) =>
    mapShared(kind.type, changes, (left, path) =>
      typeof left === 'string'
        ? sharedAfter(state, kind.type, item, data, path)
        : presentNames(state, left),
    ),
  );
  // A null `link` spreads nothing, so `shown` keeps what the edit itself says about the challenge.
  yield put(kind.updateLocal(id, { ...shown, ...(link && { challenge: link }) }));
  const entry = yield* read(streamItemById, id);
  // Read again after the put, since `item` still holds the values from before the edit.
  const changed = (yield* read(kind.byId, id))!;
  // `challengeId` comes last, so that a null link also clears the one in the old entry.
  yield put(saveStreamItem({ ...entry, ...shownInFeed(kind, changed), challengeId: link }));

  const jobId = yield* read(entityLocalId, id);
  yield put(createTask({ id: jobId, entity: kind.type, op: OPERATIONS.UPDATE, data }));
}

interface Linked {
  challenge?: { _id?: Id } | Id | null;
}

/** The challenge that the item's card shows: the new one if it is stored here, else the earlier one. */
function linkOf(item: Linked, changes: Linked, isKnown: (challenge: Id) => boolean): Id | null {
  // Null takes the link away, whereas undefined means that the edit doesn't touch it.
  if (changes.challenge === null) return null;
  const stored = idOf(item.challenge) ?? null;
  // An untouched link shows only while its challenge is stored: without the record the card gets
  // null.
  if (changes.challenge === undefined) return stored && isKnown(stored) ? stored : null;
  const wanted = idOf(changes.challenge);
  return wanted && isKnown(wanted) ? wanted : null;
}
