import { NavigationBar } from 'expo-navigation-bar';

import { isAndroid } from './device';
import { observable } from './observable';

/** What `SystemBars` paints behind the navigation bar. */
export const navigationBarBackground = observable('#FFFFFF');

/** Colours Android's navigation bar; elsewhere there is none. */
export function setNavigationBar(backgroundColor: string, buttons: 'light' | 'dark'): void {
  if (!isAndroid) return;
  navigationBarBackground.set(backgroundColor);
  NavigationBar.setStyle(buttons);
}
