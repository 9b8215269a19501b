import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { normalizedFindingById } from 'app/data/findings/selectors';
import { idsOf, isLocal, type Given } from 'app/data/framework';
import { saveSingle, setSingle } from 'app/data/routines/actions';
import { normalizedRoutineById } from 'app/data/routines/selectors';
import type { Routine } from 'app/data/routines/types';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';

import { waitingRoutineChange } from '../findRoutineChange';
import { applyRoutineChange } from '../routineChanges';
import { saveCurrent } from '../saveCurrent';
import { presentId, tasksByJobId } from '../selectors';

/**
 * Stores the back end's copy of a routine, with the changes that still wait to be sent for it. `fromTables`: the
 * copy is made of the stored routine. It is stored at once, before that can change.
 */
export function* storeRoutine(
  copy: Given<Routine>,
  { fromTables = false } = {},
): SagaIterator<void> {
  const id = copy.id!;
  const withChanges = (state: RootState) =>
    applyRoutineChange(state, copy, waitingRoutineChange(state, id));
  const save = saveSingle(yield* read(withChanges));
  if (fromTables) yield put(save);
  else yield* saveCurrent(copy, save, { answersQueue: true });

  const routine = yield* read(withChanges);
  const findings = yield* read((state) => {
    const unsent = (normalizedRoutineById(state, id)?.findings ?? []).filter(
      (one) => isLocal(presentId(state, one)) && tasksByJobId(state, one).length > 0,
    );
    const all = new Set([...idsOf(routine.findings), ...unsent]);
    return [...all].filter((one) => normalizedFindingById(state, one));
  });
  yield put(setSingle({ ...routine, id, findings }));
}
