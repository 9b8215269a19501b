import { useSyncExternalStore } from 'react';
import { useIntl } from 'react-intl';

import { LoadingOverlay } from 'app/components/LoadingOverlay/LoadingOverlay';
import { waiting } from 'app/services/guards';
import { messageScope } from 'app/utils/messages';

const messages = messageScope('tovima.utils.runIfSynced', {
  sendingChanges: 'Uploading your changes...',
});

/** Shows that what was pressed waits for changes on their way to the back end. */
export function SendingOverlay() {
  const { formatMessage } = useIntl();
  const giveUp = useSyncExternalStore(waiting.subscribe, waiting.get);
  return (
    <LoadingOverlay
      visible={giveUp !== undefined}
      text={formatMessage(messages.sendingChanges)}
      onStop={giveUp}
    />
  );
}
