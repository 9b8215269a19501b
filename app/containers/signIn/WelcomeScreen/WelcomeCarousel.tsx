import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import { columnWidth } from 'app/containers/signIn/SignInPage/columnWidth';
import { WelcomeSlide1Illustration } from 'app/illustrations/WelcomeSlide1Illustration';
import { WelcomeSlide2Illustration } from 'app/illustrations/WelcomeSlide2Illustration';
import { WelcomeSlide3Illustration } from 'app/illustrations/WelcomeSlide3Illustration';
import { windowSize } from 'app/platform/device';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';
import { useLater } from 'app/utils/useLater';

import { messages } from './messages';

const slides = [
  {
    draw: () => <WelcomeSlide1Illustration width="100%" height="100%" />,
    title: messages.slide1Title,
    message: messages.slide1Message,
  },
  {
    draw: () => <WelcomeSlide2Illustration width="100%" height="100%" />,
    title: messages.slide2Title,
    message: messages.slide2Message,
  },
  {
    draw: () => <WelcomeSlide3Illustration width="100%" height="100%" />,
    title: messages.slide3Title,
    message: messages.slide3Message,
  },
];

/** By then the first slide has faded in, and nobody has turned to the next. */
const OTHERS_DUE = 1300;

export function WelcomeCarousel() {
  const { formatMessage } = useIntl();
  const areOthersDue = useLater(OTHERS_DUE);
  const [pages] = useState(() =>
    slides.map(({ title, message, ...slide }) => ({
      ...slide,
      title: formatMessage(title),
      message: formatMessage(message),
    })),
  );
  const [{ width: containerWidth, height }, setSize] = useState(windowSize);
  const [scrollDistanceAnimation] = useState(() => new Animated.Value(0));
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { x: scrollDistanceAnimation } } }], {
      useNativeDriver: true,
    }),
  );

  const onPage = (index: number, far: number, near: number) =>
    scrollDistanceAnimation.interpolate(pageRange(index, containerWidth, far, near));

  return (
    <View style={styles.container} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      <Animated.ScrollView
        horizontal
        // Browsers know whole pages only, which are as wide.
        pagingEnabled
        snapToInterval={containerWidth}
        snapToAlignment="start"
        decelerationRate={0}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        testID="welcome-carousel"
      >
        {containerWidth > 0 &&
          pages.map(({ draw, title, message }, index) => {
            const scale = onPage(index, 0.8, 1);
            return (
              <Animated.View
                key={index}
                style={[
                  styles.slide,
                  {
                    width: containerWidth,
                    opacity: onPage(index, 0, 1),
                    transform: [{ scaleX: scale }, { scaleY: scale }],
                  },
                ]}
              >
                {(index === 0 || areOthersDue) && (
                  <>
                    {height >= HEIGHT_WITH_PICTURE && <View style={styles.picture}>{draw()}</View>}
                    <Typography
                      scale={SCALES.H6}
                      color={Theming.color.white}
                      textAlign="center"
                      style={styles.title}
                    >
                      {title}
                    </Typography>
                    <Typography
                      scale={SCALES.BODY2}
                      color={Theming.color.white}
                      textAlign="center"
                      style={styles.message}
                    >
                      {message}
                    </Typography>
                  </>
                )}
              </Animated.View>
            );
          })}
      </Animated.ScrollView>
      <View style={styles.dots}>
        {slides.map((_, index) => (
          <Animated.View key={index} style={[styles.dot, { opacity: onPage(index, 0.2, 1) }]} />
        ))}
      </View>
    </View>
  );
}

/** From `far` to `near` and back while the pages scroll past; nothing changes beyond the neighbours. */
function pageRange(index: number, width: number, far: number, near: number) {
  const stops = [
    { input: width * (index - 1), output: far },
    { input: width * index, output: near },
    { input: width * (index + 1), output: far },
  ].slice(index === 0 ? 1 : 0, index === slides.length - 1 ? 2 : 3);
  return {
    inputRange: stops.map(({ input }) => input),
    outputRange: stops.map(({ output }) => output),
    extrapolate: 'clamp' as const,
  };
}

/** In a low window a picture would be too small to tell anything. */
const HEIGHT_WITH_PICTURE = Layout.scalableHeight(240);

const dotSize = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  container: { flexGrow: 1, flexBasis: Layout.scalableHeight(160) },
  slide: {
    height: '100%',
    paddingHorizontal: Layout.scalableWidth(24),
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: {
    flex: 1,
    width: '100%',
    marginBottom: Layout.scalableHeight(16),
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { marginBottom: Layout.scalableHeight(8) },
  message: { maxWidth: columnWidth - Layout.scalableHeight(48) },
  dots: {
    flexDirection: 'row',
    justifyContent: 'center',
    marginVertical: Layout.scalableHeight(16),
  },
  dot: {
    width: dotSize,
    height: dotSize,
    borderRadius: dotSize / 2,
    marginHorizontal: Layout.scalableHeight(4),
    backgroundColor: Theming.color.ui[100],
  },
});
