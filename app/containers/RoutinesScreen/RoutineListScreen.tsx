/*
 * Lists the routines in progress from the store and asks for those the signed-in account created,
 * newest first. Opening fetches the first page, and reaching the end fetches further ones until
 * the known total is on show. Pressing a row marks the routine as active in the app state and then
 * opens the detail screen.
 */
import { useIntl } from 'react-intl';

import { CardList } from 'app/components/CardList/CardList';
import { IllustratedEmptyState } from 'app/components/IllustratedEmptyState/IllustratedEmptyState';
import { RoutineItem } from 'app/components/RoutineItem/RoutineItem';
import { fetchList } from 'app/data/routines/actions';
import { FETCH_LIST } from 'app/data/routines/constants';
import { routinesInProgress } from 'app/data/routines/selectors';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { setActiveRoutine } from 'app/state/appState/actions';
import { currentAccountId } from 'app/state/appState/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { getRequestById } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';
import { messageScope } from 'app/utils/messages';
import { useOnOpen } from 'app/utils/useOnOpen';

import { usePages } from './usePages';

const messages = messageScope('tovima.containers.RoutineListScreen', {
  emptyStateTitle: 'No Routines yet',
  emptyStateMessage: 'There are no Routines to show yet. Create a new one in the button below.',
});

/** As the last answer to any screen says; unknown while one is awaited and after a failure. */
const totalRecords = (state: RootState) =>
  getRequestById(state, FETCH_LIST).data?.totalRecordsInData;

/** What the signed-in person has started and not completed. */
export function RoutineListScreen() {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const { me, routines, total } = useShallowEqualSelector({
    me: currentAccountId,
    routines: routinesInProgress,
    total: totalRecords,
  });
  const actions = useActions({ fetchList, setActiveRoutine });
  const { isLoading, fetchFirst, fetchNext } = usePages(FETCH_LIST, (page) =>
    actions.fetchList({
      filters: { status: 'inProgress', createdBy: me },
      sort: { by: 'createdAt', order: 'desc', ...page },
    }),
  );
  // The request id is shared, so a fetch that another screen began under it counts as loading too
  // and keeps this one from starting.
  useOnOpen(() => {
    if (!isLoading) fetchFirst();
  });

  return (
    <CardList
      data={routines}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <RoutineItem
          routine={item}
          showStatus={false}
          onPress={({ id }) => {
            // Has to come before navigating: the route gets no params, so this active id is all
            // that tells which routine was pressed.
            actions.setActiveRoutine(id);
            navigation.navigate('RoutineDetail');
          }}
        />
      )}
      isLoading={isLoading}
      onRefresh={fetchFirst}
      onEndReached={() => {
        // An unknown total does not stop the paging. With 50 rows the next page is asked for when
        // the total is 120 or unknown, but not when it is 50.
        if (total === undefined || routines.length < total) fetchNext();
      }}
      emptyState={
        <IllustratedEmptyState
          title={formatMessage(messages.emptyStateTitle)}
          message={formatMessage(messages.emptyStateMessage)}
        />
      }
    />
  );
}
