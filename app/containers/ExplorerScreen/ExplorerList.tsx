import { useLayoutEffect, useRef, type ComponentProps } from 'react';

import type { ListRef } from 'app/components/List/List';
import { PagedList } from 'app/components/PagedList/PagedList';

import { ListEmptyState } from './ListEmptyState';
import { useExplorerPages, type ExplorerPages } from './useExplorerPages';

interface Props<Item>
  extends
    Omit<ExplorerPages, 'rows'>,
    Pick<
      ComponentProps<typeof PagedList<Item>>,
      'renderItem' | 'getItemType' | 'ListHeaderComponent'
    > {
  data: Item[];
  keyExtractor: (item: Item) => string;
  searchTerm: string;
}

/** What the three tabs have in common: how they go on and start afresh, and what they say when empty. */
export function ExplorerList<Item>({
  data,
  keyExtractor,
  renderItem,
  getItemType,
  ListHeaderComponent,
  searchTerm,
  ...paging
}: Props<Item>) {
  const pages = useExplorerPages({ ...paging, rows: data.length });

  // Whoever looks for something else begins at its top.
  const rows = useRef<ListRef<Item>>(null);
  useLayoutEffect(() => {
    rows.current?.scrollToOffset({ offset: 0, animated: false });
  }, [pages.scope]);

  return (
    <PagedList
      ref={rows}
      data={data}
      // A list stays at the row that was in sight, wherever else that stands now.
      keyExtractor={(item) => `${pages.scope} ${keyExtractor(item)}`}
      renderItem={renderItem}
      getItemType={getItemType}
      ListHeaderComponent={ListHeaderComponent}
      pages={pages}
      onEndReachedThreshold={1}
      emptyState={<ListEmptyState searchTerm={searchTerm} hasFailed={pages.hasFailed} />}
    />
  );
}
