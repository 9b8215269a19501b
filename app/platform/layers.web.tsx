import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

export const cardsNeedLayers = true;

export function Layers({ children }: { children: ReactNode }) {
  return <View style={styles.layers}>{children}</View>;
}

/** What isn't displayed at all would lose its size, and with it the place in every list. */
export function Layer({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  return <View style={[styles.layer, !isShown && hidden]}>{children}</View>;
}

const styles = StyleSheet.create({
  layers: { flex: 1 },
  // Touch areas reach beyond the edge: the browser would move the screen to show a field.
  layer: { ...StyleSheet.absoluteFill, overflow: 'clip' } as unknown as ViewStyle,
});
const hidden = { visibility: 'hidden' } as ViewStyle;
