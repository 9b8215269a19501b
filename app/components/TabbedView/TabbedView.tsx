import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { windowSize } from 'app/platform/device';
import { useReducedMotion } from 'app/platform/reducedMotion';
import { useIsInScrollView } from 'app/platform/scrolling';
import { Theming } from 'app/utils/theming';
import { useTurnToDraw } from 'app/utils/useLater';

import { MeasuredPage, type Heights } from './MeasuredPage';
import { PagedView } from './PagedView';
import { TabTitles, useOwnPosition, type TabTitlesProps } from './TabTitles';
import type { TabbedViewState, TabRoute } from './types';

export type { TabbedViewState };

interface Props {
  navigationState: TabbedViewState;
  onIndexChange: (index: number) => void;
  /** Without it the view is a bare tab bar. */
  renderScene?: (scene: { route: TabRoute }) => ReactNode;
  sceneContainerStyle?: StyleProp<ViewStyle>;
  styles?: TabTitlesProps['styles'];
  /** For tabs that may be too many or too long for the screen. */
  scrollEnabled?: boolean;
  swipeEnabled?: boolean;
  /** Draws a page when its tab is first selected, not soon after the one that shows. */
  lazy?: boolean;
  /** Android's pager always does so by itself. */
  removeClippedSubviews?: boolean;
  pressTabColor?: string;
  inactiveTabColor?: string;
  activeTabColor?: string;
}

/**
 * Pages under tabs. The owner keeps the selection: it hears of a press or a swipe, and what it then
 * passes in is shown. The pages fill a container of a given height; in a scrolling one the view is as
 * high as the selected page.
 */
export function TabbedView({
  navigationState,
  onIndexChange,
  renderScene,
  styles: own,
  scrollEnabled = false,
  pressTabColor = Theming.color.ui[400],
  inactiveTabColor = Theming.color.ui[700],
  activeTabColor = Theming.color.ui[800],
  ...pages
}: Props) {
  const titles: TabTitlesProps = {
    state: navigationState,
    onSelect: (index) => {
      if (index !== navigationState.index) onIndexChange(index);
    },
    styles: own,
    scrollEnabled,
    pressColor: pressTabColor,
    inactiveColor: inactiveTabColor,
    activeColor: activeTabColor,
  };
  if (!renderScene) return <BareTitles {...titles} />;
  return <Pages {...pages} titles={titles} renderScene={renderScene} />;
}

function BareTitles(titles: TabTitlesProps) {
  return <TabTitles {...titles} position={useOwnPosition(titles.state.index)} />;
}

interface PagesProps extends Pick<Props, 'sceneContainerStyle' | 'swipeEnabled' | 'lazy'> {
  titles: TabTitlesProps;
  renderScene: NonNullable<Props['renderScene']>;
}

function Pages({
  titles,
  renderScene,
  sceneContainerStyle,
  swipeEnabled,
  lazy = false,
}: PagesProps) {
  const { index, routes } = titles.state;
  const selected = routes[index];
  const [initialLayout] = useState(windowSize);
  const isStill = useReducedMotion();
  // On a phone the pages are as high as their pager, never the other way round: there it is told.
  const isAsHighAsItsPage = useIsInScrollView();
  const [heights, setHeights] = useState<Heights>({});

  // Made here, a page is drawn anew when its owner has changed it, not at each turn.
  const scenes = new Map(routes.map((route) => [route.key, renderScene({ route })]));
  const renderPage = ({ route }: { route: TabRoute }) => {
    const page = <InTurn isShown={route === selected}>{scenes.get(route.key)}</InTurn>;
    return isAsHighAsItsPage ? (
      <MeasuredPage pageKey={route.key} setHeights={setHeights}>
        {page}
      </MeasuredPage>
    ) : (
      // Only the page that shows can be reached by the Tab key.
      <View {...{ inert: route !== selected }} style={styles.fill}>
        {page}
      </View>
    );
  };

  const pageOptions = routes.map((route) => {
    const sceneStyle = [sceneContainerStyle, route !== selected && styles.beside];
    return [route.key, { sceneStyle }] as const;
  });

  return (
    <PagedView
      navigationState={titles.state}
      onIndexChange={titles.onSelect}
      renderTabBar={({ position }) => <TabTitles {...titles} position={position} />}
      renderScene={renderPage}
      options={Object.fromEntries(pageOptions)}
      initialLayout={initialLayout}
      lazy={lazy}
      lazyPreloadDistance={lazy ? 0 : routes.length}
      swipeEnabled={swipeEnabled}
      animationEnabled={!isStill}
      keyboardDismissMode="none"
      pagerStyle={isAsHighAsItsPage && selected && { height: heights[selected.key] }}
    />
  );
}

/** The page that shows doesn't wait for those beside it. */
const InTurn = ({ isShown, children }: { isShown: boolean; children: ReactNode }) =>
  useTurnToDraw(isShown) && children;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Adds nothing to the height that a browser gives the pages.
  beside: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 },
});
