import type { SagaIterator } from 'redux-saga';
import { delay, put } from 'redux-saga/effects';

import { deleteMultiple } from 'app/data/findings/actions';
import { findingById, findingsByRoutineId } from 'app/data/findings/selectors';
import { idsOf, isLocal } from 'app/data/framework';
import { routineById } from 'app/data/routines/selectors';
import type { Routine } from 'app/data/routines/types';
import { teskKinds } from 'app/data/teskKinds';
import { dropJob, type giveUp } from 'app/queue/actions';
import { ENTITIES } from 'app/queue/constants';
import { storeRoutine } from 'app/queue/handlers/raisedFindings';
import { fetchItem, forgetItem, removeItem } from 'app/queue/items';
import { isCreationWaiting, jobById, tasksByJobId } from 'app/queue/selectors';
import type { QueueEntity } from 'app/queue/types';
import { NavigationService } from 'app/services/navigation/navigationService';
import { deleteFinding } from 'app/services/updateRoutine';
import {
  activeFindingId,
  activeImprovementIdeaId,
  activeQuickActionId,
  activeRoutineId,
} from 'app/state/appState/selectors';
import { alertFailure } from 'app/state/network/alertFailure';
import { isMissing } from 'app/state/network/failures';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import { messages } from './messages';
import { CLOSING_MS } from './takeOffDevice';

/** Where each kind of item is looked at, and which one that is. */
const views = {
  [ENTITIES.QUICK_ACTION]: ['QuickActionView', activeQuickActionId],
  [ENTITIES.IMPROVEMENT_IDEA]: ['TeskView', activeImprovementIdeaId],
  [ENTITIES.ROUTINE]: ['RoutineDetail', activeRoutineId],
  [ENTITIES.FINDING]: ['FindingDetail', activeFindingId],
} as const;

/** Drops what waits for an item. A new one goes with it, of any other the back end's copy is shown. */
export function* giveUpSaga({ payload: { id } }: ReturnType<typeof giveUp>): SagaIterator<void> {
  const entity = (yield* read(jobById, id))?.entity;
  if (!entity) return;
  if (yield* read(isCreationWaiting, id)) {
    yield* deleteNew(entity, id);
    return;
  }
  try {
    // What is given up is gone for good: first there has to be something to show in its place.
    const copy = yield* fetchItem<Routine>(entity, id);
    yield put(dropJob(id));
    if (entity === ENTITIES.ROUTINE) yield* showRoutine(copy);
    else if (entity !== ENTITIES.FINDING) yield put(teskKinds[entity].fetchSingle(id));
  } catch (error) {
    if (isMissing(error)) yield* forgetItem(entity, id);
    else alertFailure(messages.errorTitle, messages.fetchErrorMessage);
  }
}

function* deleteNew(entity: QueueEntity, id: Id): SagaIterator<void> {
  const [view, activeId] = views[entity];
  if ((yield* read(activeId)) === id && NavigationService.isShown(view)) {
    NavigationService.pop();
    yield delay(CLOSING_MS);
  }
  const finding = yield* read(findingById, id);
  // An earlier try may have brought it to the back end, which is told with the round.
  if (finding && (yield* read(routineById, finding.routine))) deleteFinding(finding);
  else yield* removeItem(entity, id);
}

/** Findings that wait by themselves stay. */
function* showRoutine(copy: Routine): SagaIterator<void> {
  yield put(deleteMultiple(yield* read(givenUpIn, copy.id)));
  yield* storeRoutine(copy);
}

const givenUpIn = (state: RootState, routine: Id): Id[] =>
  idsOf(findingsByRoutineId(state, routine)).filter(
    (id) => isLocal(id) && tasksByJobId(state, id).length === 0,
  );
