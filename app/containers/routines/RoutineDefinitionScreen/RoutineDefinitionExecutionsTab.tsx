import { useIntl } from 'react-intl';

import { IllustratedEmptyState } from 'app/components/IllustratedEmptyState/IllustratedEmptyState';
import { PagedList } from 'app/components/PagedList/PagedList';
import { RoutineItem } from 'app/containers/routines/RoutineItem/RoutineItem';
import type { ShownRoutineDefinition } from 'app/data/routineDefinitions/types';
import { fetchList } from 'app/data/routines/actions';
import { FETCH_LIST } from 'app/data/routines/constants';
import { routinesByRoutineDefinitionId } from 'app/data/routines/selectors';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { setActiveRoutine } from 'app/state/appState/actions';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';
import { sharedMessages } from 'app/utils/sharedMessages';

import { messages } from './messages';
import { useNewest } from './useNewest';

/** Every time that the routine was executed. */
export function RoutineDefinitionExecutionsTab({
  routineDefinition: { id },
}: {
  routineDefinition: ShownRoutineDefinition;
}) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const routines = useShallowEqualSelector((state: RootState) =>
    routinesByRoutineDefinitionId(state, id),
  );
  const actions = useActions({ fetchList, setActiveRoutine });
  const pages = useNewest(routines, FETCH_LIST, id, actions.fetchList);

  return (
    <PagedList
      keyExtractor={(routine) => routine.id}
      renderItem={({ item }) => (
        <RoutineItem
          routine={item}
          onPress={(routine) => {
            actions.setActiveRoutine(routine.id);
            navigation.navigate('RoutineDetail');
          }}
        />
      )}
      pages={pages}
      emptyState={
        <IllustratedEmptyState
          title={formatMessage(sharedMessages.routines.noExecutions)}
          message={formatMessage(messages.executionsEmptyStateMessage)}
        />
      }
    />
  );
}
