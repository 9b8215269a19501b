import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { useReducedMotion } from 'app/platform/reducedMotion';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  visible: boolean;
}

const ROUND_MS = 1400;

/** Says that something loads, not how much of it is done. Its place is always held. */
export function ProgressBar({ visible }: Props) {
  return <View style={styles.place}>{visible && <MovingBar />}</View>;
}

function MovingBar() {
  const [width, setWidth] = useState(0);
  const [position] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();

  useEffect(() => {
    if (isStill) return;
    const rounds = Animated.loop(
      Animated.timing(position, {
        toValue: 1,
        duration: ROUND_MS,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: true,
      }),
    );
    rounds.start();
    return () => rounds.stop();
  }, [position, isStill]);

  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [-width / 2, width] });
  return (
    <View
      role="progressbar"
      style={styles.track}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <Animated.View
        style={[styles.bar, isStill ? styles.still : { transform: [{ translateX }] }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { height: Layout.scalableHeight(3), overflow: 'hidden' },
  track: { flex: 1, backgroundColor: Theming.color.blue[100] },
  bar: { width: '50%', height: '100%', backgroundColor: Theming.color.blue[300] },
  still: { width: '100%' },
});
