import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';
import { Dimensions, Platform, Settings, useWindowDimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

export { isRightToLeft } from './rightToLeft';

export interface LanguageSettings {
  /** Language and region as the system reports them, joined by an underscore: "en_US". Not on iOS. */
  systemIdentifier?: string;
  appleLocale?: string;
  appleLanguages?: string[];
}

export const osName: string = Platform.OS;
export const isAndroid: boolean = Platform.OS === 'android';
export const isIOS: boolean = Platform.OS === 'ios';

/** Without a number in its place, the layout would never come to an end. */
const finite = (height?: number) => (Number.isFinite(height) ? height! : 0);

// A push can start an iPhone's app in the background, where no window has insets yet.
export const statusBarHeight: number = finite(
  (isIOS && initialWindowMetrics?.insets.top) || Constants.statusBarHeight,
);

export function isTablet(): boolean {
  return Device.deviceType === Device.DeviceType.TABLET;
}

/** Whether the display has a cut-out at the top: only there the status bar is taller than usual. */
export function hasNotch(): boolean {
  return !isTablet() && statusBarHeight > (isIOS ? 20 : 24);
}

export interface WindowSize {
  width: number;
  height: number;
}

/** Of the part of the window that the app takes; the whole one on a phone. */
export function windowSize(): WindowSize {
  const { width, height } = Dimensions.get('window');
  return { width, height };
}

/** The same for what follows a rotation, or another size of a computer's window. */
export const useWindowSize = (): WindowSize => useWindowDimensions();

export function languageSettings(): LanguageSettings {
  if (isIOS) {
    return {
      appleLocale: Settings.get('AppleLocale'),
      appleLanguages: Settings.get('AppleLanguages'),
    };
  }
  const { languageCode, regionCode } = getLocales()[0];
  return { systemIdentifier: [languageCode, regionCode].filter(Boolean).join('_') };
}

/** The decimal sign of the phone's region, often the only one that its number pad has. */
export const numberPadSign = (): string | undefined =>
  getLocales()[0]?.decimalSeparator ?? undefined;

/** Says in which language the app shows its texts; a phone's system doesn't ask. */
export const setTextLanguage = (_language: string): void => undefined;
