import { useEffect, useEffectEvent } from 'react';

import { onBackButton } from 'app/platform/backButton';

/** Android's back button closes what is open, before it leaves the screen. */
export function useCloseKey(isOpen: boolean, close: () => void) {
  const onPress = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen) return;
    return onBackButton(() => {
      onPress();
      return true;
    });
  }, [isOpen]);
}
