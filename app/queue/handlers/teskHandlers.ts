import type { SagaIterator } from 'redux-saga';
import { call, put, spawn } from 'redux-saga/effects';

import { findSent, send, type Capture, type Sighting } from 'app/data/arrivals';
import { ask } from 'app/data/ask';
import { callerSelector } from 'app/data/callerSelector';
import { itemsOfFindings } from 'app/data/findings/itemsOfFindings';
import { idOf, type Caller, type Given } from 'app/data/framework';
import type { MediaObject } from 'app/data/photos/types';
import type { QuickAction } from 'app/data/quickActions/types';
import { deleteLocal, saveSingle as saveStreamItem } from 'app/data/streamItems/actions';
import { entity as streamItem } from 'app/data/streamItems/entity';
import { streamItemById } from 'app/data/streamItems/selectors';
import {
  pathsInItems,
  shownInFeed,
  toldToFeed,
  type Tesk,
  type TeskKind,
  type TeskType,
} from 'app/data/teskKinds';
import type { ImprovementIdea } from 'app/data/tesks/types';
import { isolated } from 'app/state/isolate';
import { insistently, unlessUnread } from 'app/state/network/insistently';
import { sendRequest } from 'app/state/network/sendRequest';
import type { RequestAction } from 'app/state/network/types';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import { valueAt, valuesAt, withValues } from 'app/utils/paths';
import { Reporter, TESK_UPDATE } from 'app/utils/reporter';
import type { Id, Time } from 'app/utils/types';

import { createTask, noteSent, setIdMapValue } from '../actions';
import { OPERATIONS } from '../constants';
import { fetchToSave, refreshFindings } from '../items';
import { pathsIn, removedIn } from '../listChanges';
import { lostIn, putBack } from '../lookAgain';
import { joinedData } from '../mergeChanges';
import { newestItems } from '../newestItems';
import { ITEM_FIELDS } from '../routineChanges';
import {
  addedIn,
  isPath,
  mapShared,
  PHOTO_LISTS,
  sharedAfter,
  sharedIn,
  type Photo,
  withCorrections,
} from '../sharedLists';
import { saveCurrent } from '../saveCurrent';
import { laterTasks, queueSelector, tasksByJobId } from '../selectors';
import { joinInTurn, takenOf } from '../sentChanges';
import type { QueueTask, TaskData } from '../types';
import { withOwners } from '../withOwners';
import { tellOfFullTeam, withinTeam } from './fullTeams';
import type { Finder, JobHandler } from './types';
import { sendLists } from './sendLists';
import { noteSentPhotos, sendable, uploadFor, uploadPhotos } from './uploads';
import { withLink } from './withLink';

type Item = { _id?: Id; id?: Id; challenge?: { _id?: Id } | Id | null };

/** What tells quick actions and improvement ideas apart when they are sent. */
export interface Sending<Changes extends Item> {
  kind: TeskKind;
  createRemote(body: Changes, caller: Caller): RequestAction<Tesk>;
  updateRemote(id: Id, body: Changes, caller: Caller): RequestAction<Tesk>;
  requestIds: { setChallenge: string; unsetChallenge: string };
  creationBody(data: TaskData): TaskData;
  inTurns(data: TaskData, id: Id): SagaIterator<Turns>;
}

/** An edit that the back end may not take in a single request. */
export interface Turns {
  now: TaskData;
  /** Values for a second request, by their paths: if these are refused, the rest is saved all the same. */
  next?: Record<string, unknown>;
}

const SENT_WHOLE = pathsInItems(({ isSentWhole }) => isSentWhole);

export const findTesk = (kind: TeskKind): Finder<Tesk> =>
  function* find({ data, localId: id, since, known, takenBack: until }, finish) {
    const edits = yield* read(laterTasks, id);
    const capture = yield* captureOf(kind, data, { id, since, until, known, edits });
    const look = (notBefore: number) => sightings(kind, data, capture, notBefore);
    return { capture, sent: yield* findSent(capture, look, finish) };
  };

export function createHandler<Changes extends Item>(sending: Sending<Changes>): JobHandler {
  const { kind } = sending;
  return function* create(task) {
    const { data, localId } = task;
    const [path] = PHOTO_LISTS[kind.type];
    const edits = yield* read(laterTasks, localId);
    const { capture, sent } = yield* findTesk(kind)(task);
    // After a refused try she may have corrected the item's name or place.
    const ids: Id[] = sent ? [] : yield call(uploadPhotos, photosLeft(path, data, edits));
    const changes = joinedData(yield* read(laterTasks, localId));
    const newest = yield* read(withCorrections, kind.type, data, changes);
    const body = withValues(sending.creationBody(newest), { [path]: ids }) as Changes;
    const wanted = idOf(body.challenge) ?? null;

    function* post(linked: Id | null): SagaIterator<Tesk> {
      const whole = { ...body, challenge: linked };
      const { payload } = sending.createRemote(whole, yield* read(callerSelector));
      const created = (yield* sendRequest(payload)).data;
      return { ...created, ...(linked && { challenge: linked }) };
    }

    const item =
      sent ??
      (yield* send({ ...capture, texts: [newest.name as string] }, () =>
        withLink('challenge', wanted, post),
      ));
    const id = idOf(item);
    if (sent) {
      yield* noteSentPhotos(capture.photos!, photosOf(kind, sent));
      // Of several new items with the same name any may have been found, so its challenge may be another one.
      const isTwins = !capture.hasPhotos && (idOf(sent.challenge) ?? null) !== wanted;
      const change = { id: localId, entity: kind.type, op: OPERATIONS.UPDATE };
      if (isTwins) yield put(createTask({ ...change, data: { challenge: wanted } }));
    }
    yield* showTesk(kind, item, localId);
    yield put(deleteLocal(localId));
    yield put(setIdMapValue(localId, id));
    if ((yield* read(kind.activeId)) === localId) yield put(kind.setActive(id));
  };
}

/** Shows a new item with the changes that still wait for it, of which the back end knows nothing yet. */
export function* showTesk(kind: TeskKind, item: Tesk, localId: Id): SagaIterator<void> {
  const id = idOf(item);
  const later = yield* read(laterTasks, localId);
  const waiting = joinedData(later.filter(({ op }) => op === OPERATIONS.UPDATE));
  yield put(kind.saveSingle(item));
  yield put(kind.updateLocal(id, yield* read(shownChanges, kind.type, item, waiting)));
  yield put(saveStreamItem(entryOf(kind, (yield* read(kind.byId, id))!)));
}

/** The entry of the feed for an item that isn't in the feed yet. */
const entryOf = (kind: TeskKind, item: Tesk) => ({
  ...toldToFeed(kind, item),
  id: idOf(item),
  type: kind.type,
  createdAt: item.createdAt,
  ...(item.challenge && { challengeId: idOf(item.challenge) }),
});

/** The photos that a new item was made with, without those that the person took away again. */
function photosLeft(path: string, data: TaskData, edits: QueueTask[]): string[] {
  const removed = removedIn(valueAt(joinedData(edits), path));
  const photos = (valueAt(data, path) ?? []) as string[];
  return photos.filter((photo) => !removed.includes(photo));
}

/** All by which to recognise the item that an earlier try may have made. */
function* captureOf(
  { type }: TeskKind,
  data: TaskData,
  { edits, ...marks }: Pick<Capture, 'id' | 'since' | 'until' | 'known'> & { edits: QueueTask[] },
): SagaIterator<Capture> {
  const all = [data, ...edits.map((edit) => edit.data)];
  const left = yield* sendable(photosLeft(PHOTO_LISTS[type][0], data, edits));
  return {
    ...marks,
    // Each try sent the name that the item had by then.
    texts: all.map(({ name }) => name as string | undefined),
    photos: pathsIn(all),
    hasPhotos: left.length > 0,
    createdAt: data.createdAt as Time,
  };
}

function* sightings(
  kind: TeskKind,
  data: TaskData,
  { id, since, createdAt = since }: Capture,
  notBefore: number,
): SagaIterator<Sighting<Tesk>[]> {
  const { owner } = shownInFeed(kind, data as unknown as Tesk);
  const items = yield* newestItems({
    path: '/stream/{org}/tesks/',
    offset: 'from',
    of: streamItem,
    filters: { types: [kind.type], owner },
    since: createdAt < since ? createdAt : since,
    notBefore,
  });
  const found = items.map(({ name, createdAt, metadata }) => {
    const photos = photosOf(kind, metadata!);
    return { thing: metadata!, text: name, createdAt, photos, notes: notesOf(metadata!) };
  });
  const isOfFinding = yield* read(itemsOfFindings);
  return (yield* read(withOwners, id, found)).filter(
    ({ thing, ownParts }) => !isOfFinding(thing, ownParts! > 0),
  );
}

/** What somebody has written into the stages or phases of an item. */
function notesOf(item: Tesk): string[] {
  const { notes, beforePhase, afterPhase, cycle } = item as Given<QuickAction & ImprovementIdea>;
  const fields = [notes, ...Object.values({ ...beforePhase, ...afterPhase, ...cycle })];
  return fields.filter((value): value is string => typeof value === 'string' && value !== '');
}

const photosOf = ({ type }: TeskKind, item: Tesk) =>
  PHOTO_LISTS[type].flatMap((path) => (valueAt(item, path) ?? []) as MediaObject[]);

export function updateHandler<Changes extends Item>(sending: Sending<Changes>): JobHandler {
  const { kind } = sending;
  return function* update({ data, localId, remoteId }) {
    const id = remoteId!; // an update follows the creation
    const { now, next = {} } = yield* sending.inTurns(data, id);
    yield* putOff(kind, localId, next);
    const { challenge, ...changes } = now as TaskData & { challenge?: Id | null };
    const { body, there, shared } = yield* wholeBody(sending, id, changes);

    let saved: Tesk | undefined;
    if (Object.keys(body).length > 0) {
      const { payload } = sending.updateRemote(id, body as Changes, yield* read(callerSelector));
      const send = function* (): SagaIterator<Tesk> {
        return (yield* sendRequest(payload)).data;
      };
      const fetch = () => fetchToSave<Tesk>(kind.type, id);
      saved = yield* unlessUnread(there ? sendLists(body, there, send, fetch) : insistently(send));
      yield* noteShared(kind, id, shared, saved);
      yield spawn(isolated(Reporter.track), TESK_UPDATE, { teskType: kind.type, teskId: id });
    }
    if (saved) tellOfFullTeam(kind.type, changes, saved);
    const linked =
      challenge === undefined
        ? undefined
        : yield* withLink('challenge', challenge, (one) => linkChallenge(sending, id, one));

    const stored = yield* read(kind.byId, id);
    if ((yield* read(tasksByJobId, id)).length === 0) {
      // The person gave the change up while it was on its way, but it has arrived: show the item as it is now.
      // Whoever deleted the item meanwhile must not see it again.
      if (stored) yield put(kind.fetchSingle(id));
      return;
    }
    // While later changes wait, the store already shows more than the back end knows.
    if ((yield* read(laterTasks, id)).length > 0) return;
    if (!saved || !stored || kind.statusOf(saved) !== kind.statusOf(stored))
      yield* refreshFindings(id);
    const change = { challenge: linked === undefined ? (idOf(stored?.challenge) ?? null) : linked };
    if (saved) {
      yield* saveCurrent(saved, kind.saveSingle({ ...saved, ...change }), { answersQueue: true });
    } else yield put(kind.updateLocal(id, change));
    const entry = yield* read(streamItemById, id);
    const shown = saved && toldToFeed(kind, saved);
    yield put(saveStreamItem({ ...entry, ...shown, challengeId: change.challenge }));
  };
}

/** A colleague's save may have crossed this one: what the back end has taken of ours is looked for again. */
function* noteShared(
  { type }: TeskKind,
  id: Id,
  shared: TaskData,
  saved?: Tesk,
): SagaIterator<void> {
  const sent = { change: shared, before: {} };
  const change = saved ? yield* read(takenOf, saved, sent, ITEM_FIELDS[type]) : shared;
  if (Object.keys(change).length > 0) yield put(noteSent(id, { ...sent, change }, type));
}

/** Queues these values as a change of their own, without those that she has changed again since. */
function* putOff({ type }: TeskKind, id: Id, values: Turns['next'] & object): SagaIterator<void> {
  const later = joinedData(yield* read(laterTasks, id));
  const left = Object.entries(values).filter(([path]) => valueAt(later, path) === undefined);
  if (left.length === 0) return;
  const data = withValues({}, Object.fromEntries(left));
  yield put(createTask({ id, entity: type, op: OPERATIONS.UPDATE, data }));
}

/**
 * What is to be sent for these changes. Shared lists and texts, and records that go out whole, are laid over the
 * copy that the back end has by now, so that nothing is lost that others did to them. Earlier changes that
 * colleagues' saves have undone go along.
 */
function* wholeBody<Changes extends Item>(
  { kind: { type } }: Sending<Changes>,
  id: Id,
  changes: TaskData,
): SagaIterator<{ body: TaskData; there?: Tesk; shared: TaskData }> {
  const photos = PHOTO_LISTS[type].map((path) => valueAt(changes, path));
  const partial = SENT_WHOLE[type].filter((path) => valueAt(changes, path));
  const own = valuesAt(changes, sharedIn(type, changes));
  const isLookedFor = id in (yield* read(queueSelector)).sent;
  const isPlain = Object.keys(own).length === 0 && partial.length === 0;
  if (isPlain && !isLookedFor) return { body: changes, shared: own };

  const there = yield* uploadFor<Tesk>(type, id, photos.flatMap(addedIn), (item) =>
    PHOTO_LISTS[type].flatMap((path) => (valueAt(item, path) ?? []) as []),
  );
  yield* putBack(there);
  const { change: lost } = yield* read(lostIn, there, own);
  const shared = Object.keys(lost).length > 0 ? yield* read(joinInTurn, [lost, own]) : own;
  const all = withValues(changes, shared);
  let body = withinTeam(type, there, yield* read(shownChanges, type, there, all));
  // A photo that still has no id was deleted from the device.
  body = mapShared(type, body, (shared) =>
    Array.isArray(shared) ? (shared as Photo[]).filter((one) => !isPath(one)) : shared,
  );
  for (const path of partial) {
    const whole = Object.assign({}, valueAt(there, path), valueAt(changes, path));
    body = withValues(body, { [path]: whole });
  }
  return { body, there, shared };
}

/** Queued changes as they look on this copy of the item. */
const shownChanges = (state: RootState, type: TeskType, item: object, changes: TaskData) =>
  mapShared(type, changes, (_, path) => sharedAfter(state, type, item, changes, path));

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
