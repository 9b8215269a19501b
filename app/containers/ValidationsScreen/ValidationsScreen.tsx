import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { EmptyState } from 'app/components/EmptyState/EmptyState';
import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { List } from 'app/components/List/List';
import { ProgressBar } from 'app/components/ProgressBar/ProgressBar';
import { EmptyListIllustration } from 'app/illustrations/EmptyListIllustration';
import type { Navigation } from 'app/services/navigation/types';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';
import { useValidationList } from './useValidationList';
import { ValidationFilterChips } from './ValidationFilterChips';
import { ValidationListItem } from './ValidationListItem';

/** What was done and waits for somebody to say so. */
export function ValidationsScreen({ navigation }: { navigation: Navigation<'Validations'> }) {
  const { formatMessage } = useIntl();
  const { filters, ids, isLoading, fetchMore, refresh, setFilters } = useValidationList();

  return (
    <HeaderPage
      title={formatMessage(messages.title)}
      leftIconName="close"
      rightIconName="tune"
      onRightPress={() =>
        navigation.navigate('ValidationFilters', { selectedFilters: filters, onApply: setFilters })
      }
    >
      <ProgressBar visible={isLoading} />
      <List
        style={styles.list}
        data={ids}
        keyExtractor={(id) => id}
        renderItem={({ item }) => <ValidationListItem id={item} />}
        ListHeaderComponent={
          <ValidationFilterChips localFilters={filters} onSetLocalFilters={setFilters} />
        }
        contentContainerStyle={styles.cards}
        showsVerticalScrollIndicator={false}
        onRefresh={refresh}
        onEndReached={fetchMore}
        onEndReachedThreshold={1}
        ListEmptyComponent={
          isLoading ? null : (
            <EmptyState
              Picture={EmptyListIllustration}
              title={formatMessage(messages.emptyStateTitle)}
              message={formatMessage(messages.emptyStateMessage)}
            />
          )
        }
      />
    </HeaderPage>
  );
}

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  list: { backgroundColor: Theming.color.ui[200] },
  cards: { flexGrow: 1, padding: gap },
});
