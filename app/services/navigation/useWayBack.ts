import { useEffect, useEffectEvent } from 'react';

import type { Navigation } from './types';

/**
 * The phone's own ways back (its key, a swipe, the browser's button) do what the screen's back arrow
 * does. While `asksFirst`, `leave` has a question to ask and the screen can't be swiped away. Where the
 * way back asks nothing, `ask` does when something else takes the person away.
 */
export function useWayBack(
  navigation: Pick<Navigation, 'answerBack'>,
  leave: () => unknown,
  asksFirst: boolean,
  ask = leave,
): void {
  const answer = useEffectEvent(leave);
  const question = useEffectEvent(ask);
  useEffect(
    () =>
      navigation.answerBack({
        leave: () => answer(),
        withoutSwipe: asksFirst,
        ask: () => question(),
      }),
    [navigation, asksFirst],
  );
}
