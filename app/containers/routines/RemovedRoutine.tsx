import { useIntl } from 'react-intl';

import { NotFoundComponent } from 'app/components/NotFoundComponent/NotFoundComponent';
import { messageScope } from 'app/utils/messages';

const messages = messageScope('tovima.containers.RoutineDefinitionScreen', {
  notFoundRoutineTitle: 'No Routine',
  notFoundRoutineMessage: 'The Routine you are looking for has been removed.',
});

/** In place of a definition, or an execution, that is gone. */
export function RemovedRoutine() {
  const { formatMessage } = useIntl();
  return (
    <NotFoundComponent
      title={formatMessage(messages.notFoundRoutineTitle)}
      content={formatMessage(messages.notFoundRoutineMessage)}
    />
  );
}
