import { useIntl } from 'react-intl';

import { NotFoundComponent } from 'app/components/NotFoundComponent/NotFoundComponent';
import { messages } from 'app/containers/routines/RoutineDefinitionScreen/messages';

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
