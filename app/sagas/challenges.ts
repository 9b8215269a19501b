import type { SagaIterator } from 'redux-saga';
import { delay, put } from 'redux-saga/effects';

import { currentAccountSelector } from 'app/data/accounts/selectors';
import { ask } from 'app/data/ask';
import { callerSelector } from 'app/data/callerSelector';
import * as challenges from 'app/data/challenges/actions';
import {
  FETCH_CHALLENGES_LIST_REMOTE,
  FETCH_SINGLE_CHALLENGE_REMOTE,
  FILTERS,
  REQUEST_PARAMS,
} from 'app/data/challenges/constants';
import type { Challenge } from 'app/data/challenges/types';
import { idOf, tableOf } from 'app/data/framework';
import { save as saveStreamItems } from 'app/data/streamItems/actions';
import type { StreamItem } from 'app/data/streamItems/types';
import { showAlert } from 'app/platform/alert';
import { NavigationService } from 'app/services/navigation/navigationService';
import {
  setChallengeId,
  setChallengesLastFetchedPage,
  setChallengeTesksQueryParams,
} from 'app/state/appState/actions';
import {
  challengeIdSelector,
  challengesLastFetchedPage,
  currentAccountId,
} from 'app/state/appState/selectors';
import { isMissing } from 'app/state/network/isMissing';
import type { HttpError, ListAnswer } from 'app/state/network/types';
import { now, read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import { IntlService } from 'app/utils/intlService';
import { messageScope } from 'app/utils/messages';
import { serializeQueryParams, type ListQuery } from 'app/utils/queryParams';
import { Reporter } from 'app/utils/reporter';

import { alertFailure } from './alertFailure';
import { withCurrentItems } from './currentCopies';
import { messages } from './messages';
import { request, requestDeletion } from './request';
import { sendOnce } from './sendOnce';
import { CLOSING_MS } from './takeOffDevice';

const deletedMessages = messageScope('tovima.sagas.fetchSingleChallenge', {
  challengeDeletedTitle: 'Challenge deleted',
  challengeDeletedMessage:
    'It looks like this Challenge has been deleted by someone in your Organization.',
});

export const DEFAULT_REQUEST_PARAMS = Object.freeze({
  filters: { site: FILTERS.MY_SITE as string, status: undefined },
  sort: {
    by: REQUEST_PARAMS.DEFAULT_ORDER_BY_FIELD,
    order: REQUEST_PARAMS.DEFAULT_ORDER,
    limit: REQUEST_PARAMS.DEFAULT_LIMIT as number,
    from: REQUEST_PARAMS.INITIAL_CHALLENGE_INDEX as number,
  },
});

export function* fetchSingleChallenge({
  payload: { id },
  meta: { onEnd },
}: ReturnType<typeof challenges.fetchSingle>): SagaIterator<void> {
  try {
    const path = `{o}/challenges/${id}`;
    yield put(
      challenges.saveSingle(yield* ask<Challenge>(FETCH_SINGLE_CHALLENGE_REMOTE, 'GET', path)),
    );
    onEnd?.('found');
  } catch (error) {
    if (!isMissing(error)) {
      onEnd?.('failed');
      return;
    }
    const { formatMessage } = IntlService.getIntl();
    showAlert(
      formatMessage(deletedMessages.challengeDeletedTitle),
      formatMessage(deletedMessages.challengeDeletedMessage),
    );
    onEnd?.('missing');
    yield put(challenges.deleteLocal(id));
  }
}

/** A page of the items of the challenge that is shown. */
export function* fetchChallengeTesksSaga({
  payload,
}: ReturnType<typeof challenges.fetchChallengeTesks>): SagaIterator<void> {
  try {
    const challengeId = yield* read(challengeIdSelector);
    const caller = yield* read(callerSelector);
    const then = yield* read(now);
    const page = yield* request<ListAnswer<StreamItem>>(
      challenges.fetchChallengeTesksRemote(challengeId, { ...caller, ...payload }),
    );
    const { results, totalResults = 0, totalRecordsInData = 0 } = page;
    // The totals are those of the challenge shown, which may be another by now.
    if ((yield* read(challengeIdSelector)) === challengeId)
      yield put(setChallengeTesksQueryParams({ totalResults, totalRecordsInData }));
    const items = yield* withCurrentItems(results, then);
    yield put(saveStreamItems(items.map((item) => ({ ...item, challengeId }))));
  } catch {
    alertFailure(messages.errorTitle, messages.fetchErrorMessage);
  }
}

/** A page of the challenges that the explorer, the home tab and the picker list. */
export function* fetchChallengesListSaga({
  payload: { queryParams },
}: ReturnType<typeof challenges.fetchList>): SagaIterator<void> {
  const onSuccess = queryParams?.onSuccess;
  try {
    const resetCache = queryParams?.resetCache ?? false;
    const query = yield* read(queryOf, queryParams);
    const page = resetCache ? 0 : yield* read(challengesLastFetchedPage);
    if (resetCache) yield put(setChallengesLastFetchedPage(0));
    const params = serializeQueryParams(query);
    const path = '/stream/{org}/challenges/';
    const data = yield* ask<ListAnswer<Challenge>>(FETCH_CHALLENGES_LIST_REMOTE, 'GET', path, {
      params,
    });
    // A search is no page of the whole list, nor is a refresh of its first page a new one.
    if (!query.terms && (page === 0 || query.sort?.from !== 0)) {
      yield put(setChallengesLastFetchedPage(page + 1));
    }
    yield put(resetCache ? challenges.setList(data) : challenges.saveList(data));
    onSuccess?.(data);
  } catch (error) {
    Reporter.warn(`Error fetch challenges from stream. Details: ${error}`);
    onSuccess?.(null, error);
  }
}

function queryOf(state: RootState, params: challenges.ChallengeListQuery | undefined): ListQuery {
  const { terms, challengeLocalFilters, challengeLimit, lastChallengeIndex, resetCache } =
    params ?? {};
  const { site = FILTERS.MY_SITE, status } = challengeLocalFilters ?? {};
  const { sort } = DEFAULT_REQUEST_PARAMS;
  return {
    terms,
    filters: {
      site:
        site === FILTERS.MY_SITE
          ? idOf(currentAccountSelector(state).site)
          : site === FILTERS.ALL_SITES
            ? undefined
            : site,
      status,
    },
    sort: {
      ...sort,
      limit: challengeLimit ?? sort.limit,
      from: resetCache ? 0 : (lastChallengeIndex ?? sort.from),
    },
  };
}

export function* createChallengeSaga({
  payload,
  meta,
}: ReturnType<typeof challenges.create>): SagaIterator<void> {
  try {
    const caller = yield* read(callerSelector);
    const { name = '' } = payload.data;
    const { item, isEarlier } = yield* sendOnce<Challenge>({
      create: challenges.createRemote(payload.data, caller),
      words: name,
      find: () => findOwn(name),
      known: yield* read(tableOf('challenges')),
    });
    // The form may have been changed after the try that made it.
    const challenge = isEarlier
      ? yield* request<Challenge>(challenges.updateRemote(item.id, payload.data, caller))
      : item;
    yield put(challenges.saveSingle(challenge));
    yield put(setChallengeId(challenge.id));
    const isFormOpen = NavigationService.isShown('CreateChallenge');
    NavigationService[isFormOpen ? 'replace' : 'navigate']({ routeName: 'ChallengeView' });
    meta.onSaved?.();
  } catch {
    yield delay(500); // the form's own overlay must be gone first
    alertFailure(messages.errorTitle, messages.createChallengeError);
  }
}

/** The person's newest challenges of this name. */
function* findOwn(name: string): SagaIterator<Challenge[]> {
  const me = yield* read(currentAccountId);
  const params = serializeQueryParams({ terms: name, sort: DEFAULT_REQUEST_PARAMS.sort });
  const path = '/stream/{org}/challenges/';
  const found = yield* ask<ListAnswer<Challenge>>(FETCH_CHALLENGES_LIST_REMOTE, 'GET', path, {
    params,
  });
  return found.results.filter((one) => one.name === name && idOf(one.account) === me);
}

export function* updateChallengeSaga({
  payload,
  meta,
}: ReturnType<typeof challenges.update>): SagaIterator<void> {
  try {
    const id = yield* read(challengeIdSelector);
    const caller = yield* read(callerSelector);
    const challenge = yield* request<Challenge>(challenges.updateRemote(id, payload.data, caller));
    meta.onSaved?.();
    yield put(challenges.updateLocal(id, challenge));
    yield put(challenges.saveSingle(challenge));
  } catch {
    yield delay(500); // the form's own overlay must be gone first
    alertFailure(messages.errorTitle, messages.updateErrorMessage);
  }
}

export function* deleteChallengeSaga(): SagaIterator<void> {
  try {
    const id = yield* read(challengeIdSelector);
    yield* requestDeletion(challenges.deleteRemote(id, yield* read(callerSelector)));
    // By now the user may have opened something else, which must stay.
    if ((yield* read(challengeIdSelector)) === id && NavigationService.isShown('ChallengeView')) {
      NavigationService.pop();
      yield delay(CLOSING_MS);
      if ((yield* read(challengeIdSelector)) === id) yield put(setChallengeId(''));
    }
    yield put(challenges.deleteLocal(id));
  } catch (error) {
    yield delay(500); // the view's own overlay must be gone first
    const body = (error as Partial<HttpError>).response?.data as { code?: number } | undefined;
    const text =
      body?.code === 406
        ? messages.deleteChallengeContainTesks
        : messages.deleteChallengeErrorMessage;
    alertFailure(messages.errorTitle, text, error);
  }
}
