/*
 * Turns a text's runs into `Text` elements, blue where a run has an id, and holds the styles that
 * the native and web fields share.
 */
import { StyleSheet, Text } from 'react-native';

import { typeface } from 'app/platform/fonts';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { runsOf, type MentionText } from './mentionText';

/** The text with its mentions in blue. */
export const coloured = (value: MentionText) =>
  runsOf(value).map(({ text, id }, i) => (
    <Text key={i} style={id !== undefined && styles.mention}>
      {text}
    </Text>
  ));

/**
 * On the web, `text` styles both the see-through field and the copy over it; different metrics
 * would part caret and letters.
 */
export const styles = StyleSheet.create({
  text: {
    ...typeface('Inter-Regular'),
    fontSize: Layout.scalableHeight(13),
    lineHeight: Layout.scalableHeight(18),
    color: Theming.color.ui[800],
  },
  mention: { color: Theming.color.blue[300] },
  input: { flex: 1, maxHeight: Layout.screenHeight / 5, padding: 0 },
});
