import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Theming } from 'app/utils/theming';

/** From top to bottom. */
export const linearGradientColors = [
  `${Theming.color.black}00`,
  `${Theming.color.black}aa`,
] as const;

interface Props {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Lies over a picture and darkens its lower part, where the white texts in it stand. */
export function PictureShade({ style, children }: Props) {
  return (
    <LinearGradient colors={linearGradientColors} style={[styles.shade, style]}>
      {children}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  shade: {
    ...StyleSheet.absoluteFill,
    alignItems: 'flex-start',
    justifyContent: 'flex-end',
  },
});
