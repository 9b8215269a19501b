import { StyleSheet, Text, type ColorValue, type TextProps, type TextStyle } from 'react-native';

import { Theming } from 'app/utils/theming';

import { hyphenation } from './hyphenation';
import { SCALES, type Scale } from './scales';
import scaleStyles from './scaleStyles';
import { enlargedLines } from './textSize';

export { SCALES, type Scale };

interface Props extends TextProps {
  scale?: Scale;
  color?: ColorValue;
  textAlign?: TextStyle['textAlign'];
}

/**
 * Every text of the app. Among the children of another one it is a run of the same paragraph, which
 * takes its own scale, colour and alignment.
 */
export function Typography({
  scale = SCALES.DEFAULT,
  color = Theming.color.ui[800],
  textAlign = 'left',
  numberOfLines,
  style,
  ...text
}: Props) {
  return (
    <Text
      lineBreakStrategyIOS="standard" // between words, in Korean too
      android_hyphenationFrequency={hyphenation(text.children)}
      {...text}
      numberOfLines={enlargedLines(numberOfLines)}
      style={[scaleStyles[scale], styles.within, { color, textAlign }, style]}
    />
  );
}

const styles = StyleSheet.create({
  // So a browser, too, breaks a long word rather than reach out of the row or column around it.
  within: { minWidth: 0, maxWidth: '100%' },
});
