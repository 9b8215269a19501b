import { ScrollView, StyleSheet, View } from 'react-native';

import { Chip } from 'app/components/Chip/Chip';
import type { Named } from 'app/services/navigation/editorParams';
import { Layout } from 'app/utils/layout';

interface Props {
  chips: (Named & { onRemove: () => void })[];
}

/** What was chosen so far; each can be taken away again. */
export function ChipStrip({ chips }: Props) {
  if (chips.length === 0) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.chips}
    >
      {chips.map(({ id, name, onRemove }) => (
        <View key={id} style={styles.chip}>
          <Chip type="tag" value={name} onCloseIconPress={onRemove} />
        </View>
      ))}
    </ScrollView>
  );
}

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  // However long a name is, its close button can be seen.
  chip: { maxWidth: Layout.vw(80) },
  chips: { gap, paddingHorizontal: 2 * gap, paddingVertical: gap },
});
