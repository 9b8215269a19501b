import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Screen, ScreenContainer } from 'react-native-screens';

/** Whether covered cards of the stack need a `Layer`; phones take them off the screen themselves. */
export const cardsNeedLayers = false;

/** Screens in one place, of which one is shown. */
export function Layers({ children }: { children: ReactNode }) {
  return (
    <ScreenContainer hasTwoStates style={styles.layers}>
      {children}
    </ScreenContainer>
  );
}

export interface LayerProps {
  isShown: boolean;
  /** One that is on its way below another is still shown, and no longer on top. */
  isOnTop?: boolean;
  children: ReactNode;
}

/** While it isn't shown it keeps its size and what was scrolled, and nothing of it can be reached. */
export function Layer({ isShown, children }: LayerProps) {
  return (
    <Screen
      activityState={isShown ? 2 : 0}
      accessibilityElementsHidden={!isShown}
      importantForAccessibility={isShown ? 'auto' : 'no-hide-descendants'}
      style={[StyleSheet.absoluteFill, !isShown && styles.below]}
    >
      {children}
    </Screen>
  );
}

const styles = StyleSheet.create({ layers: { flex: 1 }, below: { zIndex: -1 } });
