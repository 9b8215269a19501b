import { useEffect, useEffectEvent, useRef } from 'react';

import { usePages, type Paging } from 'app/components/PagedList/usePages';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { idOf } from 'app/data/framework';
import { currentSession } from 'app/data/sessions/selectors';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';

export interface ExplorerPages extends Omit<Paging, 'mayAsk'> {
  /** What the list looks for now, as text. */
  scope: string;
}

/**
 * Each scope starts with its first page, which is asked for as soon as that is possible: while the
 * explorer is shown, signed in and online.
 */
export function useExplorerPages({ scope: wanted, ...list }: ExplorerPages) {
  const scope = `${useShallowEqualSelector(ownPlace)} ${wanted}`;
  const navigation = useNavigation();
  const isReachable = useShallowEqualSelector(
    (state) => Boolean(currentSession(state)) && !isOffline(state),
  );
  const pages = usePages({ ...list, mayAsk: () => isReachable && navigation.isFocused() });

  const started = useRef<string>(undefined);
  const startOnce = useEffectEvent(() => {
    if (started.current === scope && !pages.hasNothing) return;
    if (pages.start()) started.current = scope;
  });
  useEffect(() => startOnce(), [scope, isReachable]);
  // Heard, not kept: else everything in the list would be drawn anew whenever a screen opens above it.
  useEffect(() => {
    const listener = navigation.addListener('didFocus', () => startOnce());
    return () => listener.remove();
  }, [navigation]);

  return { ...pages, scope };
}

/** On which it depends what the back end gives. */
const ownPlace = (state: RootState) => {
  const { site, country, businessUnit } = currentAccountSelector(state);
  return [site, country, businessUnit].map((part) => idOf(part)).join(' ');
};
