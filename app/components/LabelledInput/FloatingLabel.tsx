import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { typeface } from 'app/platform/fonts';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  value: string;
  /** What the input holds. */
  content: string;
  focused: boolean;
  error?: boolean;
}

const { color, animation } = Theming;
const rem = Layout.convertToRem;

/** The label and the input's text share a fixed height: with larger letters they would overlap. */
export const MAX_ENLARGEMENT = 1.2;

/** Rests in the middle of an empty input and makes room for its text: for fields 56 high, with 12 at their sides. */
export function FloatingLabel({ value, content, focused, error = false }: Props) {
  const isRaised = focused || content !== '';
  const [position] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.timing(position, {
      toValue: isRaised ? 1 : 0,
      duration: animation.duration.complexity.average,
      easing: animation.easing.standar,
      useNativeDriver: false,
    }).start();
  }, [position, isRaised]);

  const between = (resting: number, raised: number) =>
    position.interpolate({ inputRange: [0, 1], outputRange: [rem(resting), rem(raised)] });
  return (
    <Animated.Text
      numberOfLines={1}
      maxFontSizeMultiplier={MAX_ENLARGEMENT}
      style={[
        styles.label,
        {
          top: between(18, 8),
          fontSize: between(16, 12),
          color: (error && color.red[300]) || (focused && color.blue[300]) || color.ui[500],
        },
      ]}
    >
      {value}
    </Animated.Text>
  );
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    left: rem(12),
    right: rem(12),
    ...typeface('Inter-Regular'),
    pointerEvents: 'none',
  },
});
