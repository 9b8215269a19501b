import { act, fireEvent, screen } from '@testing-library/react-native';

import { reachChat, showChatComposer } from 'app/platform/chat';
import { hideSplashScreen } from 'app/platform/splashScreen';
import { setStatusBarStyle } from 'app/platform/statusBar';
import { setCurrent } from 'app/state/session/actions';
import { openURL } from 'app/utils/openURL';
import { openScreen } from '../../../../tests/support/openScreen';

jest.mock('app/platform/chat');
jest.mock('app/platform/splashScreen');
jest.mock('app/platform/statusBar');
jest.mock('app/utils/openURL');

const open = () => openScreen('Welcome', undefined, { as: null });

it('leads on by its three buttons, also while they fade in', async () => {
  await open();
  fireEvent.press(screen.getByTestId('welcome-button-learnMore'));
  expect(openURL).toHaveBeenCalledWith(expect.stringMatching(/^https:/));

  jest.mocked(reachChat).mockResolvedValue(true);
  await act(async () => fireEvent.press(screen.getByTestId('welcome-button-help')));
  expect(showChatComposer).toHaveBeenCalled();

  fireEvent.press(screen.getByTestId('welcome-button-login'));
  screen.getByText('Email / Username');
});

it('takes the status bar back when the session changes', async () => {
  const { run } = await open();
  expect(hideSplashScreen).toHaveBeenCalled();
  jest.mocked(setStatusBarStyle).mockClear();
  await run(setCurrent('another'));
  expect(jest.mocked(setStatusBarStyle).mock.calls).toEqual([['light-content']]);
});
