import type { ComponentProps, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { List } from 'app/components/List/List';
import { ProgressBar } from 'app/components/ProgressBar/ProgressBar';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import { Layout } from 'app/utils/layout';
import { useIsShown } from 'app/utils/useOnOpen';

import type { usePages } from './usePages';

interface Props<Item> extends Pick<
  ComponentProps<typeof List<Item>>,
  | 'ref'
  | 'data'
  | 'keyExtractor'
  | 'renderItem'
  | 'getItemType'
  | 'onEndReachedThreshold'
  | 'ListHeaderComponent'
  | 'style'
  | 'contentContainerStyle'
> {
  pages: ReturnType<typeof usePages>;
  /** Fills the list that has no rows, once that is known. */
  emptyState: ReactElement;
}

/** What the back end gives page by page, one below the other: cards, unless its owner says otherwise. */
export function PagedList<Item>({ pages, emptyState, style, ...list }: Props<Item>) {
  const offline = useShallowEqualSelector(isOffline);
  const isShown = useIsShown();
  return (
    <View style={[styles.list, style]}>
      <ProgressBar visible={pages.isLoading} />
      <List
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.cards}
        {...list}
        onRefresh={offline ? null : pages.refresh}
        onEndReached={pages.fetchMore}
        onScroll={pages.onScroll}
        ListEmptyComponent={isShown && !pages.isLoading ? emptyState : null}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  cards: { padding: Layout.scalableHeight(8) },
});
