import { StyleSheet, View } from 'react-native';

import { Card } from 'app/components/Card/Card';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { cardHeight } from './ActionCard';
import { ROWS } from './ActiveChallengesSection';

/** Holds the place of a section until it is known what stands in it, and promises nothing. */
export function LoadingSection({ of }: { of: 'tesks' | 'challenges' | 'findings' }) {
  return (
    <Card style={styles.section}>
      <View style={[styles.blank, styles.title]} />
      <View style={of === 'tesks' ? styles.line : styles.column}>
        {Array.from({ length: ROWS }, (_, i) => (
          <View key={i} style={[styles.blank, styles[of]]} />
        ))}
      </View>
      <View style={[styles.blank, styles.button]} />
    </Card>
  );
}

/** The same for one card that invites. */
export const LoadingCard = () => (
  <Card style={[styles.section, { height: cardHeight }]}>
    <View style={[styles.blank, styles.fill]} />
  </Card>
);

const gap = Layout.scalableHeight(8);
const padding = Layout.scalableHeight(12);

const styles = StyleSheet.create({
  section: { gap: padding, padding, overflow: 'hidden' },
  blank: { borderRadius: Layout.scalableHeight(4), backgroundColor: Theming.color.ui[200] },
  title: { width: '40%', height: Layout.scalableHeight(20) },
  line: { flexDirection: 'row', gap },
  column: { gap, paddingBottom: gap },
  tesks: { flexShrink: 0, width: '80%', height: Layout.scalableHeight(222) },
  challenges: { height: Layout.scalableHeight(85) },
  findings: { height: Layout.scalableHeight(112) },
  button: { height: Layout.scalableHeight(40) },
  fill: { flex: 1 },
});
