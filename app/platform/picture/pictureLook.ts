import type { StyleProp, ViewStyle } from 'react-native';

export interface PictureLook {
  style?: StyleProp<ViewStyle>;
  resizeMode?: keyof typeof FITS;
  /** Laid over the picture's visible pixels. */
  tintColor?: string;
}

/** What the styles of browsers call each mode; the phones' image view took the words over. */
export const FITS = {
  contain: 'contain',
  cover: 'cover',
  stretch: 'fill',
  center: 'scale-down',
} as const;
