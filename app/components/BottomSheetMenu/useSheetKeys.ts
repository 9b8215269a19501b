import { useEffect, useEffectEvent, type RefObject } from 'react';
import type { View } from 'react-native';

import { onBackButton } from 'app/platform/backButton';

/** While a sheet is there, Android's back button closes it before it leaves the screen. */
export function useSheetKeys(_sheet: RefObject<View | null>, close: (() => void) | undefined) {
  const onPress = useEffectEvent(() => {
    close?.();
    return close !== undefined;
  });
  useEffect(() => onBackButton(() => onPress()), []);
}
