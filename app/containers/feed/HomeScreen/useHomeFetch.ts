import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';

import { currentAccountSelector } from 'app/data/accounts/selectors';
import { idOf } from 'app/data/framework';
import { fetchList as fetchTeams } from 'app/data/teams/actions';
import { currentAccountTeamsIds } from 'app/data/teams/selectors';
import { fetchHomeFeed, fetchTeamFeed } from 'app/sagas/teskStream';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { fetchTeskStream } from 'app/state/appState/actions';
import type { TeskStreamParams } from 'app/state/appState/types';
import { isRefused } from 'app/state/network/failures';
import { isOffline } from 'app/state/network/selectors';
import type { ListAnswer } from 'app/state/network/types';
import { getStore } from 'app/state/store';
import type { Id } from 'app/utils/types';

import { homeFetches } from './homeFetches';
import { isLoadingData } from './selectors';

const PATIENCE = 10_000;

/**
 * Asks for what concerns the signed-in person when the home feed is first shown, and again as long as
 * something of it is missing, or once they belong to another site; the result asks once more.
 */
export function useHomeFetch(hasRoutines: boolean): () => void {
  const navigation = useNavigation();
  const { dispatch, getState } = getStore();
  /** The site for which all has been asked for; null while something is missing. */
  const completeFor = useRef<Id | null | undefined>(null);

  const hear = (page: ListAnswer | null, error?: unknown) => {
    if (!page && !isRefused(error)) completeFor.current = null;
  };
  const fetchStream = ({ onSuccess, ...params }: TeskStreamParams) =>
    dispatch(
      fetchTeskStream({
        ...params,
        onSuccess(page, error) {
          hear(page, error);
          onSuccess?.(page, error);
        },
      }),
    );

  const fetchHome = () => {
    const state = getState();
    const { _id: me, site } = currentAccountSelector(state);
    if (!me || !navigation.isFocused() || isOffline(state) || isLoadingData(state)) return;
    completeFor.current = idOf(site);
    const teams = fetchTeams({
      filters: { member: me },
      sort: { by: 'isLeader', order: 'desc', skip: 0, limit: 50 },
      onSuccess(page, error) {
        hear(page, error);
        // Without a team the back end would give everybody's items.
        if (currentAccountTeamsIds(getState()).length > 0) fetchTeamFeed(fetchStream);
      },
    });
    dispatch(teams);
    fetchHomeFeed(fetchStream);
    for (const action of homeFetches(me, idOf(site), hasRoutines, hear)) dispatch(action);
  };

  const complete = useEffectEvent(() => {
    const { site } = currentAccountSelector(getState());
    if (completeFor.current !== idOf(site)) fetchHome();
  });
  // Before the first picture: it shows that something loads, not what would be there without it.
  useLayoutEffect(() => complete(), []);
  useEffect(() => {
    const timer = setInterval(() => complete(), PATIENCE);
    // Whoever opens the app by a message sees it only when they go back.
    const listener = navigation.addListener('didFocus', () => complete());
    return () => {
      clearInterval(timer);
      listener.remove();
    };
  }, [navigation]);
  return fetchHome;
}
