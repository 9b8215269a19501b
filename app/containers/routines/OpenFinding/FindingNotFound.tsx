import { useIntl } from 'react-intl';

import { NotFoundComponent } from 'app/components/NotFoundComponent/NotFoundComponent';
import { messages } from 'app/containers/routines/FindingScreen/messages';

/** In place of a finding that was deleted, or that has another id by now. */
export function FindingNotFound() {
  const { formatMessage } = useIntl();
  return (
    <NotFoundComponent
      title={formatMessage(messages.findingNotFoundTitle)}
      content={formatMessage(messages.findingNotFoundMessage)}
    />
  );
}
