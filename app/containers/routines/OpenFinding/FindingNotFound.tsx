import { useIntl } from 'react-intl';

import { NotFoundComponent } from 'app/components/NotFoundComponent/NotFoundComponent';
import { messageScope } from 'app/utils/messages';

const messages = messageScope('tovima.containers.FindingScreen', {
  findingNotFoundTitle: 'This finding has been updated',
  findingNotFoundMessage:
    'The finding you are looking for has been synced and its information is not available here.',
});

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
