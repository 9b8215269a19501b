import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { BackHandler } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import type {
  NavigateAction,
  PlainRouteName,
  TopLevelNavigator,
} from 'app/services/navigation/types';
import { setCurrent } from 'app/state/session/actions';
import { openAlone } from '../../tests/support/openAlone';
import { stateOf } from '../../tests/support/signedIn';

import { RootNavigator } from './RootNavigator';

const place = { businessUnit: {}, country: {}, site: {} };
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

type Listener = Parameters<typeof BackHandler.addEventListener>[1];
const listeners: Listener[] = [];
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
  listeners.push(listener);
  return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
});

/** Whether the app has dealt with the press; else the system leaves it. */
function pressBackButton(): boolean {
  let isDealtWith = false;
  act(() => {
    isDealtWith = listeners.toReversed().some((listener) => listener({} as never));
    jest.advanceTimersByTime(1000);
  });
  return isDealtWith;
}

function open() {
  const navigator = createRef<TopLevelNavigator>();
  const opened = openAlone(
    () => (
      <SafeAreaProvider initialMetrics={metrics}>
        <BottomSheetModalProvider>
          <RootNavigator ref={navigator} />
        </BottomSheetModalProvider>
      </SafeAreaProvider>
    ),
    { state: stateOf({ email: 'ann@example.com', ...place }) },
  );
  const settle = () => act(() => jest.advanceTimersByTime(1000));
  settle();
  return {
    ...opened,
    shown: () => navigator.current!.focusedRoute(),
    go(routeName: PlainRouteName) {
      act(() => void navigator.current!.request({ type: 'navigate', routeName } as NavigateAction));
      settle();
    },
    pressTab(name: string) {
      fireEvent.press(screen.getByRole('tab', { name }));
      settle();
    },
  };
}

it("the phone's back button closes a menu, then walks back through the tabs, then leaves", () => {
  const { shown, pressTab } = open();
  pressTab('Explorer');
  pressTab('Menu');
  expect(screen.getByRole('tab', { name: 'Explorer' })).toBeSelected();
  screen.getByText('Log out');

  expect(pressBackButton()).toBe(true);
  expect(screen.queryByText('Log out')).toBeNull();
  expect(shown()).toBe('Explorer');
  expect(pressBackButton()).toBe(true);
  expect(shown()).toBe('Home');
  expect(pressBackButton()).toBe(false);
});

it('two quick presses on a back arrow close one screen', () => {
  const { shown, go } = open();
  go('Help');
  go('OfflineInfo');
  const press = () => {
    const event = { nativeEvent: { pageX: 20, pageY: 30 } };
    fireEvent.press(screen.getAllByLabelText('Close').at(-1)!, event);
  };
  press();
  act(() => jest.advanceTimersByTime(120));
  press();
  expect(shown()).toBe('Help');
  act(() => jest.advanceTimersByTime(1000));
  press();
  expect(shown()).toBe('Home');
});

it('nothing of the tabs is left once somebody has signed out', () => {
  const { shown, go, dispatch } = open();
  dispatch(setCurrent(''));
  go('AuthLoading');
  expect(shown()).toBe('Welcome');
  expect(screen.queryByRole('tab')).toBeNull();
});
