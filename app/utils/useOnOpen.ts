import { useDeferredValue, useEffectEvent, useLayoutEffect } from 'react';

/**
 * Does this once, as soon as the screen can be seen: what is stored shows without waiting for it.
 * Only then is it known whether something loads.
 */
export function useOnOpen(act: () => void): void {
  const isDrawn = useIsDrawn();
  const open = useEffectEvent(act);
  useLayoutEffect(() => {
    if (isDrawn) open();
  }, [isDrawn]);
}

/** False while the first picture is drawn. */
export const useIsDrawn = (): boolean => useDeferredValue(true, false);
