import type { ComponentProps, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { List } from 'app/components/List/List';
import { ProgressBar } from 'app/components/ProgressBar/ProgressBar';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import { Layout } from 'app/utils/layout';
import { useIsShown } from 'app/utils/useOnOpen';

interface Props<Item> extends Pick<
  ComponentProps<typeof List<Item>>,
  | 'ref'
  | 'data'
  | 'keyExtractor'
  | 'renderItem'
  | 'getItemType'
  | 'onEndReached'
  | 'onEndReachedThreshold'
  | 'ListHeaderComponent'
> {
  isLoading: boolean;
  /** Asked for only while online and, unless it may come at any time, when nothing loads. */
  onRefresh: () => void;
  /** For lists that show as loading what others load too. */
  mayAlwaysRefresh?: boolean;
  /** Fills the list that has no rows, once that is known. */
  emptyState: ReactElement;
}

/** Cards one below the other. What they are, and when to ask for more, its owner knows. */
export function CardList<Item>({
  isLoading,
  onRefresh,
  mayAlwaysRefresh = false,
  emptyState,
  ...list
}: Props<Item>) {
  const offline = useShallowEqualSelector(isOffline);
  const isShown = useIsShown();
  const refresh = () => {
    if (mayAlwaysRefresh || !isLoading) onRefresh();
  };
  return (
    <View style={styles.list}>
      <ProgressBar visible={isLoading} />
      <List
        {...list}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.cards}
        onRefresh={offline ? null : refresh}
        ListEmptyComponent={isShown && !isLoading ? emptyState : null}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  cards: { flexGrow: 1, padding: Layout.scalableHeight(8) },
});
