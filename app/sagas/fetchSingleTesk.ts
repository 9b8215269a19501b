import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { ask } from 'app/data/ask';
import type { Challenge } from 'app/data/challenges/types';
import { idOf, idsOf, type Stored } from 'app/data/framework';
import type { QuickAction } from 'app/data/quickActions/types';
import { deleteLocal, saveSingle as saveStreamItem } from 'app/data/streamItems/actions';
import { normalizedStreamItems } from 'app/data/streamItems/selectors';
import type { StreamItem } from 'app/data/streamItems/types';
import {
  improvementIdeaKind,
  quickActionKind,
  toldToFeed,
  type TeskKind,
} from 'app/data/teskKinds';
import type { ImprovementIdea } from 'app/data/tesks/types';
import { SYNC_STATUS } from 'app/queue/constants';
import { fetchItem, forgetItem } from 'app/queue/items';
import { saveCurrent } from 'app/queue/saveCurrent';
import { entitySyncStatus, isUnchangedSince, presentId, queueSelector } from 'app/queue/selectors';
import { aList } from 'app/state/network/answers';
import { isNotFound } from 'app/state/network/failures';
import type { FetchOutcome, ListAnswer } from 'app/state/network/types';
import { read } from 'app/state/read';
import type { Id } from 'app/utils/types';

import { followUp } from './followUp';

interface FetchAction {
  payload: { id: Id };
  meta?: { onEnd?: (outcome: FetchOutcome) => void };
}

type Linked<Item> = (item: Item, challenge: Challenge | Id | null) => Item;

/** Takes an item off the device that somebody else has deleted, and may tell the person. */
type Forget = typeof forgetItem;

export function* fetchSingleQuickAction({ payload, meta }: FetchAction): SagaIterator<void> {
  const outcome = yield* refreshQuickAction(payload.id);
  meta?.onEnd?.(outcome);
}

export function* fetchSingleImprovementIdea({ payload, meta }: FetchAction): SagaIterator<void> {
  const outcome = yield* refreshIdea(payload.id);
  meta?.onEnd?.(outcome);
}

const refreshQuickAction = (id: Id, forget?: Forget) =>
  refresh<QuickAction>(
    quickActionKind,
    id,
    (item, challenge) => (challenge ? { ...item, challenge } : item),
    forget,
  );

// Only the list of links tells the challenge of an idea.
const refreshIdea = (id: Id, forget?: Forget) =>
  refresh<ImprovementIdea>(
    improvementIdeaKind,
    id,
    ({ challenge: _, ...item }, challenge) =>
      (challenge ? { ...item, challenge } : item) as ImprovementIdea,
    forget,
  );

/** Finds out what became of entries that a page of the feed should hold and doesn't. */
export const followUpEntries = (
  page: ListAnswer<StreamItem>,
  wouldHold: (entry: Stored<StreamItem>) => boolean,
) =>
  followUp(page, idsOf(page.results), 'streamItems', {
    wouldHold,
    refresh: ({ type, id }) =>
      (type === 'quickAction' ? refreshQuickAction : refreshIdea)(id, leaveLists),
  });

/** Takes the item out of the lists without a word: a person who has it open is told there. */
function* leaveLists(_: unknown, id: Id): SagaIterator<void> {
  yield put(deleteLocal(id));
}

function* refresh<Item extends QuickAction | ImprovementIdea>(
  kind: TeskKind,
  id: Id,
  linked: Linked<Item>,
  forget: Forget = forgetItem,
): SagaIterator<FetchOutcome> {
  // The view may have been opened under the id that the item had before the back end knew it.
  const active = yield* read(kind.activeId);
  if (active !== id && (yield* read(presentId, active)) === id) yield put(kind.setActive(id));

  if ((yield* read(entitySyncStatus, id)) !== SYNC_STATUS.SYNCED) return 'failed';
  const queue = yield* read(queueSelector);
  const wasThere = (yield* read(kind.byId, id)) !== undefined;
  try {
    const item = yield* fetchItem<Item>(kind.type, id);
    const challenge = yield* linkedChallenge(kind, id);
    if (wasThere && !(yield* read(kind.byId, id))) return 'notFound'; // deleted here meanwhile
    const { [id]: entry } = yield* read(normalizedStreamItems);
    const before = idOf((yield* read(kind.byId, id))?.challenge) ?? entry?.challengeId ?? null;
    const copy = linked(item, challenge === undefined ? before : challenge);
    yield* saveCurrent(item, kind.saveSingle(copy));
    yield* bringEntryUpToDate(kind, id, item);
    return 'found';
  } catch (error) {
    const isDeleted = isNotFound(error) && (yield* read(isUnchangedSince, queue, id));
    if (!isDeleted) return 'failed';
    // Two screens may have asked for the item: the person is told once.
    const isForgotten = wasThere && (yield* read(kind.byId, id)) === undefined;
    if (!isForgotten) yield* forget(kind.type, id);
    return 'notFound';
  }
}

/** Lists choose items by their entries in the feed, which an answer with the item alone doesn't change. */
function* bringEntryUpToDate(kind: TeskKind, id: Id, answer: object): SagaIterator<void> {
  const { [id]: entry } = yield* read(normalizedStreamItems);
  const item = yield* read(kind.byId, id);
  if (!entry || !item) return;
  const { implementation, financial, highlight } = kind.judgementsOf(item);
  const present = {
    ...entry,
    ...toldToFeed(kind, item),
    hasImplementationValidation: implementation,
    hasFinancialValidation: financial,
    isHighlighted: highlight,
    challengeId: idOf(item.challenge) ?? null,
  };
  yield* saveCurrent(answer, saveStreamItem(present));
}

/** Undefined when the challenge can't be fetched now: then the item keeps the one that it had. */
function* linkedChallenge(kind: TeskKind, id: Id): SagaIterator<Challenge | null | undefined> {
  const path = `{o}/${kind.path}/${id}/challenges`;
  try {
    const answer = aList<Challenge>(); // the stored challenge keeps fields that this answer lacks
    return (yield* ask(kind.fetchRequestId, 'GET', path, { answer }))[0] ?? null;
  } catch {
    return undefined; // the item itself is worth showing without it
  }
}
