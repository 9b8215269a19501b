import { useIntl } from 'react-intl';

import { IllustratedEmptyState } from 'app/components/IllustratedEmptyState/IllustratedEmptyState';
import { PagedList } from 'app/components/PagedList/PagedList';
import { useScopedPages } from 'app/components/PagedList/useScopedPages';
import { RoutineItem } from 'app/containers/routines/RoutineItem/RoutineItem';
import { fetchList } from 'app/data/routines/actions';
import { FETCH_LIST } from 'app/data/routines/constants';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { openRounds } from 'app/services/openRounds';
import { setActiveRoutine } from 'app/state/appState/actions';
import { currentAccountId } from 'app/state/appState/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { messageScope } from 'app/utils/messages';

const messages = messageScope('tovima.containers.RoutineListScreen', {
  emptyStateTitle: 'No Routines yet',
  emptyStateMessage: 'There are no Routines to show yet. Create a new one in the button below.',
});

const PAGE_SIZE = 50;

/** What the signed-in person has started and not completed, and rounds with work of hers that isn't sent. */
export function RoutineListScreen() {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const { me, routines } = useShallowEqualSelector({
    me: currentAccountId,
    routines: openRounds,
  });
  const actions = useActions({ fetchList, setActiveRoutine });
  const pages = useScopedPages({
    rows: routines,
    showsAll: true, // the home tab has the same ones
    requestId: FETCH_LIST,
    pageSize: PAGE_SIZE,
    ask: ({ from, onSuccess }) =>
      actions.fetchList({
        filters: { status: 'inProgress', createdBy: me },
        sort: { by: 'createdAt', order: 'desc', skip: from, limit: PAGE_SIZE },
        onSuccess,
      }),
  });

  return (
    <PagedList
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <RoutineItem
          routine={item}
          showStatus={false}
          onPress={({ id }) => {
            actions.setActiveRoutine(id);
            navigation.navigate('RoutineDetail');
          }}
        />
      )}
      pages={pages}
      emptyState={
        <IllustratedEmptyState
          title={formatMessage(messages.emptyStateTitle)}
          message={formatMessage(messages.emptyStateMessage)}
        />
      }
    />
  );
}
