import { Linking } from 'react-native';

import type * as Native from './browser';

/** A page can't show another inside itself: addresses open in a tab of their own. */
export const isBrowserAvailable: typeof Native.isBrowserAvailable = async () => false;

export const openWithSystem: typeof Native.openWithSystem = (url) => Linking.openURL(url);

export const openInBrowser = openWithSystem;
