/*
 * Each saga turns a user's action into a task for the queue and then saves the outcome in the
 * store, so the device shows it without waiting for the back end. Creating also makes the routine
 * active and resets navigation to its detail screen. Updating sends a difference instead of the
 * whole routine. A finding takes one of two ways: as an update of a routine that is still local,
 * or as a task of its own.
 */
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { idsNamed } from 'app/data/arrivals';
import type { create as createFinding } from 'app/data/findings/actions';
import type { Finding } from 'app/data/findings/types';
import { isLocal, tableOf, type Given } from 'app/data/framework';
import { normalizedRoutineDefinitionById } from 'app/data/routineDefinitions/selectors';
import { saveSingle, update, type create } from 'app/data/routines/actions';
import { routineById, routinesSelector } from 'app/data/routines/selectors';
import type { Routine } from 'app/data/routines/types';
import { randomId } from 'app/platform/randomId';
import { createTask } from 'app/queue/actions';
import { ENTITIES, OPERATIONS } from 'app/queue/constants';
import { findRoutineChange } from 'app/queue/findRoutineChange';
import { applyRoutineChange, raisedFinding } from 'app/queue/routineChanges';
import { entityLocalId, presentId } from 'app/queue/selectors';
import { withIds } from 'app/queue/withIds';
import { NavigationService } from 'app/services/navigation/navigationService';
import { setActiveRoutine } from 'app/state/appState/actions';
import { currentAccountId } from 'app/state/appState/selectors';
import { read } from 'app/state/read';

/** Starts a routine, with or without a connection; the queue creates it on the back end. */
export function* createRoutineSaga({ payload }: ReturnType<typeof create>): SagaIterator<void> {
  const definition = yield* read(normalizedRoutineDefinitionById, payload.routineDefinition);
  // One id serves the stored record, the queue task and the active routine, which ties the three
  // together before the back end has answered.
  const id = `local-${randomId()}`;
  const routine: Given<Routine> = {
    id,
    createdBy: yield* read(currentAccountId),
    checklist: definition?.checklist ?? null,
    description: definition?.description,
    findings: [],
    name: payload.name ?? '',
    media: [],
    notes: '',
    routineDefinition: payload.routineDefinition,
    selectedTeam: payload.selectedTeam,
    organization: definition?.organization,
    businessUnit: definition?.businessUnit,
    country: definition?.country,
    site: definition?.site,
    siteAttributes: payload.siteAttributes ?? [],
  };
  // The time of capture goes into the task only; the record saved below doesn't get it.
  const data = { ...routine, capturedAt: new Date().toISOString() };
  // Read before the save below, or the new routine would itself be in the list that is searched.
  const known = idsNamed(routine.name, yield* read(routinesSelector));
  yield put(createTask({ id, entity: ENTITIES.ROUTINE, op: OPERATIONS.CREATE, data, known }));
  // The back end takes the type from the definition by itself.
  yield put(saveSingle({ ...routine, type: definition?.type }));
  // Comes after the save, so that the active id already has a stored routine, and before the
  // reset, whose RoutineDetail route gets no id as a parameter.
  yield put(setActiveRoutine(id));
  NavigationService.reset({
    index: 1,
    actions: [
      { routeName: 'Main', action: { type: 'navigate', routeName: 'Dashboard' } },
      { routeName: 'RoutineDetail' },
    ],
  });
}

/** Changes a routine at once; the queue tells the back end what is different in it. */
export function* updateRoutineSaga({
  payload,
  meta,
}: ReturnType<typeof update>): SagaIterator<void> {
  // The screen may have opened the routine before the back end had it.
  const id = yield* read(presentId, payload.id!);
  const stored = yield* read(routineById, id);
  // Compares with what the screen had seen, if that was passed, else with the stored routine, else
  // with nothing. Removals are allowed only in the first case.
  const data = yield* read(findRoutineChange, {
    before: meta.seen ?? stored ?? {},
    after: payload,
    mayRemove: meta.seen !== undefined,
  });
  // Without a difference there is neither a task nor a save.
  if (Object.keys(data).length === 0) return;
  const jobId = yield* read(entityLocalId, id);
  yield put(createTask({ id: jobId, entity: ENTITIES.ROUTINE, op: OPERATIONS.UPDATE, data }));
  // The difference is applied to the stored routine instead of saving the payload, which may rest
  // on an older state.
  if (stored) yield put(saveSingle(yield* read(applyRoutineChange, stored, data)));
}

/**
 * A finding of a routine that the back end lacks is sent with that routine; any other finding is created
 * on its own.
 */
export function* createFindingSaga({
  payload,
}: ReturnType<typeof createFinding>): SagaIterator<void> {
  const id = yield* read(presentId, payload.routine!);
  const finding: Given<Finding> = { ...withIds(payload), routine: id };
  const routine: Given<Routine> = (yield* read(routineById, id)) ?? { id };
  // A copy, because the unchanged routine is still needed as the state to compare with.
  const changed = { ...routine, findings: [...(routine.findings ?? []), finding] };
  if (isLocal(id)) {
    yield put(update(changed, routine));
    return;
  }
  const data = raisedFinding(finding);
  const known = idsNamed(finding.situation, yield* read(tableOf('findings')));
  const task = { id: finding.id!, entity: ENTITIES.FINDING, op: OPERATIONS.CREATE, data, known };
  yield put(createTask(task));
  yield put(saveSingle(changed));
}
