import { useEffect, useEffectEvent } from 'react';

import type * as Native from './useCloseKey';

/** Escape closes what is open. */
export const useCloseKey: typeof Native.useCloseKey = (isOpen, close) => {
  const onPress = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen) return;
    const hear = (event: KeyboardEvent) => {
      if (event.key === 'Escape') onPress();
    };
    document.addEventListener('keydown', hear);
    return () => document.removeEventListener('keydown', hear);
  }, [isOpen]);
};
