import type { SagaIterator } from 'redux-saga';
import { delay, put } from 'redux-saga/effects';

import { ask } from 'app/data/ask';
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
import { serializeQueryParams } from 'app/utils/queryParams';
import { Reporter } from 'app/utils/reporter';

import { alertFailure } from './alertFailure';
import { messages } from './messages';

export function* fetchTeamListSaga(action: ReturnType<typeof fetchList>): SagaIterator<void> {
  try {
    const params = serializeQueryParams(action.payload);
    const { results } = yield* ask<{ results?: Team[] }>(FETCH_LIST, 'GET', '{o}/teams', {
      params,
    });
    if (results?.length) yield put(saveList(results));
  } catch (error) {
    Reporter.warn(`Error fetching work team list. Details: ${error}`);
  }
}

export function* fetchSingleTeamSaga(action: ReturnType<typeof fetchSingle>): SagaIterator<void> {
  const { id } = action.payload;
  try {
    yield put(saveSingle(yield* ask<Team>(FETCH_SINGLE, 'GET', `{o}/teams/${id}`)));
  } catch (error) {
    Reporter.warn(`Error fetching team ${id}. Details: ${error}`);
  }
}

export function* updateTeamMembersSaga(
  action: ReturnType<typeof updateMembers>,
): SagaIterator<void> {
  const { team: changed, onOutcome } = action.payload;
  const { id, members } = changed;
  if (!Array.isArray(members)) return;
  try {
    const data = { members };
    const team = yield* ask<Team>(UPDATE_MEMBERS, 'PATCH', `{o}/teams/${id}/members`, { data });
    yield put(setSingle(team));
    onOutcome?.();
  } catch (error) {
    onOutcome?.(error);
    yield delay(500); // the chooser's own loading view must be gone first
    alertFailure(messages.errorTitle, messages.updateTeamMembersErrorMessage, error);
  }
}
