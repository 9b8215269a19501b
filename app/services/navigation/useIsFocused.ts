import { use, useSyncExternalStore } from 'react';

import { NavigationContext } from './useNavigation';

/**
 * Whether the screen around a component is the one shown, with nothing opened above it. Always true for a
 * component that stands outside of all screens.
 */
export function useIsFocused(): boolean {
  const navigation = use(NavigationContext);
  const watch = (notify: () => void) => {
    const listeners = (['didFocus', 'didBlur'] as const).map((name) =>
      navigation?.addListener(name, notify),
    );
    return () => listeners.forEach((listener) => listener?.remove());
  };
  return useSyncExternalStore(watch, () => navigation?.isFocused() ?? true);
}
