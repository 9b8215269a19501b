import { StyleSheet, View } from 'react-native';

import { Chip } from 'app/components/Chip/Chip';
import { Layout } from 'app/utils/layout';

/** What was chosen, one beside the other on as many lines as it takes. */
export function Chips({ values }: { values: readonly string[] }) {
  return (
    <View style={styles.chips}>
      {values.map((value, i) => (
        // Two tags may bear the same name.
        <Chip key={i} value={value} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: Layout.scalableHeight(8) },
});
