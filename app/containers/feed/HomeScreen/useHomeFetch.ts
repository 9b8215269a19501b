import { useEffectEvent, useLayoutEffect } from 'react';
import { useStore } from 'react-redux';

import { currentAccountSelector } from 'app/data/accounts/selectors';
import { idOf } from 'app/data/framework';
import { fetchHomeFeed } from 'app/sagas/teskStream';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { fetchTeskStream } from 'app/state/appState/actions';
import { isOffline } from 'app/state/network/selectors';
import type { AppStore } from 'app/state/store';

import { homeFetches } from './homeFetches';
import { isLoadingData } from './selectors';

/** Asks for what concerns the signed-in person when the home feed is first shown; the result asks again. */
export function useHomeFetch(hasRoutines: boolean): () => void {
  const navigation = useNavigation();
  const { dispatch, getState } = useStore() as AppStore;

  const fetchHome = () => {
    const state = getState();
    const { _id: me, site } = currentAccountSelector(state);
    if (!me || !navigation.isFocused() || isOffline(state) || isLoadingData(state)) return;
    fetchHomeFeed((params) => dispatch(fetchTeskStream(params)));
    for (const action of homeFetches(me, idOf(site), hasRoutines)) dispatch(action);
  };

  const fetchFirst = useEffectEvent(fetchHome);
  // Before the first picture: it shows that something loads, not what would be there without it.
  useLayoutEffect(() => fetchFirst(), []);
  return fetchHome;
}
