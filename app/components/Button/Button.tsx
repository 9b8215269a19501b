import { type ComponentType } from 'react';
import { StyleSheet, Text, View, type GestureResponderEvent } from 'react-native';

import { Touchable, type TouchableProps } from 'app/components/Touchable/Touchable';
import { typeface } from 'app/platform/fonts';
import { Layout } from 'app/utils/layout';
import { Theming, type ThemeName } from 'app/utils/theming';

interface Props extends Omit<TouchableProps, 'onPress' | 'children' | 'style'> {
  title: string;
  onPress: (event: GestureResponderEvent) => void;
  theme?: ThemeName;
  disabled?: boolean;
  /** Looks inactive, and still takes presses unless it is `disabled` too. */
  disabledColor?: boolean;
  /** As wide as its container. */
  fluid?: boolean;
  dotted?: boolean;
  outline?: boolean;
  Image?: ComponentType<{ width: string; height: string }>;
}

export function Button({
  title,
  onPress,
  theme = 'default',
  disabled = false,
  disabledColor = false,
  fluid = false,
  dotted = false,
  outline = false,
  Image,
  testID = 'button',
  accessibilityLabel = '',
  ...touchable
}: Props) {
  const { background, color } = Theming.themes[theme].button;
  const look = (outline && styles.outline) ||
    (dotted && styles.dotted) || {
      backgroundColor: disabledColor ? Theming.color.blue[200] : background,
    };
  const labelColor =
    (dotted && Theming.color.ui[600]) || (disabledColor && Theming.color.white) || color;
  return (
    <Touchable
      hitSlop={hitSlop}
      {...touchable}
      withFeedback
      testID={testID}
      accessibilityLabel={accessibilityLabel || undefined}
      disabled={disabled}
      onPress={(event) => {
        if (!disabled) onPress(event);
      }}
      style={[styles.body, fluid && styles.fluid, look, disabled && styles.disabled]}
    >
      {Image && (
        <View style={styles.image}>
          <Image width="100%" height="100%" />
        </View>
      )}
      <Text lineBreakStrategyIOS="standard" style={[styles.label, { color: labelColor }]}>
        {title}
      </Text>
    </Touchable>
  );
}

const minHeight = Layout.scalableHeight(40);
const imageSize = Layout.scalableHeight(18);
const hitSlop = { top: 3, bottom: 3 };

const styles = StyleSheet.create({
  body: {
    minWidth: 64,
    minHeight,
    maxWidth: '100%',
    paddingHorizontal: Layout.scalableHeight(16),
    paddingVertical: Layout.scalableHeight(8),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
  },
  fluid: { minWidth: '100%' },
  outline: { backgroundColor: 'transparent', borderWidth: 1, borderColor: Theming.color.white },
  dotted: {
    backgroundColor: 'transparent',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Theming.color.ui[400],
  },
  disabled: { opacity: 0.5 },
  image: {
    width: imageSize,
    height: imageSize,
    marginRight: Layout.scalableHeight(12),
  },
  label: {
    minWidth: 0,
    flexShrink: 1,
    ...typeface('Inter-Bold'),
    fontSize: Layout.scalableHeight(14),
    lineHeight: Layout.scalableHeight(21),
    letterSpacing: 0.25,
    textAlign: 'center',
  },
});
