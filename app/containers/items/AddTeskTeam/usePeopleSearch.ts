import { useEffect } from 'react';

import { useNavigation } from 'app/services/navigation/useNavigation';
import { useActions } from 'app/state/hooks';
import { useDebounced } from 'app/utils/useDebounced';

import { fetchAccounts, searchAccounts } from './workflow';

/** Loads the people of the site whenever the picker is shown; searches once per pause in typing. */
export function usePeopleSearch() {
  const navigation = useNavigation();
  const actions = useActions({ fetchAccounts, searchAccounts });

  useEffect(() => {
    const listener = navigation.addListener('didFocus', () => actions.fetchAccounts());
    return () => listener.remove();
  }, [navigation, actions]);

  return useDebounced(actions.searchAccounts);
}
