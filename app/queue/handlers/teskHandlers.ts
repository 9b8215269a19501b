import type { SagaIterator } from 'redux-saga';
import { call, put, spawn } from 'redux-saga/effects';

import { ask } from 'app/data/ask';
import { callerSelector } from 'app/data/callerSelector';
import { idOf, idsOf, type Caller } from 'app/data/framework';
import type { MediaObject } from 'app/data/photos/types';
import { deleteLocal, saveSingle as saveStreamItem } from 'app/data/streamItems/actions';
import { streamItemById } from 'app/data/streamItems/selectors';
import type { StreamItem } from 'app/data/streamItems/types';
import type { Tesk, TeskKind, TeskType } from 'app/data/teskKinds';
import { isolated } from 'app/state/isolate';
import { insistently } from 'app/state/network/insistently';
import { sendRequest } from 'app/state/network/sendRequest';
import type { RequestAction } from 'app/state/network/types';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import { isSame } from 'app/utils/isSame';
import { valueAt, withValues } from 'app/utils/paths';
import { Reporter, TESK_UPDATE } from 'app/utils/reporter';
import type { Id } from 'app/utils/types';

import { setIdMapValue } from '../actions';
import { recordIn } from '../answers';
import { undivided } from '../creation';
import { findCreated } from '../findCreated';
import { fetchItem } from '../items';
import { removedIn } from '../listChanges';
import { joinedData } from '../mergeChanges';
import {
  addedIn,
  isPath,
  mapSharedLists,
  PHOTO_LISTS,
  sharedListAfter,
  sharedListsIn,
  type Photo,
} from '../sharedLists';
import { laterTasks, tasksByJobId } from '../selectors';
import type { QueueTask, TaskData } from '../types';
import { tellOfFullTeam, withinTeam } from './fullTeams';
import type { JobHandler } from './types';
import { sendLists } from './sendLists';
import { fileOf, noteSentPhotos, sendable, uploadFor, uploadPhotos } from './uploads';
import { withLink } from './withLink';

type Item = { _id?: Id; id?: Id; challenge?: { _id?: Id } | Id | null };

/** What tells quick actions and improvement ideas apart when they are sent. */
export interface Sending<Changes extends Item> {
  kind: TeskKind;
  createRemote(body: Changes, caller: Caller): RequestAction;
  updateRemote(id: Id, body: Changes, caller: Caller): RequestAction;
  requestIds: { setChallenge: string; unsetChallenge: string };
  creationBody(data: TaskData): TaskData;
  /** Texts and places that tell an item which nobody has touched yet from one in work. */
  contentOf(item: Changes): unknown[];
  /** Records of a phase that the back end takes only whole, although the user changes one field. */
  wholes: string[];
}

export function createHandler<Changes extends Item>(sending: Sending<Changes>): JobHandler {
  const { kind } = sending;
  return function* create({ data, localId, mayExist }) {
    const [path] = PHOTO_LISTS[kind.type];
    const edits = yield* read(laterTasks, localId);
    const sent = mayExist ? yield* findSent(sending, data, edits) : undefined;
    // What was refused of the first try she may have mended since: a photo, a name or a challenge
    // that is gone.
    const ids: Id[] = sent ? [] : yield call(uploadPhotos, photosLeft(path, data, edits));
    const { name = data.name, challenge = data.challenge } = joinedData(
      yield* read(laterTasks, localId),
    );
    const newest = { ...data, name, challenge };
    const body = withValues(sending.creationBody(newest), { [path]: ids }) as Changes;

    function* send(linked: Id | null): SagaIterator<Tesk> {
      const whole = { ...body, challenge: linked };
      const { payload } = sending.createRemote(whole, yield* read(callerSelector));
      const created = sent ?? recordIn((yield* sendRequest<Tesk>(payload)).data);
      return { ...created, ...(linked && { challenge: linked }) } as Tesk;
    }

    yield call(undivided, function* sendAndStore() {
      const item = yield* withLink('challenge', idOf(body.challenge) ?? null, send);
      const id = idOf(item)!;
      // The back end knows nothing yet of the changes that still wait.
      const waiting = joinedData(yield* read(laterTasks, localId));
      const { name = item.name } = waiting as { name?: string };
      yield put(saveStreamItem({ id, type: kind.type, ...entryOf(kind, item), name }));
      yield put(kind.saveSingle(item));
      yield put(kind.updateLocal(id, yield* read(shownChanges, kind.type, item, waiting)));
      yield put(deleteLocal(localId));
      yield put(setIdMapValue(localId, id));
      if ((yield* read(kind.activeId)) === localId) yield put(kind.setActive(id));
    });
  };
}

/** What the feed shows of an item. */
const entryOf = (kind: TeskKind, item: Tesk) => ({
  createdAt: item.createdAt,
  updatedAt: item.updatedAt,
  name: item.name,
  owner: idOf(kind.ownerOf(item)),
  status: kind.statusOf(item),
  ...(item.challenge && { challengeId: idOf(item.challenge) }),
});

/** The photos that a new item was made with, but for those that the person took away again. */
function photosLeft(path: string, data: TaskData, edits: QueueTask[]): string[] {
  const removed = removedIn(valueAt(joinedData(edits), path));
  return photosIn(data, path).filter((photo) => !removed.includes(photo));
}

const photosIn = (data: TaskData, path: string) => (valueAt(data, path) ?? []) as string[];

/** What an earlier try of this creation has made, when its answer was lost. */
function* findSent<Changes extends Item>(
  { kind, contentOf }: Sending<Changes>,
  data: TaskData,
  edits: QueueTask[],
): SagaIterator<Tesk | undefined> {
  const [path] = PHOTO_LISTS[kind.type];
  const paths = photosIn(data, path);
  const left = yield* sendable(photosLeft(path, data, edits));
  const photosOf = ({ metadata }: StreamItem) => (valueAt(metadata, path) ?? []) as MediaObject[];
  const isOurs = (photo: MediaObject) => fileOf(photo, paths) !== undefined;
  const content = (item: unknown) => contentOf(item as Changes).map(plain);
  const { owner, createdAt } = entryOf(kind, data as unknown as Tesk);
  // Each try bore the name that it had by then.
  const names = [data, ...edits.map((edit) => edit.data)].map(({ name }) => name);
  const entry = yield* findCreated<StreamItem>({
    path: '/stream/{org}/tesks/',
    filters: { types: [kind.type], owner },
    capturedAt: createdAt,
    isSame: (one) => names.includes(one.name) && (left.length === 0 || photosOf(one).some(isOurs)),
    isUntouched: (one) =>
      photosOf(one).length >= left.length &&
      photosOf(one).every(isOurs) &&
      plain(one.challengeId) === plain(data.challenge) &&
      isSame(content(one.metadata), content(data)),
  });
  if (entry) yield* noteSentPhotos(paths, photosOf(entry));
  return entry?.metadata as Tesk | undefined;
}

/** A text, a place or a list of tags, the same whether it is blank or not there, a record or its id. */
function plain(value: unknown): unknown {
  if (Array.isArray(value)) return value.length > 0 ? idsOf(value as Id[]) : null;
  return idOf(value as Id) || null;
}

export function updateHandler<Changes extends Item>(sending: Sending<Changes>): JobHandler {
  const { kind } = sending;
  return function* update({ data, remoteId }) {
    const id = remoteId!; // an update follows the creation
    const { challenge, ...changes } = data as TaskData & { challenge?: Id | null };
    const body = (yield* wholeBody(sending, id, changes)) as Changes;

    let saved: Tesk | undefined;
    if (Object.keys(body).length > 0) {
      const { payload } = sending.updateRemote(id, body, yield* read(callerSelector));
      const send = function* (): SagaIterator<Tesk> {
        return recordIn((yield* sendRequest<Tesk>(payload)).data);
      };
      const hasNoLists = body === changes;
      saved = yield* hasNoLists
        ? insistently(send)
        : sendLists(body, send, () => fetchItem<Tesk>(kind.type, id));
      yield spawn(isolated(Reporter.track), TESK_UPDATE, { teskType: kind.type, teskId: id });
    }
    if (saved) tellOfFullTeam(kind.type, changes, saved);
    const linked =
      challenge === undefined
        ? undefined
        : yield* withLink('challenge', challenge, (one) => linkChallenge(sending, id, one));

    // Whoever deleted the item meanwhile has dropped this very change, and must not see it again.
    if ((yield* read(tasksByJobId, id)).length === 0) return;
    // While later changes wait, the store already shows more than the back end knows.
    if ((yield* read(laterTasks, id)).length > 0) return;
    const stored = yield* read(kind.byId, id);
    const change = { challenge: linked === undefined ? (idOf(stored?.challenge) ?? null) : linked };
    yield put(saved ? kind.saveSingle({ ...saved, ...change }) : kind.updateLocal(id, change));
    const entry = yield* read(streamItemById, id);
    const status = saved ? kind.statusOf(saved) : entry.status;
    yield put(saveStreamItem({ ...entry, status, challengeId: change.challenge }));
  };
}

/**
 * What is to be sent of the changes. Lists and records that go out whole are laid over the copy that
 * the back end has by now, so that nothing is lost that others did to them.
 */
function* wholeBody<Changes extends Item>(
  { kind: { type }, wholes }: Sending<Changes>,
  id: Id,
  changes: TaskData,
): SagaIterator<TaskData> {
  const photos = PHOTO_LISTS[type].map((path) => valueAt(changes, path));
  const partial = wholes.filter((path) => valueAt(changes, path));
  if (sharedListsIn(type, changes).length === 0 && partial.length === 0) return changes;

  const there = yield* uploadFor<TaskData>(type, id, photos.flatMap(addedIn), (item) =>
    PHOTO_LISTS[type].flatMap((path) => (valueAt(item, path) ?? []) as []),
  );
  let body = withinTeam(type, there, yield* read(shownChanges, type, there, changes));
  // A photo that still has no id was deleted from the device.
  body = mapSharedLists(type, body, (list) => (list as Photo[]).filter((one) => !isPath(one)));
  for (const path of partial) {
    const whole = Object.assign({}, valueAt(there, path), valueAt(changes, path));
    body = withValues(body, { [path]: whole });
  }
  return body;
}

/** Queued changes as they look on this copy of the item. */
const shownChanges = (state: RootState, type: TeskType, item: object, changes: TaskData) =>
  mapSharedLists(type, changes, (_, path) => sharedListAfter(state, type, item, changes, path));

function* linkChallenge<Changes extends Item>(
  { kind, requestIds }: Sending<Changes>,
  id: Id,
  challenge: Id | null,
): SagaIterator<Id | null> {
  const address = `{o}/${kind.path}/${id}/challenges`;
  yield* insistently(() =>
    challenge
      ? ask(requestIds.setChallenge, 'POST', `${address}/${challenge}`)
      : ask(requestIds.unsetChallenge, 'DELETE', address),
  );
  return challenge || null;
}
