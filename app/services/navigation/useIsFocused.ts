import { useSyncExternalStore } from 'react';

import { useNavigation } from './useNavigation';

/** Whether the screen around a component is the one shown, with nothing opened above it. */
export function useIsFocused(): boolean {
  const navigation = useNavigation();
  const watch = (notify: () => void) => {
    const listeners = (['didFocus', 'didBlur'] as const).map((name) =>
      navigation.addListener(name, notify),
    );
    return () => listeners.forEach((listener) => listener.remove());
  };
  return useSyncExternalStore(watch, navigation.isFocused);
}
