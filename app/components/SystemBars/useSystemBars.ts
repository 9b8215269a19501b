import { useEffect } from 'react';

import { useNavigation } from 'app/services/navigation/useNavigation';
import { Theming } from 'app/utils/theming';

import { paintSystemBars, type ContentTheme } from './paint';

/** Paints the phone's system bars to match the screen, whenever it is shown or comes back. */
export function useSystemBars(
  backgroundColor: string = Theming.color.white,
  contentTheme: ContentTheme = 'dark',
): void {
  const navigation = useNavigation();
  useEffect(() => {
    const paint = () => paintSystemBars(backgroundColor, contentTheme);
    if (navigation.isFocused()) paint();
    const listener = navigation.addListener('willFocus', paint);
    return () => listener.remove();
  }, [navigation, backgroundColor, contentTheme]);
}
