import { StatusBar, type StatusBarStyle } from 'react-native';

import { observable } from './observable';

export type { StatusBarStyle };

/** What `SystemBars` paints behind the status bar. */
export const statusBarBackground = observable('transparent');

export function setStatusBarStyle(style: StatusBarStyle): void {
  StatusBar.setBarStyle(style);
}

/** Android only; iOS shows the screen itself behind the bar. */
export function setStatusBarBackground(color: string): void {
  statusBarBackground.set(color);
}
