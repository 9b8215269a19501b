import { useIntl } from 'react-intl';

import { TabsPage } from 'app/components/TabsPage/TabsPage';
import type { Navigation } from 'app/services/navigation/types';
import { messageScope } from 'app/utils/messages';

import { RoutineDefinitionListScreen } from './RoutineDefinitionListScreen';
import { RoutineListScreen } from './RoutineListScreen';

const messages = messageScope('tovima.containers.RoutinesScreen', {
  title: 'Routines',
  routinesAssignedTabTitle: 'Assigned to you',
  routinesInProgressTabTitle: 'In Progress',
});

export function RoutinesScreen({ navigation }: { navigation: Navigation<'Routines'> }) {
  const { formatMessage } = useIntl();
  return (
    <TabsPage
      title={formatMessage(messages.title)}
      leftIconName="close"
      onClose={() => navigation.pop()}
      tabs={[
        {
          title: formatMessage(messages.routinesAssignedTabTitle),
          page: <RoutineDefinitionListScreen />,
        },
        {
          title: formatMessage(messages.routinesInProgressTabTitle),
          page: <RoutineListScreen />,
        },
      ]}
    />
  );
}
