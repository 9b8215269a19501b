import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { ask } from 'app/data/ask';
import * as findings from 'app/data/findings/actions';
import {
  FETCH_LIST as FETCH_FINDINGS,
  FETCH_SINGLE as FETCH_FINDING,
} from 'app/data/findings/constants';
import {
  findingsByRoutineId,
  findingsToAddress,
  normalizedFindingById,
} from 'app/data/findings/selectors';
import type { Finding } from 'app/data/findings/types';
import { idsOf, isLocal } from 'app/data/framework';
import {
  fetchSingle as fetchDefinition,
  saveList as saveDefinitions,
} from 'app/data/routineDefinitions/actions';
import { FETCH_LIST as FETCH_DEFINITIONS } from 'app/data/routineDefinitions/constants';
import { routinesAssignedToCurrentUser } from 'app/data/routineDefinitions/selectors';
import type { RoutineDefinition } from 'app/data/routineDefinitions/types';
import * as routines from 'app/data/routines/actions';
import {
  DELETE_SINGLE,
  FETCH_LIST as FETCH_ROUTINES,
  FETCH_SINGLE as FETCH_ROUTINE,
} from 'app/data/routines/constants';
import {
  normalizedRoutineById,
  routineById,
  routinesInProgress,
} from 'app/data/routines/selectors';
import type { Routine } from 'app/data/routines/types';
import { byPresentId, type RoutineChange } from 'app/queue/routineChanges';
import { isUnchangedSince, presentId, queueSelector, tasksByJobId } from 'app/queue/selectors';
import type { QueueState } from 'app/queue/types';
import { isMissing } from 'app/state/network/isMissing';
import type { ListAnswer, Listener } from 'app/state/network/types';
import { now, read } from 'app/state/read';
import { getStore, type RootState } from 'app/state/store';
import { serializeQueryParams, type ListQuery } from 'app/utils/queryParams';
import { Reporter } from 'app/utils/reporter';
import type { Id } from 'app/utils/types';

import { unlisted } from './unlisted';

interface ListAction {
  payload: ListQuery & Listener;
}

interface FoundFinding {
  id: Id;
  routine?: { _id?: Id };
}

interface SingleAction {
  payload: { id: Id };
}

export function* fetchRoutineListSaga({
  payload: { onSuccess, ...query },
}: ListAction): SagaIterator<void> {
  try {
    const asked = yield* read(now);
    const page = yield* list<Routine>(FETCH_ROUTINES, '{o}/routines', query);
    yield* saveRoutines(page.results, asked);
    const { createdBy, status } = query.filters ?? {};
    const own = createdBy && status === 'inProgress' ? yield* read(routinesInProgress) : [];
    for (const id of unlisted(page, query, idsOf(own))) yield put(routines.fetchSingle(id));
    onSuccess?.(page);
  } catch (error) {
    Reporter.warn(`Error fetching routine list. Details: ${error}`);
    onSuccess?.(null, error);
  }
}

export function* fetchRoutineDefinitionListSaga({
  payload: { onSuccess, ...query },
}: ListAction): SagaIterator<void> {
  try {
    const path = '{o}/routine-definitions';
    const page = yield* list<RoutineDefinition>(FETCH_DEFINITIONS, path, query);
    if (page.results.length > 0) yield put(saveDefinitions(page.results));
    const own = query.filters?.assignees ? yield* read(routinesAssignedToCurrentUser) : [];
    for (const id of unlisted(page, query, idsOf(own)))
      void getStore().dispatch(fetchDefinition(id, { keepsRounds: true }));
    onSuccess?.(page);
  } catch (error) {
    Reporter.warn(`Error fetching routine definitions. Details: ${error}`);
    onSuccess?.(null, error);
  }
}

/** Findings reach the store through their routines, which are asked for in their place. */
export function* fetchFindingListSaga({
  payload: { onSuccess, ...query },
}: ListAction): SagaIterator<void> {
  try {
    const page = yield* list<FoundFinding>(FETCH_FINDINGS, '{o}/findings', query);
    const ids = [...new Set(page.results.map(({ routine }) => routine?._id).filter(Boolean))];
    if (ids.length > 0) {
      const asked = yield* read(now);
      const wanted = { filters: { _id: ids }, sort: { limit: ids.length } };
      const { results } = yield* list<Routine>(FETCH_ROUTINES, '{o}/routines', wanted);
      yield* saveRoutines(results, asked);
    }
    const { assignees, status } = query.filters ?? {};
    const own = assignees && status === 'inProgress' ? yield* read(findingsToAddress) : [];
    for (const id of unlisted(page, query, idsOf(own))) yield put(findings.fetchSingle(id));
    onSuccess?.(page);
  } catch (error) {
    Reporter.warn(`Error fetching findings. Details: ${error}`);
    onSuccess?.(null, error);
  }
}

export function* fetchSingleRoutineSaga({ payload }: SingleAction): SagaIterator<void> {
  // The screen may have opened it before the back end had it.
  const id = yield* read(presentId, payload.id);
  if (isLocal(id)) return;
  try {
    const asked = yield* read(now);
    yield* saveRoutines([yield* ask<Routine>(FETCH_ROUTINE, 'GET', `{o}/routines/${id}`)], asked);
  } catch (error) {
    if (isMissing(error)) {
      yield put({ type: DELETE_SINGLE, payload: { id } });
      yield put(findings.deleteMultipleByRoutineId(id));
    }
    Reporter.warn(`Error fetching routine ${id}. Details: ${error}`);
  }
}

export function* fetchSingleFindingSaga({ payload }: SingleAction): SagaIterator<void> {
  const id = yield* read(presentId, payload.id);
  if (isLocal(id)) return;
  try {
    const then = yield* read(now);
    const finding = yield* ask<Finding>(FETCH_FINDING, 'GET', `{o}/findings/${id}`);
    const state = yield* read(now);
    const isCurrent = isUnchangedSince(state, queueSelector(then), finding.routine);
    const isNews = !normalizedFindingById(state, id);
    if ((isCurrent || isNews) && !wasRemoved(finding, then, state)) yield* saveFinding(finding);
  } catch (error) {
    if (isMissing(error)) {
      yield put(findings.deleteSingle(id));
    }
    Reporter.warn(`Error fetching finding ${id}. Details: ${error}`);
  }
}

/** Whether the person has taken it away, with its routine or alone, since it was asked for or before. */
function wasRemoved({ id, routine }: Finding, then: RootState, state: RootState): boolean {
  if (normalizedFindingById(then, id) && !normalizedFindingById(state, id)) return true;
  return [then, state].some((one) =>
    tasksByJobId(one, routine).some(
      ({ data }) => byPresentId(one, (data as RoutineChange).findings)[id] === null,
    ),
  );
}

/** Changes of a finding show through its routine, which may be stored from before there was one. */
function* saveFinding(finding: Finding): SagaIterator<void> {
  const routine = yield* read(routineById, finding.routine);
  const isListed = !routine || idsOf(routine.findings).includes(finding.id);
  yield put(
    isListed
      ? findings.saveSingle(finding)
      : routines.saveSingle({ ...routine, findings: [...routine.findings, finding] }),
  );
}

/**
 * A routine whose changes still wait, or went out since the copy was asked for, is newer here than the
 * copy. One that was deleted meanwhile stays away.
 */
function* saveRoutines(fetched: Routine[], then: RootState): SagaIterator<void> {
  const asked = queueSelector(then);
  const current: Routine[] = yield* read((state) =>
    fetched.filter(
      (routine) =>
        isUnchangedSince(state, asked, routine.id) &&
        !lacksFinding(state, asked, routine) &&
        !(isHere(then, routine) && !isHere(state, routine)),
    ),
  );
  if (current.length === 0) return;
  yield put(routines.saveList(current));
  // A colleague may have deleted a finding, or raised it after the copy was made.
  for (const id of yield* read(findingsLeftOut, current)) yield put(findings.fetchSingle(id));
}

const findingsLeftOut = (state: RootState, copies: Routine[]): Id[] =>
  copies.flatMap((copy) => {
    const known = new Set(idsOf(copy.findings));
    return findingsByRoutineId(state, copy.id)
      .map(({ id }) => id)
      .filter((id) => !isLocal(id) && !known.has(id));
  });

const isHere = (state: RootState, { id }: Routine) => normalizedRoutineById(state, id) !== null;

/** Whether the copy is older than a finding that was created meanwhile, which it would hide. */
function lacksFinding(state: RootState, asked: QueueState, { id, findings: known }: Routine) {
  const held = normalizedRoutineById(state, id)?.findings ?? [];
  return held.some(
    (finding) =>
      !isLocal(finding) &&
      !known.some((one) => one.id === finding) &&
      !isUnchangedSince(state, asked, finding),
  );
}

function* list<Item>(
  requestId: string,
  path: string,
  query: ListQuery,
): SagaIterator<ListAnswer<Item>> {
  const params = serializeQueryParams(query);
  const page = yield* ask<Partial<ListAnswer<Item>>>(requestId, 'GET', path, { params });
  return { ...page, results: page.results ?? [] };
}
