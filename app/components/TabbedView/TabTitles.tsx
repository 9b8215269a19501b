import { useEffect, useState } from 'react';
import { Animated, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { TabBar, type SceneRendererProps, type TabBarItemProps } from 'react-native-tab-view';

import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { useWindowSize } from 'app/platform/device';
import { typeface } from 'app/platform/fonts';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import type { TabbedViewState, TabRoute } from './types';

export interface TabTitlesProps {
  state: TabbedViewState;
  onSelect: (index: number) => void;
  styles?: {
    container?: StyleProp<ViewStyle>;
    indicator?: StyleProp<ViewStyle>;
    label?: StyleProp<TextStyle>;
    tab?: StyleProp<ViewStyle>;
  };
  scrollEnabled: boolean;
  pressColor: string;
  inactiveColor: string;
  activeColor: string;
}

type Position = SceneRendererProps['position'];

/** With larger letters the tabs of a shared bar would break their words. */
const MAX_ENLARGEMENT = 1.3;

/** Around a title, in letters. */
const SPACE = 3;

/** The bar of titles; its indicator follows the position of the pages. */
export function TabTitles({
  state,
  onSelect,
  styles: own = {},
  scrollEnabled,
  pressColor,
  inactiveColor,
  activeColor,
  position,
}: TabTitlesProps & { position: Position }) {
  const layout = useWindowSize();
  const count = state.routes.length;
  const letters = state.routes.map(({ title }) => title).join('').length;

  /** Two or three tabs are of one width; more make room for the longest titles among them. */
  const leastWidth = ({ title }: TabRoute) =>
    layout.width * (count > 3 ? (title.length + SPACE) / (letters + count * SPACE) : 1 / count);

  const renderTab = ({
    key,
    route,
    defaultTabWidth,
    ...tab
  }: TabBarItemProps<TabRoute> & { key: string }) => {
    const isSelected = route === state.routes[state.index];
    return (
      <Touchable
        key={key}
        withFeedback
        rippleColor={pressColor}
        role="tab"
        aria-selected={isSelected}
        onPress={tab.onPress}
        onLayout={tab.onLayout}
        style={[
          scrollEnabled && { minWidth: leastWidth(route) },
          tab.style,
          defaultTabWidth !== undefined && { width: defaultTabWidth },
        ]}
      >
        <Typography
          scale={SCALES.BODY2}
          textAlign="center"
          numberOfLines={2}
          maxFontSizeMultiplier={MAX_ENLARGEMENT}
          style={[styles.label, own.label, { color: isSelected ? activeColor : inactiveColor }]}
        >
          {route.title}
        </Typography>
      </Touchable>
    );
  };

  return (
    <TabBar
      navigationState={state}
      position={position}
      layout={layout}
      jumpTo={(key) => onSelect(state.routes.findIndex((route) => route.key === key))}
      scrollEnabled
      renderTabBarItem={renderTab}
      tabStyle={[
        styles.tab,
        scrollEnabled
          ? [{ width: 'auto' }, count > 3 ? styles.narrow : styles.wide]
          : { width: `${100 / count}%`, paddingHorizontal: Layout.scalableHeight(2) },
        own.tab,
      ]}
      indicatorStyle={[styles.indicator, own.indicator]}
      style={[styles.bar, own.container]}
    />
  );
}

/** For a bar without pages: moves the indicator to the selected tab. */
export function useOwnPosition(index: number): Position {
  const [position] = useState(() => new Animated.Value(index));
  useEffect(() => {
    Animated.timing(position, {
      toValue: index,
      duration: Theming.animation.duration.enter.normal,
      easing: Theming.animation.easing.standar,
      useNativeDriver: true,
    }).start();
  }, [position, index]);
  return position;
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
  tab: {
    minHeight: Layout.scalableHeight(48),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Layout.scalableHeight(12),
    paddingVertical: Layout.scalableHeight(6),
  },
  narrow: { paddingHorizontal: Layout.scalableHeight(8) },
  // Wide as they are, the longest title still has room in a third of a small phone.
  wide: { paddingHorizontal: Layout.scalableHeight(5) },
  label: { ...typeface('Inter-SemiBold') },
  indicator: { height: Layout.scalableHeight(2), backgroundColor: Theming.color.blue[300] },
});
