import { render } from '@testing-library/react-native';
import { StatusBar } from 'react-native';

import { navigationBarBackground } from 'app/platform/navigationBar';
import { statusBarBackground } from 'app/platform/statusBar';
import type { FocusEventName, Navigation } from 'app/services/navigation/types';
import { NavigationContext } from 'app/services/navigation/useNavigation';
import type { RootState } from 'app/state/store';
import { appIsIn } from '../../../tests/support/signedIn';

import { useSystemBars } from './useSystemBars';
import { withSystemBars, type InjectedProps } from './withSystemBars';

jest.mock('app/platform/device', () => ({
  ...jest.requireActual('app/platform/device'),
  isAndroid: true,
}));

jest.mock('expo-navigation-bar', () => ({ NavigationBar: { setStyle: () => {} } }));

const setBarStyle = jest.spyOn(StatusBar, 'setBarStyle');

const appIs = (status: 'online' | 'offline') => appIsIn({ network: { status } } as RootState);

/** What the bars look like after this, the colour of the status bar first. */
function barsAfter(work: () => void) {
  setBarStyle.mockClear();
  statusBarBackground.set('before');
  navigationBarBackground.set('before');
  work();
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
  appIs(status);
  const Screen = withSystemBars(({ setStatusBarStyle, setNavigationBarStyle }: InjectedProps) => {
    setStatusBarStyle(style);
    setNavigationBarStyle(style);
    return null;
  });
  expect(barsAfter(() => render(<Screen />))).toEqual(bars);
});

it('paints them anew when the screen comes back, and only while it is shown', () => {
  appIs('online');
  const listeners = new Map<FocusEventName, () => void>();
  const navigation = {
    isFocused: () => false,
    addListener: (name: FocusEventName, listener: () => void) => {
      listeners.set(name, listener);
      return { remove: () => listeners.delete(name) };
    },
  };
  const Screen = () => {
    useSystemBars('blue', 'light');
    return null;
  };
  const open = () =>
    render(
      <NavigationContext value={navigation as unknown as Navigation}>
        <Screen />
      </NavigationContext>,
    );
  expect(barsAfter(open)).toEqual(['before', undefined, 'before']);
  const comeBack = () => listeners.get('willFocus')!();
  expect(barsAfter(comeBack)).toEqual(['blue', 'light-content', 'blue']);
});
