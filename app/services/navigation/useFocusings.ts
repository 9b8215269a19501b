import { useEffect, useEffectEvent, useState } from 'react';

import { useNavigation } from './useNavigation';

/**
 * Counts how often the screen has come to the front when that mattered. An effect that depends on the count
 * knows what has changed while the screen was covered: that is drawn first.
 */
export function useFocusings(matters: () => boolean): number {
  const navigation = useNavigation();
  const [count, setCount] = useState(0);
  const note = useEffectEvent(() => {
    if (matters()) setCount((last) => last + 1);
  });
  useEffect(() => {
    const listener = navigation.addListener('didFocus', () => note());
    return () => listener.remove();
  }, [navigation]);
  return count;
}
