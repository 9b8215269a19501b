import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Icon } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props<Id extends string | number> {
  id: Id;
  text: string;
  onChange: (id: Id) => void;
  checked?: boolean;
  /** Looks like an enabled one; who wants it dimmed dims the text. */
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  radioStyle?: StyleProp<TextStyle>;
}

export function RadioButton<Id extends string | number>({
  id,
  text,
  onChange,
  checked = false,
  disabled = false,
  containerStyle,
  textStyle,
  radioStyle,
}: Props<Id>) {
  return (
    <Touchable
      testID="radiobutton"
      role="radio"
      aria-checked={checked}
      disabled={disabled}
      onPress={() => onChange(id)}
    >
      <View testID="radiobutton__container" style={[styles.row, containerStyle]}>
        <Icon
          name={checked ? 'radio-button-checked' : 'radio-button-unchecked'}
          size={24}
          color={checked ? Theming.color.blue[300] : Theming.color.ui[400]}
          style={radioStyle}
        />
        <Typography
          testID="radiobutton__text"
          scale={SCALES.BODY2}
          style={[styles.text, textStyle]}
        >
          {text}
        </Typography>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: Layout.scalableHeight(48),
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.scalableWidth(8),
    paddingVertical: Layout.scalableHeight(6),
  },
  text: { flexShrink: 1 },
});
