import {
  FlashList,
  type FlashListProps,
  type FlashListRef,
  type ViewToken,
} from '@shopify/flash-list';
import { createElement, isValidElement, type Ref } from 'react';
import { RefreshControl, StyleSheet } from 'react-native';

import { RefreshButton } from 'app/components/RefreshButton/RefreshButton';
import { isIOS } from 'app/platform/device';
import { ListRow } from 'app/platform/listRow';
import { retryNow } from 'app/state/network/retries';

export type { FlashListRef as ListRef };

interface Props<Item> extends Omit<
  FlashListProps<Item>,
  'refreshing' | 'onRefresh' | 'ItemSeparatorComponent'
> {
  /** Null while nothing can be refreshed. */
  onRefresh?: (() => void) | null;
  ref?: Ref<FlashListRef<Item>>;
}

/**
 * An empty first row. A list keeps the first row in sight where it is, whatever is added above it: at
 * the top that is this one, and what is new can be seen.
 */
const TOP = Symbol('top') as never;

/** `onViewableItemsChanged` also hears of rows that pass quickly. */
const AT_ONCE = { minimumViewTime: 0 };

const belowTop = <Item,>(rows: ViewToken<Item>[]) =>
  rows.flatMap((row) => (row.item === TOP ? [] : { ...row, index: row.index! - 1 }));

/**
 * A list of any length in a container of a given height: only the rows near the screen exist. A row
 * that leaves it is used for another item, so a row's own state must follow its item.
 */
export function List<Item>({
  onRefresh,
  ListHeaderComponent: header,
  data,
  keyExtractor,
  getItemType,
  renderItem,
  onViewableItemsChanged: onSight,
  contentContainerStyle,
  ...list
}: Props<Item>) {
  const refresh =
    onRefresh &&
    (() => {
      onRefresh();
      retryNow();
    });
  const ownHeader = !header || isValidElement(header) ? header : createElement(header);
  return (
    <FlashList
      keyboardShouldPersistTaps="handled"
      CellRendererComponent={ListRow}
      viewabilityConfig={AT_ONCE}
      {...list}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      data={data?.length ? [TOP, ...data] : data}
      keyExtractor={
        keyExtractor && ((item, i) => (item === TOP ? 'top' : keyExtractor(item, i - 1)))
      }
      getItemType={(item, i, extra) => (item === TOP ? 'top' : getItemType?.(item, i - 1, extra))}
      renderItem={(row) =>
        row.item === TOP ? null : (renderItem?.({ ...row, index: row.index - 1 }) ?? null)
      }
      onViewableItemsChanged={
        onSight &&
        (({ viewableItems, changed }) =>
          onSight({ viewableItems: belowTop(viewableItems), changed: belowTop(changed) }))
      }
      refreshControl={
        // Away from iOS the rows lie within it: coming later, it would take them back to the top.
        refresh || (refresh === null && !isIOS) ? (
          <RefreshControl
            enabled={Boolean(refresh)}
            refreshing={false}
            onRefresh={refresh ?? undefined}
          />
        ) : undefined
      }
      ListHeaderComponent={
        refresh ? (
          <>
            <RefreshButton onRefresh={refresh} />
            {ownHeader}
          </>
        ) : (
          header
        )
      }
    />
  );
}

// What stands in for the rows fills the place, and so is in its middle.
const styles = StyleSheet.create({ content: { flexGrow: 1 } });
