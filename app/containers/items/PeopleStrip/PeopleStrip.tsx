import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Chip } from 'app/components/Chip/Chip';
import { Input } from 'app/components/Input/Input';
import type { mediaObject } from 'app/components/propShapes';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';
import type { Id } from 'app/utils/types';

interface Props {
  people: { id: Id; name: string; photo?: mediaObject | string | null; inactive?: boolean }[];
  onRemove: (id: Id) => void;
  placeholder: string;
  terms: string;
  onChangeTerms: (terms: string) => void;
  inputTestID?: string;
}

/** The people who were chosen, and beside them the search for others. */
export function PeopleStrip({
  people,
  onRemove,
  placeholder,
  terms,
  onChangeTerms,
  inputTestID,
}: Props) {
  const strip = useRef<ScrollView>(null);
  const lastWidth = useRef(0);

  /** After somebody was chosen the search is there for the next one. */
  const followSearch = (width: number) => {
    if (lastWidth.current > 0 && width > lastWidth.current) strip.current?.scrollToEnd();
    lastWidth.current = width;
  };

  return (
    <ScrollView
      ref={strip}
      horizontal
      onContentSizeChange={followSearch}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {people.map(({ id, name, photo, inactive }, i) => (
        <View key={id} style={[styles.chip, i === 0 && styles.firstChip]}>
          <Chip
            type="user"
            showClose
            value={name}
            image={photo}
            inactive={inactive}
            onCloseIconPress={() => onRemove(id)}
          />
        </View>
      ))}
      <Input
        testID={inputTestID}
        role="searchbox"
        aria-label={placeholder}
        placeholder={placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        maxLength={64}
        value={terms}
        onChangeText={onChangeTerms}
        style={styles.input}
      />
    </ScrollView>
  );
}

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  strip: {
    flexGrow: 0,
    borderBottomWidth: 1,
    borderBottomColor: Theming.color.ui[300],
  },
  content: { minWidth: '100%', alignItems: 'center' },
  chip: { maxWidth: Layout.vw(80), marginLeft: gap, marginVertical: gap / 2 },
  firstChip: { marginLeft: 2 * gap },
  input: {
    flexGrow: 1,
    width: Layout.vw(50), // at least: one more person beside it can be read
    height: Layout.scalableHeight(56),
    paddingVertical: 0,
    paddingHorizontal: 2 * gap,
    fontSize: Layout.scalableHeight(14),
  },
});
