import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { claim, isInDoubt, recognise, type Capture, type Sighting } from 'app/data/arrivals';
import { deleteMultiple } from 'app/data/findings/actions';
import type { Finding } from 'app/data/findings/types';
import { idOf, isLocal, recordOf, tableOf } from 'app/data/framework';
import type { Routine } from 'app/data/routines/types';
import { setActiveFinding } from 'app/state/appState/actions';
import { activeFindingId, currentAccountId } from 'app/state/appState/selectors';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import type { Id, Time } from 'app/utils/types';

import { changeCreation, dropJob, setIdMapValue } from '../actions';
import { pathsIn, removedIn } from '../listChanges';
import type { RoutineChange } from '../routineChanges';
import { entityLocalId, presentId, tasksByJobId } from '../selectors';
import type { QueueTask, TaskData } from '../types';
import { withOwners } from '../withOwners';
import { sendable } from './uploads';

/**
 * A finding whose own creation still waits can't be changed on the back end: the person's edits of it go out
 * with the creation. Gives all other changes of its routine.
 */
export function* passOnEdits(
  { findings = {}, ...own }: RoutineChange,
  { id: routineId, findings: held }: Routine,
): SagaIterator<RoutineChange> {
  const others: typeof findings = {};
  for (const [id, change] of Object.entries(findings)) {
    const localId = yield* read(entityLocalId, id);
    const [creation] = yield* read(tasksByJobId, localId);
    if (creation && change) {
      yield put(changeCreation(localId, { edits: change }));
      continue;
    }
    others[id] = change;
    if (!creation) continue;
    // She removed the finding. An earlier try may have created it on the back end all the same.
    if (isInDoubt(localId))
      yield* noteSentFindings([yield* raisedAlone(localId, creation, routineId)], held);
    yield put(dropJob(localId));
  }
  return { ...own, findings: others };
}

/** The capture of a finding that waits in a job of its own. */
export function* raisedAlone(
  id: Id,
  { data, since, known }: Pick<QueueTask, 'data' | 'since' | 'known'>,
  routineId: Id,
): SagaIterator<Capture> {
  const { edits: _, ...raised } = data;
  const all: [TaskData, ...TaskData[]] = [raised, ...(yield* read(editsOf, routineId, id))];
  return { ...(yield* captureOf(id, since, all)), known };
}

/** All her edits of a new finding, one by one: an earlier try may have gone out with any of them. */
const editsOf = (state: RootState, routineId: Id, id: Id): TaskData[] =>
  [
    ...tasksByJobId(state, id).map(({ data }) => data.edits as TaskData | undefined),
    ...tasksByJobId(state, routineId).map(({ data }) => (data as RoutineChange).findings?.[id]),
  ].filter((edit): edit is TaskData => Boolean(edit));

/**
 * All by which to recognise a finding that was raised here: what it held at first, and the person's later
 * edits.
 */
function* captureOf(
  id: Id,
  since: Time,
  [raised, ...edits]: [TaskData, ...TaskData[]],
): SagaIterator<Capture> {
  const all = [raised, ...edits];
  const removed = removedIn(all);
  const left = yield* sendable(pathsIn(raised).filter((photo) => !removed.includes(photo)));
  return {
    id,
    since,
    texts: all.flatMap(({ situation }) => (situation as string) || []),
    photos: pathsIn(all),
    hasPhotos: left.length > 0,
  };
}

/** The person's own findings in a routine: among them are those that were raised here. */
export function ownFindings(state: RootState, held: Finding[]): Sighting<Finding>[] {
  const photos = tableOf('photos')(state);
  return withOwners(
    state,
    '', // compares with all jobs: those of one round may wait in one
    held
      .filter(({ createdBy }) => createdBy === currentAccountId(state))
      .map((thing) => ({
        thing,
        text: thing.situation,
        createdAt: thing.createdAt,
        // The answer to a save may name photos by their ids only.
        photos: thing.media.flatMap((one) => recordOf(one) ?? photos[idOf(one)] ?? []),
      })),
  );
}

/** Notes which of the findings raised here the back end has, and under which ids. */
export function* noteSentFindings(raised: Capture[], held: Finding[]): SagaIterator<void> {
  for (const capture of raised) {
    if (!isLocal(yield* read(presentId, capture.id))) continue;
    const sent = recognise(capture, yield* read(ownFindings, held));
    if (!sent) continue;
    claim(capture, sent);
    yield put(setIdMapValue(capture.id, sent.id));
  }
}

/** The captures of the findings that are sent with the changes of their routine. */
export function* raisedIn(routineId: Id): SagaIterator<Capture[]> {
  const tasks = yield* read(tasksByJobId, routineId);
  const changes = new Map<Id, { since: Time; all: [TaskData, ...TaskData[]] }>();
  for (const { data, since } of tasks) {
    const { findings = {} }: RoutineChange = data;
    for (const [id, change] of Object.entries(findings)) {
      const earlier = changes.get(id);
      if (earlier && change) earlier.all.push(change);
      else if (change?.id) changes.set(id, { since, all: [change] });
    }
  }
  const captures: Capture[] = [];
  for (const [id, { since, all }] of changes) {
    if (isLocal(id) && (yield* read(tasksByJobId, id)).length === 0)
      captures.push(yield* captureOf(id, since, all));
  }
  return captures;
}

/** From now on the back end's copies stand for these findings, which were raised here. */
export function* replaceFindings(ids: Id[]): SagaIterator<void> {
  const active = yield* read(activeFindingId);
  if (ids.includes(active)) yield put(setActiveFinding(yield* read(presentId, active)));
  yield put(deleteMultiple(ids));
}
