import { syncUpdates, type UpdateOutcome } from 'app/platform/updates';
import { AppConfig } from 'app/utils/config';
import { IntlService } from 'app/utils/intlService';

import { messages } from './messages';

/** Asks for newer code of the app; the user says whether an optional update is installed. */
export function checkOTAUpdate(): Promise<UpdateOutcome> {
  const { formatMessage } = IntlService.getIntl();
  return syncUpdates(AppConfig.codePushSDKKey, {
    title: formatMessage(messages.otaUpdateTitle),
    optionalUpdateMessage: formatMessage(messages.otaOptionalUpdateMessage),
    optionalInstallButtonLabel: formatMessage(messages.otaOptionalInstallButtonLabel),
    optionalIgnoreButtonLabel: formatMessage(messages.otaOptionalIgnoreButtonLabel),
    mandatoryUpdateMessage: formatMessage(messages.otaMandatoryUpdateMessage),
    mandatoryContinueButtonLabel: formatMessage(messages.otaMandatoryContinueButtonLabel),
  });
}
