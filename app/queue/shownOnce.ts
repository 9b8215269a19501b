import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { isInDoubt, recognise, type Capture } from 'app/data/arrivals';
import type { Finding } from 'app/data/findings/types';
import {
  idsOf,
  isLocal,
  tableOf,
  without,
  type DataAction,
  type DataPayload,
  type Stored,
} from 'app/data/framework';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import { readsAs } from 'app/utils/readsAs';
import type { Id } from 'app/utils/types';

import { setIdMapValue } from './actions';
import { ownFindings, raisedAlone, raisedIn, replaceFindings } from './handlers/raisedFindings';
import { jobsWithin } from './ids';
import { presentId, queueSelector } from './selectors';

/**
 * Leaves out of what is to be stored the back end's copies of findings that show already under their local
 * ids: the answer that links the two ids was lost or is late. Until then, edits go to the local findings.
 */
export function* shownOnce(save: DataAction): SagaIterator<DataAction> {
  const { findings = {}, routines = {}, photos = {} } = save.payload;
  const captures: Capture[] = [];
  for (const id of new Set(Object.values(findings).map((one) => one.routine)))
    captures.push(...(yield* inDoubtOf(id)));
  if (captures.length === 0) return save;

  const copies = Object.values(findings).map((one) => ({
    ...one,
    media: one.media.map((id) => photos[id] ?? id),
  }));
  const doubled = yield* read(madeOf, captures, copies as Finding[]);
  const rounds = Object.entries(routines).map(([id, round]) => [
    id,
    { ...round, findings: round.findings.filter((one) => !doubled.includes(one)) },
  ]);
  return {
    ...save,
    payload: {
      ...save.payload,
      findings: without(findings, ...doubled),
      routines: Object.fromEntries(rounds),
    },
  };
}

/**
 * A colleague's finding that a crossing save took away has another id once their phone has put it back. The new
 * finding takes the place of the old one, which still shows here.
 */
export function* replaceOld(
  before: RootState,
  { findings = {}, routines = {} }: DataPayload,
): SagaIterator<void> {
  const shown = tableOf('findings')(before);
  let gone = Object.values(shown).filter(
    ({ id, routine }) => routine in routines && !(id in findings) && !isLocal(id),
  );
  const news = Object.values(findings).filter(({ id }) => !(id in shown));
  for (const one of news) {
    const old = gone.find((other) => isMadeAgain(other, one));
    if (!old) continue;
    gone = gone.filter((other) => other !== old);
    yield put(setIdMapValue(old.id, one.id));
    yield* replaceFindings([old.id]);
  }
}

/** Whether `one` may be the same finding, created once more under another id. */
export const isMadeAgain = (before: Stored<Finding>, one: Finding | Stored<Finding>): boolean =>
  one.routine === before.routine &&
  one.createdBy === before.createdBy &&
  one.createdAt! > before.createdAt! &&
  (readsAs(one.situation, before.situation) ||
    idsOf(one.media).some((photo) => before.media.includes(photo)));

/** The findings raised in a round of which nobody knows whether they have arrived. */
function* inDoubtOf(routineId: Id): SagaIterator<Capture[]> {
  const captures = yield* raisedIn(routineId);
  for (const { id, tasks } of jobsWithin(yield* read(queueSelector), routineId))
    if (isInDoubt(id)) captures.push(yield* raisedAlone(id, tasks[0]!, routineId));
  return yield* read((state) =>
    captures.filter(({ id }) => isInDoubt(id) && isLocal(presentId(state, id))),
  );
}

/** Which of these findings have come from the captures, one for each; not those that already show here. */
function madeOf(state: RootState, captures: Capture[], findings: Finding[]): Id[] {
  const shown = tableOf('findings')(state);
  let left = findings.filter(({ id }) => !(id in shown));
  return captures.flatMap((capture) => {
    const made = recognise(capture, ownFindings(state, left));
    left = left.filter((one) => one !== made);
    return made?.id ?? [];
  });
}
