import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { Card } from 'app/components/Card/Card';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  isFlashing: boolean;
  children: ReactNode;
}

const PAUSE_MS = 1000;
const PHASE_MS = 2000;

/** A card that, when wanted, turns blue for a moment once it has its place. */
export function FlashingCard({ isFlashing, children }: Props) {
  const [blueness] = useState(() => new Animated.Value(0));
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  function flash() {
    clearTimeout(pause.current);
    const phase = (toValue: number) =>
      Animated.timing(blueness, { toValue, duration: PHASE_MS, useNativeDriver: false });
    pause.current = setTimeout(() => Animated.sequence([phase(1), phase(0)]).start(), PAUSE_MS);
  }

  const backgroundColor = blueness.interpolate({
    inputRange: [0, 1],
    outputRange: [Theming.color.white, Theming.color.blue[200]],
  });
  return (
    <Card>
      <Animated.View
        style={[styles.content, { backgroundColor }]}
        onLayout={isFlashing ? flash : undefined}
      >
        {children}
      </Animated.View>
    </Card>
  );
}

const styles = StyleSheet.create({
  content: {
    gap: Layout.scalableHeight(12),
    padding: Layout.scalableHeight(16),
    borderRadius: Layout.scalableHeight(4),
  },
});
