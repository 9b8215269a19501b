import type { SagaIterator } from 'redux-saga';
import { all, call, put, select } from 'redux-saga/effects';

import * as checklists from 'app/data/checklists/actions';
import {
  CREATE as CREATE_RESPONSE,
  UPDATE as UPDATE_RESPONSE,
} from 'app/data/checklists/constants';
import type { RoutineChecklist } from 'app/data/checklists/types';
import { deleteMultiple } from 'app/data/findings/actions';
import type { Finding } from 'app/data/findings/types';
import { apiRequest, type Caller, type Given } from 'app/data/framework';
import { saveSingle, setSingle } from 'app/data/routines/actions';
import { CREATE, DELETE_SINGLE, UPDATE } from 'app/data/routines/constants';
import { normalizedRoutineById } from 'app/data/routines/selectors';
import type { Routine, RoutineUpdate } from 'app/data/routines/types';
import { setActiveRoutine } from 'app/state/appState/actions';
import { activeRoutineId } from 'app/state/appState/selectors';
import { sendRequest } from 'app/state/network/sendRequest';
import type { HttpReply } from 'app/state/network/types';
import type { Id } from 'app/utils/types';

import { setIdMapValue } from '../actions';
import { OPERATIONS } from '../constants';
import { undivided } from '../creation';
import { entityRemoteId, laterTasks, tasksByJobId } from '../selectors';
import type { QueueTask } from '../types';
import { callerSelector } from 'app/data/callerSelector';
import type { JobHandler } from './types';
import { uploadPhotos, type Photo } from './uploads';

type GivenRoutine = Given<Routine>;
type GivenFinding = Given<Finding>;

const isLocal = (id: Id) => id.startsWith('local');

export const routineCreateHandler: JobHandler = function* create({ data, localId }) {
  const { id: _, ...routine } = data;
  const { organizationId, sessionToken }: Caller = yield select(callerSelector);
  const path = `/organizations/${organizationId}/routines`;
  const request = apiRequest(CREATE, 'POST', path, sessionToken, { data: routine });

  yield call(undivided, function* sendAndStore() {
    const { data: created }: HttpReply<Routine> = yield call(sendRequest<Routine>, request.payload);
    const { id } = created;
    const tasks: QueueTask[] = yield select(tasksByJobId, localId);
    const newest = tasks.findLast((task) => task.op === OPERATIONS.UPDATE)?.data as GivenRoutine;
    // The server's copy is still blank: what was filled in meanwhile must stay on the screen.
    yield put(saveSingle(newest ? { ...created, ...movedTo(id, newest) } : created));
    if ((yield select(activeRoutineId)) === localId) yield put(setActiveRoutine(id));
    yield put(setIdMapValue(localId, id));
    yield put({ type: DELETE_SINGLE, payload: { id: localId } });
  });
};

/** Every update holds the routine's whole state, so that only the last one has to be sent. */
export const routineUpdateHandler: JobHandler = function* update({ data, remoteId }) {
  const id = remoteId!; // an update follows the creation
  const routine = data as GivenRoutine;
  if (yield call(hasLaterChange, id)) return;

  const response: RoutineChecklist | null = yield call(syncChecklistResponse, routine);
  const media: Id[] = yield call(uploadPhotos, routine.media as Photo[]);
  const raised: GivenFinding[] = (routine.findings ?? []).filter(hasId);
  const waiting: Id[] = yield call(withOwnJob, raised);
  const sent = raised.filter((finding) => !waiting.includes(finding.id!));
  const findings: RoutineUpdate['findings'] = yield call(findingsOf, sent);
  findings.push(...((yield call(createdSince, id, raised)) as { id: Id }[]));

  const { organizationId, sessionToken }: Caller = yield select(callerSelector);
  const path = `/organizations/${organizationId}/routines/${id}`;
  const body = bodyOf(routine, { media, findings, checklistResponse: response?.id ?? null });
  const request = apiRequest(UPDATE, 'PATCH', path, sessionToken, { data: body });

  yield call(undivided, function* sendAndStore() {
    const { data: saved }: HttpReply<Routine> = yield call(sendRequest<Routine>, request.payload);
    // A change made meanwhile is newer than this copy, and its own turn comes next.
    if (yield call(hasLaterChange, id)) return;
    const replaced = sent.map((finding) => finding.id!).filter(isLocal);
    const stored: ReturnType<typeof normalizedRoutineById> = yield select(
      normalizedRoutineById,
      id,
    );
    const local = (stored?.findings ?? []).filter(isLocal).map((finding) => ({ id: finding }));
    const unsent: Id[] = yield call(withOwnJob, local);
    yield put(saveSingle(saved));
    yield put(setSingle({ ...saved, findings: [...saved.findings, ...unsent] }));
    yield put(deleteMultiple(replaced));
  });
};

function* hasLaterChange(id: Id): SagaIterator<boolean> {
  const later: QueueTask[] = yield select(laterTasks, id);
  return later.length > 0;
}

/** Sends the answers to the checklist; null when there are none. */
export function* syncChecklistResponse({
  checklist,
  checklistResponse,
}: GivenRoutine): SagaIterator<RoutineChecklist | Record<string, never> | null> {
  if (!checklistResponse || typeof checklistResponse === 'string') return null;
  const checklistId = typeof checklist === 'string' ? checklist : checklist?.id;
  const { organizationId, sessionToken }: Caller = yield select(callerSelector);
  const path = `/organizations/${organizationId}/checklists/${checklistId}/responses`;
  // An earlier try may have created it before the routine itself was refused.
  const { id: localId = '', ...answers } = checklistResponse;
  const id: Id = yield select(entityRemoteId, localId);

  if (!isLocal(id)) {
    const data = { ...answers, id };
    const request = apiRequest(UPDATE_RESPONSE, 'PATCH', `${path}/${id}`, sessionToken, { data });
    const reply: HttpReply<RoutineChecklist> = yield call(sendRequest, request.payload);
    yield put(checklists.update(reply.data || {}));
    return reply.data || {};
  }
  const request = apiRequest(CREATE_RESPONSE, 'POST', path, sessionToken, { data: answers });
  let created: RoutineChecklist | Record<string, never> = {};
  yield call(undivided, function* sendAndStore() {
    const reply: HttpReply<RoutineChecklist> = yield call(sendRequest, request.payload);
    created = reply.data || {};
    yield put(checklists.create(created));
    if (created.id) yield put(setIdMapValue(localId, created.id));
  });
  return created;
}

/**
 * Findings that came to the routine after this change was queued, each created on its own. The back
 * end deletes what the list leaves out; named alone, they stay as they are.
 */
function* createdSince(id: Id, raised: GivenFinding[]): SagaIterator<{ id: Id }[]> {
  const stored: ReturnType<typeof normalizedRoutineById> = yield select(normalizedRoutineById, id);
  const known: Id[] = [];
  for (const finding of raised) known.push(yield select(entityRemoteId, finding.id!));
  return (stored?.findings ?? [])
    .filter((finding) => !isLocal(finding) && !known.includes(finding))
    .map((finding) => ({ id: finding }));
}

/** The findings whose own creation still waits: sent along here they would be made twice. */
function* withOwnJob(findings: GivenFinding[]): SagaIterator<Id[]> {
  const waiting: Id[] = [];
  for (const { id } of findings) {
    const tasks: QueueTask[] = yield select(tasksByJobId, id!);
    if (tasks.length > 0) waiting.push(id!);
  }
  return waiting;
}

function* findingsOf(findings: GivenFinding[]): SagaIterator<RoutineUpdate['findings']> {
  return yield all(findings.map((finding) => call(findingOf, finding)));
}

function* findingOf(finding: GivenFinding): SagaIterator<RoutineUpdate['findings'][number]> {
  const id: Id = yield select(entityRemoteId, finding.id!);
  const { situation, dueDate, teskType } = finding;
  return {
    ...(!isLocal(id) && { id }),
    situation,
    dueDate,
    teskType,
    media: yield call(uploadPhotos, finding.media as Photo[]),
    assignees: idsOf(finding.assignees, '_id'),
  };
}

function bodyOf(
  routine: GivenRoutine,
  sent: Pick<RoutineUpdate, 'media' | 'findings' | 'checklistResponse'>,
): RoutineUpdate {
  const { id, name, notes, status, selectedTeam, siteAttributes } = routine;
  return {
    id: id!,
    name,
    notes,
    status,
    ...sent,
    selectedTeam: idsOf([selectedTeam], 'id')[0] ?? null,
    siteAttributes: idsOf(siteAttributes, '_id'),
  };
}

function movedTo(id: Id, routine: GivenRoutine): GivenRoutine {
  const findings = routine.findings?.map((finding) =>
    typeof finding === 'string' ? finding : { ...finding, routine: id },
  );
  return { ...routine, id, ...(findings && { findings }) };
}

function idsOf<Field extends 'id' | '_id'>(
  related: readonly (({ [K in Field]?: Id } | Id) | null | undefined)[] = [],
  field: Field,
): Id[] {
  return related
    .map((one) => (typeof one === 'string' ? one : one?.[field]))
    .filter(Boolean) as Id[];
}

function hasId(finding: GivenFinding | Id): finding is GivenFinding {
  return typeof finding === 'object' && Boolean(finding.id);
}
