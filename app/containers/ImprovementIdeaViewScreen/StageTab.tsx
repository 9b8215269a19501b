import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Layout } from 'app/utils/layout';

/** The parts of a stage's tab, one below the other. */
export const StageTab = ({ children }: { children: ReactNode }) => (
  <View style={styles.tab}>{children}</View>
);

const gap = Layout.scalableHeight(16);

const styles = StyleSheet.create({ tab: { gap, padding: gap } });
