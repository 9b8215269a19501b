import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import * as findings from 'app/data/findings/actions';
import { normalizedFindingById } from 'app/data/findings/selectors';
import type { Given } from 'app/data/framework';
import { saveSingle as saveRoutine } from 'app/data/routines/actions';
import { normalizedRoutineById } from 'app/data/routines/selectors';
import type { Routine } from 'app/data/routines/types';
import { teskKinds, type Tesk } from 'app/data/teskKinds';
import { read } from 'app/state/read';

import { reenqueueJob } from '../actions';
import { ENTITIES, OPERATIONS } from '../constants';
import { waitingRoutineChange } from '../findRoutineChange';
import { mergeChanges } from '../mergeChanges';
import { applyRoutineChange, wholeFinding, type FindingChange } from '../routineChanges';
import { presentId, queueSelector } from '../selectors';
import type { QueueJob } from '../types';
import { showTesk } from './teskHandlers';

/**
 * After a crash nothing is kept but the queue. Shows the new items that wait there: those that the back end has
 * refused could neither be corrected nor given up otherwise.
 */
export function* showCaptures(): SagaIterator<void> {
  const { jobs } = yield* read(queueSelector);
  for (const job of Object.values(jobs)) yield* showCapture(job);
}

function* showCapture({ id, entity, tasks }: QueueJob): SagaIterator<void> {
  const { data, takenBack } = tasks.find(({ op }) => op === OPERATIONS.CREATE) ?? {};
  if (!data || takenBack) return;
  if (entity === ENTITIES.ROUTINE) {
    if (yield* read(normalizedRoutineById, id)) return;
    const waiting = yield* read(waitingRoutineChange, id);
    yield put(saveRoutine(yield* read(applyRoutineChange, data as Given<Routine>, waiting)));
  } else if (entity === ENTITIES.FINDING) {
    if (yield* read(normalizedFindingById, id)) return;
    const { edits = {}, ...raised } = data as FindingChange & { edits?: FindingChange };
    const finding = yield* read(wholeFinding, mergeChanges(raised, edits));
    const routine = yield* read(presentId, finding.routine!);
    yield put(findings.saveSingle({ ...finding, routine }));
    yield put(reenqueueJob(id)); // the next try tells the person if the finding's round is gone as well
  } else if (!(yield* read(teskKinds[entity].byId, id))) {
    yield* showTesk(teskKinds[entity], data as unknown as Tesk, id);
  }
}
