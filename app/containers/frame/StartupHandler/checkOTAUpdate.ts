import { osName } from 'app/platform/device';
import { syncUpdates, type UpdateOutcome } from 'app/platform/updates';
import { NavigationService } from 'app/services/navigation/navigationService';
import { getStore } from 'app/state/store';
import { AppConfig } from 'app/utils/config';
import { IntlService } from 'app/utils/intlService';

import { messages } from './messages';

/** Asks for newer code of the app; the user says whether an optional update is installed. */
export function checkOTAUpdate(): Promise<UpdateOutcome> {
  const { formatMessage } = IntlService.getIntl();
  const texts = {
    title: formatMessage(messages.otaUpdateTitle),
    optionalUpdateMessage: formatMessage(messages.otaOptionalUpdateMessage),
    optionalInstallButtonLabel: formatMessage(messages.otaOptionalInstallButtonLabel),
    optionalIgnoreButtonLabel: formatMessage(messages.otaOptionalIgnoreButtonLabel),
    mandatoryUpdateMessage: formatMessage(messages.otaMandatoryUpdateMessage),
    mandatoryContinueButtonLabel: formatMessage(messages.otaMandatoryContinueButtonLabel),
  };
  return syncUpdates(AppConfig.codePushSDKKey, texts, keepWork);
}

/** What somebody is typing, or has just done, outlives the restart; at the latest the next start has the new code. */
async function keepWork(): Promise<void> {
  const { persistor } = getStore();
  if (persistor.isOutdated()) return; // nothing of theirs is here, but on the device
  await new Promise<void>(onceSignedInOrOut);
  await new Promise<void>((resolve) => NavigationService.afterInput(resolve));
  await persistor.saved();
}

/**
 * What is typed on the way in is kept nowhere, least of all a password. But a browser only takes new code
 * where somebody can't go on without it, be it on that way.
 */
function onceSignedInOrOut(act: () => void): void {
  const isOnTheWay = () =>
    osName !== 'web' &&
    NavigationService.isShown(
      'Login',
      'Password',
      'ForgotPassword',
      'Register',
      'RegisterAccountLocation',
      'ConfirmAccountLocation',
    );
  if (!isOnTheWay()) return act();
  const stop = NavigationService.watch(() => {
    if (isOnTheWay()) return;
    stop?.();
    act();
  });
}
