import { useLayoutEffect, useRef, type ComponentProps } from 'react';
import { useIntl } from 'react-intl';

import type { ListRef } from 'app/components/List/List';
import { PagedList } from 'app/components/PagedList/PagedList';
import { useScopedPages, type ScopedPaging } from 'app/components/PagedList/useScopedPages';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { idOf } from 'app/data/framework';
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
  const scope = `${useShallowEqualSelector(ownPlace)} ${wanted}`;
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
          // What people have read on to meanwhile is gone: what is new would stand above them, unseen.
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

/** On which it depends what the back end gives. */
const ownPlace = (state: RootState) => {
  const { site, country, businessUnit } = currentAccountSelector(state);
  return [site, country, businessUnit].map((part) => idOf(part)).join(' ');
};
