import { useLayoutEffect, useRef, type ComponentProps } from 'react';

import { CardList } from 'app/components/CardList/CardList';
import type { ListRef } from 'app/components/List/List';

import { ListEmptyState } from './ListEmptyState';
import type { usePages } from './usePages';

interface Props<Item> extends Omit<
  ComponentProps<typeof CardList<Item>>,
  'ref' | 'onRefresh' | 'emptyState' | 'keyExtractor'
> {
  searchTerm: string;
  pages: ReturnType<typeof usePages>;
  keyExtractor: (item: Item, index: number) => string;
}

/** What the three tabs have in common: how they go on and start afresh, and what they say when empty. */
export function ExplorerList<Item>({
  searchTerm,
  isLoading,
  pages,
  keyExtractor,
  ...list
}: Props<Item>) {
  // Whoever looks for something else begins at its top.
  const rows = useRef<ListRef<Item>>(null);
  useLayoutEffect(() => {
    rows.current?.scrollToOffset({ offset: 0, animated: false });
  }, [pages.scope]);

  return (
    <CardList
      {...list}
      ref={rows}
      isLoading={isLoading || pages.isAwaited}
      // A list stays at the row that was in sight, wherever else that stands now.
      keyExtractor={(item, i) => `${pages.scope} ${keyExtractor(item, i)}`}
      mayAlwaysRefresh
      onRefresh={pages.refresh}
      onEndReached={pages.fetchMore}
      onEndReachedThreshold={1}
      emptyState={<ListEmptyState searchTerm={searchTerm} hasFailed={pages.hasFailed} />}
    />
  );
}
