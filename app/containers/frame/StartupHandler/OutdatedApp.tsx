import { useEffect } from 'react';
import { useIntl } from 'react-intl';

import { onPresenceChange } from 'app/platform/lifecycle';
import { messageScope } from 'app/utils/messages';

import { AppUpgradeAlert } from './AppUpgradeAlert';
import { checkOTAUpdate } from './checkOTAUpdate';

const messages = messageScope('tovima.containers.OutdatedApp', {
  message:
    'Your work on this device was saved by a newer version of the app. It is safe, and will be back after the update.',
});

/** Shown in place of the app where a newer version of it was before, which can happen when an update is taken back. */
export function OutdatedApp() {
  const { formatMessage } = useIntl();
  useEffect(() => {
    void checkOTAUpdate();
    return onPresenceChange((state) => {
      if (state === 'active') void checkOTAUpdate();
    });
  }, []);
  return <AppUpgradeAlert isVisible reason={formatMessage(messages.message)} />;
}
