/*
 * Draws a paged list: a progress bar above a `List` whose rows and handlers come from `pages`, the
 * result of `usePages`. Scrolling and reaching the end are reported to `pages`, which decides
 * whether to ask for more, and the changed rows return through `data`. `NoRows` and `CutOff` are
 * given the same object.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { List } from 'app/components/List/List';
import { NoRows } from 'app/components/NoRows/NoRows';
import { ProgressBar } from 'app/components/ProgressBar/ProgressBar';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import { Layout } from 'app/utils/layout';

import { CutOff } from './CutOff';
import type { usePages } from './usePages';

interface Props<Item>
  extends
    Pick<ComponentProps<typeof NoRows>, 'emptyState' | 'offlineTexts'>,
    Pick<
      ComponentProps<typeof List<Item>>,
      | 'ref'
      | 'keyExtractor'
      | 'renderItem'
      | 'getItemType'
      | 'onEndReachedThreshold'
      | 'ListHeaderComponent'
      | 'style'
      | 'contentContainerStyle'
    > {
  pages: ReturnType<typeof usePages<Item>>;
}

/** A list that the back end gives page by page. */
export function PagedList<Item>({ pages, emptyState, offlineTexts, style, ...list }: Props<Item>) {
  const offline = useShallowEqualSelector(isOffline);
  // `style` goes to the outer view. The caller's other props come after `contentContainerStyle`,
  // so theirs replaces the default padding, but before `data` and the handlers, which therefore
  // stay those of `pages`.
  return (
    <View style={[styles.list, style]}>
      <ProgressBar visible={pages.isLoading} />
      <List
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.cards}
        {...list}
        data={pages.rows}
        onRefresh={offline ? null : pages.refresh}
        onEndReached={pages.fetchMore}
        onScroll={pages.onScroll}
        onViewableItemsChanged={pages.onViewableItemsChanged}
        ListEmptyComponent={
          <NoRows list={pages} emptyState={emptyState} offlineTexts={offlineTexts} />
        }
        ListFooterComponent={<CutOff pages={pages} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  cards: { padding: Layout.scalableHeight(8) },
});
