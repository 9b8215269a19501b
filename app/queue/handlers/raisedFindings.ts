import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { deleteMultiple } from 'app/data/findings/actions';
import type { Finding } from 'app/data/findings/types';
import { idsOf, isLocal, type Given } from 'app/data/framework';
import { saveSingle, setSingle } from 'app/data/routines/actions';
import { normalizedRoutineById } from 'app/data/routines/selectors';
import type { Routine } from 'app/data/routines/types';
import { setActiveFinding } from 'app/state/appState/actions';
import { activeFindingId, currentAccountId } from 'app/state/appState/selectors';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import { changeCreation, dropJob, setIdMapValue } from '../actions';
import { waitingRoutineChange } from '../findRoutineChange';
import { applyRoutineChange, type RoutineChange } from '../routineChanges';
import { isMadeHere, presentId, tasksByJobId } from '../selectors';

type Findings = NonNullable<RoutineChange['findings']>;

/**
 * A finding whose own creation still waits can't be changed on the back end: what the person did to
 * it goes into what will be sent. Gives the changes of all others.
 */
export function* passOnEdits(findings: Findings, held: Finding[]): SagaIterator<Findings> {
  const others: Findings = {};
  for (const [id, change] of Object.entries(findings)) {
    const [creation] = yield* read(tasksByJobId, id);
    if (creation && change) {
      yield put(changeCreation(id, { edits: change }));
      continue;
    }
    others[id] = change;
    if (!creation) continue;
    // She removed it. An earlier try may have brought it to the back end all the same.
    yield* noteSentFindings([[id, creation.data.situation]], held);
    yield put(dropJob(id));
  }
  return others;
}

/** A finding raised here, and a text with which it may have been sent. */
type Raised = [id: Id, situation: unknown];

/**
 * The copy that the back end holds of a finding raised here: the same text by the same person, not yet
 * known as the copy of another one.
 */
export const sentFinding = (state: RootState, situation: unknown, held: Finding[]) =>
  held.find(
    (one) =>
      one.situation === situation &&
      one.createdBy === currentAccountId(state) &&
      !isMadeHere(state, one.id),
  );

/** Notes which findings raised here the back end has, one for one. */
export function* noteSentFindings(raised: Raised[], held: Finding[]): SagaIterator<void> {
  for (const [id, situation] of raised) {
    if (!isLocal(yield* read(presentId, id))) continue;
    const sent = yield* read(sentFinding, situation, held);
    if (sent) yield put(setIdMapValue(id, sent.id));
  }
}

/** The findings raised in a routine that travel with its changes, with each text they have had. */
export const raisedIn = (state: RootState, routineId: Id): Raised[] =>
  tasksByJobId(state, routineId)
    .flatMap((task) => Object.entries((task.data as RoutineChange).findings ?? {}))
    .flatMap(([id, change]): Raised[] => (change?.situation ? [[id, change.situation]] : []))
    .filter(([id]) => isLocal(id) && tasksByJobId(state, id).length === 0)
    .reverse();

/** Takes the back end's copy of a routine in, with all that still waits here to be sent for it. */
export function* storeRoutine(copy: Given<Routine>): SagaIterator<void> {
  const id = copy.id!;
  const change = yield* read(waitingRoutineChange, id);
  const routine = yield* read(applyRoutineChange, copy, change);
  const unsent = yield* read((state) =>
    (normalizedRoutineById(state, id)?.findings ?? []).filter(
      (one) => isLocal(presentId(state, one)) && tasksByJobId(state, one).length > 0,
    ),
  );
  const findings = new Set([...idsOf(routine.findings), ...unsent]);
  yield put(saveSingle(routine));
  yield put(setSingle({ ...routine, id, findings: [...findings] }));
}

/** From now on the back end's copies stand for these findings, which were raised here. */
export function* replaceFindings(ids: Id[]): SagaIterator<void> {
  const active = yield* read(activeFindingId);
  if (ids.includes(active)) yield put(setActiveFinding(yield* read(presentId, active)));
  yield put(deleteMultiple(ids));
}
