import { render } from '@testing-library/react-native';
import { StatusBar } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { navigationBarBackground } from 'app/platform/navigationBar';
import { statusBarBackground } from 'app/platform/statusBar';

import { withSystemBars, type InjectedProps } from './withSystemBars';

jest.mock('app/platform/device', () => ({
  ...jest.requireActual('app/platform/device'),
  isAndroid: true,
}));

jest.mock('expo-navigation-bar', () => ({ NavigationBar: { setStyle: () => {} } }));

/** What the bars look like after a screen has asked for the given style. */
function paint(
  status: 'online' | 'offline',
  style?: Parameters<InjectedProps['setStatusBarStyle']>[0],
) {
  const setBarStyle = jest.spyOn(StatusBar, 'setBarStyle').mockClear();
  statusBarBackground.set('before');
  navigationBarBackground.set('before');
  const Screen = withSystemBars(({ setStatusBarStyle, setNavigationBarStyle }) => {
    setStatusBarStyle(style);
    setNavigationBarStyle(style);
    return null;
  });
  render(
    <Provider store={createStore(() => ({ network: { status } }))}>
      <Screen />
    </Provider>,
  );
  return [statusBarBackground.get(), setBarStyle.mock.calls[0]?.[0], navigationBarBackground.get()];
}

test.each([
  [
    'online',
    { backgroundColor: 'white', contentTheme: 'dark' },
    ['white', 'dark-content', 'white'],
  ],
  ['online', { contentTheme: 'light' }, ['before', 'light-content', 'before']],
  ['online', { backgroundColor: 'white' }, ['white', undefined, 'before']],
  ['online', undefined, ['before', undefined, 'before']],
  // The connectivity indicator has the status bar.
  ['offline', { backgroundColor: 'white', contentTheme: 'dark' }, ['before', undefined, 'white']],
] as const)('%s, %j', (status, style, bars) => {
  expect(paint(status, style)).toEqual(bars);
});
