import { act, render, screen } from '@testing-library/react-native';
import { NavigationBar } from 'expo-navigation-bar';
import { StyleSheet, Text } from 'react-native';

import * as device from './device';
import { setNavigationBar } from './navigationBar';
import { setStatusBarBackground, setStatusBarStyle } from './statusBar';
import { SystemBars } from './systemBars';

const painted = () =>
  JSON.stringify(screen.toJSON(), (key, value) =>
    key === 'style' ? StyleSheet.flatten(value) : value,
  );

it('gives the clock of an iPhone its colour through what the phone shows', () => {
  render(
    <SystemBars>
      <Text>App</Text>
    </SystemBars>,
  );
  expect(painted()).toContain('"statusBarStyle":"light"');
  act(() => setStatusBarStyle('dark-content'));
  expect(painted()).toContain('"statusBarStyle":"dark"');
  expect(screen.getByText('App')).toBeOnTheScreen();
});

it('paints the bars of Android around the app', () => {
  jest.replaceProperty(device, 'isAndroid', true);
  const setButtons = jest.spyOn(NavigationBar, 'setStyle').mockReturnValue();
  render(
    <SystemBars>
      <Text>App</Text>
    </SystemBars>,
  );
  act(() => {
    setStatusBarBackground('#0C243F');
    setNavigationBar('#EDF2F7', 'dark');
  });
  expect(screen.getByText('App')).toBeOnTheScreen();
  expect(painted()).toContain('#0C243F');
  expect(painted()).toContain('#EDF2F7');
  expect(setButtons).toHaveBeenCalledWith('dark');
});
