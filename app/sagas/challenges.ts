import type { SagaIterator } from 'redux-saga';
import { call, delay, fork, put } from 'redux-saga/effects';

import { currentAccountSelector } from 'app/data/accounts/selectors';
import { pageOf } from 'app/data/answers';
import { findSent, sendNow, type Sighting } from 'app/data/arrivals';
import { ask } from 'app/data/ask';
import { callerSelector } from 'app/data/callerSelector';
import * as challenges from 'app/data/challenges/actions';
import {
  CREATE_CHALLENGE_REMOTE,
  FETCH_CHALLENGES_LIST_REMOTE,
  FILTERS,
  REQUEST_PARAMS,
} from 'app/data/challenges/constants';
import { entity as challengeEntity } from 'app/data/challenges/entity';
import { payloadOf } from 'app/data/challenges/payload';
import { challengesSelector } from 'app/data/challenges/selectors';
import type { Challenge, ChallengePayload } from 'app/data/challenges/types';
import { idOf, idsOf, tableOf, type Stored } from 'app/data/framework';
import { save as saveStreamItems } from 'app/data/streamItems/actions';
import type { StreamItem } from 'app/data/streamItems/types';
import { setIdMapValue } from 'app/queue/actions';
import { sendLists } from 'app/queue/handlers/sendLists';
import { fetchItem, forgetItem, removeItem } from 'app/queue/items';
import { applyListChange, listChangeOver } from 'app/queue/listChanges';
import { changing, leftOut, saveCurrent } from 'app/queue/saveCurrent';
import { applyTextChange } from 'app/queue/textChanges';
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
import { alertFailure } from 'app/state/network/alertFailure';
import { insistently, sendDeletion, unlessUnread } from 'app/state/network/insistently';
import { passedMoment } from 'app/state/network/serverClock';
import type { HttpError, ListAnswer } from 'app/state/network/types';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import { holds } from 'app/utils/holds';
import { isSame } from 'app/utils/isSame';
import { serializeQueryParams, type ListQuery } from 'app/utils/queryParams';
import type { Id } from 'app/utils/types';

import { drop } from './drop';
import { fetchOne, fetchPage } from './fetching';
import { followUpEntries } from './fetchSingleTesk';
import { followUp, hearing } from './followUp';
import { messages } from './messages';
import { reaches } from './reaches';
import { request } from './request';
import { CLOSING_MS } from './takeOffDevice';
import { tellIfGone } from './tellIfGone';

export const DEFAULT_REQUEST_PARAMS = Object.freeze({
  filters: { site: FILTERS.MY_SITE, status: undefined },
  sort: {
    by: REQUEST_PARAMS.DEFAULT_ORDER_BY_FIELD,
    order: REQUEST_PARAMS.DEFAULT_ORDER,
    limit: REQUEST_PARAMS.DEFAULT_LIMIT,
    from: REQUEST_PARAMS.INITIAL_CHALLENGE_INDEX,
  },
});

export const challengeKind = {
  byId: (state: RootState, id: Id) => challengesSelector(state)[id],
  fetchSingle: challenges.fetchSingle,
};

export const fetchSingleChallenge = (action: ReturnType<typeof challenges.fetchSingle>) =>
  fetchOne(action, {
    name: 'challenge',
    *fetch(id) {
      const challenge = yield* fetchItem<Challenge>('challenge', id);
      yield* saveCurrent(challenge, challenges.saveSingle(challenge));
    },
    forget: (id) => call(action.meta.isQuiet ? removeItem : forgetItem, 'challenge', id),
  });

/** A page of the items of the challenge that is shown. */
export function* fetchChallengeTesksSaga({
  payload: { onSuccess, ...wanted },
}: ReturnType<typeof challenges.fetchChallengeTesks>): SagaIterator<void> {
  const challengeId = yield* read(challengeIdSelector);
  try {
    const caller = yield* read(callerSelector);
    const page = yield* request(
      challenges.fetchChallengeTesksRemote(challengeId, { ...caller, ...wanted }),
    );
    const { results, totalResults = 0, totalRecordsInData = 0 } = page;
    // The totals are those of the challenge shown, which may be another by now.
    if ((yield* read(challengeIdSelector)) === challengeId)
      yield put(setChallengeTesksQueryParams({ totalResults, totalRecordsInData }));
    const linked = results.map((item) => ({ ...item, challengeId }));
    yield* saveCurrent(page, saveStreamItems(linked));

    // Items that a colleague has deleted or taken out of the challenge leave its lists.
    const isInPage = reaches(page, (wanted.page - 1) * wanted.limit);
    const wouldHold = (entry: Stored<StreamItem>) =>
      entry.challengeId === challengeId && isInPage(entry);
    yield fork(followUpEntries, page, wouldHold);
    onSuccess?.(page);
  } catch (error) {
    onSuccess?.(null, error);
    if (yield* tellIfGone(error, challengeKind, challengeId, { isOwn: true })) return;
    // An empty list says by itself that it could not be loaded.
    const entries = Object.values(yield* read(tableOf('streamItems')));
    if (entries.some((entry) => entry.challengeId === challengeId))
      alertFailure(messages.errorTitle, messages.fetchErrorMessage);
  }
}

/** A page of the challenges that the explorer, the home tab and the picker list. */
export const fetchChallengesListSaga = ({
  payload: { queryParams },
}: ReturnType<typeof challenges.fetchList>) =>
  fetchPage(queryParams, 'Error fetch challenges from stream', function* () {
    const resetCache = queryParams.resetCache ?? false;
    const query = yield* read(queryOf, queryParams);
    const page = resetCache ? 0 : yield* read(challengesLastFetchedPage);
    if (resetCache) yield put(setChallengesLastFetchedPage(0));
    const params = serializeQueryParams(query);
    const path = '/stream/{org}/challenges/';
    const data = yield* ask(FETCH_CHALLENGES_LIST_REMOTE, 'GET', path, {
      params,
      answer: pageOf(challengeEntity),
    });
    // A search is no page of the whole list, nor is a refresh of its first page a new one.
    if (!query.terms && (page === 0 || query.sort?.from !== 0)) {
      yield put(setChallengesLastFetchedPage(page + 1));
    }
    yield* saveCurrent(data, challenges.saveList(data));
    // An empty answer replaces nothing.
    if (resetCache && data.results.length > 0)
      yield* drop('challenges', idsOf(yield* leftOut(data, 'challenges', () => true)));
    else
      yield fork(followUp<'challenges'>, data, idsOf(data.results), 'challenges', {
        wouldHold: heldBy(data, query),
        refresh: ({ _id }) =>
          hearing((onEnd) =>
            fetchSingleChallenge(challenges.fetchSingle(_id, onEnd, { isQuiet: true })),
          ),
      });
    return data;
  });

/** Tells which of the stored challenges this page should hold. */
function heldBy(page: ListAnswer<Challenge>, { terms, filters, sort }: ListQuery) {
  const { site, status } = filters as { site?: Id; status?: string };
  const isInPage = reaches(page, sort?.from ?? 0);
  return (challenge: Stored<Challenge>) =>
    !terms &&
    !status &&
    isInPage(challenge) &&
    (!site || Boolean((challenge.sites as Id[] | undefined)?.includes(site)));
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
    const me = (yield* read(currentAccountId))!;
    const { data } = payload;
    const known = Object.keys(yield* read(challengesSelector));
    const capture = {
      id: `${me} calls for ${meta.names[0]}`,
      since: passedMoment(),
      known,
      texts: meta.names,
    };
    // Whoever fills in the form anew, with the first challenge already listed, wants another challenge.
    const others = meta.names.length === 1 ? known : [];
    const look = () => findOwn(me, others);
    const challenge =
      (yield* findSent(capture, look, ({ id }) =>
        insistently(() => request(challenges.updateRemote(id, data, caller))),
      )) ?? (yield* sendNow(capture, () => request(challenges.createRemote(data, caller)), look));
    yield put(setIdMapValue(challenge.id, challenge.id)); // tells lists that the challenge was made here
    yield put(challenges.saveSingle(challenge));
    yield put(setChallengeId(challenge.id));
    const isFormOpen = NavigationService.isShown('CreateChallenge');
    NavigationService[isFormOpen ? 'replace' : 'navigate']({ routeName: 'ChallengeView' });
    meta.onEnd?.(true);
  } catch {
    meta.onEnd?.(false);
    yield delay(500); // the form's own overlay must be gone first
    alertFailure(messages.errorTitle, messages.createChallengeError);
  }
}

/** The owner's newest challenges without `others`. */
function* findOwn(owner: Id, others: Id[]): SagaIterator<Sighting<Challenge>[]> {
  const params = serializeQueryParams({ sort: DEFAULT_REQUEST_PARAMS.sort });
  const path = '/stream/{org}/challenges/';
  // Sent under the request id of the creation: so the form waits for this too, and can't be sent a second time.
  const found = yield* insistently(() =>
    ask(CREATE_CHALLENGE_REMOTE, 'GET', path, { params, answer: pageOf(challengeEntity) }),
  );
  return found.results
    .filter((one) => idOf(one.account) === owner && !others.includes(one.id))
    .map((one) => ({ thing: one, text: one.name, createdAt: one.createdAt }));
}

export function* updateChallengeSaga({
  payload,
  meta,
}: ReturnType<typeof challenges.update>): SagaIterator<void> {
  const id = yield* read(challengeIdSelector);
  try {
    const versions = meta.versions ?? [(yield* read(challengeKind.byId, id)) ?? {}];
    const send = insistently(() => sendWhole(id, payload.data, versions));
    const challenge = yield* unlessUnread(changing(id, Object.keys(payload.data), send));
    meta.onEnd?.(true);
    if (challenge) yield* saveCurrent(challenge, challenges.saveSingle(challenge));
    else yield put(challenges.fetchSingle(id));
  } catch (error) {
    meta.onEnd?.(false);
    yield delay(500); // the form's own overlay must be gone first
    if (yield* tellIfGone(error, challengeKind, id)) return;
    alertFailure(messages.errorTitle, messages.updateErrorMessage);
  }
}

/** The back end may empty fields that a change leaves out: all others go along as the back end has them by now. */
function* sendWhole(
  id: Id,
  changes: Partial<ChallengePayload>,
  versions: Version[],
): SagaIterator<Challenge> {
  const caller = yield* read(callerSelector);
  const fetch = () => insistently(() => request(challenges.fetchSingleRemote(id, caller)));
  const there = yield* fetch();
  const present = payloadOf(there);
  const own = withoutColleagues(present, changes, versions);
  const joined = { ...joinedTexts(there, own, versions), ...joinedLists(there, own, versions) };
  const whole = { ...present, ...own, ...joined };
  const send = () => request(challenges.updateRemote(id, whole, caller));
  const { organization } = whole; // goes along, and comes back as its id
  return yield* sendLists(whole, there, send, fetch, (copy) => ({
    ...payloadOf(copy),
    organization,
  }));
}

const TEXTS = ['description', 'rewardsText'] as const;
const LISTS = ['categories', 'countries', 'sites', 'objectives', 'siteAttributes'] as const;

type Version = Partial<ChallengePayload> | Stored<Challenge>;

/**
 * Somebody sets a field back to what they had found to undo an earlier try of their own. If a colleague has
 * changed the field meanwhile, there is nothing to undo, and it is left out. Texts and lists are joined instead.
 */
function withoutColleagues(
  present: Partial<ChallengePayload>,
  changes: Partial<ChallengePayload>,
  [seen = {}, ...tries]: Version[],
): Partial<ChallengePayload> {
  const isOwn = ([field, value]: [string, unknown]) => {
    const valueIn = (version: object) => version[field as never] as unknown;
    const tried = tries.map(valueIn).filter((one) => !isSame(one, value));
    const isUndone = isSame(value, valueIn(seen)) && tried.length > 0;
    const isJoined = [...TEXTS, ...LISTS].includes(field as never);
    return isJoined || !isUndone || tried.some((one) => holds(valueIn(present), one));
  };
  return Object.fromEntries(Object.entries(changes).filter(isOwn));
}

/** A colleague may have written in the same texts. */
function joinedTexts(
  there: Challenge,
  changes: Partial<ChallengePayload>,
  versions: Version[],
): Partial<ChallengePayload> {
  const changed = TEXTS.filter((field) => changes[field] !== undefined);
  const joined = changed.map((field) => {
    const [seen = '', ...left] = [...versions, changes].map((one) => one[field] ?? '');
    return [field, applyTextChange(there[field], { edits: [[seen, ...left]] })];
  });
  return Object.fromEntries(joined);
}

/** A colleague may have added to the same lists. With another business unit these begin anew. */
function joinedLists(
  there: Challenge,
  changes: Partial<ChallengePayload>,
  versions: Version[],
): Partial<ChallengePayload> {
  if (changes.businessUnit) return {};
  const changed = LISTS.filter((field) => changes[field] !== undefined);
  const joined = changed.map((field) => {
    const lists = [...versions, changes].map((one) => idsOf(one[field]));
    return [field, applyListChange(idsOf(there[field]), listChangeOver(lists))];
  });
  const payload = payloadOf({ ...there, ...Object.fromEntries(joined) });
  return Object.fromEntries(changed.map((field) => [field, payload[field]]));
}

export function* deleteChallengeSaga(): SagaIterator<void> {
  try {
    const id = yield* read(challengeIdSelector);
    const caller = yield* read(callerSelector);
    yield* sendDeletion(() => request(challenges.deleteRemote(id, caller)));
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
