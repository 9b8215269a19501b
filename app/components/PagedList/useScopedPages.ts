import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';

import { currentSession } from 'app/data/sessions/selectors';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import { useIsShown } from 'app/utils/useOnOpen';

import { usePages, type Paging } from './usePages';

export interface ScopedPaging extends Omit<Paging, 'mayAsk'> {
  /** What the list looks for now, as text, if that can change. */
  scope?: string;
}

/**
 * The pages of a list that begins by itself. Each scope starts with its first page, which is asked for
 * as soon as that is possible: while the screen is shown, signed in and online.
 */
export function useScopedPages({ scope = '', ...list }: ScopedPaging) {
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
  const isShown = useIsShown();
  useLayoutEffect(() => {
    if (isShown) startOnce();
  }, [scope, isReachable, isShown]);
  // Heard, not kept: else everything in the list would be drawn anew whenever a screen opens above it.
  useEffect(() => {
    const listener = navigation.addListener('didFocus', () => startOnce());
    return () => listener.remove();
  }, [navigation]);

  return pages;
}
