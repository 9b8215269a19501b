import type { ComponentProps } from 'react';

import { CardList } from 'app/components/CardList/CardList';

import { ListEmptyState } from './ListEmptyState';
import type { usePages } from './usePages';

interface Props<Item> extends Omit<
  ComponentProps<typeof CardList<Item>>,
  'onRefresh' | 'emptyState'
> {
  searchTerm: string;
  pages: ReturnType<typeof usePages>;
}

/** What the three tabs have in common: how they go on and start afresh, and what they say when empty. */
export function ExplorerList<Item>({ searchTerm, pages, ...list }: Props<Item>) {
  return (
    <CardList
      {...list}
      // Whoever looks for something else begins at its top.
      key={pages.scope}
      mayAlwaysRefresh
      onRefresh={pages.refresh}
      onEndReached={pages.fetchMore}
      onEndReachedThreshold={1}
      emptyState={<ListEmptyState searchTerm={searchTerm} hasFailed={pages.hasFailed} />}
    />
  );
}
