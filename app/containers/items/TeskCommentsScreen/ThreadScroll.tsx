import { useLayoutEffect, useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, type NativeScrollEvent } from 'react-native';

import { threadLayout } from 'app/components/CommentThread/CommentThread';
import { osName } from 'app/platform/device';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  /** Each new value brings the end into sight, wherever the reader is. */
  sent: unknown;
  /** How far down the one comment lies that is to be shown. */
  shownPlace?: number;
  /** Time to put older comments above those that are there. */
  onNearStart: () => void;
  children: ReactNode;
}

/** Who is that near to the end wants to see what comes next. */
const NEAR = Layout.scalableHeight(48);

/** What is read stays where it is when older comments come above it. */
const STAY = { minIndexForVisible: 0 };

/**
 * Keeps the newest comment above the field while the thread grows or the keyboard opens. Whoever has
 * scrolled up to read stays there.
 */
export function ThreadScroll({ sent, shownPlace, onNearStart, children }: Props) {
  const scroll = useRef<ScrollView>(null);
  const isAtEnd = useRef(true);

  function keepEnd() {
    if (isAtEnd.current) scroll.current?.scrollToEnd({ animated: false });
  }

  useLayoutEffect(() => {
    isAtEnd.current = true;
  }, [sent]);

  useLayoutEffect(() => {
    if (shownPlace === undefined) return;
    isAtEnd.current = false;
    scroll.current?.scrollTo({ y: shownPlace - NEAR, animated: false });
  }, [shownPlace]);

  // Before anything is painted; heights that change later are told by the events.
  useLayoutEffect(keepEnd);

  function noteWhere({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) {
    const below = contentSize.height - layoutMeasurement.height - contentOffset.y;
    isAtEnd.current = below < NEAR;
    if (contentOffset.y > layoutMeasurement.height) return;
    // At the very top a browser wouldn't keep what is read where it is.
    if (osName === 'web' && contentOffset.y < 1 && below > 0) {
      scroll.current?.scrollTo({ y: 1, animated: false });
    }
    onNearStart();
  }

  return (
    <ScrollView
      ref={scroll}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      maintainVisibleContentPosition={STAY}
      onScroll={({ nativeEvent }) => noteWhere(nativeEvent)}
      onContentSizeChange={keepEnd}
      onLayout={keepEnd}
      style={styles.thread}
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  thread: { flex: 1, backgroundColor: Theming.color.ui[200] },
  content: { flexGrow: 1, ...threadLayout },
});
