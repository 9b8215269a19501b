/*
 * Creates a finding on the back end, together with the edits of it that have gathered since it was
 * raised. It first looks whether an earlier try has arrived, and posts if none has; the photos are
 * uploaded before that. The local id is then mapped to the one from the back end, and the store is
 * brought in line. If the back end refuses for good and the routine turns out to be gone, the
 * error ends here.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';

import { oneOf } from 'app/data/answers';
import { findSent, send } from 'app/data/arrivals';
import { ask } from 'app/data/ask';
import { saveSingle } from 'app/data/findings/actions';
import { CREATE } from 'app/data/findings/constants';
import { entity as findingEntity } from 'app/data/findings/entity';
import type { Finding } from 'app/data/findings/types';
import { idOf } from 'app/data/framework';
import { fetchSingle } from 'app/data/routines/actions';
import { routineById } from 'app/data/routines/selectors';
import type { Routine } from 'app/data/routines/types';
import { isRefusedForGood } from 'app/state/network/failures';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import { createTask, noteSent, setIdMapValue } from '../actions';
import { ENTITIES, OPERATIONS } from '../constants';
import { waitingRoutineChange } from '../findRoutineChange';
import { fetchToSave, forgetItem, isGone } from '../items';
import { mergeChanges } from '../mergeChanges';
import {
  byPresentId,
  newPhotos,
  sentIds,
  wholeFinding,
  type FindingChange,
} from '../routineChanges';
import { entityLocalId, presentId, tasksByJobId } from '../selectors';
import { ownFindings, raisedAlone, replaceFindings } from './raisedFindings';
import { storeRoutine } from './storeRoutine';
import type { TaskData } from '../types';
import type { HandlerCall, JobHandler } from './types';
import { noteSentPhotos, uploadPhotos } from './uploads';

/** Creates a finding that was raised during a routine which the back end already has. */
export const findingCreateHandler: JobHandler = function* create(task) {
  const routine = yield* read(presentId, task.data.routine as Id);
  try {
    yield* make(task, routine);
  } catch (error) {
    // Any other failure goes on to the caller, and so does a refusal while the routine still
    // stands.
    if (!isRefusedForGood(error) || !(yield* isGone(ENTITIES.ROUTINE, routine))) throw error;
    const isNews = (yield* read(tasksByJobId, task.localId)).length > 0;
    if (isNews) yield* forgetItem(ENTITIES.ROUTINE, routine);
  }
};

function* make(task: HandlerCall, routineId: Id): SagaIterator<void> {
  const { localId } = task;
  const { edits: passedOn, ...raised } = task.data as FindingChange & { edits?: FindingChange };
  const waiting = yield* read(waitingEdits, routineId, localId);
  const edits: TaskData[] = [passedOn ?? {}, waiting ?? {}];
  // Merged from the oldest to the newest: what was raised, the edits that came with the task, the
  // edits that wait now.
  const finding: FindingChange = edits.reduce(mergeChanges, raised);
  const capture = yield* raisedAlone(localId, task, routineId);
  const sent = yield* findSent(capture, function* () {
    const routine = yield* fetchToSave<Routine>(ENTITIES.ROUTINE, routineId);
    return yield* read(ownFindings, routine.findings);
  });
  // Strictly null: undefined means that no edits wait, and the finding is still to be created.
  if (waiting === null) {
    // She removed the finding here; the change of its routine will remove it on the back end.
    if (sent) yield put(setIdMapValue(localId, sent.id));
    return;
  }

  // Built ahead of send, so the photos are uploaded before the POST begins. A finding that has
  // arrived needs no body.
  const body = sent ? undefined : yield* bodyOf(finding, routineId);
  const created =
    sent ??
    (yield* send({ ...capture, texts: [finding.situation] }, () =>
      ask(CREATE, 'POST', '{o}/findings', { data: body, answer: oneOf(findingEntity) }),
    ));
  yield put(setIdMapValue(localId, created.id));
  // A finding that an earlier try has made may lack her later edits: these go out as a change.
  const later = yield* read(waitingEdits, routineId, localId);
  if (sent) yield* noteSentPhotos(capture.photos!, sent.media);
  // The edits are read once more because requests have gone out since the first look, and she may
  // have removed the finding meanwhile: then later is null and no task is made. With undefined,
  // the passed on edits go out alone.
  if (sent && passedOn && later !== null) {
    const id = yield* read(entityLocalId, routineId);
    const data = { findings: { [localId]: mergeChanges(passedOn, later ?? {}) } };
    yield put(createTask({ id, entity: ENTITIES.ROUTINE, op: OPERATIONS.UPDATE, data }));
  }
  yield put(noteSent(routineId, { change: { findings: { [localId]: finding } }, before: {} }));
  yield* store(created, localId);
  yield* replaceFindings([localId]);
  yield put(fetchSingle(created.routine));
}

/** The person's later edits of the finding, which wait with the changes of its round; null if she removed it. */
const waitingEdits = (state: RootState, routineId: Id, id: Id) =>
  byPresentId(state, waitingRoutineChange(state, routineId).findings)[presentId(state, id)];

function* bodyOf(finding: FindingChange, routine: Id): SagaIterator<TaskData> {
  yield call(uploadPhotos, newPhotos({ findings: { finding } }));
  // Read after the upload, since the media go out as ids. The finding's own id stays out of the
  // body.
  const { id: _, media, ...rest } = yield* read(wholeFinding, finding);
  return { ...rest, routine, media: sentIds(media) };
}

/** Stores the finding alone: a fresh copy of its routine stays out as long as changes of the routine wait. */
function* store(finding: Finding, localId: Id): SagaIterator<void> {
  const routine = yield* read(routineById, finding.routine);
  if (!routine) {
    yield put(saveSingle(finding));
    return;
  }
  // The routine may list the finding under its new id already. That entry goes first, or it would
  // stand there twice: [local, other, new] becomes [new, other].
  const held = routine.findings.filter((one) => idOf(one) !== finding.id);
  const findings = held.map((one) => (idOf(one) === localId ? finding : one));
  yield* storeRoutine({ ...routine, findings }, { fromTables: true });
}
