import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.StartupHandler.status', {
  crashTitle: 'An unexpected error has occurred',
  crashMessage: 'Please restart to continue.',
  restartButton: 'Restart',
  otaUpdateTitle: 'Update available',
  otaOptionalUpdateMessage:
    'A new update is available. Do you want to install it? Please, be aware this will restart your app.',
  otaOptionalInstallButtonLabel: 'Install',
  otaOptionalIgnoreButtonLabel: 'Ask me later',
  otaMandatoryUpdateMessage:
    'A new update is available and must be installed. This operation will restart your app.',
  otaMandatoryContinueButtonLabel: 'Continue',
});
