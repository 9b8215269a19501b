import type { SagaIterator } from 'redux-saga';
import { delay, put } from 'redux-saga/effects';

import { callerSelector } from 'app/data/callerSelector';
import { apiRequest } from 'app/data/framework';
import {
  saveList,
  saveSingle,
  setSingle,
  type fetchList,
  type fetchSingle,
  type updateMembers,
} from 'app/data/teams/actions';
import { FETCH_LIST, FETCH_SINGLE, UPDATE_MEMBERS } from 'app/data/teams/constants';
import type { Team } from 'app/data/teams/types';
import { sendRequest } from 'app/state/network/sendRequest';
import { read } from 'app/state/read';
import { serializeQueryParams } from 'app/utils/queryParams';
import { Reporter } from 'app/utils/reporter';

import { alertFailure } from './alertFailure';
import { messages } from './messages';

export function* fetchTeamListSaga(action: ReturnType<typeof fetchList>): SagaIterator<void> {
  try {
    const { organizationId, sessionToken } = yield* read(callerSelector);
    const path = `/organizations/${organizationId}/teams`;
    const { payload } = apiRequest(FETCH_LIST, 'GET', path, sessionToken, {
      params: serializeQueryParams(action.payload),
    });
    const { data } = yield* sendRequest<{ results?: Team[] }>(payload);
    if (data.results?.length) yield put(saveList(data.results));
  } catch (error) {
    Reporter.warn(`Error fetching work team list. Details: ${error}`);
  }
}

export function* fetchSingleTeamSaga(action: ReturnType<typeof fetchSingle>): SagaIterator<void> {
  const { id } = action.payload;
  try {
    const { organizationId, sessionToken } = yield* read(callerSelector);
    const path = `/organizations/${organizationId}/teams/${id}`;
    const { payload } = apiRequest(FETCH_SINGLE, 'GET', path, sessionToken);
    const { data } = yield* sendRequest<Team>(payload);
    yield put(saveSingle(data));
  } catch (error) {
    Reporter.warn(`Error fetching team ${id}. Details: ${error}`);
  }
}

export function* updateTeamMembersSaga(
  action: ReturnType<typeof updateMembers>,
): SagaIterator<void> {
  const { id, members } = action.payload.team;
  if (!Array.isArray(members)) return;
  try {
    const { organizationId, sessionToken } = yield* read(callerSelector);
    const path = `/organizations/${organizationId}/teams/${id}/members`;
    const { payload } = apiRequest(UPDATE_MEMBERS, 'PATCH', path, sessionToken, {
      data: { members },
    });
    const { data } = yield* sendRequest<Team>(payload);
    yield put(setSingle(data));
  } catch (error) {
    yield delay(500); // the chooser's own loading view must be gone first
    alertFailure(messages.errorTitle, messages.updateTeamMembersErrorMessage, error);
  }
}
