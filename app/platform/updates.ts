import * as Updates from 'expo-updates';

import { showAlert } from './alert';

export type UpdateDialog = {
  title: string;
  optionalUpdateMessage: string;
  optionalInstallButtonLabel: string;
  optionalIgnoreButtonLabel: string;
  mandatoryUpdateMessage: string;
  mandatoryContinueButtonLabel: string;
};

/** "postponed": the user wants to be asked later. "restarting": the new code takes over now. */
export type UpdateOutcome =
  { status: 'off' | 'none' | 'postponed' | 'restarting' } | { status: 'failed'; error: unknown };

let running: Promise<UpdateOutcome> | undefined;

/**
 * Looks for newer code of the app under the deployment key, asks the user and installs it, which
 * restarts the app as soon as `prepareRestart` is done: the user goes on while the code is fetched.
 * Never rejects. A call during another one joins it, so nobody is asked twice.
 */
export function syncUpdates(
  deploymentKey: string,
  dialog: UpdateDialog,
  prepareRestart: () => Promise<void>,
): Promise<UpdateOutcome> {
  if (!deploymentKey || !Updates.isEnabled) return Promise.resolve({ status: 'off' });
  running ??= sync(deploymentKey, dialog, prepareRestart)
    .catch((error): UpdateOutcome => ({ status: 'failed', error }))
    .finally(() => {
      running = undefined;
    });
  return running;
}

async function sync(
  deploymentKey: string,
  dialog: UpdateDialog,
  prepareRestart: () => Promise<void>,
): Promise<UpdateOutcome> {
  Updates.setUpdateRequestHeadersOverride({ 'expo-channel-name': deploymentKey });
  const found = await Updates.checkForUpdateAsync();
  if (!found.isAvailable) return { status: 'none' };
  if (!(await confirm(dialog, isMandatory(found.manifest)))) return { status: 'postponed' };
  await Updates.fetchUpdateAsync();
  await prepareRestart();
  await Updates.reloadAsync();
  return { status: 'restarting' };
}

/** An update is published as mandatory through "mandatory" in its metadata. */
function isMandatory(manifest: Updates.Manifest | undefined): boolean {
  const metadata = manifest && 'metadata' in manifest ? manifest.metadata : undefined;
  return String((metadata as Record<string, unknown> | undefined)?.mandatory) === 'true';
}

function confirm(dialog: UpdateDialog, isMandatory: boolean): Promise<boolean> {
  return new Promise((resolve) => {
    const install = (text: string) => ({ text, onPress: () => resolve(true) });
    if (isMandatory) {
      showAlert(dialog.title, dialog.mandatoryUpdateMessage, [
        install(dialog.mandatoryContinueButtonLabel),
      ]);
    } else {
      showAlert(dialog.title, dialog.optionalUpdateMessage, [
        { text: dialog.optionalIgnoreButtonLabel, onPress: () => resolve(false) },
        install(dialog.optionalInstallButtonLabel),
      ]);
    }
  });
}
