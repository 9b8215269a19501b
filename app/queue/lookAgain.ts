/**
 * Rounds go out whole, and so do the lists and notes of ideas and quick actions. A colleague who saves the same
 * item in the same moment sends an older copy, which undoes the change that was just sent from here. So this
 * phone looks at the item again some seconds after each such change, and sends once more what is missing. What
 * always holds:
 *
 * - No item counts as unsent because of this, and nothing waits but edits of a finding that was lost.
 * - A change counts as lost only where the value from before it is back. Any other value is a colleague's.
 * - A change that still stands after some seconds is not looked for again: whoever undoes it later does so on
 *   purpose. A look that comes much later can't tell whether there was a purpose, and puts little back; nor can
 *   a look after some time away from the app, if the change still stood as she left.
 * - Two phones never put back each other's changes for ever.
 */
import { eventChannel, type SagaIterator } from 'redux-saga';
import { call, delay, put, race, take } from 'redux-saga/effects';

import { idsNamed } from 'app/data/arrivals';
import { callerSelector } from 'app/data/callerSelector';
import * as findings from 'app/data/findings/actions';
import { normalizedFindingById } from 'app/data/findings/selectors';
import { idOf, isLocal, tableOf } from 'app/data/framework';
import { saveSingle } from 'app/data/routines/actions';
import { routineById } from 'app/data/routines/selectors';
import type { Routine } from 'app/data/routines/types';
import { onLifecycleChange } from 'app/platform/lifecycle';
import { setActiveFinding } from 'app/state/appState/actions';
import { activeFindingId } from 'app/state/appState/selectors';
import { isToldToSignIn } from 'app/state/network/expiredSession';
import { isRefusedForGood } from 'app/state/network/failures';
import { momentOf } from 'app/state/network/moments';
import { isOffline } from 'app/state/network/selectors';
import { PURGE } from 'app/state/persistence/constants';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import { Reporter } from 'app/utils/reporter';
import type { Id } from 'app/utils/types';

import { createTask, forgetSent, makeNewAgain, noteStood } from './actions';
import { ENTITIES, OPERATIONS, SYNC_STATUS } from './constants';
import { fetchToSave, isGone } from './items';
import {
  byPresentId,
  ITEM_FIELDS,
  wholeFinding,
  type FindingChange,
  type RoutineChange,
} from './routineChanges';
import { saveCurrent } from './saveCurrent';
import {
  entityLocalId,
  entitySyncStatus,
  isBeingSent,
  presentId,
  queueSelector,
  tasksByJobId,
} from './selectors';
import { findLost, type Copy, type Lost } from './sentChanges';
import type { SentChange, SentChanges } from './types';

const TICK = 5_000;
/** So long after a change hardly any save made of an older copy is still on its way. */
const CROSSING = 10_000;
const AFTER_FAILURE = 15_000;
/** By then colleagues have had the time to take something away on purpose. */
const LATE = 10 * 60_000;
/** Few saves cross a change that has stood there for so long. */
const STOOD = 2_000;
/** A change that is older has been looked at, unless she was away from the app. */
const AWAY = 20_000;
const MOST_TRIES = 5;

/**
 * Looks again at what was changed here. Lives as long as the app. When somebody puts the phone away, it looks
 * at once: they may not come back for hours.
 */
export function* lookAgain(): SagaIterator<void> {
  const leaving = eventChannel<true>((tell) =>
    onLifecycleChange((state) => state !== 'active' && tell(true)),
  );
  for (let pause = TICK; ;) {
    const { isLeaving = false } = yield race({ isLeaving: take(leaving), pause: delay(pause) });
    // A sign-out ends the look: nothing is put back in the name of the next person on this phone.
    const { hasFailed } = yield race({ hasFailed: call(lookAtAll, isLeaving), over: take(PURGE) });
    pause = hasFailed ? AFTER_FAILURE : TICK;
  }
}

function* lookAtAll(isLeaving: boolean): SagaIterator<boolean> {
  const { sent } = yield* read(queueSelector);
  let hasFailed = false;
  for (const [id, { entity, changes }] of Object.entries(sent)) {
    if (!isLeaving && !isDue(changes)) continue;
    if (yield* read(isBeingSent, id)) continue; // the next look comes after that
    const { sessionToken, organizationId } = yield* read(callerSelector);
    const canAsk = sessionToken && organizationId && !isToldToSignIn();
    if (!canAsk || (yield* read(isOffline))) break;
    try {
      yield* lookAt(entity, id, isLeaving);
    } catch (error) {
      Reporter.warn(`Error looking again at an item. Details: ${error}`);
      hasFailed = true; // the other items don't wait for this one
    }
  }
  return hasFailed;
}

// Somebody may have set the clock meanwhile.
const ageOf = ({ at }: SentChange, then = Date.now()) => Math.abs(then - at);

/** While she goes on changing the item there is no need to look: each save compares as well. */
const isDue = (changes: SentChange[]) => changes.every((one) => ageOf(one) >= CROSSING);

function* lookAt(entity: SentChanges['entity'], id: Id, isLeaving: boolean): SagaIterator<void> {
  try {
    const copy = yield* fetchToSave<Copy>(entity, id);
    yield* putBack(copy);
    if (isLeaving) yield put(noteStood(id, yield* read(standingIn, copy, STOOD)));
    // Whoever still has the round open sees what colleagues did in the same minute.
    if (yield* read(routineById, id)) yield* saveCurrent(copy, saveSingle(copy as Routine));
  } catch (error) {
    if (!isRefusedForGood(error)) throw error;
    yield put(forgetSent(id, (yield* read(queueSelector)).sent[id]?.changes ?? [], 0));
  }
}

/**
 * Compares a copy of an item, fresh from the back end, with what was sent of it from here, and sees to it
 * that what is lost goes out again. Tells whether the back end had to be asked: then the copy may be out of
 * date.
 */
export function* putBack(copy: Copy): SagaIterator<boolean> {
  const id = idOf(copy);
  const { entity, tries } = yield* read(sentOf, copy);
  const lost = yield* read(lostIn, copy);
  const done = yield* read(doneWith, copy);
  // Any task of the item takes the lost changes along, also one without data of its own.
  const isMoving = (yield* read(entitySyncStatus, id)) !== SYNC_STATUS.SYNCED;
  const isTried = !isEmpty(lost.change) && !isMoving;
  if (isTried) {
    const jobId = yield* read(entityLocalId, id);
    yield put(createTask({ id: jobId, entity, op: OPERATIONS.UPDATE, data: {} }));
  }
  const count = isNothing(lost) ? 0 : tries + (isTried ? 1 : 0);
  if (done.length > 0 || count !== tries) yield put(forgetSent(id, done, count));

  const then = momentOf(copy).state;
  let hasAsked = false;
  for (const one of lost.findings) if (yield* makeAgain(one, id, then)) hasAsked = true;
  return hasAsked;
}

const NOTHING: SentChanges = { entity: ENTITIES.ROUTINE, changes: [], tries: 0 };

const sentOf = (state: RootState, copy: Copy): SentChanges =>
  queueSelector(state).sent[idOf(copy)] ?? NOTHING;

/**
 * What a copy of an item lacks, although it was sent from here before the copy was asked for. `next` is the
 * change that is about to be sent: it may undo earlier changes on purpose, and may have arrived already.
 */
export function lostIn(state: RootState, copy: Copy, next?: RoutineChange): Lost {
  const sent = sentBefore(state, copy);
  const lost = lostByAccident(state, copy, sent);
  if (isGivenUp(state, copy)) return { ...lost, change: {} };
  if (!next || isEmpty(lost.change)) return lost;
  return lostByAccident(state, copy, [...sent, { change: next, before: {}, at: Date.now() }]);
}

/** Two phones could go on putting back their own value of the same field for ever. */
const isGivenUp = (state: RootState, copy: Copy) => sentOf(state, copy).tries >= MOST_TRIES;

/** What was sent before the copy was asked for. */
function sentBefore(state: RootState, copy: Copy): SentChange[] {
  const then = sentOf(momentOf(copy).state, copy).changes;
  return sentOf(state, copy).changes.filter((one) => then.includes(one));
}

/** Changes that were sent long ago don't count as lost: colleagues may have undone them on purpose. */
function lostByAccident(state: RootState, copy: Copy, sent: SentChange[]): Lost {
  const fields = ITEM_FIELDS[sentOf(state, copy).entity];
  const recent = sent.filter((one) => ageOf(one) < (one.hasStood ? AWAY : LATE));
  const lost = findLost(state, copy, recent, fields);
  if (recent.length === sent.length) return lost;
  // Nobody reopens a completed round on purpose, nor puts another sheet of answers in the place of hers.
  const { status, checklistResponse: answers } = findLost(state, copy, sent, fields).change;
  const isOnOtherSheet = answers && answers.id !== idOf((copy as Routine).checklistResponse);
  return {
    ...lost,
    change: {
      ...lost.change,
      ...(status !== undefined && { status }),
      ...(isOnOtherSheet && { checklistResponse: answers }),
    },
  };
}

/** The changes that needn't be looked for any more. */
const doneWith = (state: RootState, copy: Copy): SentChange[] =>
  isGivenUp(state, copy) ? sentBefore(state, copy) : standingIn(state, copy, CROSSING);

/**
 * The changes that still stood `time` milliseconds after they were sent. Never a later change without the
 * earlier ones, which it may have undone.
 */
function standingIn(state: RootState, copy: Copy, time: number): SentChange[] {
  const sent = sentBefore(state, copy);
  // As long as something is lost, all changes are needed: they tell what stood there before.
  if (!isNothing(lostByAccident(state, copy, sent))) return [];
  // However late the copy comes, it shows the item as it was when it was asked for.
  const asked = momentOf(copy).at;
  const old = sent.filter((one) => ageOf(one, asked) >= time);
  while (old.length > 0 && !isNothing(lostByAccident(state, copy, old))) old.pop();
  return old;
}

const isNothing = ({ findings, change }: Lost) => findings.length === 0 && isEmpty(change);

const isEmpty = (change: object) => Object.keys(change).length === 0;

/**
 * Has a lost finding, which was raised here, created once more, with all that was done to it since. Asks the
 * back end first whether the finding is really gone; gives whether that was necessary.
 */
function* makeAgain(finding: FindingChange, routine: Id, then: RootState): SagaIterator<boolean> {
  const localId = finding.id!;
  const remoteId = yield* read(presentId, localId);
  // The finding waits to be created already, or was created after the copy was asked for.
  if (isLocal(remoteId) || presentId(then, localId) !== remoteId) return false;
  if (yield* read(isRemovedHere, remoteId, routine)) return false;
  if (!(yield* isGone(ENTITIES.FINDING, remoteId))) return true;
  if ((yield* read(presentId, localId)) !== remoteId) return true;
  if (yield* read(isRemovedHere, remoteId, routine)) return true;

  const known = idsNamed(finding.situation, yield* read(tableOf('findings')));
  const data = { ...finding, routine };
  yield put(makeNewAgain(localId, remoteId));
  yield put(
    createTask({ id: localId, entity: ENTITIES.FINDING, op: OPERATIONS.CREATE, data, known }),
  );
  yield* showAgain(data, remoteId);
  return true;
}

/** Whether she has removed the finding herself, even if that wasn't sent yet. */
function isRemovedHere(state: RootState, id: Id, routine: Id): boolean {
  const { changes = [] } = queueSelector(state).sent[routine] ?? {};
  return [
    ...changes.map((one) => one.change),
    ...tasksByJobId(state, routine).map((one) => one.data),
  ]
    .map((change: RoutineChange) => byPresentId(state, change.findings))
    .some((findings) => findings[id] === null);
}

/** Puts the finding back on the screens under its first id. Whoever has it open keeps it open. */
function* showAgain(finding: FindingChange, remoteId: Id): SagaIterator<void> {
  const [id, routineId] = [finding.id!, finding.routine as Id];
  const stored = yield* read(normalizedFindingById, remoteId);
  const shown = { ...(yield* read(wholeFinding, finding)), ...stored, id };
  const routine = yield* read(routineById, routineId);
  if (routine) {
    const others = routine.findings.filter((one) => ![id, remoteId].includes(idOf(one)));
    yield put(saveSingle({ ...routine, findings: [...others, shown] }));
  } else yield put(findings.saveSingle(shown));
  if ((yield* read(activeFindingId)) === remoteId) yield put(setActiveFinding(id));
  yield put(findings.deleteSingle(remoteId));
}
