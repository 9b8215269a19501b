import { useEffect, useEffectEvent, type RefObject } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

import { onBackButton } from 'app/platform/backButton';
import { dismissKeyboard } from 'app/platform/keyboard';

import { shownSheets } from './openedMenus';

/** Until a sheet has come up: a screen reader finds nothing below the edge. */
const COMING_UP_MS = 300;

/**
 * While a sheet is there, Android's back button closes it before it leaves the screen, and screen
 * readers are in it. An iPhone's keyboard would cover it.
 */
export function useSheetKeys(sheet: RefObject<View | null>, close: (() => void) | undefined) {
  const onPress = useEffectEvent(() => {
    close?.();
    return close !== undefined;
  });
  useEffect(() => onBackButton(() => onPress()), []);
  useEffect(dismissKeyboard, []);
  useEffect(() => {
    shownSheets.set(shownSheets.get() + 1);
    const timer = setTimeout(() => {
      if (sheet.current) AccessibilityInfo.sendAccessibilityEvent(sheet.current, 'focus');
    }, COMING_UP_MS);
    return () => {
      clearTimeout(timer);
      shownSheets.set(shownSheets.get() - 1);
    };
  }, [sheet]);
}
