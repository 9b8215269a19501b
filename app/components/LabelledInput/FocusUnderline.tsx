import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  focused: boolean;
  error?: boolean;
}

const { color, animation } = Theming;

/** A bar under an input that grows from its middle while the input has the focus. */
export function FocusUnderline({ focused, error = false }: Props) {
  const [growth] = useState(() => new Animated.Value(0));
  const isMounted = useRef(false);

  useEffect(() => {
    // It shows a change of focus, so a field that has it from the start stays without.
    if (!isMounted.current) {
      isMounted.current = true;
      return;
    }
    Animated.timing(growth, {
      toValue: focused ? 1 : 0,
      duration: animation.duration.complexity.average,
      easing: focused ? animation.easing.enter : animation.easing.exit,
      useNativeDriver: false,
    }).start();
  }, [growth, focused, error]);

  return (
    <Animated.View
      style={[
        styles.bar,
        {
          backgroundColor: error ? color.red[300] : color.blue[300],
          opacity: growth.interpolate({ inputRange: [0, 0.001, 1], outputRange: [0, 1, 1] }),
          transform: [{ scaleX: growth }],
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: Layout.convertToRem(53),
    left: 0,
    right: 0,
    height: Layout.convertToRem(3),
    pointerEvents: 'none',
  },
});
