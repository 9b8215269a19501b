/**
 * Rounds go out whole: a colleague who saves one in the same moment sends it as it was just before, and
 * takes away what has come in between. So whoever has changed a round looks again some seconds later, and
 * what is missing goes out once more, like any other change. What always holds:
 *
 * - Nobody waits for it: no item counts as unsent, and no job is held up.
 * - Only what stood there before is taken for a loss. Another, newer value is a colleague's.
 * - What was seen standing there once saves can no longer have crossed it is not looked for any more: who
 *   takes it away after that means it. So may somebody who did before a look that comes late.
 * - Two phones never put back each other's changes for ever.
 */
import { eventChannel, type SagaIterator } from 'redux-saga';
import { call, delay, put, race, take } from 'redux-saga/effects';

import { oneOf } from 'app/data/answers';
import { idsNamed } from 'app/data/arrivals';
import { ask } from 'app/data/ask';
import { callerSelector } from 'app/data/callerSelector';
import * as findings from 'app/data/findings/actions';
import { normalizedFindingById } from 'app/data/findings/selectors';
import { idOf, isLocal, tableOf } from 'app/data/framework';
import { saveSingle } from 'app/data/routines/actions';
import { entity as routineEntity } from 'app/data/routines/entity';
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

import { createTask, makeNewAgain, settleSent } from './actions';
import { ENTITIES, OPERATIONS, SYNC_STATUS } from './constants';
import { isGone } from './items';
import {
  byPresentId,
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
import { missingIn, type Missing } from './sentChanges';
import type { SentChange } from './types';

const LOOK_AGAIN = 'app/queue/LOOK_AGAIN';

const TICK = 5_000;
/** After that long hardly a save is on its way any more that was made of an older copy. */
const CROSSING = 10_000;
const AFTER_FAILURE = 15_000;
/** By then colleagues have had the time to take something away on purpose. */
const LATE = 3 * 60_000;
const MOST_TRIES = 5;

/**
 * Looks again at the rounds that were changed here. Lives as long as the app. Whoever puts the phone away
 * may not come back for hours: then it looks at once.
 */
export function* lookAgainAtRounds(): SagaIterator<void> {
  const leaving = eventChannel<true>((tell) =>
    onLifecycleChange((state) => state !== 'active' && tell(true)),
  );
  for (let pause = TICK; ;) {
    const { isLeaving = false } = yield race({ isLeaving: take(leaving), pause: delay(pause) });
    // Nobody else on this phone puts back what its owner has lost.
    const { hasFailed } = yield race({ hasFailed: call(lookAtAll, isLeaving), over: take(PURGE) });
    pause = hasFailed ? AFTER_FAILURE : TICK;
  }
}

function* lookAtAll(isLeaving: boolean): SagaIterator<boolean> {
  const { sent } = yield* read(queueSelector);
  let hasFailed = false;
  for (const [id, { changes }] of Object.entries(sent)) {
    if (!isLeaving && !isDue(changes)) continue;
    if (yield* read(isBeingSent, id)) continue; // it is looked at after that
    const { sessionToken, organizationId } = yield* read(callerSelector);
    const canAsk = sessionToken && organizationId && !isToldToSignIn();
    if (!canAsk || (yield* read(isOffline))) break;
    try {
      yield* lookAt(id);
    } catch (error) {
      Reporter.warn(`Error looking again at a round. Details: ${error}`);
      hasFailed = true; // the others don't wait for it
    }
  }
  return hasFailed;
}

// Somebody may have set the clock meanwhile.
const ageOf = ({ at }: SentChange, then = Date.now()) => Math.abs(then - at);

/** Whoever goes on has no need of it: each save compares as well. */
const isDue = (changes: SentChange[]) => changes.every((one) => ageOf(one) >= CROSSING);

function* lookAt(id: Id): SagaIterator<void> {
  try {
    const answer = oneOf(routineEntity);
    const copy = yield* ask(LOOK_AGAIN, 'GET', `{o}/routines/${id}`, { answer });
    yield* putBack(copy);
    // Whoever still has the round open sees what colleagues did in the same minute.
    if (yield* read(routineById, id)) yield* saveCurrent(copy, saveSingle(copy));
  } catch (error) {
    if (!isRefusedForGood(error)) throw error;
    yield put(settleSent(id, (yield* read(queueSelector)).sent[id]?.changes ?? [], 0));
  }
}

/**
 * Compares a copy of a round, fresh from the back end, with what was sent of it from here, and sees to it
 * that what it lacks goes out again. Tells whether that took its time: then there may be a newer copy.
 */
export function* putBack(copy: Routine): SagaIterator<boolean> {
  const { id } = copy;
  const { tries = 0 } = (yield* read(queueSelector)).sent[id] ?? {};
  const missing = yield* read(missingFrom, copy);
  const settled = yield* read(settledBy, copy);
  // Whatever is sent of the round takes the rest along.
  const isMoving = (yield* read(entitySyncStatus, id)) !== SYNC_STATUS.SYNCED;
  const isTried = !isEmpty(missing.change) && !isMoving;
  if (isTried) {
    const jobId = yield* read(entityLocalId, id);
    yield put(createTask({ id: jobId, entity: ENTITIES.ROUTINE, op: OPERATIONS.UPDATE, data: {} }));
  }
  const count = isNothing(missing) ? 0 : tries + (isTried ? 1 : 0);
  if (settled.length > 0 || count !== tries) yield put(settleSent(id, settled, count));

  const then = momentOf(copy).state;
  let hasAsked = false;
  for (const one of missing.findings) if (yield* makeAgain(one, id, then)) hasAsked = true;
  return hasAsked;
}

/**
 * What a copy of a round lacks that was sent from here before somebody asked for it. What is about to go out
 * may have undone some of that since, and may have arrived already.
 */
export function missingFrom(state: RootState, copy: Routine, next?: RoutineChange): Missing {
  const known = knownBy(state, copy);
  const missing = missingOf(state, copy, known);
  if (isGivenUp(state, copy)) return { ...missing, change: {} };
  if (!next || isEmpty(missing.change)) return missing;
  return missingOf(state, copy, [...known, { change: next, before: {}, at: Date.now() }]);
}

/** Two phones that go on setting the same back and forth would never agree. */
const isGivenUp = (state: RootState, { id }: Routine) =>
  (queueSelector(state).sent[id]?.tries ?? 0) >= MOST_TRIES;

/** What was sent before the copy was asked for. */
function knownBy(state: RootState, copy: Routine): SentChange[] {
  const then = momentOf(copy).state.queue.sent[copy.id]?.changes ?? [];
  return (queueSelector(state).sent[copy.id]?.changes ?? []).filter((one) => then.includes(one));
}

function missingOf(state: RootState, copy: Routine, sent: SentChange[]): Missing {
  const recent = sent.filter((one) => ageOf(one) < LATE);
  const missing = missingIn(state, copy, recent);
  if (recent.length === sent.length) return missing;
  // Nobody takes back on purpose that a round was completed, nor answers with their whole sheet.
  const { status, checklistResponse: answers } = missingIn(state, copy, sent).change;
  const isOnOtherSheet = answers && answers.id !== idOf(copy.checklistResponse);
  return {
    ...missing,
    change: {
      ...missing.change,
      ...(status !== undefined && { status }),
      ...(isOnOtherSheet && { checklistResponse: answers }),
    },
  };
}

/**
 * What stood there after all that time, and what is given up. Never a later change before an earlier one:
 * it may have undone that.
 */
function settledBy(state: RootState, copy: Routine): SentChange[] {
  const known = knownBy(state, copy);
  if (isGivenUp(state, copy)) return known;
  // What has come since the copy was asked for is not in it, however late it is.
  const asked = momentOf(copy).at;
  const old = known.filter((one) => ageOf(one, asked) >= CROSSING);
  while (old.length > 0 && !isNothing(missingOf(state, copy, old))) old.pop();
  return old;
}

const isNothing = ({ findings, change }: Missing) => findings.length === 0 && isEmpty(change);

const isEmpty = (change: object) => Object.keys(change).length === 0;

/**
 * A finding that was raised here is new again, with all that was done to it since, if the back end really
 * has it no more. Tells whether that was asked.
 */
function* makeAgain(finding: FindingChange, routine: Id, then: RootState): SagaIterator<boolean> {
  const localId = finding.id!;
  const remoteId = yield* read(presentId, localId);
  // It waits already, or came into being after the copy was asked for.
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

/** Whether she has taken the finding away herself, however far that has come. */
function isRemovedHere(state: RootState, id: Id, routine: Id): boolean {
  const { changes = [] } = queueSelector(state).sent[routine] ?? {};
  return [
    ...changes.map((one) => one.change),
    ...tasksByJobId(state, routine).map((one) => one.data),
  ]
    .map((change: RoutineChange) => byPresentId(state, change.findings))
    .some((findings) => findings[id] === null);
}

/** Whoever has it open keeps it open. */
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
