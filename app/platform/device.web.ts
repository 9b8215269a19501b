import { Dimensions, useWindowDimensions } from 'react-native';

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

/** The page says how much of a computer's window the app takes: see `public/index.html`. */
const appIn = ({ height }: { height: number }) => ({
  width: document.documentElement.offsetWidth,
  height,
});

export const languageSettings: typeof Native.languageSettings = () => ({
  systemIdentifier: navigator.language.replaceAll('-', '_'),
});

/** Keyboards have all signs. */
export const numberPadSign: typeof Native.numberPadSign = () => undefined;

/** Screen readers speak the page in this language, and no browser offers to translate it. */
export const setTextLanguage: typeof Native.setTextLanguage = (language) => {
  document.documentElement.lang = language;
};
