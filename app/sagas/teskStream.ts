import { fork, put } from 'redux-saga/effects';

import { currentAccountSelector } from 'app/data/accounts/selectors';
import { pageOf } from 'app/data/answers';
import { ask } from 'app/data/ask';
import { idOf, idsOf, type Stored } from 'app/data/framework';
import { groupsSelector } from 'app/data/groups/selectors';
import { save } from 'app/data/streamItems/actions';
import { entity as streamItem } from 'app/data/streamItems/entity';
import { narrowedTo, narrowingContext } from 'app/data/streamItems/narrowing';
import type { StreamItem } from 'app/data/streamItems/types';
import { currentAccountTeamsIds } from 'app/data/teams/selectors';
import { FILTERS, REQUEST_PARAMS, TESK_TYPES } from 'app/data/tesks/constants';
import { leftOut, saveCurrent } from 'app/queue/saveCurrent';
import { setTesksLastFetchedPage, type fetchTeskStream } from 'app/state/appState/actions';
import { FETCH_TESK_STREAM_REMOTE } from 'app/state/appState/constants';
import { tesksLastFetchedPage } from 'app/state/appState/selectors';
import type { TeskLocalFilters, TeskStreamParams } from 'app/state/appState/types';
import type { ListAnswer } from 'app/state/network/types';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import { isSame } from 'app/utils/isSame';
import { serializeQueryParams, type ListQuery } from 'app/utils/queryParams';
import type { Id } from 'app/utils/types';

import { drop } from './drop';
import { fetchPage } from './fetching';
import { followUpEntries } from './fetchSingleTesk';
import { reaches } from './reaches';

/** Local filters equal to these count as none. */
export const TESKS_INITIAL_LOCAL_FILTERS: Readonly<TeskLocalFilters> = Object.freeze({
  type: 'all',
  myTeams: false,
});

const HOME_FEED: readonly TeskLocalFilters[] = [
  { myRole: FILTERS.MY_TESKS, type: TESK_TYPES.ALL },
  { myRole: FILTERS.COACHING_TESKS, type: TESK_TYPES.ALL },
  { myRole: FILTERS.COLLABORATING_TESKS, type: TESK_TYPES.ALL },
];

const TEAM_FEED: TeskLocalFilters = { myTeams: true, type: TESK_TYPES.ALL, status: 'inProgress' };

/** Asks for what the home tab shows of the person's teams, once these are known. */
export const fetchTeamFeed = (fetch: (params: TeskStreamParams) => void): void =>
  fetch({ tesksLocalFilters: TEAM_FEED });

/**
 * Asks for the other part of the feed on the home tab: items in which the person takes part. The newest items of
 * any status may fill a page, so older ones that are still to be done are asked for alone.
 */
export function fetchHomeFeed(fetch: (params: TeskStreamParams) => void): void {
  for (const tesksLocalFilters of HOME_FEED) {
    fetch({
      tesksLocalFilters,
      onSuccess(page) {
        const isWhole = !page || page.results.length >= (page.totalRecordsInData ?? 0);
        if (!isWhole && !tesksLocalFilters.status)
          fetch({ tesksLocalFilters: { ...tesksLocalFilters, status: 'inProgress' } });
      },
    });
  }
}

const BOTH_TYPES = [TESK_TYPES.IMPROVEMENT_IDEA_TYPE, TESK_TYPES.QUICK_ACTION_TYPE];

const DEFAULT_SORT = Object.freeze({
  by: REQUEST_PARAMS.DEFAULT_ORDER_BY_FIELD,
  order: REQUEST_PARAMS.DEFAULT_ORDER,
  limit: REQUEST_PARAMS.DEFAULT_LIMIT,
  from: REQUEST_PARAMS.INITIAL_TESK_INDEX,
});

export const DEFAULT_REQUEST_PARAMS: Readonly<ListQuery> = Object.freeze({
  filters: { types: BOTH_TYPES },
  sort: DEFAULT_SORT,
});

/** Fetches a page of the feed, as the search, the group or the filters of a screen describe it. */
export const fetchTeskStreamSaga = ({ payload }: ReturnType<typeof fetchTeskStream>) =>
  fetchPage(payload.params ?? {}, 'Error fetching Tesks from stream', function* () {
    const { resetCache = false, ...params } = payload.params ?? {};
    const query = yield* read(queryOf, payload.params);
    const page = resetCache ? 0 : yield* read(tesksLastFetchedPage);
    if (resetCache) yield put(setTesksLastFetchedPage(0));

    const data = yield* ask(FETCH_TESK_STREAM_REMOTE, 'GET', '/stream/{org}/tesks/', {
      params: serializeQueryParams(query),
      answer: pageOf(streamItem),
    });
    const saved = save(data.results);

    // The counter is for the list without filters only; a refresh of its first page is no new page.
    if (!isFiltered(params) && (page === 0 || query.sort?.from !== 0)) {
      yield put(setTesksLastFetchedPage(page + 1));
    }
    yield* saveCurrent(data, saved);
    if (resetCache) {
      const isOld = () => data.results.length > 0;
      yield* drop('streamItems', idsOf(yield* leftOut(data, 'streamItems', isOld)));
    } else {
      const wouldHold = yield* read(heldBy, data, payload.params ?? {});
      yield fork(followUpEntries, data, wouldHold);
    }
    return data;
  });

/**
 * Tells which entries this page should hold. Items that colleagues have deleted or finished come with no
 * page any more, and the lists of items in progress would show them for ever.
 */
function heldBy(
  state: RootState,
  page: ListAnswer<StreamItem>,
  { terms, tesksLocalFilters, tesksLocalGroups, lastTeskIndex }: TeskStreamParams,
): (entry: Stored<StreamItem>) => boolean {
  // Only the back end knows which items a search finds, and which of them others own elsewhere.
  if (!tesksLocalFilters || terms || tesksLocalFilters.owner || tesksLocalFilters.sites)
    return () => false;
  const isInPage = reaches(page, lastTeskIndex ?? 0);
  const context = narrowingContext(state);
  const isWanted = narrowedTo(context, tesksLocalFilters, tesksLocalGroups ?? null);
  return (entry) => isInPage(entry) && isWanted(entry);
}

export function isFiltered({
  terms,
  tesksLocalGroups,
  tesksLocalFilters,
}: TeskStreamParams): boolean {
  const hasFilters = !isSame(tesksLocalFilters, TESKS_INITIAL_LOCAL_FILTERS);
  return Boolean(terms || tesksLocalGroups || hasFilters);
}

function queryOf(state: RootState, params: TeskStreamParams | undefined): ListQuery {
  if (!params) return DEFAULT_REQUEST_PARAMS;
  const { terms, tesksLocalFilters, tesksLocalGroups, lastTeskIndex, resetCache } = params;
  // Whoever names neither filters nor a group hands over a query that is ready to send.
  if (!tesksLocalFilters && !tesksLocalGroups) return params;
  return {
    ...(terms && { terms }),
    filters: tesksLocalGroups
      ? groupFilters(state, tesksLocalGroups)
      : localFilters(state, tesksLocalFilters ?? {}),
    sort: { ...DEFAULT_SORT, from: resetCache ? 0 : (lastTeskIndex ?? 0) },
  };
}

function groupFilters(state: RootState, groupId: Id): ListQuery['filters'] {
  const group = groupsSelector(state).find(({ id }) => id === groupId);
  const chosen = (places: Parameters<typeof idsOf>[0]) =>
    places?.length ? idsOf(places) : undefined;
  return {
    businessUnits: chosen(group?.businessUnits),
    countries: chosen(group?.countries),
    sites: chosen(group?.sites),
    siteAttributes: chosen(group?.siteAttributes),
    types: BOTH_TYPES,
  };
}

function localFilters(state: RootState, filters: TeskLocalFilters): ListQuery['filters'] {
  const { myTeams, owner, area, category, status, type, myRole } = filters;
  return {
    teams: myTeams ? currentAccountTeamsIds(state) : undefined,
    owner,
    siteAttributes: area ? [area] : undefined,
    categories: category ? [category] : undefined,
    sites: sitesOf(state, filters),
    status,
    types: type && type !== TESK_TYPES.ALL ? [type] : BOTH_TYPES,
    ...roleFilter(myRole, currentAccountSelector(state)._id),
  };
}

function sitesOf(state: RootState, { myRole, sites }: TeskLocalFilters): Id[] | undefined {
  if (myRole || sites === FILTERS.ALL_SITES) return undefined;
  if (sites) return Array.isArray(sites) ? sites : [sites];
  const own = idOf(currentAccountSelector(state).site);
  return own ? [own] : undefined;
}

function roleFilter(role: TeskLocalFilters['myRole'], accountId: Id | undefined) {
  switch (role) {
    case FILTERS.MY_TESKS:
      return { [REQUEST_PARAMS.REQUEST_OWNER_NAME]: accountId };
    case FILTERS.COLLABORATING_TESKS:
      return { [REQUEST_PARAMS.REQUEST_COLLABORATORS_NAME]: [accountId] };
    case FILTERS.COACHING_TESKS:
      return { [REQUEST_PARAMS.REQUEST_COACH_NAME]: accountId };
    default:
      return {};
  }
}
