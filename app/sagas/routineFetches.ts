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
import type { Routine } from 'app/data/routines/types';
import { SYNC_STATUS } from 'app/queue/constants';
import { entitySyncStatus } from 'app/queue/selectors';
import { sendRequest } from 'app/state/network/sendRequest';
import type { HttpError } from 'app/state/network/types';
import { read } from 'app/state/read';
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
    yield* saveRoutines(yield* list<Routine>(FETCH_ROUTINES, 'routines', payload));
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
    const query = { filters: { _id: ids } };
    yield* saveRoutines(yield* list<Routine>(FETCH_ROUTINES, 'routines', query));
  } catch (error) {
    Reporter.warn(`Error fetching findings. Details: ${error}`);
  }
}

export function* fetchSingleRoutineSaga({ payload: { id } }: SingleAction): SagaIterator<void> {
  if (id.startsWith('local')) return; // the back end doesn't know it yet
  try {
    yield* saveRoutines([yield* get<Routine>(FETCH_ROUTINE, `routines/${id}`)]);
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
    const finding = yield* get<Finding>(FETCH_FINDING, `findings/${id}`);
    if (yield* isSynced(finding.routine)) yield put(findings.saveSingle(finding));
  } catch (error) {
    if ((error as Partial<HttpError>).response?.status === 404) {
      yield put(findings.deleteSingle(id));
    }
    Reporter.warn(`Error fetching finding ${id}. Details: ${error}`);
  }
}

/** A routine whose changes still wait is newer here than on the back end. */
function* saveRoutines(fetched: Routine[]): SagaIterator<void> {
  const current: Routine[] = [];
  for (const routine of fetched) if (yield* isSynced(routine.id)) current.push(routine);
  if (current.length > 0) yield put(routines.saveList(current));
}

function* isSynced(routineId: Id): SagaIterator<boolean> {
  return (yield* read(entitySyncStatus, routineId)) === SYNC_STATUS.SYNCED;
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
