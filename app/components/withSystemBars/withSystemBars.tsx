import { useCallback, type ComponentType } from 'react';

import { copyStatics } from 'app/components/copyStatics';
import { isAndroid } from 'app/platform/device';
import { setNavigationBar } from 'app/platform/navigationBar';
import {
  setStatusBarBackground,
  setStatusBarStyle as setStyle,
  type StatusBarStyle,
} from 'app/platform/statusBar';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';

export const SYSTEM_BAR_CONTENT_THEMES = Object.freeze({ LIGHT: 'light', DARK: 'dark' } as const);

interface BarStyle {
  backgroundColor?: string;
  contentTheme?: (typeof SYSTEM_BAR_CONTENT_THEMES)[keyof typeof SYSTEM_BAR_CONTENT_THEMES];
}

export interface InjectedProps {
  setStatusBarStyle: (style?: BarStyle) => void;
  setNavigationBarStyle: (style?: BarStyle) => void;
}

const STATUS_BAR_STYLES: Record<string, StatusBarStyle> = {
  [SYSTEM_BAR_CONTENT_THEMES.LIGHT]: 'light-content',
  [SYSTEM_BAR_CONTENT_THEMES.DARK]: 'dark-content',
};

/** Lets a screen paint the phone's system bars to match itself. */
export function withSystemBars<Props extends object>(Screen: ComponentType<Props & InjectedProps>) {
  function WithSystemBars(props: Props) {
    const offline = useShallowEqualSelector(isOffline);
    const setStatusBarStyle = useCallback(
      ({ backgroundColor, contentTheme }: BarStyle = {}) => {
        if (offline) return; // the bar belongs to the connectivity indicator
        if (isAndroid && backgroundColor) setStatusBarBackground(backgroundColor);
        if (contentTheme) setStyle(STATUS_BAR_STYLES[contentTheme] ?? 'default');
      },
      [offline],
    );
    return (
      <Screen
        {...props}
        setStatusBarStyle={setStatusBarStyle}
        setNavigationBarStyle={setNavigationBarStyle}
      />
    );
  }
  return copyStatics(WithSystemBars, Screen);
}

function setNavigationBarStyle({ backgroundColor, contentTheme }: BarStyle = {}) {
  if (backgroundColor && contentTheme) {
    setNavigationBar(backgroundColor, contentTheme === 'dark' ? 'dark' : 'light');
  }
}
