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
import { isMissing } from 'app/state/network/failures';
import { momentOf } from 'app/state/network/moments';
import { isOffline } from 'app/state/network/selectors';
import { PURGE } from 'app/state/persistence/constants';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import { Reporter } from 'app/utils/reporter';
import type { Id } from 'app/utils/types';

import { createTask, makeNewAgain, settleSent } from './actions';
import { ENTITIES, OPERATIONS } from './constants';
import { isGone } from './items';
import {
  applyRoutineChange,
  byPresentId,
  wholeFinding,
  type FindingChange,
  type RoutineChange,
} from './routineChanges';
import {
  entityLocalId,
  isBeingSent,
  isUnchangedSince,
  jobError,
  presentId,
  queueSelector,
  tasksByJobId,
} from './selectors';
import { missingIn } from './sentChanges';
import type { SentChange } from './types';

const LOOK_AGAIN = 'app/queue/LOOK_AGAIN';

const TICK = 5_000;
/** After that long hardly a save is on its way any more that was made of an older copy. */
const CROSSING = 10_000;
/** Who goes on and on is not to wait for a pause. */
const LONGEST_WAIT = 3 * CROSSING;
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
  try {
    for (const [id, { changes }] of Object.entries(sent)) {
      if (!isLeaving && !isDue(changes)) continue;
      if (yield* read(isBeingSent, id)) continue; // it is looked at after that
      const { sessionToken, organizationId } = yield* read(callerSelector);
      if ((yield* read(isOffline)) || !sessionToken || !organizationId) return false;
      yield* lookAt(id);
    }
    return false;
  } catch (error) {
    Reporter.warn(`Error looking again at a round. Details: ${error}`);
    return true;
  }
}

// Somebody may have set the clock meanwhile.
const ageOf = ({ at }: SentChange) => Math.abs(Date.now() - at);

const isDue = (changes: SentChange[]) =>
  changes.length > 0 &&
  (changes.every((one) => ageOf(one) >= CROSSING) || ageOf(changes[0]!) >= LONGEST_WAIT);

function* lookAt(id: Id): SagaIterator<void> {
  const { changes } = (yield* read(queueSelector)).sent[id] ?? { changes: [] };
  const old = changes.filter((one) => ageOf(one) >= CROSSING);
  try {
    const answer = oneOf(routineEntity);
    const copy = yield* ask(LOOK_AGAIN, 'GET', `{o}/routines/${id}`, { answer });
    if (!(yield* read(isQuiet, copy, id)) && !(yield* read(jobError, id))) return;
    const isWhole = !(yield* putBack(copy));
    const { tries = 0 } = (yield* read(queueSelector)).sent[id] ?? {};
    yield put(settleSent(id, old, isWhole ? 0 : tries));
  } catch (error) {
    if (!isMissing(error)) throw error;
    yield put(settleSent(id, changes, 0));
  }
}

/** Whether a copy knows all that was done here. */
const isQuiet = (state: RootState, copy: object, id: Id) =>
  isUnchangedSince(state, momentOf(copy).state.queue, id);

/**
 * Compares a copy of a round, fresh from the back end, with what was sent of it from here, and queues once
 * more what it lacks. Tells whether that was anything.
 */
export function* putBack(copy: Routine): SagaIterator<boolean> {
  const { id } = copy;
  const then = momentOf(copy).state;
  const { changes = [], tries = 0 } = (yield* read(queueSelector)).sent[id] ?? {};
  // The copy may be older than the others.
  const known = changes.filter((one) => then.queue.sent[id]?.changes.includes(one));
  if (known.length === 0 || tries >= MOST_TRIES) return false;
  const recent = known.filter((one) => ageOf(one) < LATE);
  const missing = yield* read(missingIn, copy, recent);
  let hasLost = false;
  for (const finding of missing.findings) {
    if (yield* makeAgain(finding, id, then)) hasLost = true;
  }
  const change = { ...missing.change, ...(yield* read(surelyMissing, copy, known)) };
  if (Object.keys(change).length > 0 && (yield* read(isQuiet, copy, id))) {
    hasLost = true;
    const jobId = yield* read(entityLocalId, id);
    const task = { id: jobId, entity: ENTITIES.ROUTINE, op: OPERATIONS.UPDATE, data: change };
    yield put(createTask(task));
    const stored = yield* read(routineById, id);
    if (stored) yield put(saveSingle(yield* read(applyRoutineChange, stored, change)));
  }
  if (hasLost) yield put(settleSent(id, [], tries + 1));
  return hasLost;
}

/** What nobody takes away on purpose: that the round was completed, and answers with their whole sheet. */
function surelyMissing(state: RootState, copy: Routine, known: SentChange[]): RoutineChange {
  const { status, checklistResponse: answers } = missingIn(state, copy, known).change;
  const isOnOtherSheet = answers && answers.id !== idOf(copy.checklistResponse);
  return {
    ...(status !== undefined && { status }),
    ...(isOnOtherSheet && { checklistResponse: answers }),
  };
}

/** A finding that was raised here is new again, with all that was done to it since. */
function* makeAgain(finding: FindingChange, routine: Id, then: RootState): SagaIterator<boolean> {
  const localId = finding.id!;
  const remoteId = yield* read(presentId, localId);
  // It waits already, or came into being after the copy was asked for.
  if (isLocal(remoteId) || presentId(then, localId) !== remoteId) return false;
  if (!(yield* isGone(ENTITIES.FINDING, remoteId))) return false;
  if ((yield* read(presentId, localId)) !== remoteId) return false;
  if (yield* read(isRemovedHere, remoteId, routine)) return false;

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
