import { StatusBar, type StatusBarStyle } from 'react-native';

import { isAndroid } from './device';
import { observable } from './observable';

export type { StatusBarStyle };

/** How `SystemBars` has iOS draw the clock, and what it paints behind that of Android. */
export const statusBarStyle = observable<StatusBarStyle>('light-content');
export const statusBarBackground = observable('transparent');

export function setStatusBarStyle(style: StatusBarStyle): void {
  statusBarStyle.set(style);
  if (isAndroid) StatusBar.setBarStyle(style);
}

/** Android only; iOS shows the screen itself behind the bar. */
export function setStatusBarBackground(color: string): void {
  statusBarBackground.set(color);
}
