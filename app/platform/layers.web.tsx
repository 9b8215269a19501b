import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { LayerProps } from './layers';

export const cardsNeedLayers = true;

export function Layers({ children }: { children: ReactNode }) {
  return <View style={styles.layers}>{children}</View>;
}

/** What isn't displayed at all would lose its size, and with it the place in every list. */
export function Layer({ isShown, isOnTop = isShown, children }: LayerProps) {
  return (
    <View {...useKeptFocus(isOnTop)} style={[styles.layer, !isShown && hidden]}>
      {children}
    </View>
  );
}

const LAYER = { dataSet: { layer: true } };

/**
 * A covered element loses the focus. Whoever goes by the keyboard finds it where it was when the
 * layer comes back, not at the top of the page; a finger leaves none that could be seen.
 */
function useKeptFocus(isOnTop: boolean) {
  const layer = useRef<View>(null);
  const focused = useRef<HTMLElement>(null);
  useEffect(() => {
    if (!isOnTop) return;
    // Later, or the key that closed the other layer would press what has the focus now.
    const timer = setTimeout(() => {
      const other = document.activeElement?.closest('[data-layer]');
      const isInUse = other ? other.contains(layer.current as unknown as Node) : hasFocus();
      if (!isInUse) focused.current?.focus({ preventScroll: true });
    });
    return () => clearTimeout(timer);
  }, [isOnTop]);
  return {
    ...LAYER,
    ref: layer,
    onFocus: ({ target }: { target: unknown }) => {
      const element = target as HTMLElement;
      const isByKey = element.matches(':focus-visible') && !element.matches('input, textarea');
      focused.current = isByKey ? element : null;
    },
  };
}

const hasFocus = () => document.activeElement !== document.body;

const styles = StyleSheet.create({
  layers: { flex: 1 },
  // Touch areas reach beyond the edge: the browser would move the screen to show a field.
  layer: { ...StyleSheet.absoluteFill, overflow: 'clip' } as unknown as ViewStyle,
});
const hidden = { visibility: 'hidden' } as ViewStyle;
