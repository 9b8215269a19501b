import type { SagaIterator } from 'redux-saga';
import { getContext, put } from 'redux-saga/effects';

import { oneOf } from 'app/data/answers';
import { ask } from 'app/data/ask';
import { deleteLocal as deleteChallenge } from 'app/data/challenges/actions';
import { FETCH_SINGLE_CHALLENGE_REMOTE } from 'app/data/challenges/constants';
import { entity as challenge } from 'app/data/challenges/entity';
import * as findings from 'app/data/findings/actions';
import { FETCH_SINGLE as FETCH_FINDING } from 'app/data/findings/constants';
import { deletedMessages } from 'app/data/findings/deletedMessages';
import { entity as finding } from 'app/data/findings/entity';
import { findingsByRoutineId } from 'app/data/findings/selectors';
import type { Finding } from 'app/data/findings/types';
import { isLocal, tableOf, type Entity, type Given } from 'app/data/framework';
import { DELETE_SINGLE, FETCH_SINGLE as FETCH_ROUTINE } from 'app/data/routines/constants';
import { entity as routine } from 'app/data/routines/entity';
import type { Routine } from 'app/data/routines/types';
import { deleteLocal as deleteStreamItem } from 'app/data/streamItems/actions';
import { entity as team } from 'app/data/teams/entity';
import { improvementIdeaKind, quickActionKind, type TeskKind } from 'app/data/teskKinds';
import { showAlert } from 'app/platform/alert';
import { insistently, sendDeletion } from 'app/state/network/insistently';
import { read } from 'app/state/read';
import { isNotFound } from 'app/state/network/failures';
import { momentOf } from 'app/state/network/moments';
import type { AppAction, RootState } from 'app/state/store';
import { IntlService } from 'app/utils/intlService';
import { messageScope, type MessageDescriptor } from 'app/utils/messages';
import type { Id } from 'app/utils/types';

import { dropItem } from './actions';
import { ENTITIES } from './constants';
import type { Run } from './run';
import { entityLocalId, presentId } from './selectors';
import type { QueueEntity } from './types';

const DELETE_ITEM = 'app/queue/DELETE_ITEM';
const FETCH_TO_SAVE = 'app/queue/FETCH_TO_SAVE';

const quickActionMessages = messageScope('tovima.sagas.fetchSingleQuickAction', {
  teskDeletedTitle: 'Tesk deleted',
  teskDeletedMessage:
    'It looks like this Quick Action has been deleted by someone in your Organization.',
});

const ideaMessages = messageScope('tovima.sagas.fetchSingleImprovementIdea', {
  teskDeletedTitle: 'Tesk deleted',
  teskDeletedMessage:
    'It looks like this Improvement Idea has been deleted by someone in your Organization.',
});

const challengeMessages = messageScope('tovima.sagas.fetchSingleChallenge', {
  challengeDeletedTitle: 'Challenge deleted',
  challengeDeletedMessage:
    'It looks like this Challenge has been deleted by someone in your Organization.',
});

const routineMessages = messageScope('tovima.queue', {
  routineDeletedTitle: 'Routine deleted',
  routineDeletedMessage:
    'It looks like this Routine has been deleted by someone in your Organization.',
  unsentFindings: 'These Findings could not be sent:\n\n{findings}',
});

interface Kind {
  path: string;
  of: Entity;
  /** The request id by which screens know that an item loads. */
  requestId: string;
  /** What the person is told when somebody else has deleted the item. */
  title: MessageDescriptor;
  text: MessageDescriptor;
  removals(id: Id): AppAction[];
}

/** The kinds of items whose deletion by somebody else the person is told of. */
type Told = QueueEntity | 'challenge';

const kinds: Record<Told, Kind> = {
  [ENTITIES.QUICK_ACTION]: ofTesk(quickActionKind, quickActionMessages),
  [ENTITIES.IMPROVEMENT_IDEA]: ofTesk(improvementIdeaKind, ideaMessages),
  [ENTITIES.ROUTINE]: {
    path: 'routines',
    of: routine,
    requestId: FETCH_ROUTINE,
    title: routineMessages.routineDeletedTitle,
    text: routineMessages.routineDeletedMessage,
    removals: (id) => [
      { type: DELETE_SINGLE, payload: { id } },
      findings.deleteMultipleByRoutineId(id),
    ],
  },
  [ENTITIES.FINDING]: {
    path: 'findings',
    of: finding,
    requestId: FETCH_FINDING,
    title: deletedMessages.findingDeletedTitle,
    text: deletedMessages.findingDeletedMessage,
    removals: (id) => [findings.deleteSingle(id)],
  },
  challenge: {
    path: 'challenges',
    of: challenge,
    requestId: FETCH_SINGLE_CHALLENGE_REMOTE,
    title: challengeMessages.challengeDeletedTitle,
    text: challengeMessages.challengeDeletedMessage,
    removals: (id) => [deleteChallenge(id)],
  },
};

function ofTesk(
  { path, entity, fetchRequestId, deleteLocal }: TeskKind,
  { teskDeletedTitle: title, teskDeletedMessage: text }: typeof quickActionMessages,
): Kind {
  const removals = (id: Id) => [deleteLocal(id), deleteStreamItem(id)];
  return { path, of: entity, requestId: fetchRequestId, title, text, removals };
}

/** All that can be fetched by its id. The person isn't told of deleted teams. */
const sources = { ...kinds, team: { path: 'teams', of: team } };

type Source = keyof typeof sources;

function* fetchCopy<Item extends object>(
  requestId: string,
  source: Source,
  id: Id,
): SagaIterator<Item> {
  const { path, of } = sources[source];
  const answer = oneOf(of as Entity<Item>);
  return yield* insistently(() => ask(requestId, 'GET', `{o}/${path}/${id}`, { answer }));
}

/** Fetches the back end's copy of an item to show it; meanwhile the screens show that it loads. */
export const fetchItem = <Item extends object>(source: Told, id: Id) =>
  fetchCopy<Item>(kinds[source].requestId, source, id);

/** A save made of an older copy takes away what colleagues have added since. */
const MOST_AGE = 8_000;
/** The last copy is used even if it is old: on a line that is always slow nothing would ever be saved. */
const MOST_COPIES = 3;

/**
 * Fetches the back end's copy of an item, to make a change of it. A copy that took long to come, perhaps
 * because the phone slept, is asked for anew.
 */
export function* fetchToSave<Item extends object>(source: Source, id: Id): SagaIterator<Item> {
  const fetch = () => fetchCopy<Item>(FETCH_TO_SAVE, source, id);
  let copy = yield* fetch();
  for (let count = 1; count < MOST_COPIES && isOld(copy); count += 1) copy = yield* fetch();
  return copy;
}

const isOld = (copy: object) => Date.now() - momentOf(copy).at > MOST_AGE;

/** Asks once more for an item that the back end seems to have no more. */
export function* isGone(source: Source, id: Id): SagaIterator<boolean> {
  try {
    yield* fetchCopy(FETCH_TO_SAVE, source, id);
    return false;
  } catch (error) {
    if (isNotFound(error)) return true;
    throw error;
  }
}

/** Deletes an item on the back end. */
export const deleteItem = (entity: QueueEntity, id: Id) =>
  sendDeletion(() => ask(DELETE_ITEM, 'DELETE', `{o}/${kinds[entity].path}/${id}`));

/** Takes an item off the device that somebody deleted on the back end, and says so. */
export function* forgetItem(entity: Told, id: Id): SagaIterator<void> {
  const { of, title, text } = kinds[entity];
  // Several waiting changes may find that the item is gone: the person is told once.
  const run: Run | undefined = yield getContext('run');
  if (!run?.gone.has(id)) {
    const { formatMessage } = IntlService.getIntl();
    const findings = yield* read(unsentFindings, id);
    const lost = findings && formatMessage(routineMessages.unsentFindings, { findings });
    // The queue may find out when she has long gone on to other things: the name tells her which item it was.
    const name = run && (yield* read(nameOf, of, id));
    showAlert(formatMessage(title), [formatMessage(text), name, lost].filter(Boolean).join('\n\n'));
  }
  run?.gone.add(id);
  yield* removeItem(entity, id);
}

/** What the person calls the item. */
function nameOf(state: RootState, { key }: Entity, id: Id): string | undefined {
  const { name, situation } = (tableOf(key)(state)[id] ?? {}) as Given<Routine & Finding>;
  return name ?? situation;
}

/** The texts of the findings of a routine that only this device has. */
const unsentFindings = (state: RootState, routine: Id): string =>
  findingsByRoutineId(state, routine)
    .filter(({ id }) => isLocal(presentId(state, id)))
    .map(({ situation }) => situation)
    .join('\n');

/** Takes an item off the device, together with the changes that wait for it. */
export function* removeItem(entity: Told, id: Id): SagaIterator<void> {
  yield put(dropItem(id));
  yield* hideItem(entity, id);
  yield* refreshFindings(id);
}

/** Whether a finding is solved, or open again, follows from the item that was made of it. */
export function* refreshFindings(item: Id): SagaIterator<void> {
  for (const { id, teskId } of Object.values(yield* read(tableOf('findings'))))
    if (teskId === item) yield put(findings.fetchSingle(id));
}

/** Takes an item out of the tables; its waiting changes stay. */
export function* hideItem(entity: Told, id: Id): SagaIterator<void> {
  // An item that was made here is also stored under its first id.
  for (const one of new Set([yield* read(entityLocalId, id), id])) {
    for (const removal of kinds[entity].removals(one)) yield put(removal);
  }
}
