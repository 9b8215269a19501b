import type { SagaIterator } from 'redux-saga';
import { call, put, spawn } from 'redux-saga/effects';

import { ask } from 'app/data/ask';
import { callerSelector } from 'app/data/callerSelector';
import { idOf, type Caller, type Given } from 'app/data/framework';
import type { MediaObject } from 'app/data/photos/types';
import { deleteLocal, saveSingle as saveStreamItem } from 'app/data/streamItems/actions';
import { streamItemById } from 'app/data/streamItems/selectors';
import type { StreamItem } from 'app/data/streamItems/types';
import { isolated } from 'app/state/isolate';
import { sendRequest } from 'app/state/network/sendRequest';
import type { RequestAction } from 'app/state/network/types';
import { read } from 'app/state/read';
import type { AppAction, RootState } from 'app/state/store';
import { isSame } from 'app/utils/isSame';
import { Reporter, TESK_UPDATE } from 'app/utils/reporter';
import type { Id } from 'app/utils/types';

import { setIdMapValue } from '../actions';
import { checkSilent, recordOf } from '../answers';
import { undivided } from '../creation';
import { findCreated } from '../findCreated';
import { fetchItem } from '../items';
import { joinedData } from '../mergeChanges';
import {
  addedPhotos,
  isPath,
  mapPhotoLists,
  PHOTO_LISTS,
  withPhotoChange,
  type Photo,
  type PhotoOwner,
} from '../photoLists';
import { laterTasks } from '../selectors';
import type { TaskData } from '../types';
import { withIds } from '../withIds';
import type { JobHandler } from './types';
import { uploadPhotos } from './uploads';

type Linked = { _id?: Id; id?: Id; challenge?: { _id?: Id } | Id | null };

/** What tells quick actions and improvement ideas apart when their changes are sent. */
export interface TeskKind<Item extends Linked> {
  type: PhotoOwner;
  path: string;
  requestIds: { setChallenge: string; unsetChallenge: string };
  creationBody(data: TaskData): TaskData;
  /** Texts and places that tell an item which nobody has touched yet from one in work. */
  contentOf(item: Item): TaskData;
  createRemote(body: Item, caller: Caller): RequestAction;
  updateRemote(id: Id, body: Item, caller: Caller): RequestAction;
  /** Records of a phase that the back end takes only whole, although the user changes one field. */
  wholes: [phase: string, field: string][];
  saveSingle(item: Item): AppAction;
  updateLocal(id: Id, changes: Item): AppAction;
  byId(state: RootState, id: Id): Item | undefined;
  activeId(state: RootState): Id;
  setActive(id: Id): AppAction;
  statusOf(item: Item): Given<StreamItem>['status'];
  streamItemOf(item: Item): Given<StreamItem>;
}

export function createHandler<Item extends Linked>(kind: TeskKind<Item>): JobHandler {
  return function* create({ data, localId, mayExist }) {
    const [[phase, field]] = PHOTO_LISTS[kind.type];
    const photos = (fieldAt(data, phase, field) ?? []) as string[];
    const ids: Id[] = yield call(uploadPhotos, photos);
    const body = withField(kind.creationBody(data), phase, field, ids) as Item;
    const sent = mayExist ? yield* findSent(kind, data as Item, photos, ids) : undefined;

    yield call(undivided, function* sendAndStore() {
      const caller = yield* read(callerSelector);
      const { payload } = kind.createRemote(body, caller);
      const created = sent ?? recordOf((yield* sendRequest<Item>(payload)).data);
      const item = body.challenge ? { ...created, challenge: body.challenge } : created;
      const id = idOf(item)!;
      yield put(saveStreamItem({ ...kind.streamItemOf(item), id, type: kind.type }));
      yield put(kind.saveSingle(item));
      // The back end knows nothing yet of the changes that still wait.
      const waiting = yield* read(laterTasks, localId);
      if (waiting.length > 0) {
        const changes = yield* read(shownChanges, kind.type, item, joinedData(waiting));
        yield put(kind.updateLocal(id, changes as Item));
      }
      yield put(deleteLocal(localId));
      yield put(setIdMapValue(localId, id));
      if ((yield* read(kind.activeId)) === localId) yield put(kind.setActive(id));
    });
  };
}

/** What an earlier try of this creation has made, when its answer was lost. */
function* findSent<Item extends Linked>(
  kind: TeskKind<Item>,
  item: Item,
  paths: string[],
  photoIds: Id[],
): SagaIterator<Item | undefined> {
  const [[phase, field]] = PHOTO_LISTS[kind.type];
  const photosOf = ({ metadata }: StreamItem<Item>) =>
    (fieldAt(metadata, phase, field) ?? []) as MediaObject[];
  const isOurs = ({ id, originalFileName }: MediaObject) =>
    photoIds.includes(id) || paths.some((path) => path.endsWith(`/${originalFileName}`));
  const { name, owner, createdAt } = kind.streamItemOf(item);
  const entry = yield* findCreated<StreamItem<Item>>({
    path: '/stream/{org}/tesks/',
    filters: { types: [kind.type], owner },
    capturedAt: createdAt,
    isSame: (one) => one.name === name && (photoIds.length === 0 || photosOf(one).some(isOurs)),
    isUntouched: (one) =>
      photosOf(one).length === photoIds.length &&
      isSame(contentOf(kind, one.metadata!), contentOf(kind, item)),
  });
  return entry?.metadata;
}

/** Texts, places and lists in a form in which what is blank is always null. */
const contentOf = <Item extends Linked>(kind: TeskKind<Item>, item: Item): unknown[] =>
  Object.values(withIds({ ...kind.contentOf(item) })).map((value) =>
    (Array.isArray(value) && value.length === 0) || !value ? null : value,
  );

export function updateHandler<Item extends Linked>(kind: TeskKind<Item>): JobHandler {
  return function* update({ data, remoteId }) {
    const id = remoteId!; // an update follows the creation
    const { challenge, ...changes } = data as TaskData & { challenge?: Id | null };
    const body = (yield* wholeBody(kind, id, changes)) as Item;

    let saved: Item | undefined;
    if (Object.keys(body).length > 0) {
      const { payload } = kind.updateRemote(id, body, yield* read(callerSelector));
      saved = recordOf((yield* sendRequest<Item>(payload)).data);
      yield spawn(isolated(Reporter.track), TESK_UPDATE, { teskType: kind.type, teskId: id });
    }
    if (challenge !== undefined) yield* linkChallenge(kind, id, challenge);

    // While later changes wait, the store already shows more than the back end knows.
    if ((yield* read(laterTasks, id)).length > 0) return;
    const stored = yield* read(kind.byId, id);
    const linked = challenge === undefined ? (idOf(stored?.challenge) ?? null) : challenge || null;
    const item = { ...(saved ?? stored), challenge: linked } as Item;
    yield put(saved ? kind.saveSingle(item) : kind.updateLocal(id, { challenge: linked } as Item));
    const entry = yield* read(streamItemById, id);
    yield put(saveStreamItem({ ...entry, status: kind.statusOf(item), challengeId: linked }));
  };
}

/**
 * What is to be sent of the changes. Lists and records that go out whole are laid over the copy that
 * the back end has by now, so that nothing is lost that others did to them.
 */
function* wholeBody<Item extends Linked>(
  { type, wholes }: TeskKind<Item>,
  id: Id,
  changes: TaskData,
): SagaIterator<TaskData> {
  const lists = PHOTO_LISTS[type].map(([phase, field]) => fieldAt(changes, phase, field));
  const partial = wholes.filter(([phase, field]) => fieldAt(changes, phase, field));
  if (!lists.some(Boolean) && partial.length === 0) return changes;
  for (const list of lists) yield call(uploadPhotos, addedPhotos(list));

  const there = yield* fetchItem<TaskData>(type, id);
  let body = yield* read(shownChanges, type, there, changes);
  // A photo that still has no id was deleted from the device.
  body = mapPhotoLists(type, body, (photos) => (photos as Photo[]).filter((one) => !isPath(one)));
  for (const [phase, field] of partial) {
    const whole = { ...fieldAt(there, phase, field), ...fieldAt(changes, phase, field) };
    body = withField(body, phase, field, whole);
  }
  return body;
}

/** Queued changes as they look on this copy of the item. */
const shownChanges = (state: RootState, type: PhotoOwner, item: object, changes: TaskData) =>
  mapPhotoLists(type, changes, (change, phase, field) =>
    withPhotoChange(state, fieldAt(item, phase, field), change),
  );

function* linkChallenge<Item extends Linked>(
  { path, requestIds }: TeskKind<Item>,
  id: Id,
  challenge: Id | null,
): SagaIterator<void> {
  const address = `{o}/${path}/${id}/challenges`;
  const answer = challenge
    ? yield* ask(requestIds.setChallenge, 'POST', `${address}/${challenge}`)
    : yield* ask(requestIds.unsetChallenge, 'DELETE', address);
  checkSilent(answer);
}

function fieldAt(item: object | undefined, phase: string, field: string): object | undefined {
  return (item as Record<string, Record<string, object> | undefined> | undefined)?.[phase]?.[field];
}

function withField(data: TaskData, phase: string, field: string, value: unknown): TaskData {
  return { ...data, [phase]: { ...(data[phase] as TaskData), [field]: value } };
}
