import { useEffect, useEffectEvent, type RefObject } from 'react';
import type { View } from 'react-native';

import { onBackButton } from 'app/platform/backButton';
import { dismissKeyboard } from 'app/platform/keyboard';

/**
 * While a sheet is there, Android's back button closes it before it leaves the screen. An iPhone's
 * keyboard would cover it.
 */
export function useSheetKeys(_sheet: RefObject<View | null>, close: (() => void) | undefined) {
  const onPress = useEffectEvent(() => {
    close?.();
    return close !== undefined;
  });
  useEffect(() => onBackButton(() => onPress()), []);
  useEffect(dismissKeyboard, []);
}
