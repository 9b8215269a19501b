/**
 * What becomes of changes to a finding that the routine holds no more. Either somebody has deleted the finding,
 * or a save made of an older copy has taken it away: then the phone of whoever raised it creates it once more.
 */
import type { SagaIterator } from 'redux-saga';
import { delay, put } from 'redux-saga/effects';

import { normalizedFindingById } from 'app/data/findings/selectors';
import type { Finding } from 'app/data/findings/types';
import { isLocal, type Stored } from 'app/data/framework';
import { normalizedRoutineById } from 'app/data/routines/selectors';
import type { Routine } from 'app/data/routines/types';
import { heardMoment } from 'app/state/network/serverClock';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import { setIdMapValue } from '../actions';
import { ENTITIES } from '../constants';
import { fetchToSave, forgetItem } from '../items';
import { putBack } from '../lookAgain';
import type { RoutineChange } from '../routineChanges';
import { presentId } from '../selectors';
import { isMadeAgain } from '../shownOnce';
import { passOnEdits } from './raisedFindings';
import type { RoutineSave } from './types';

/** So long a finding is new: if it disappears in this time, a crossing save has taken it away. */
const NEW = 60_000;
/** So long the phone of whoever raised the finding may need to put it back. */
const COMING_AGAIN = 8_000;
const MOST_LOOKS = 3;

/** Waits until findings that a crossing save took away are back, and gives the routine as it is after that. */
export function* awaitFindings({ there, change }: RoutineSave): SagaIterator<RoutineSave> {
  for (let looks = 0; looks < MOST_LOOKS; looks++) {
    const isAwaited = yield* read(mayComeAgain, there, change);
    if (isAwaited) yield delay(COMING_AGAIN);
    const hasAsked = yield* putBack(there);
    if (!hasAsked && !isAwaited) break;
    change = yield* passOnEdits(change, there);
    there = yield* fetchToSave<Routine>(ENTITIES.ROUTINE, there.id);
  }
  return { there, change };
}

/**
 * Whether she has changed a finding that disappeared soon after it was raised. A crossing save has taken it away,
 * nobody has deleted it: the phone of whoever raised it puts it back.
 */
const mayComeAgain = (
  state: RootState,
  there: Routine,
  { findings = {} }: RoutineChange,
): boolean =>
  Object.keys(findings).some((one) => {
    const id = presentId(state, one);
    const isThere = there.findings.some((finding) => finding.id === id);
    const before = shownFor(state, one);
    if (!findings[one] || isLocal(id) || isThere || !before) return false;
    const age = Date.parse(heardMoment() ?? '') - Date.parse(before.createdAt ?? '');
    return age < NEW && !madeAgain(state, before, there);
  });

/**
 * The change without the findings that somebody has deleted meanwhile, of which the person is told. Gives nothing
 * when nothing else was changed: sending the list of findings all the same could take away new ones.
 */
export function* withoutGone({
  there,
  change: { findings = {}, ...own },
}: RoutineSave): SagaIterator<RoutineChange | undefined> {
  const left: typeof findings = {};
  for (const [id, change] of Object.entries(findings)) {
    const present = yield* read(presentId, id);
    if (there.findings.some((one) => one.id === present)) left[id] = change;
    else if (isLocal(present)) {
      if (change?.id) left[id] = change;
    } else if (change) {
      const before = yield* read(shownFor, id);
      const again = before && (yield* read(madeAgain, before, there));
      if (again) {
        yield put(setIdMapValue(before.id, again.id));
        left[again.id] = change;
      } else yield* forgetItem(ENTITIES.FINDING, present);
    }
  }
  const isEmpty = [own, left].every((part) => Object.keys(part).length === 0);
  return isEmpty ? undefined : { ...own, findings: left };
}

/** The finding as it shows here, under its present id, or else under the earlier one. */
const shownFor = (state: RootState, id: Id) =>
  normalizedFindingById(state, presentId(state, id)) ?? normalizedFindingById(state, id);

/**
 * A colleague's finding that a crossing save took away has another id once their phone has put it back. Finds it
 * among those that weren't known here before.
 */
function madeAgain(state: RootState, before: Stored<Finding>, there: Routine): Finding | undefined {
  const others = normalizedRoutineById(state, there.id)?.findings ?? [];
  return there.findings.find((one) => !others.includes(one.id) && isMadeAgain(before, one));
}
