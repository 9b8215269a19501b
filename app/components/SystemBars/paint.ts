import { isAndroid } from 'app/platform/device';
import { setNavigationBar } from 'app/platform/navigationBar';
import {
  setStatusBarBackground,
  setStatusBarStyle as setStyle,
  type StatusBarStyle,
} from 'app/platform/statusBar';
import { isOffline } from 'app/state/network/selectors';
import { getStore } from 'app/state/store';

/** Whether a bar's icons and texts are light or dark. */
export const SYSTEM_BAR_CONTENT_THEMES = Object.freeze({ LIGHT: 'light', DARK: 'dark' } as const);

export type ContentTheme =
  (typeof SYSTEM_BAR_CONTENT_THEMES)[keyof typeof SYSTEM_BAR_CONTENT_THEMES];

export interface BarStyle {
  backgroundColor?: string;
  contentTheme?: ContentTheme;
}

const STATUS_BAR_STYLES: Record<string, StatusBarStyle> = {
  light: 'light-content',
  dark: 'dark-content',
};

export function setStatusBarStyle({ backgroundColor, contentTheme }: BarStyle = {}): void {
  // Then the bar belongs to the connectivity indicator.
  if (isOffline(getStore().getState())) return;
  if (isAndroid && backgroundColor) setStatusBarBackground(backgroundColor);
  if (contentTheme) setStyle(STATUS_BAR_STYLES[contentTheme] ?? 'default');
}

export function setNavigationBarStyle({ backgroundColor, contentTheme }: BarStyle = {}): void {
  if (backgroundColor && contentTheme) {
    setNavigationBar(backgroundColor, contentTheme === 'dark' ? 'dark' : 'light');
  }
}

export function paintSystemBars(backgroundColor: string, contentTheme: ContentTheme): void {
  setStatusBarStyle({ backgroundColor, contentTheme });
  setNavigationBarStyle({ backgroundColor, contentTheme });
}
