import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { IsotypeLogo } from 'app/illustrations/IsotypeLogo';
import { WordmarkLogo } from 'app/illustrations/WordmarkLogo';
import { windowSize } from 'app/platform/device';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

const { convertToRem: rem } = Layout;
const GAP = 8;

const symbol = { width: rem(IsotypeLogo.width), height: rem(IsotypeLogo.height) };
const wordmark = { width: rem(WordmarkLogo.width), height: rem(WordmarkLogo.height) };

/** How much of the screen's top the finished logo takes, without its margin. */
export const logoBottom = rem(40) + symbol.height;

/**
 * The symbol shrinks in the middle of the window and rises to the top, where the product's name
 * joins it.
 */
export function WelcomeLogoIntro({ topMargin }: { topMargin: number }) {
  const [{ middle, isotypeSize, isotypeOpacity, isotypeMoveTop, showIsologo }] = useState(() => ({
    middle: windowSize().height / 2,
    isotypeSize: new Animated.Value(0),
    isotypeOpacity: new Animated.Value(0),
    isotypeMoveTop: new Animated.Value(0),
    showIsologo: new Animated.Value(0),
  }));

  useEffect(() => {
    Animated.sequence([
      play(isotypeSize, 350),
      play(isotypeOpacity, 0),
      play(isotypeMoveTop, 300),
      Animated.delay(150),
      play(showIsologo, 300),
    ]).start();
  }, [isotypeSize, isotypeOpacity, isotypeMoveTop, showIsologo]);

  const logoWidth = rem(IsotypeLogo.width + WordmarkLogo.width + GAP);
  const top = rem(40) + topMargin;
  const growing = {
    left: between(isotypeSize, -symbol.width, -symbol.width / 2),
    top: between(isotypeSize, middle - symbol.height, middle - symbol.height / 2),
    width: between(isotypeSize, 2 * symbol.width, symbol.width),
    height: between(isotypeSize, 2 * symbol.height, symbol.height),
    opacity: between(isotypeOpacity, 1, 0),
  };
  const moving = {
    ...symbol,
    left: between(showIsologo, -symbol.width / 2, -logoWidth / 2),
    top: between(isotypeMoveTop, middle - symbol.height / 2, top),
    opacity: isotypeOpacity,
  };
  const name = {
    ...wordmark,
    left: between(showIsologo, symbol.width / 2, -(wordmark.width - symbol.width - rem(GAP)) / 2),
    top: top + (symbol.height - wordmark.height) / 2,
    opacity: showIsologo,
  };

  return (
    <View style={styles.stage}>
      <Animated.View style={[styles.layer, growing]}>
        <IsotypeLogo />
      </Animated.View>
      <Animated.View style={[styles.layer, moving]}>
        <IsotypeLogo />
      </Animated.View>
      <Animated.View style={[styles.layer, name]}>
        <WordmarkLogo />
      </Animated.View>
    </View>
  );
}

// Positions and sizes can't be animated by the native side.
const play = (value: Animated.Value, duration: number) =>
  Animated.timing(value, {
    toValue: 1,
    duration,
    easing: Theming.animation.easing.standar,
    useNativeDriver: false,
  });

const between = (value: Animated.Value, from: number, to: number) =>
  value.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

const styles = StyleSheet.create({
  // Without a width, so that the layers lie around the middle of the window, whatever becomes of it.
  stage: { position: 'absolute', top: 0, left: '50%', width: 0, pointerEvents: 'none' },
  layer: { position: 'absolute' },
});
