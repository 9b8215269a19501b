import { useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { shownSheets } from './openedMenus';

/** The screens. Below an open sheet a phone's screen reader would go on reading them. */
export function BehindSheets({ children }: { children: ReactNode }) {
  const isCovered = useSyncExternalStore(shownSheets.subscribe, shownSheets.get) > 0;
  return (
    <View
      accessibilityElementsHidden={isCovered}
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
      style={styles.screens}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screens: { flex: 1 } });
