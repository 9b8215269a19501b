import { useEffectEvent, useLayoutEffect } from 'react';

/**
 * Does this once, before the first picture of a screen: it then shows that something loads, not what
 * would be there without it.
 */
export function useOnOpen(act: () => void): void {
  const open = useEffectEvent(act);
  useLayoutEffect(() => open(), []);
}
