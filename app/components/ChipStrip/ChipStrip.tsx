import { ScrollView, StyleSheet } from 'react-native';

import { Chip } from 'app/components/Chip/Chip';
import { Touchable } from 'app/components/Touchable/Touchable';
import type { Named } from 'app/services/navigation/editorParams';
import { Layout } from 'app/utils/layout';

interface Props {
  chips: (Named & { onRemove: () => void })[];
  /** A press anywhere on a chip takes it away, not only one on its close button. */
  removesOnPress?: boolean;
}

/** What was chosen so far; each can be taken away again. */
export function ChipStrip({ chips, removesOnPress = false }: Props) {
  if (chips.length === 0) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={styles.chips}
    >
      {chips.map(({ id, name, onRemove }) => (
        // The close button is the one that screen readers and the keyboard reach.
        <Touchable
          key={id}
          deed="remove"
          withFeedback={removesOnPress}
          accessible={false}
          tabIndex={-1}
          onPress={removesOnPress ? onRemove : undefined}
          style={styles.chip}
        >
          <Chip type="tag" value={name} onCloseIconPress={onRemove} />
        </Touchable>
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
