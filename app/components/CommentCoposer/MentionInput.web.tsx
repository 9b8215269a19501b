import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Input } from 'app/components/Input/Input';
import { Theming } from 'app/utils/theming';

import type { MentionInputProps } from './MentionInput';
import { coloured, styles } from './mentionLook';

/** A browser's field has one colour: its text is see-through, and what shows is a copy above it. */
export function MentionInput({ value, placeholder, ...input }: MentionInputProps) {
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={styles.input}>
      <View>
        <Input
          {...input}
          multiline
          value={value.text}
          aria-label={placeholder}
          placeholder={placeholder}
          placeholderTextColor="transparent"
          style={[styles.text, web.field]}
        />
        <Text aria-hidden style={[styles.text, web.copy]}>
          {value.text ? coloured(value) : <Text style={web.placeholder}>{placeholder}</Text>}
          {LAST_LINE}
        </Text>
      </View>
    </ScrollView>
  );
}

/** Without it a line that is still empty has no height. */
const LAST_LINE = '\u200b';

const web = StyleSheet.create({
  field: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    color: 'transparent',
    caretColor: Theming.color.ui[800],
  } as object,
  copy: { pointerEvents: 'none' },
  placeholder: { color: Theming.color.ui[500] },
});
