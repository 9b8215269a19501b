import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { callerSelector } from 'app/data/callerSelector';
import * as findings from 'app/data/findings/actions';
import {
  FETCH_LIST as FETCH_FINDINGS,
  FETCH_SINGLE as FETCH_FINDING,
} from 'app/data/findings/constants';
import type { Finding } from 'app/data/findings/types';
import { apiRequest } from 'app/data/framework';
import { saveList as saveDefinitions } from 'app/data/routineDefinitions/actions';
import { FETCH_LIST as FETCH_DEFINITIONS } from 'app/data/routineDefinitions/constants';
import type { RoutineDefinition } from 'app/data/routineDefinitions/types';
import * as routines from 'app/data/routines/actions';
import {
  DELETE_SINGLE,
  FETCH_LIST as FETCH_ROUTINES,
  FETCH_SINGLE as FETCH_ROUTINE,
} from 'app/data/routines/constants';
import { normalizedRoutineById } from 'app/data/routines/selectors';
import type { Routine } from 'app/data/routines/types';
import { isUnchangedSince, queueSelector } from 'app/queue/selectors';
import type { QueueState } from 'app/queue/types';
import { sendRequest } from 'app/state/network/sendRequest';
import type { HttpError } from 'app/state/network/types';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import { serializeQueryParams, type ListQuery } from 'app/utils/queryParams';
import { Reporter } from 'app/utils/reporter';
import type { Id } from 'app/utils/types';

interface ListAction {
  payload: ListQuery;
}

interface SingleAction {
  payload: { id: Id };
}

export function* fetchRoutineListSaga({ payload }: ListAction): SagaIterator<void> {
  try {
    const asked = yield* read(queueSelector);
    yield* saveRoutines(yield* list<Routine>(FETCH_ROUTINES, 'routines', payload), asked);
  } catch (error) {
    Reporter.warn(`Error fetching routine list. Details: ${error}`);
  }
}

export function* fetchRoutineDefinitionListSaga({ payload }: ListAction): SagaIterator<void> {
  try {
    const found = yield* list<RoutineDefinition>(FETCH_DEFINITIONS, 'routine-definitions', payload);
    if (found.length > 0) yield put(saveDefinitions(found));
  } catch (error) {
    Reporter.warn(`Error fetching routine definitions. Details: ${error}`);
  }
}

/** Findings reach the store through their routines, which are asked for in their place. */
export function* fetchFindingListSaga({ payload }: ListAction): SagaIterator<void> {
  try {
    const found = yield* list<{ routine?: { _id?: Id } }>(FETCH_FINDINGS, 'findings', payload);
    const ids = [...new Set(found.map(({ routine }) => routine?._id).filter(Boolean))];
    if (ids.length === 0) return;
    const query = { filters: { _id: ids }, sort: { limit: ids.length } };
    const asked = yield* read(queueSelector);
    yield* saveRoutines(yield* list<Routine>(FETCH_ROUTINES, 'routines', query), asked);
  } catch (error) {
    Reporter.warn(`Error fetching findings. Details: ${error}`);
  }
}

export function* fetchSingleRoutineSaga({ payload: { id } }: SingleAction): SagaIterator<void> {
  if (id.startsWith('local')) return; // the back end doesn't know it yet
  try {
    const asked = yield* read(queueSelector);
    yield* saveRoutines([yield* get<Routine>(FETCH_ROUTINE, `routines/${id}`)], asked);
  } catch (error) {
    if ((error as Partial<HttpError>).response?.status === 404) {
      yield put({ type: DELETE_SINGLE, payload: { id } });
      yield put(findings.deleteMultipleByRoutineId(id));
    }
    Reporter.warn(`Error fetching routine ${id}. Details: ${error}`);
  }
}

export function* fetchSingleFindingSaga({ payload: { id } }: SingleAction): SagaIterator<void> {
  try {
    const asked = yield* read(queueSelector);
    const finding = yield* get<Finding>(FETCH_FINDING, `findings/${id}`);
    if (yield* read(isUnchangedSince, asked, finding.routine))
      yield put(findings.saveSingle(finding));
  } catch (error) {
    if ((error as Partial<HttpError>).response?.status === 404) {
      yield put(findings.deleteSingle(id));
    }
    Reporter.warn(`Error fetching finding ${id}. Details: ${error}`);
  }
}

/** A routine whose changes still wait, or went out meanwhile, is newer here than the copy. */
function* saveRoutines(fetched: Routine[], asked: QueueState): SagaIterator<void> {
  const current: Routine[] = yield* read((state) =>
    fetched.filter(
      (routine) =>
        isUnchangedSince(state, asked, routine.id) && !lacksFinding(state, asked, routine),
    ),
  );
  if (current.length > 0) yield put(routines.saveList(current));
}

/**
 * Whether the copy is older than a finding that was created meanwhile. Stored, it would hide the
 * finding, and the next change of the routine, which names all that it holds, would delete it.
 */
function lacksFinding(state: RootState, asked: QueueState, { id, findings: known }: Routine) {
  const held = normalizedRoutineById(state, id)?.findings ?? [];
  return held.some(
    (finding) =>
      !finding.startsWith('local') &&
      !known.some((one) => one.id === finding) &&
      !isUnchangedSince(state, asked, finding),
  );
}

function* list<Item>(requestId: string, path: string, query: ListQuery): SagaIterator<Item[]> {
  const params = serializeQueryParams(query);
  return (yield* get<{ results?: Item[] }>(requestId, path, params)).results ?? [];
}

function* get<Body>(
  requestId: string,
  path: string,
  params?: Record<string, unknown>,
): SagaIterator<Body> {
  const { organizationId, sessionToken } = yield* read(callerSelector);
  const address = `/organizations/${organizationId}/${path}`;
  const { payload } = apiRequest(requestId, 'GET', address, sessionToken, { params });
  return (yield* sendRequest<Body>(payload)).data;
}
