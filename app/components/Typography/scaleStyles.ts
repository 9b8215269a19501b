import type { TextStyle } from 'react-native';

import { typeface, type Typeface } from 'app/platform/fonts';
import { Layout } from 'app/utils/layout';

import type { Scale } from './scales';

const scale = (
  face: Typeface,
  size: number,
  lineHeight: number,
  letterSpacing?: number,
): TextStyle => ({
  ...typeface(face),
  fontSize: Layout.scalableHeight(size),
  lineHeight: Layout.scalableHeight(lineHeight),
  ...(letterSpacing !== undefined && { letterSpacing }),
});

const scaleStyles: Record<Scale, TextStyle> = {
  default: scale('Inter-Regular', 16, 16, 0),
  h1: scale('Inter-Regular', 96, 96, -1.5),
  h2: scale('Inter-Regular', 60, 60, -0.5),
  h3: scale('Inter-SemiBold', 48, 48),
  h4: scale('Inter-Regular', 34, 34),
  h5: scale('Inter-Regular', 24, 24),
  h6: scale('Inter-SemiBold', 20, 28),
  body1: scale('Inter-Regular', 16, 20),
  body2: scale('Inter-Regular', 14, 18),
  body3: scale('Inter-Regular', 13, 18, 0.2),
  subtitle1: scale('Inter-Regular', 16, 20),
  subtitle2: scale('Inter-SemiBold', 14, 24),
  label: scale('Inter-Regular', 12, 16),
  overline: scale('Inter-Medium', 10, 16, 1.5),
  button: scale('Inter-Medium', 14, 21, 0.25),
  caption: scale('Inter-Regular', 12, 16),
};

export default scaleStyles;
