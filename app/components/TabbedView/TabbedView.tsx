import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';

import { Theming } from 'app/utils/theming';

import { Pages } from './Pages';
import { TabBar, type TabBarStyles } from './TabBar';
import type { TabbedViewState, TabRoute } from './types';

export type { TabbedViewState };

interface Props {
  navigationState: TabbedViewState;
  onIndexChange: (index: number) => void;
  /** Without it the view is a bare tab bar. */
  renderScene?: (scene: { route: TabRoute }) => ReactNode;
  sceneContainerStyle?: StyleProp<ViewStyle>;
  styles?: TabBarStyles;
  /** For tabs that may be too many or too long for the screen. */
  scrollEnabled?: boolean;
  swipeEnabled?: boolean;
  /** Draws a page when its tab is first selected, not at once. */
  lazy?: boolean;
  removeClippedSubviews?: boolean;
  pressTabColor?: string;
  inactiveTabColor?: string;
  activeTabColor?: string;
}

const { duration, easing } = Theming.animation;

/**
 * Pages under tabs. The owner keeps the selection: it hears of a press or a swipe, and what it then
 * passes in is shown. The pages fill a container of a given height; in a scrolling one the view is as
 * high as the selected page.
 */
export function TabbedView({
  navigationState,
  onIndexChange,
  renderScene,
  sceneContainerStyle,
  styles: barStyles,
  scrollEnabled = false,
  swipeEnabled = true,
  lazy = false,
  removeClippedSubviews = false,
  pressTabColor = Theming.color.ui[400],
  inactiveTabColor = Theming.color.ui[700],
  activeTabColor = Theming.color.ui[800],
}: Props) {
  const { index } = navigationState;
  const position = useSharedValue(index);
  const [swipes, setSwipes] = useState(0);

  // After a swipe, too, since its owner may have kept the old tab.
  useEffect(() => {
    position.set(withTiming(index, { duration: duration.enter.normal, easing: easing.standar }));
  }, [position, index, swipes]);

  const select = (selected: number) => {
    if (selected !== index) onIndexChange(selected);
  };

  return (
    <View style={renderScene && styles.fill}>
      <TabBar
        state={navigationState}
        position={position}
        styles={barStyles}
        scrollEnabled={scrollEnabled}
        pressColor={pressTabColor}
        inactiveColor={inactiveTabColor}
        activeColor={activeTabColor}
        onSelect={select}
      />
      {renderScene && (
        <Pages
          state={navigationState}
          position={position}
          renderScene={renderScene}
          style={sceneContainerStyle}
          swipeEnabled={swipeEnabled}
          lazy={lazy}
          removeClippedSubviews={removeClippedSubviews}
          onSwipeEnd={(selected) => {
            select(selected);
            setSwipes((count) => count + 1);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
