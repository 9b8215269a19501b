import type { SagaIterator } from 'redux-saga';
import { call, put, select, spawn } from 'redux-saga/effects';

import { apiRequest, type Caller, type Given } from 'app/data/framework';
import { deleteLocal, saveSingle as saveStreamItem } from 'app/data/streamItems/actions';
import { streamItemById } from 'app/data/streamItems/selectors';
import type { StreamItem } from 'app/data/streamItems/types';
import { isolated } from 'app/state/isolate';
import { sendRequest } from 'app/state/network/sendRequest';
import type { HttpReply, RequestAction } from 'app/state/network/types';
import type { AppAction, RootState } from 'app/state/store';
import { Reporter, TESK_UPDATE } from 'app/utils/reporter';
import type { Id } from 'app/utils/types';

import { setIdMapValue } from '../actions';
import { recordOf } from '../answers';
import { OPERATIONS } from '../constants';
import { undivided } from '../creation';
import { laterTasks, tasksByJobId } from '../selectors';
import type { QueueTask, TaskData } from '../types';
import { callerSelector } from 'app/data/callerSelector';
import type { HandlerCall, JobHandler } from './types';
import { uploadPhotos, type Photo } from './uploads';

type Linked = { challenge?: { _id?: Id } | Id | null };

/** What tells quick actions and improvement ideas apart when their changes are sent. */
export interface TeskKind<Item extends Linked> {
  type: StreamItem['type'];
  /** Where photos lie in a record: the phase and its field. The first are those of a creation. */
  photos: [phase: string, field: string][];
  path: string;
  requestIds: { setChallenge: string; unsetChallenge: string };
  idField: '_id' | 'id';
  creationBody(data: TaskData): TaskData;
  createRemote(body: Item, caller: Caller): RequestAction;
  updateRemote(id: Id, body: Item, caller: Caller): RequestAction;
  /** What must go along with a change although the user did not touch it. */
  complete?(body: Item, stored: Item | undefined): Item;
  saveSingle(item: Item): AppAction;
  updateLocal(id: Id, changes: Item): AppAction;
  byId(state: RootState, id: Id): Item | undefined;
  activeId(state: RootState): Id;
  setActive(id: Id): AppAction;
  statusOf(item: Item): Given<StreamItem>['status'];
  streamItemOf(item: Item): Given<StreamItem>;
}

export function createHandler<Item extends Linked>(kind: TeskKind<Item>): JobHandler {
  return function* create({ data, localId }) {
    const [phase, field] = kind.photos[0]!;
    const photos = photosIn(data, phase, field);
    const ids: Id[] = yield call(uploadPhotos, photos);
    const body = withPhotos(kind.creationBody(data), phase, field, ids) as Item;
    const caller: Caller = yield select(callerSelector);

    yield call(undivided, function* sendAndStore() {
      const reply: HttpReply<Item> = yield call(
        sendRequest<Item>,
        kind.createRemote(body, caller).payload,
      );
      const created = recordOf(reply, kind.idField);
      const item = body.challenge ? { ...created, challenge: body.challenge } : created;
      const id = (item as { _id?: Id; id?: Id })[kind.idField]!;
      yield put(saveStreamItem({ ...kind.streamItemOf(item), id, type: kind.type }));
      yield put(kind.saveSingle(item));
      yield put(deleteLocal(localId));
      yield put(setIdMapValue(localId, id));
      if ((yield select(kind.activeId)) === localId) yield put(kind.setActive(id));
      // The server's copy knows nothing yet of the changes that still wait.
      const waiting: QueueTask[] = yield call(waitingEdits, localId);
      for (const edit of waiting) yield put(kind.updateLocal(id, edit.data as Item));
    });
  };
}

export function updateHandler<Item extends Linked>(kind: TeskKind<Item>): JobHandler {
  return function* update({ data, remoteId }: HandlerCall) {
    const id = remoteId!; // an update follows the creation
    const { challenge, ...changes } = data as TaskData & Linked;
    let body: TaskData = changes;
    for (const [phase, field] of kind.photos) {
      const photos = photosIn(data, phase, field);
      if (photos.length > 0) {
        body = withPhotos(body, phase, field, yield call(uploadPhotos, photos));
      }
    }

    const caller: Caller = yield select(callerSelector);
    const stored: Item | undefined = yield select(kind.byId, id);
    let result = stored;
    if (Object.keys(body).length > 0) {
      const whole = kind.complete ? kind.complete(body as Item, stored) : (body as Item);
      const request = kind.updateRemote(id, whole, caller).payload;
      const reply: HttpReply<Item> = yield call(sendRequest<Item>, request);
      result = recordOf(reply, kind.idField);
      yield spawn(isolated(Reporter.track), TESK_UPDATE, { teskType: kind.type, teskId: id });
    }
    if (challenge !== undefined)
      yield call(linkChallenge, kind, id, challenge as Id | null, caller);

    // While later changes wait, the store already shows more than the server knows.
    const later: QueueTask[] = yield select(laterTasks, id);
    if (later.length > 0 || !result) return;
    const before: Item | undefined = yield select(kind.byId, id);
    const linked = challenge === undefined ? idOfChallenge(before?.challenge) : challenge || null;
    const item = { ...result, challenge: linked };
    const entry: Given<StreamItem> = yield select(streamItemById, id);
    yield put(kind.saveSingle(item));
    yield put(
      saveStreamItem({ ...entry, status: kind.statusOf(item), challengeId: linked as Id | null }),
    );
  };
}

function* linkChallenge<Item extends Linked>(
  { path, requestIds }: TeskKind<Item>,
  id: Id,
  challenge: Id | null,
  { organizationId, sessionToken }: Caller,
): SagaIterator<void> {
  const address = `/organizations/${organizationId}/${path}/${id}/challenges`;
  const request = challenge
    ? apiRequest(requestIds.setChallenge, 'POST', `${address}/${challenge}`, sessionToken)
    : apiRequest(requestIds.unsetChallenge, 'DELETE', address, sessionToken);
  yield call(sendRequest, request.payload);
}

function* waitingEdits(id: Id): SagaIterator<QueueTask[]> {
  const tasks: QueueTask[] = yield select(tasksByJobId, id);
  return tasks.filter((task) => task.op === OPERATIONS.UPDATE);
}

function photosIn(data: TaskData, phase: string, field: string): Photo[] {
  return ((data[phase] as TaskData | undefined)?.[field] as Photo[] | null | undefined) ?? [];
}

function withPhotos(data: TaskData, phase: string, field: string, ids: Id[]): TaskData {
  return { ...data, [phase]: { ...(data[phase] as TaskData), [field]: ids } };
}

function idOfChallenge(challenge: Linked['challenge']): Id | null {
  return (typeof challenge === 'object' ? challenge?._id : challenge) ?? null;
}
