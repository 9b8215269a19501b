import { useEffectEvent, useLayoutEffect, useRef } from 'react';

import { currentSession } from 'app/data/sessions/selectors';
import { useFocusings } from 'app/services/navigation/useFocusings';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import { useIsDrawn } from 'app/utils/useOnOpen';

import { usePages, type Paging } from './usePages';

export type ScopedPaging<Row> = Omit<Paging<Row>, 'mayAsk'>;

/**
 * The pages of a list that begins by itself. Each scope starts with its first page, which is asked for
 * as soon as the screen is shown, somebody is signed in and the device is online.
 */
export function useScopedPages<Row>(list: ScopedPaging<Row>) {
  const { scope = '' } = list;
  const navigation = useNavigation();
  const isReachable = useShallowEqualSelector(
    (state) => Boolean(currentSession(state)) && !isOffline(state),
  );
  const pages = usePages({ ...list, mayAsk: () => isReachable && navigation.isFocused() });

  const started = useRef<string>(undefined);
  const isDue = () => started.current !== scope || pages.isCutOff;
  const begin = useEffectEvent(() => {
    if (started.current === scope) {
      if (pages.isCutOff) pages.askAgain();
    } else if (pages.start()) {
      started.current = scope;
    }
  });
  const isDrawn = useIsDrawn();
  // With `useIsFocused` the whole list would be drawn anew whenever a screen opens above it.
  // Whoever opens the screen may change the scope at the same time.
  const focusings = useFocusings(isDue);
  useLayoutEffect(() => {
    if (isDrawn) begin();
  }, [scope, isReachable, isDrawn, focusings]);

  return pages;
}
