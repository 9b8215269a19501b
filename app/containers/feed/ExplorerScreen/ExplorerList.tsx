import { useLayoutEffect, useRef, useState, type ComponentProps } from 'react';
import { useIntl } from 'react-intl';

import type { ListRef } from 'app/components/List/List';
import { PagedList } from 'app/components/PagedList/PagedList';
import { idFor } from 'app/components/PagedList/shownRows';
import { useScopedPages, type ScopedPaging } from 'app/components/PagedList/useScopedPages';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { idOf } from 'app/data/framework';
import { queueSelector } from 'app/queue/selectors';
import { useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';

import { ListEmptyState } from './ListEmptyState';
import { messages } from './messages';

interface Props<Item>
  extends
    Omit<ScopedPaging<Item>, 'rows'>,
    Pick<
      ComponentProps<typeof PagedList<Item>>,
      'renderItem' | 'getItemType' | 'ListHeaderComponent'
    > {
  data: Item[];
  keyExtractor: (item: Item) => string;
  /** Whether only some of what there is was asked for. */
  isNarrowed: boolean;
}

/** What the three tabs have in common: how they go on and start afresh, and what they say when empty. */
export function ExplorerList<Item>({
  data,
  keyExtractor,
  renderItem,
  getItemType,
  ListHeaderComponent,
  isNarrowed,
  scope: wanted,
  ask,
  ...paging
}: Props<Item>) {
  const { formatMessage } = useIntl();
  // Whoever has made an item looks for it, so the list begins anew at the top.
  const scope = `${useShallowEqualSelector(ownPlace)} ${useMadeAmong(data)} ${wanted}`;
  const rows = useRef<ListRef<Item>>(null);
  const backToTop = () => rows.current?.scrollToOffset({ offset: 0, animated: false });

  const pages = useScopedPages({
    ...paging,
    scope,
    rows: data,
    ask: (request) =>
      ask({
        ...request,
        onSuccess(page, error) {
          // People who have scrolled on among the old rows would have the new ones above them, unseen.
          if (page && request.isRefresh) backToTop();
          return request.onSuccess(page, error);
        },
      }),
  });

  // Whoever looks for something else begins at its top.
  useLayoutEffect(() => void backToTop(), [scope]);

  return (
    <PagedList
      ref={rows}
      // A list stays at the row that was in sight, wherever else that stands now.
      keyExtractor={(item) => `${scope} ${keyExtractor(item)}`}
      renderItem={renderItem}
      getItemType={getItemType}
      ListHeaderComponent={ListHeaderComponent}
      pages={pages}
      onEndReachedThreshold={1}
      emptyState={<ListEmptyState isNarrowed={isNarrowed} />}
      offlineTexts={
        isNarrowed
          ? {
              title: formatMessage(messages.offlineTitle),
              message: formatMessage(messages.offlineMessage),
            }
          : undefined
      }
    />
  );
}

/** How many of these rows were made on this device since the list was opened. */
function useMadeAmong(rows: readonly unknown[]): number {
  const idMapping = useShallowEqualSelector((state) => queueSelector(state).idMapping);
  const [{ count, known }, setMade] = useState({ count: 0, known: idMapping });
  if (known !== idMapping) {
    // An item may be listed under the id of this device or that of the back end.
    const made = Object.entries(idMapping).flatMap((ids) => (ids[0] in known ? [] : ids));
    const isAny = made.length > 0 && rows.some((row) => made.includes(idFor(row)));
    if (isAny) setMade({ count: count + 1, known: idMapping });
  }
  return count;
}

/** The person's own place: the back end chooses the items of the list by this. */
const ownPlace = (state: RootState) => {
  const { site, country, businessUnit } = currentAccountSelector(state);
  return [site, country, businessUnit].map((part) => idOf(part)).join(' ');
};
