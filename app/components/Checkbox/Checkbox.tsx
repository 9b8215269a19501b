/*
 * Draws a checkbox as one pressable row: an icon, an optional text and whatever children the
 * caller adds. It keeps no state of its own. A press goes up through `onChange`, and the icon
 * changes once the parent hands down a new `checked`.
 */
import { type ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Icon } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  /** An empty one is not drawn: the children say what is ticked. */
  text: string;
  /** For a text that goes on beside the box. */
  accessibilityLabel?: string;
  /**
   * Receives the press event, not the new value, so the caller has to flip its own state.
   */
  onChange: (event: GestureResponderEvent) => void;
  checked?: boolean;
  /**
   * Colours the icon while it is ticked; an unticked one stays `ui[400]` whatever is passed.
   */
  checkboxColor?: string;
  textColor?: string;
  /**
   * Comes after the row's own style, so it can override height, gap and padding.
   */
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

export function Checkbox({
  text,
  accessibilityLabel,
  onChange,
  checked = false,
  checkboxColor = Theming.color.blue[300],
  textColor = Theming.color.ui[800],
  containerStyle,
  textStyle,
  children,
}: Props) {
  return (
    <Touchable
      testID="checkbox"
      role="checkbox"
      accessibilityLabel={accessibilityLabel}
      aria-checked={checked}
      onPress={onChange}
    >
      <View testID="checkbox__container" style={[styles.row, containerStyle]}>
        <Icon
          testID="checkbox__icon"
          name={checked ? 'check-box' : 'check-box-outline-blank'}
          size={24}
          color={checked ? checkboxColor : Theming.color.ui[400]}
        />
        {text !== '' && (
          <Typography
            testID="checkbox__text"
            scale={SCALES.BODY2}
            color={textColor}
            style={[styles.text, textStyle]}
          >
            {text}
          </Typography>
        )}
        {children}
      </View>
    </Touchable>
  );
}

/**
 * A minimum height, not a fixed one, lets the row grow with a text that wraps, and `flexShrink`
 * makes the text wrap instead of running past the row's maximum width.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: Layout.scalableHeight(48),
    maxWidth: Layout.vw(90),
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.scalableWidth(8),
    paddingVertical: Layout.scalableHeight(6),
  },
  text: { flexShrink: 1 },
});
