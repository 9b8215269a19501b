import * as Updates from 'expo-updates';

import { type AlertButton, showAlert } from './alert';
import { syncUpdates } from './updates';

jest.mock('./alert');
jest.mock('expo-updates', () => ({
  isEnabled: true,
  setUpdateRequestHeadersOverride: jest.fn(),
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(),
}));

const dialog = {
  title: 'Update available',
  optionalUpdateMessage: 'Install it?',
  optionalInstallButtonLabel: 'Install',
  optionalIgnoreButtonLabel: 'Ask me later',
  mandatoryUpdateMessage: 'It must be installed.',
  mandatoryContinueButtonLabel: 'Continue',
};

function serverHas(manifest: object | null) {
  jest
    .mocked(Updates.checkForUpdateAsync)
    .mockResolvedValue({ isAvailable: manifest !== null, manifest } as never);
}

function userPresses(label: string) {
  jest.mocked(showAlert).mockImplementation((_title, _message, buttons: AlertButton[] = []) => {
    buttons.find(({ text }) => text === label)?.onPress?.();
  });
}

const prepareRestart = jest.fn(async () => undefined);
beforeEach(() => jest.clearAllMocks());

it('restarts the app with the new code when the user wants it', async () => {
  serverHas({});
  userPresses('Install');
  expect(await syncUpdates('key', dialog, prepareRestart)).toEqual({ status: 'restarting' });
  expect(Updates.fetchUpdateAsync).toHaveBeenCalled();
  expect(Updates.reloadAsync).toHaveBeenCalled();
});

it('leaves the app alone when the user wants to be asked later', async () => {
  serverHas({});
  userPresses('Ask me later');
  expect(await syncUpdates('key', dialog, prepareRestart)).toEqual({ status: 'postponed' });
  expect(Updates.fetchUpdateAsync).not.toHaveBeenCalled();
});

it('goes on without the new code until nothing can get lost', async () => {
  serverHas({});
  userPresses('Install');
  prepareRestart.mockRejectedValueOnce(new Error('The device is full'));
  expect(await syncUpdates('key', dialog, prepareRestart)).toMatchObject({ status: 'failed' });
  expect(Updates.fetchUpdateAsync).toHaveBeenCalled();
  expect(Updates.reloadAsync).not.toHaveBeenCalled();
});

it('offers no way round a mandatory update', async () => {
  serverHas({ metadata: { mandatory: 'true' } });
  userPresses('Continue');
  expect(await syncUpdates('key', dialog, prepareRestart)).toEqual({ status: 'restarting' });
  expect(showAlert).toHaveBeenCalledWith(dialog.title, dialog.mandatoryUpdateMessage, [
    expect.objectContaining({ text: 'Continue' }),
  ]);
});

it('asks once when the app comes to the front again while the question is open', async () => {
  serverHas({});
  let buttons: AlertButton[] = [];
  jest.mocked(showAlert).mockImplementation((_title, _message, shown = []) => {
    buttons = shown;
  });
  const outcomes = [
    syncUpdates('key', dialog, prepareRestart),
    syncUpdates('key', dialog, prepareRestart),
  ];
  await new Promise(process.nextTick);
  buttons[0]?.onPress?.();
  await Promise.all(outcomes);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

it('never rejects, since nobody waits for it, and looks again the next time', async () => {
  const error = new Error('offline');
  jest.mocked(Updates.checkForUpdateAsync).mockRejectedValueOnce(error);
  expect(await syncUpdates('key', dialog, prepareRestart)).toEqual({ status: 'failed', error });
  serverHas(null);
  expect(await syncUpdates('key', dialog, prepareRestart)).toEqual({ status: 'none' });
});
