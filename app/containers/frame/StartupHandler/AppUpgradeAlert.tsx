import { useIntl } from 'react-intl';

import { AlertModal } from 'app/components/AlertModal/AlertModal';
import { AppUpgradeIllustration } from 'app/illustrations/AppUpgradeIllustration';
import { openWithSystem } from 'app/platform/browser';
import { osName } from 'app/platform/device';
import { restartApp } from 'app/platform/lifecycle';
import { AppConfig } from 'app/utils/config';
import { messageScope } from 'app/utils/messages';

const messages = messageScope('tovima.components.AppUpgradeAlert', {
  title: 'Update your app',
  message: "We've been working to offer the best experience on our application.",
  button: 'Update now',
});

interface Props {
  isVisible?: boolean;
  /** In place of the usual one. */
  reason?: string;
}

/** Stays until the user has a newer version of the app. */
export function AppUpgradeAlert({ isVisible = false, reason }: Props) {
  const { formatMessage } = useIntl();
  if (!isVisible) return null; // and so without the dialog's weight at each start
  return (
    <AlertModal
      visible
      centerContent
      svgImage={<AppUpgradeIllustration width={123} height={141} />}
      title={formatMessage(messages.title)}
      message={reason ?? formatMessage(messages.message)}
      buttons={[{ text: formatMessage(messages.button), onPress: getNewVersion }]}
    />
  );
}

function getNewVersion(): Promise<unknown> {
  if (osName === 'web') return restartApp(); // a page is new whenever it loads
  return openWithSystem(osName === 'ios' ? AppConfig.iosStoreLink : AppConfig.androidStoreLink);
}
