import { useEffect, useEffectEvent } from 'react';

import { useNavigation } from 'app/services/navigation/useNavigation';
import { Theming } from 'app/utils/theming';

import {
  setNavigationBarStyle,
  setStatusBarStyle,
  type BarStyle,
  type ContentTheme,
} from './paint';

/**
 * Paints the phone's system bars to match the screen, whenever it is shown or comes back. Android's
 * navigation bar looks like the status bar unless it is given a look of its own.
 */
export function useSystemBars(
  backgroundColor: string = Theming.color.white,
  contentTheme: ContentTheme = 'dark',
  navigationBar?: BarStyle,
): void {
  const navigation = useNavigation();
  const paint = useEffectEvent(() => {
    setStatusBarStyle({ backgroundColor, contentTheme });
    setNavigationBarStyle(navigationBar ?? { backgroundColor, contentTheme });
  });
  useEffect(() => {
    if (navigation.isFocused()) paint();
  }, [navigation, backgroundColor, contentTheme]);
  useEffect(() => {
    const listener = navigation.addListener('willFocus', () => paint());
    return () => listener.remove();
  }, [navigation]);
}
