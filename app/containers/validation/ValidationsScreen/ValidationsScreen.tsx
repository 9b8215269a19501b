import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { EmptyState } from 'app/components/EmptyState/EmptyState';
import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { PagedList } from 'app/components/PagedList/PagedList';
import { EmptyListIllustration } from 'app/illustrations/EmptyListIllustration';
import type { Navigation } from 'app/services/navigation/types';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';
import { useValidationList } from './useValidationList';
import { ValidationFilterChips } from './ValidationFilterChips';
import { ValidationListItem } from './ValidationListItem';

/** What was done and waits for somebody to say so. */
export function ValidationsScreen({ navigation }: { navigation: Navigation<'Validations'> }) {
  const { formatMessage } = useIntl();
  const { filters, pages, setFilters } = useValidationList();

  return (
    <HeaderPage
      title={formatMessage(messages.title)}
      leftIconName="close"
      rightIconName="tune"
      onRightPress={() =>
        navigation.navigate('ValidationFilters', { selectedFilters: filters, onApply: setFilters })
      }
    >
      <PagedList
        style={styles.list}
        keyExtractor={(id) => id}
        renderItem={({ item }) => <ValidationListItem id={item} />}
        ListHeaderComponent={
          <ValidationFilterChips localFilters={filters} onSetLocalFilters={setFilters} />
        }
        pages={pages}
        onEndReachedThreshold={1}
        emptyState={
          <EmptyState
            Picture={EmptyListIllustration}
            title={formatMessage(messages.emptyStateTitle)}
            message={formatMessage(messages.emptyStateMessage)}
          />
        }
      />
    </HeaderPage>
  );
}

const styles = StyleSheet.create({ list: { backgroundColor: Theming.color.ui[200] } });
