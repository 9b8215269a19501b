import { useEffect, useRef, useState } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type LayoutRectangle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import type { TabbedViewState } from './types';

export interface TabBarStyles {
  container?: StyleProp<ViewStyle>;
  indicator?: StyleProp<ViewStyle>;
  label?: StyleProp<TextStyle>;
  tab?: StyleProp<ViewStyle>;
}

interface Props {
  state: TabbedViewState;
  /** The selected index, with fractions on the way to another one. */
  position: SharedValue<number>;
  styles?: TabBarStyles;
  scrollEnabled: boolean;
  pressColor: string;
  inactiveColor: string;
  activeColor: string;
  onSelect: (index: number) => void;
}

/** With larger letters the tabs of a shared bar would break their words. */
const MAX_ENLARGEMENT = 1.3;

export function TabBar({
  state: { index, routes },
  position,
  styles: own = {},
  scrollEnabled,
  pressColor,
  inactiveColor,
  activeColor,
  onSelect,
}: Props) {
  const [places, setPlaces] = useState<Record<string, LayoutRectangle>>({});
  const selected = routes[index] && places[routes[index].key];
  const scroller = useRef<ScrollView>(null);
  const [barWidth, setBarWidth] = useState(0);

  useEffect(() => {
    if (!selected || !barWidth) return;
    const middle = selected.x + selected.width / 2;
    scroller.current?.scrollTo({ x: Math.max(0, middle - barWidth / 2) });
  }, [selected, barWidth]);

  const tabs = routes.map(({ key, title }, i) => (
    <Touchable
      key={key}
      withFeedback
      rippleColor={pressColor}
      role="tab"
      aria-selected={i === index}
      onPress={() => onSelect(i)}
      onLayout={({ nativeEvent: { layout } }) =>
        setPlaces((others) => ({ ...others, [key]: layout }))
      }
      style={[styles.tab, !scrollEnabled && styles.shared, own.tab]}
    >
      <Typography
        scale={SCALES.BODY2}
        textAlign="center"
        numberOfLines={2}
        maxFontSizeMultiplier={MAX_ENLARGEMENT}
        style={[styles.label, own.label, { color: i === index ? activeColor : inactiveColor }]}
      >
        {title}
      </Typography>
    </Touchable>
  ));
  const content = (
    <>
      {tabs}
      <Indicator
        places={routes.map(({ key }) => places[key])}
        position={position}
        style={own.indicator}
      />
    </>
  );

  return (
    <View
      role="tablist"
      style={[styles.bar, own.container]}
      onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}
    >
      {scrollEnabled ? (
        <ScrollView
          ref={scroller}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.scrolled}
        >
          {content}
        </ScrollView>
      ) : (
        <View style={styles.tabs}>{content}</View>
      )}
    </View>
  );
}

interface IndicatorProps extends Pick<Props, 'position'> {
  places: (LayoutRectangle | undefined)[];
  style: StyleProp<ViewStyle>;
}

/** Follows the pages under the finger from tab to tab. */
function Indicator({ places, position, style }: IndicatorProps) {
  const isMeasured = places.length > 0 && places.every(Boolean);
  // A single tab needs a second stop to interpolate to.
  const stops = isMeasured ? [...places, places.at(-1)].map((place) => place!) : [];
  const steps = stops.map((_, i) => i);
  const lefts = stops.map(({ x }) => x);
  const widths = stops.map(({ width }) => width);

  const place = useAnimatedStyle(() => ({
    left: steps.length > 0 ? interpolate(position.get(), steps, lefts, 'clamp') : 0,
    width: steps.length > 0 ? interpolate(position.get(), steps, widths, 'clamp') : 0,
  }));
  return <Animated.View style={[styles.indicator, style, place]} />;
}

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    backgroundColor: Theming.color.white,
    elevation: 2,
    shadowColor: Theming.color.black,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.2,
    shadowRadius: 1.41,
  },
  tabs: { flexDirection: 'row' },
  scrolled: { flexGrow: 1, flexDirection: 'row' },
  tab: {
    minHeight: Layout.scalableHeight(48),
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Layout.scalableHeight(12),
    paddingVertical: Layout.scalableHeight(6),
  },
  shared: { flexShrink: 1, flexBasis: 0 },
  label: { fontFamily: 'Inter-SemiBold' },
  indicator: {
    position: 'absolute',
    bottom: 0,
    height: Layout.scalableHeight(2),
    backgroundColor: Theming.color.blue[300],
  },
});
