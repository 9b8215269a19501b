import type { TextProps } from 'react-native';

/** Else Android breaks a long word anywhere, past its soft hyphens. */
export const hyphenation = (
  text: TextProps['children'],
): TextProps['android_hyphenationFrequency'] =>
  String(text).includes('\u00ad') ? 'normal' : 'none';
