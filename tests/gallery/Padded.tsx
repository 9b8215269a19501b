import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

/** Keeps what is narrower than the screen off its edges, one below the other. */
export const Padded = ({ children, ...style }: ViewStyle & { children: ReactNode }) => (
  <View style={{ alignItems: 'flex-start', gap: 12, padding: 16, ...style }}>{children}</View>
);
