import { StyleSheet, View } from 'react-native';
import type { ComponentProps } from 'react';

import { List } from 'app/components/List/List';
import { ProgressBar } from 'app/components/ProgressBar/ProgressBar';
import { Layout } from 'app/utils/layout';

import { ListEmptyState } from './ListEmptyState';
import type { usePages } from './usePages';

type ListProps<Item> = ComponentProps<typeof List<Item>>;

interface Props<Item> extends Pick<
  ListProps<Item>,
  'data' | 'keyExtractor' | 'renderItem' | 'getItemType' | 'ListHeaderComponent'
> {
  searchTerm: string;
  isLoading: boolean;
  pages: ReturnType<typeof usePages>;
}

/** What the three tabs have in common: cards one below the other, more of them at the end, and what stands in for them. */
export function ExplorerList<Item>({ searchTerm, isLoading, pages, ...list }: Props<Item>) {
  return (
    <View style={styles.tab}>
      <ProgressBar visible={isLoading} />
      <List
        {...list}
        contentContainerStyle={styles.cards}
        onRefresh={pages.refresh}
        onEndReached={pages.fetchMore}
        onEndReachedThreshold={1}
        ListEmptyComponent={
          isLoading ? null : <ListEmptyState searchTerm={searchTerm} hasFailed={pages.hasFailed} />
        }
      />
    </View>
  );
}

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  tab: { flex: 1 },
  cards: { flexGrow: 1, padding: gap },
});
