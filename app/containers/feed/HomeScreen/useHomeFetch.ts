import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';

import { currentAccountSelector } from 'app/data/accounts/selectors';
import { idOf } from 'app/data/framework';
import { fetchList as fetchTeams } from 'app/data/teams/actions';
import { currentAccountTeamsIds } from 'app/data/teams/selectors';
import { fetchHomeFeed, fetchTeamFeed } from 'app/sagas/teskStream';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { fetchTeskStream } from 'app/state/appState/actions';
import type { TeskStreamParams } from 'app/state/appState/types';
import { useShallowEqualSelector } from 'app/state/hooks';
import { askUntilThere, retryNow } from 'app/state/network/retries';
import { isOffline } from 'app/state/network/selectors';
import { getStore, type RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import { fetchOwnChallenges, routineFetches } from './homeFetches';
import { isLoadingData } from './selectors';

/**
 * Fetches all that the home feed shows when it is first shown, and again once the person belongs to another site;
 * the result is a function that fetches it once more. The flag service may say only later that they have routines.
 */
export function useHomeFetch(hasRoutines: boolean): () => void {
  const navigation = useNavigation();
  const { dispatch, getState } = getStore();
  const { site, isPossible } = useShallowEqualSelector({ site: ownSite, isPossible: canAsk });
  /** The site for which all has been asked for; null before. */
  const askedFor = useRef<Id | null | undefined>(null);
  /** The site for which the routines were asked for last. */
  const routinesAskedFor = useRef<Id | null | undefined>(null);

  const fetchStream = ({ onSuccess, ...params }: TeskStreamParams) =>
    askUntilThere(`home ${JSON.stringify(params)}`, (hear) =>
      dispatch(
        fetchTeskStream({
          ...params,
          onSuccess(page, error) {
            hear(page, error);
            onSuccess?.(page, error);
          },
        }),
      ),
    );

  const fetchRoutines = () => {
    const site = ownSite(getState());
    const { _id: me } = currentAccountSelector(getState());
    if (!hasRoutines || !me || !navigation.isFocused() || isOffline(getState())) return;
    routinesAskedFor.current = site;
    routineFetches(me, site).forEach((fetch, i) =>
      askUntilThere(`home routines ${i}`, (hear) => dispatch(fetch(hear))),
    );
  };

  const fetchHome = () => {
    const state = getState();
    const { _id: me } = currentAccountSelector(state);
    if (!me || !navigation.isFocused() || !canAsk(state)) return;
    askedFor.current = ownSite(state);
    let isTeamFeedDue = true;
    askUntilThere('home teams', (hear) => {
      const teams = fetchTeams({
        filters: { member: me },
        sort: { by: 'isLeader', order: 'desc', skip: 0, limit: 50 },
        onSuccess(page, error) {
          hear(page, error);
          // Without a team the back end would give everybody's items.
          if (!isTeamFeedDue || currentAccountTeamsIds(getState()).length === 0) return;
          isTeamFeedDue = false;
          fetchTeamFeed(fetchStream);
        },
      });
      dispatch(teams);
    });
    fetchHomeFeed(fetchStream);
    askUntilThere('home challenges', (hear) => dispatch(fetchOwnChallenges(hear)));
    fetchRoutines();
  };

  const fetchOnce = useEffectEvent(() => {
    const site = ownSite(getState());
    if (askedFor.current !== site) fetchHome();
    else if (routinesAskedFor.current !== site) fetchRoutines();
  });
  // Before the first picture: it shows that something loads, not what would be there without it.
  useLayoutEffect(() => fetchOnce(), [site, isPossible, hasRoutines]);
  useEffect(() => {
    // Whoever opens the app by a message sees it only when they go back.
    const listener = navigation.addListener('didFocus', () => fetchOnce());
    return () => listener.remove();
  }, [navigation]);

  return () => {
    fetchHome();
    retryNow();
  };
}

const ownSite = (state: RootState) => idOf(currentAccountSelector(state).site);

const canAsk = (state: RootState) => !isOffline(state) && !isLoadingData(state);
