import type { SagaIterator } from 'redux-saga';
import { delay, put } from 'redux-saga/effects';

import { isInDoubt } from 'app/data/arrivals';
import { create } from 'app/data/findings/actions';
import { findingById } from 'app/data/findings/selectors';
import type { Finding } from 'app/data/findings/types';
import { isLocal, type Read } from 'app/data/framework';
import { routineById } from 'app/data/routines/selectors';
import type { Routine } from 'app/data/routines/types';
import { teskKinds } from 'app/data/teskKinds';
import { dropJob, takeBack, type giveUp } from 'app/queue/actions';
import { ENTITIES } from 'app/queue/constants';
import { noteSentFindings, raisedIn, replaceFindings } from 'app/queue/handlers/raisedFindings';
import { storeRoutine } from 'app/queue/handlers/storeRoutine';
import { fetchItem, forgetItem, hideItem, removeItem } from 'app/queue/items';
import { isCreationWaiting, hasRefusedChanges, jobById, presentId } from 'app/queue/selectors';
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
import { isNotFound } from 'app/state/network/failures';
import { read } from 'app/state/read';
import type { Id } from 'app/utils/types';

import { messages } from './messages';
import { createFindingSaga } from './routines';
import { CLOSING_MS } from './takeOffDevice';

/** By kind: the screens in which an item can be given up, the topmost first, and the id of the item they show. */
const views = {
  [ENTITIES.QUICK_ACTION]: [['QuickActionView'], activeQuickActionId],
  [ENTITIES.IMPROVEMENT_IDEA]: [['TeskView'], activeImprovementIdeaId],
  [ENTITIES.ROUTINE]: [['RoutineDetail'], activeRoutineId],
  [ENTITIES.FINDING]: [['EditFinding', 'FindingDetail'], activeFindingId],
} as const;

/** Drops what waits for an item. A new item is deleted, of any other the back end's copy is shown. */
export function* giveUpSaga({ payload: { id } }: ReturnType<typeof giveUp>): SagaIterator<void> {
  const entity = (yield* read(jobById, id))?.entity;
  if (!entity || !(yield* read(hasRefusedChanges, id))) return;
  if (yield* read(isCreationWaiting, id)) {
    yield* deleteNew(entity, id);
    return;
  }
  try {
    // Changes that are given up are gone for good: first get the copy that is to be shown in their place.
    const copy = yield* fetchItem<Routine>(entity, id);
    const findings = entity === ENTITIES.ROUTINE ? yield* unsentIn(copy) : [];
    yield put(dropJob(id));
    if (entity === ENTITIES.ROUTINE) yield* showRoutine(copy, findings);
    else if (entity !== ENTITIES.FINDING) yield put(teskKinds[entity].fetchSingle(id));
  } catch (error) {
    if (isNotFound(error)) yield* forgetItem(entity, id);
    else alertFailure(messages.errorTitle, messages.fetchErrorMessage);
  }
}

function* deleteNew(entity: QueueEntity, id: Id): SagaIterator<void> {
  const [screens, activeId] = views[entity];
  const top = screens.findIndex((screen) => NavigationService.isShown(screen));
  if ((yield* read(activeId)) === id && top >= 0) {
    NavigationService.pop({ n: screens.length - top });
    yield delay(CLOSING_MS);
  }
  const finding = yield* read(findingById, id);
  // An earlier try may have created the finding on the back end: a change of its round removes it there.
  if (finding && (yield* read(routineById, finding.routine))) {
    deleteFinding(finding);
    return;
  }
  const arrivedBy = (yield* read(jobById, id))?.arrivedBy;
  if (entity === ENTITIES.FINDING || !arrivedBy) {
    yield* removeItem(entity, id);
    return;
  }
  yield put(takeBack(id, arrivedBy));
  yield* hideItem(entity, id);
}

/** The new findings of the routine stay, and from now on wait in jobs of their own. */
function* showRoutine(copy: Routine, findings: Read<Finding>[]): SagaIterator<void> {
  yield* storeRoutine(copy);
  for (const finding of findings) yield* createFindingSaga(create(finding));
}

/** The findings that were to be sent with the changes of this round, and that the back end lacks. */
function* unsentIn({ id, findings }: Routine): SagaIterator<Read<Finding>[]> {
  const raised = yield* raisedIn(id);
  // The answer to an earlier try may have been lost.
  yield* noteSentFindings(
    raised.filter((one) => isInDoubt(one.id)),
    findings,
  );
  const unsent = yield* read((state) =>
    raised.flatMap((one) => (isLocal(presentId(state, one.id)) ? findingById(state, one.id) : [])),
  );
  yield* replaceFindings(raised.map((one) => one.id));
  return unsent.filter((one) => one !== undefined);
}
