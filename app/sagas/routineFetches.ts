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
import { routineById, routinesInProgress } from 'app/data/routines/selectors';
import type { Routine } from 'app/data/routines/types';
import { saveCurrent } from 'app/queue/saveCurrent';
import { presentId } from 'app/queue/selectors';
import { isMissing } from 'app/state/network/isMissing';
import type { ListAnswer, Listener } from 'app/state/network/types';
import { read } from 'app/state/read';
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
    const page = yield* list<Routine>(FETCH_ROUTINES, '{o}/routines', query);
    yield* saveRoutines(page, page.results);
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
    yield* saveCurrent(page, saveDefinitions(page.results));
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
      const wanted = { filters: { _id: ids }, sort: { limit: ids.length } };
      const rounds = yield* list<Routine>(FETCH_ROUTINES, '{o}/routines', wanted);
      yield* saveRoutines(rounds, rounds.results);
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
    const routine = yield* ask<Routine>(FETCH_ROUTINE, 'GET', `{o}/routines/${id}`);
    yield* saveRoutines(routine, [routine]);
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
    const finding = yield* ask<Finding>(FETCH_FINDING, 'GET', `{o}/findings/${id}`);
    yield* saveCurrent(finding, findings.saveSingle(finding));
    yield* showInRoutine(finding);
  } catch (error) {
    if (isMissing(error)) {
      yield put(findings.deleteSingle(id));
    }
    Reporter.warn(`Error fetching finding ${id}. Details: ${error}`);
  }
}

/** Changes of a finding show through its routine, which may be stored from before there was one. */
function* showInRoutine({ id, routine: routineId }: Finding): SagaIterator<void> {
  const routine = yield* read(routineById, routineId);
  const isMissing = routine && !idsOf(routine.findings).includes(id);
  if (isMissing && (yield* read(normalizedFindingById, id)))
    yield put(routines.saveSingle({ ...routine, findings: [...routine.findings, id] }));
}

function* saveRoutines(answer: object, copies: Routine[]): SagaIterator<void> {
  yield* saveCurrent(answer, routines.saveList(copies));
  // A colleague may have deleted a finding, or raised it after the copy was made.
  for (const id of yield* read(findingsLeftOut, copies)) yield put(findings.fetchSingle(id));
}

const findingsLeftOut = (state: RootState, copies: Routine[]): Id[] =>
  copies.flatMap((copy) => {
    const known = new Set(idsOf(copy.findings));
    return findingsByRoutineId(state, copy.id)
      .map(({ id }) => id)
      .filter((id) => !isLocal(id) && !known.has(id));
  });

function* list<Item>(
  requestId: string,
  path: string,
  query: ListQuery,
): SagaIterator<ListAnswer<Item>> {
  const params = serializeQueryParams(query);
  const page = yield* ask<ListAnswer<Item>>(requestId, 'GET', path, { params });
  page.results ??= [];
  return page;
}
