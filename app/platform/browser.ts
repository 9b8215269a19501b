import * as WebBrowser from 'expo-web-browser';
import { Linking } from 'react-native';

import { isAndroid } from './device';

/** Whether a page can be shown inside the app. */
export async function isBrowserAvailable(): Promise<boolean> {
  if (!isAndroid) return true;
  const { browserPackages } = await WebBrowser.getCustomTabsSupportingBrowsersAsync();
  return browserPackages.length > 0;
}

export function openInBrowser(url: string): Promise<unknown> {
  return WebBrowser.openBrowserAsync(url);
}

/** Hands an address to the app that the system has for it: browser, store, mail. */
export function openWithSystem(url: string): Promise<unknown> {
  return Linking.openURL(url);
}
