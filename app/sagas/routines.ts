import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import type { create as createFinding } from 'app/data/findings/actions';
import type { Given } from 'app/data/framework';
import { normalizedRoutineDefinitionById } from 'app/data/routineDefinitions/selectors';
import { saveSingle, update, type create } from 'app/data/routines/actions';
import { routineById } from 'app/data/routines/selectors';
import type { Routine } from 'app/data/routines/types';
import { randomId } from 'app/platform/randomId';
import { createTask } from 'app/queue/actions';
import { ENTITIES, OPERATIONS } from 'app/queue/constants';
import { NavigationService } from 'app/services/navigation/navigationService';
import { setActiveRoutine } from 'app/state/appState/actions';
import { currentAccountId } from 'app/state/appState/selectors';
import { read } from 'app/state/read';

/** Starts a routine, with or without a connection; the queue creates it on the back end. */
export function* createRoutineSaga({ payload }: ReturnType<typeof create>): SagaIterator<void> {
  const definition = yield* read(normalizedRoutineDefinitionById, payload.routineDefinition);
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
  yield put(
    createTask({ id, entity: ENTITIES.ROUTINE, op: OPERATIONS.CREATE, data: { ...routine } }),
  );
  yield put(saveSingle(routine));
  yield put(setActiveRoutine(id));
  NavigationService.reset({
    index: 1,
    actions: [
      { routeName: 'Main', action: { type: 'navigate', routeName: 'Dashboard' } },
      { routeName: 'RoutineDetail' },
    ],
  });
}

/** Takes the whole routine with the change in it, which is also what the queue sends. */
export function* updateRoutineSaga({ payload }: ReturnType<typeof update>): SagaIterator<void> {
  const data = { ...payload };
  yield put(createTask({ id: payload.id!, entity: ENTITIES.ROUTINE, op: OPERATIONS.UPDATE, data }));
  yield put(saveSingle(payload));
}

/**
 * A finding of a routine that the back end lacks travels inside that routine; any other is created
 * on its own.
 */
export function* createFindingSaga({
  payload: finding,
}: ReturnType<typeof createFinding>): SagaIterator<void> {
  const routine = yield* read(routineById, finding.routine!);
  const changed = { ...routine, findings: [...(routine?.findings ?? []), finding] };
  if (finding.routine!.startsWith('local')) {
    yield put(update(changed));
    return;
  }
  const data = { ...finding };
  yield put(createTask({ id: finding.id!, entity: ENTITIES.FINDING, op: OPERATIONS.CREATE, data }));
  yield put(saveSingle(changed));
}
