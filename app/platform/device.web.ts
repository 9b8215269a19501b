import { Dimensions, useWindowDimensions, type ScaledSize } from 'react-native';

import type * as Native from './device';

export { isRightToLeft } from './rightToLeft';

export const osName: string = 'web';
export const isAndroid: boolean = false;
export const isIOS: boolean = false;
export const statusBarHeight: number = 0;

/** A big screen that is touched. A desktop window counts as a phone, however large it is. */
export const isTablet: typeof Native.isTablet = () =>
  Math.min(window.screen.width, window.screen.height) >= 600 &&
  window.matchMedia('(pointer: coarse)').matches;

export const hasNotch: typeof Native.hasNotch = () => false;

export const windowSize: typeof Native.windowSize = () => appIn(Dimensions.get('window'));
export const useWindowSize: typeof Native.useWindowSize = () => appIn(useWindowDimensions());

let last: { window: ScaledSize; size: ReturnType<typeof Native.windowSize> } | undefined;

/**
 * The page says how much of a computer's window the app takes: see `public/index.html`. It is asked
 * once for each size of the window: for the answer the browser lays out all that has changed.
 */
function appIn(window: ScaledSize) {
  if (last?.window !== window) {
    const { offsetWidth: width } = document.documentElement;
    last = { window, size: { width, height: window.height } };
  }
  return last.size;
}

export const languageSettings: typeof Native.languageSettings = () => ({
  systemIdentifier: navigator.language.replaceAll('-', '_'),
});

/** Keyboards have all signs. */
export const numberPadSign: typeof Native.numberPadSign = () => undefined;

/** Screen readers speak the page in this language, and no browser offers to translate it. */
export const setTextLanguage: typeof Native.setTextLanguage = (language) => {
  document.documentElement.lang = language;
};
