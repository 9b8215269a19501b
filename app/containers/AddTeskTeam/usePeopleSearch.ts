import { useEffect, useRef } from 'react';

import { useNavigation } from 'app/services/navigation/useNavigation';
import { useActions } from 'app/state/hooks';

import { fetchAccounts, searchAccounts } from './workflow';

const SEARCH_PAUSE_MS = 500;

/** Loads the people of the site whenever the picker is shown; searches once per pause in typing. */
export function usePeopleSearch() {
  const navigation = useNavigation();
  const actions = useActions({ fetchAccounts, searchAccounts });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    const listener = navigation.addListener('didFocus', () => actions.fetchAccounts());
    return () => listener.remove();
  }, [navigation, actions]);

  return (query: Parameters<typeof searchAccounts>[0]) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => actions.searchAccounts(query), SEARCH_PAUSE_MS);
  };
}
