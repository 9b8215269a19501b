import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { registerAnonymousChatUser, showChatComposer } from 'app/platform/chat';
import { hideSplashScreen } from 'app/platform/splashScreen';
import { setStatusBarStyle } from 'app/platform/statusBar';
import type { Navigation } from 'app/services/navigation/types';
import { openURL } from 'app/utils/openURL';
import { inEnglish } from '../../../tests/support/inEnglish';
import { stateOf } from '../../../tests/support/signedIn';

import { WelcomeScreen } from './WelcomeScreen';

jest.mock('app/platform/chat');
jest.mock('app/platform/splashScreen');
jest.mock('app/platform/statusBar');
jest.mock('app/utils/openURL');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function open() {
  let state = withToken('');
  const listeners = new Set<() => void>();
  const store = {
    getState: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    dispatch: jest.fn(),
  };
  const navigate = jest.fn();
  render(
    <Provider store={store as never}>
      {inEnglish(<WelcomeScreen navigation={{ navigate } as unknown as Navigation} />)}
    </Provider>,
  );
  const changeToken = (token: string) =>
    act(() => {
      state = withToken(token);
      listeners.forEach((listener) => listener());
    });
  return { navigate, changeToken };
}

function withToken(current: string) {
  const state = stateOf({});
  return { ...state, session: { ...state.session, current } };
}

it('leads on by its three buttons, also while they fade in', async () => {
  const { navigate } = open();
  fireEvent.press(screen.getByTestId('welcome-button-login'));
  expect(navigate.mock.calls).toEqual([['Login']]);

  fireEvent.press(screen.getByTestId('welcome-button-learnMore'));
  expect(openURL).toHaveBeenCalledWith(expect.stringMatching(/^https:/));

  jest.mocked(registerAnonymousChatUser).mockImplementation(async () => {
    expect(showChatComposer).not.toHaveBeenCalled();
  });
  await act(async () => fireEvent.press(screen.getByTestId('welcome-button-help')));
  expect(showChatComposer).toHaveBeenCalled();
});

it('takes the status bar back when the session changes', () => {
  const { changeToken } = open();
  expect(hideSplashScreen).toHaveBeenCalled();
  jest.mocked(setStatusBarStyle).mockClear();
  changeToken('another');
  expect(jest.mocked(setStatusBarStyle).mock.calls).toEqual([['light-content']]);
});
