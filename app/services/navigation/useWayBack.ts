import { useEffect, useEffectEvent } from 'react';

import type { Navigation } from './types';

/**
 * The phone's own ways back (its key, a swipe, the browser's button) do what the screen's back arrow
 * does. While `asksFirst`, `leave` asks a question and the screen can't be swiped away. `ask` is for screens
 * whose `leave` asks nothing: it puts the question when something else takes the person away.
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
