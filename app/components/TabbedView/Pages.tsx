import { useMemo, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { windowSize } from 'app/platform/device';

import type { TabbedViewState, TabRoute } from './types';

interface Props {
  state: TabbedViewState;
  position: SharedValue<number>;
  renderScene: (scene: { route: TabRoute }) => ReactNode;
  style: StyleProp<ViewStyle>;
  swipeEnabled: boolean;
  lazy: boolean;
  removeClippedSubviews: boolean;
  /** Gets the page that the swipe leads to, which may be the one that it left. */
  onSwipeEnd: (index: number) => void;
}

const TURN_AT = 0.4; // of a page's width
const TURN_AT_SPEED = 400; // points a second
const SLOP = 16; // below it a list inside a page takes the finger first
const NEVER = 100_000;

export function Pages({
  state: { index, routes },
  position,
  renderScene,
  style,
  swipeEnabled,
  lazy,
  removeClippedSubviews,
  onSwipeEnd,
}: Props) {
  const [width, setWidth] = useState(() => windowSize().width);
  const [visited, setVisited] = useState<string[]>([]);
  const selectedKey = routes[index]?.key;
  if (selectedKey !== undefined && !visited.includes(selectedKey)) {
    setVisited([...visited, selectedKey]);
  }

  const last = routes.length - 1;
  const swipe = useMemo(
    () =>
      Gesture.Pan()
        .enabled(swipeEnabled)
        // At either end the finger belongs to what lies around, such as the way back.
        .activeOffsetX([index < last ? -SLOP : -NEVER, index > 0 ? SLOP : NEVER])
        .failOffsetY([-SLOP, SLOP])
        .onUpdate(({ translationX }) => {
          const wanted = index - translationX / width;
          position.set(Math.min(Math.max(wanted, index - 1, 0), index + 1, last));
        })
        .onEnd(({ translationX, velocityX }, isDone) => {
          const isTurned =
            Math.abs(translationX) > width * TURN_AT ||
            (Math.abs(velocityX) > TURN_AT_SPEED && velocityX * translationX > 0);
          const next = isDone && isTurned ? index - Math.sign(translationX) : index;
          scheduleOnRN(onSwipeEnd, Math.min(Math.max(next, 0), last));
        }),
    [swipeEnabled, index, last, position, width, onSwipeEnd],
  );

  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: -position.get() * width }],
  }));

  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View
        style={styles.window}
        onLayout={({ nativeEvent }) => {
          if (nativeEvent.layout.width > 0) setWidth(nativeEvent.layout.width);
        }}
      >
        <Animated.View style={[styles.fill, slide]} removeClippedSubviews={removeClippedSubviews}>
          {routes.map((route, i) => {
            const isSelected = i === index;
            return (
              <View
                key={route.key}
                aria-hidden={!isSelected}
                {...{ inert: !isSelected }}
                style={[
                  isSelected ? styles.fill : styles.beside,
                  { left: i * width, width },
                  style,
                ]}
              >
                {(!lazy || isSelected || visited.includes(route.key)) && renderScene({ route })}
              </View>
            );
          })}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  fill: { flex: 1 },
  beside: { position: 'absolute', top: 0, bottom: 0 },
});
