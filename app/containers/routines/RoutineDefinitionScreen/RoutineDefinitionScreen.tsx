import { useState } from 'react';
import { useIntl } from 'react-intl';

import { LoadedRecord } from 'app/components/LoadedRecord/LoadedRecord';
import { TabsPage } from 'app/components/TabsPage/TabsPage';
import { RemovedRoutine } from 'app/containers/routines/RemovedRoutine';
import { fetchSingle } from 'app/data/routineDefinitions/actions';
import { normalizedRoutineDefinitionById } from 'app/data/routineDefinitions/selectors';
import type { ShownRoutineDefinition } from 'app/data/routineDefinitions/types';
import type { Navigation } from 'app/services/navigation/types';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';
import { getRoutineDefinitionForLegacyRecords } from 'app/utils/getRoutineDefinitionForLegacyRecords';
import { sharedMessages } from 'app/utils/sharedMessages';
import { useOnOpen } from 'app/utils/useOnOpen';

import { RoutineDefinitionDescriptionTab } from './RoutineDefinitionDescriptionTab';
import { RoutineDefinitionExecutionsTab } from './RoutineDefinitionExecutionsTab';
import { RoutineDefinitionFindingsTab } from './RoutineDefinitionFindingsTab';

type Props = { navigation: Navigation<'RoutineDefinitionDetail'> };

/** What a routine consists of, and what came of it so far. */
export function RoutineDefinitionScreen({ navigation }: Props) {
  const { formatMessage } = useIntl();
  const { id } = navigation.state.params;
  const [legacy] = useState(getRoutineDefinitionForLegacyRecords);
  const { definition, offline } = useShallowEqualSelector({
    definition: (state: RootState): ShownRoutineDefinition | undefined =>
      id === null ? legacy : normalizedRoutineDefinitionById(state, id),
    offline: isOffline,
  });
  const fetchDefinition = useActions(fetchSingle);
  useOnOpen(() => {
    if (!offline && definition && id !== null) void fetchDefinition(id);
  });

  return (
    <LoadedRecord
      fetch={(onEnd) => id !== null && fetchDefinition(id).then(onEnd)}
      removed={<RemovedRoutine />}
    >
      {definition && (
        <TabsPage
          title={definition.name}
          onClose={() => navigation.pop()}
          tabs={[
            {
              title: formatMessage(sharedMessages.description),
              page: <RoutineDefinitionDescriptionTab routineDefinition={definition} />,
            },
            {
              title: formatMessage(sharedMessages.routines.findings),
              page: <RoutineDefinitionFindingsTab routineDefinition={definition} />,
            },
            {
              title: formatMessage(sharedMessages.routines.executions),
              page: <RoutineDefinitionExecutionsTab routineDefinition={definition} />,
            },
          ]}
        />
      )}
    </LoadedRecord>
  );
}
