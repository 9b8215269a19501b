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
  await new Promise<void>((resolve) => NavigationService.afterInput(resolve));
  await getStore().persistor.saved();
}
