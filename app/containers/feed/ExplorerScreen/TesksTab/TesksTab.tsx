import type { PageRequest } from 'app/components/PagedList/usePages';
import { StreamItemCard } from 'app/containers/feed/StreamItemCard/StreamItemCard';
import { groupsSelector } from 'app/data/groups/selectors';
import { currentAccountTeamsIds } from 'app/data/teams/selectors';
import {
  fetchHomeFeed,
  fetchTeamFeed,
  isFiltered,
  TESKS_INITIAL_LOCAL_FILTERS,
} from 'app/sagas/teskStream';
import { fetchTeskStream } from 'app/state/appState/actions';
import { FETCH_TESK_STREAM_REMOTE } from 'app/state/appState/constants';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';

import { ExplorerList } from '../ExplorerList';
import { ActiveFiltersBar, type Narrowing } from './ActiveFiltersBar';
import { filteredStreamItems } from './selectors';

interface Props extends Narrowing {
  searchTerm: string;
}

/** The items of the organisation, narrowed by the search and by filters or a group of places. */
export function TesksTab({ searchTerm, ...narrowing }: Props) {
  const { tesksLocalFilters, tesksLocalGroups = null } = narrowing;
  const fetchStream = useActions(fetchTeskStream);
  const items = useShallowEqualSelector((state) =>
    filteredStreamItems(state, tesksLocalFilters, tesksLocalGroups, searchTerm),
  );
  // Nobody's teams and a group that is gone have nothing, but the back end gives all that there is.
  const isVain = useShallowEqualSelector((state) =>
    tesksLocalGroups
      ? !groupsSelector(state).some(({ id }) => id === tesksLocalGroups)
      : Boolean(tesksLocalFilters.myTeams) && currentAccountTeamsIds(state).length === 0,
  );
  const wanted = { terms: searchTerm, tesksLocalFilters, tesksLocalGroups };

  /** Starts the whole feed afresh, which takes away what the home tab shows of it. */
  function fetchAfresh({ onSuccess }: PageRequest) {
    fetchStream({
      tesksLocalFilters: TESKS_INITIAL_LOCAL_FILTERS,
      resetCache: true,
      onSuccess(page, error) {
        onSuccess(page, error);
        fetchHomeFeed(fetchStream);
        fetchTeamFeed(fetchStream);
      },
    });
  }

  function ask(request: PageRequest) {
    if (request.isRefresh && !isFiltered(wanted)) return fetchAfresh(request);
    fetchStream({ ...wanted, lastTeskIndex: request.from, onSuccess: request.onSuccess });
  }

  return (
    <ExplorerList
      data={items}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <StreamItemCard id={item.id} teskType={item.type} />}
      getItemType={({ type }) => type}
      ListHeaderComponent={<ActiveFiltersBar {...narrowing} />}
      isNarrowed={isFiltered(wanted)}
      requestId={FETCH_TESK_STREAM_REMOTE}
      scope={JSON.stringify(wanted)}
      isPaged={!isVain}
      hasOwnOrder={searchTerm.trim() !== ''}
      stopsAtTotal={false}
      ask={ask}
    />
  );
}
