import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useAnnouncement } from 'app/platform/announcement';
import { typeface } from 'app/platform/fonts';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  /** An empty one means that nothing is wrong. */
  value?: string;
}

const { duration, easing } = Theming.animation;
const rem = Layout.convertToRem;

/** The line under an input that says what is wrong; the last error stays readable while it fades. */
export function AnimatedErrorText({ value = '' }: Props) {
  const [presence] = useState(() => new Animated.Value(0));
  const [shown, setShown] = useState(value);
  const previous = useRef('');
  useAnnouncement(value);
  if (value !== '' && value !== shown) setShown(value);

  useEffect(() => {
    const hadError = previous.current !== '';
    previous.current = value;
    if (value === '') {
      if (hadError) animate(presence, 0, duration.exit.fast, easing.exit);
      return;
    }
    if (hadError) presence.setValue(0);
    animate(presence, 1, duration.enter.fast, easing.enter);
  }, [presence, value]);

  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [rem(-5), 0] });
  return (
    <Animated.Text
      aria-live="polite"
      aria-hidden={value === ''}
      style={[styles.text, { opacity: presence, transform: [{ translateY }] }]}
    >
      {shown}
    </Animated.Text>
  );
}

function animate(
  presence: Animated.Value,
  toValue: number,
  ms: number,
  curve: (value: number) => number,
) {
  Animated.timing(presence, {
    toValue,
    duration: ms,
    easing: curve,
    useNativeDriver: false,
  }).start();
}

const styles = StyleSheet.create({
  text: {
    minHeight: rem(16),
    ...typeface('Inter-Regular'),
    fontSize: rem(12),
    lineHeight: rem(16),
    color: Theming.color.red[300],
  },
});
