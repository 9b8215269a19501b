import { useEffect, useState, type SyntheticEvent } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { TabView, type SceneRendererProps, type TabViewProps } from 'react-native-tab-view';

import { sidewaysScroller } from 'app/platform/scrolling.web';

import type { TabRoute } from './types';

/** Of a page's width: let go beyond it, a page is always turned, and never falls back. */
const TURNED = 0.6;
const AT_REST = 0.01;

/**
 * In browsers the library reports the page that a swipe leads to once all movement has died away, a
 * second later than phones do. Nobody could press anything there until then: this reports it sooner.
 */
export function PagedView({ renderTabBar, ...view }: TabViewProps<TabRoute>) {
  const { index } = view.navigationState;
  const [swipedFrom, setSwipedFrom] = useState<number>();
  const finish = (page: number) => {
    setSwipedFrom(undefined);
    if (page !== index) view.onIndexChange(page);
  };
  // Chips in a row, say, scroll below the finger; the library would turn the page as well.
  const [isScrolling, setScrolling] = useState(false);
  const look = ({ target, currentTarget }: SyntheticEvent<Element>) =>
    setScrolling(currentTarget.contains(sidewaysScroller(target as Element)));

  return (
    <View style={styles.fill} {...{ onTouchStartCapture: look, onMouseDownCapture: look }}>
      <TabView
        {...view}
        style={styles.view}
        pagerStyle={styles.pager}
        swipeEnabled={view.swipeEnabled !== false && !isScrolling}
        onSwipeStart={() => setSwipedFrom(undefined)}
        onSwipeEnd={() => setSwipedFrom(index)}
        renderTabBar={(bar) => (
          <>
            {renderTabBar?.(bar)}
            {swipedFrom === index && (
              <SwipeEnd position={bar.position} from={index} onFinish={finish} />
            )}
          </>
        )}
      />
    </View>
  );
}

interface SwipeEndProps extends Pick<SceneRendererProps, 'position'> {
  from: number;
  onFinish: (page: number) => void;
}

function SwipeEnd({ position, from, onFinish }: SwipeEndProps) {
  useEffect(() => {
    const listener = position.addListener(({ value }) => {
      const way = value - from;
      if (Math.abs(way) > TURNED) onFinish(from + Math.sign(way));
      else if (Math.abs(way) < AT_REST) onFinish(from);
    });
    return () => position.removeListener(listener);
  });
  return null;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Else the browser may scroll to a page beside the selected one, as when it searches for a text.
  view: { overflow: 'clip' } as unknown as ViewStyle,
  // The browser scrolls up and down and enlarges, and leaves the way sideways to the pages.
  pager: { touchAction: 'pan-y pinch-zoom' } as ViewStyle,
});
