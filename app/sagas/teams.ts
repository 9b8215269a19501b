/*
 * Fetches teams, as a list or one by one, and sends changes of a team's members. What the back end
 * answers goes through `saveCurrent` into the store. A list is also followed up, to find out about
 * teams that it should have held but didn't. A change of members can be merged with what others
 * did meanwhile, and its outcome goes back to whoever asked for it.
 */
import type { SagaIterator } from 'redux-saga';
import { delay, fork, put } from 'redux-saga/effects';

import { oneOf, pageOf } from 'app/data/answers';
import { ask } from 'app/data/ask';
import { idsOf } from 'app/data/framework';
import {
  deleteSingle,
  fetchSingle,
  saveList,
  saveSingle,
  type fetchList,
  type updateMembers,
} from 'app/data/teams/actions';
import { FETCH_LIST, FETCH_SINGLE, UPDATE_MEMBERS } from 'app/data/teams/constants';
import { entity } from 'app/data/teams/entity';
import { currentAccountTeamsIds } from 'app/data/teams/selectors';
import type { Team } from 'app/data/teams/types';
import { applyListChange, listChangeOver } from 'app/queue/listChanges';
import { changing, saveCurrent } from 'app/queue/saveCurrent';
import { alertFailure } from 'app/state/network/alertFailure';
import { insistently, unlessUnread } from 'app/state/network/insistently';
import { read } from 'app/state/read';
import { serializeQueryParams } from 'app/utils/queryParams';
import type { Id } from 'app/utils/types';

import { fetchOne, fetchPage, type SingleAction } from './fetching';
import { followUp, hearing } from './followUp';
import { messages } from './messages';
import { isWhole } from './reaches';

const answer = oneOf(entity);

export const fetchTeamListSaga = ({
  payload: { onSuccess, ...query },
}: ReturnType<typeof fetchList>) =>
  fetchPage({ onSuccess }, 'Error fetching work team list', function* () {
    const params = serializeQueryParams(query);
    const page = yield* ask(FETCH_LIST, 'GET', '{o}/teams', { params, answer: pageOf(entity) });
    yield* saveCurrent(page, saveList(page.results));
    // Only a whole list of a member's teams can show that one is missing; on a partial page it may
    // simply come later. Otherwise `own` is empty and `wouldHold` is false for each team.
    const own = query.filters?.member && isWhole(page) ? yield* read(currentAccountTeamsIds) : [];
    // Forked, so that the page is returned without waiting for the follow-up.
    yield fork(followUp<'teams'>, page, idsOf(page.results), 'teams', {
      wouldHold: ({ id }) => own.includes(id),
      refresh: ({ id }) => hearing((onEnd) => fetchSingleTeamSaga(fetchSingle(id, onEnd))),
    });
    return page;
  });

export const fetchSingleTeamSaga = (action: SingleAction) =>
  fetchOne(action, {
    name: 'team',
    *fetch(id) {
      const team = yield* ask(FETCH_SINGLE, 'GET', `{o}/teams/${id}`, { answer });
      yield* saveCurrent(team, saveSingle(team));
    },
    forget: (id) => put(deleteSingle(id)),
  });

export function* updateTeamMembersSaga(
  action: ReturnType<typeof updateMembers>,
): SagaIterator<void> {
  const { team: changed, versions, onOutcome } = action.payload;
  const { id, members } = changed;
  if (!Array.isArray(members)) return;
  try {
    // A generator function rather than a single request: each time `insistently` runs it, the
    // present members are fetched and merged anew.
    const send = function* (): SagaIterator<Team> {
      const data = {
        members: versions ? yield* withOthersChanges(id, [...versions, members]) : members,
      };
      return yield* ask(UPDATE_MEMBERS, 'PATCH', `{o}/teams/${id}/members`, { data, answer });
    };
    const team = yield* unlessUnread(changing(id, ['members'], insistently(send)));
    // Without a team in the answer, a separate fetch brings the store up to date. `onOutcome` is
    // then still called without an error.
    if (team) yield* saveCurrent(team, saveSingle(team));
    else yield put(fetchSingle(id));
    onOutcome?.();
  } catch (error) {
    // The caller hears of the failure first, so that it can close its view during the delay before
    // the alert.
    onOutcome?.(error);
    yield delay(500); // the chooser's own loading view must be gone first
    alertFailure(messages.errorTitle, messages.updateTeamMembersErrorMessage, error);
  }
}

/** The back end's present members, with the person's own changes laid over them. */
function* withOthersChanges(id: Id, versions: Id[][]): SagaIterator<Id[]> {
  const present = yield* ask(FETCH_SINGLE, 'GET', `{o}/teams/${id}`, { answer });
  yield* saveCurrent(present, saveSingle(present)); // with the people whom this device doesn't know yet
  // Starts from the members of this moment, not those the person saw: if a colleague added
  // somebody meanwhile, that person stays in the list that is sent.
  return applyListChange(idsOf(present.members), listChangeOver(versions));
}
