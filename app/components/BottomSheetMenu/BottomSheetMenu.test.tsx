import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import * as backButton from 'app/platform/backButton';
import type { Navigation } from 'app/services/navigation/types';
import { NavigationContext } from 'app/services/navigation/useNavigation';

import { inEnglish } from '../../../tests/support/inEnglish';
import { BehindSheets } from './BehindSheets';
import { BottomSheetMenu, type BottomSheetMenuOption } from './BottomSheetMenu';

type Props = Partial<React.ComponentProps<typeof BottomSheetMenu>>;

const menu = (name: string, props: Props = {}) => (
  <BottomSheetMenu key={name} visible options={[option(name)]} {...props} />
);
const option = (text: string): BottomSheetMenuOption => ({
  key: text,
  text,
  leftIconName: 'pencil',
  onPress: () => {},
});
const show = (...menus: React.ReactElement[]) => render(inEnglish(<>{menus}</>));
const isOpen = (name: string) => screen.queryByText(name) !== null;
const later = () => act(() => jest.advanceTimersByTime(0));

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('a pressed option leaves the menu open until its owner hides it', () => {
  const [closed, onPress] = [jest.fn(), jest.fn()];
  const edit = { options: [{ ...option('Edit'), onPress }], closeCallback: closed };
  show(menu('Edit', edit));
  fireEvent.press(screen.getByRole('button', { name: 'Edit' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(isOpen('Edit')).toBe(true);

  screen.rerender(inEnglish(<>{[menu('Edit', { ...edit, visible: false })]}</>));
  expect(isOpen('Edit')).toBe(false);
  expect(closed).not.toHaveBeenCalled(); // not within the sheet's own notice
  later();
  expect(closed).toHaveBeenCalledTimes(1);
});

test('hiding a menu, or mounting a hidden one, closes all and tells each', () => {
  const [a, b] = [jest.fn(), jest.fn()];
  const both = (visible: boolean) => [
    menu('A', { closeCallback: a, visible }),
    menu('B', { closeCallback: b }),
  ];
  show(...both(true));
  expect([isOpen('A'), isOpen('B')]).toEqual([true, true]);
  screen.rerender(inEnglish(<>{both(false)}</>));
  later();
  expect([isOpen('A'), isOpen('B')]).toEqual([false, false]);
  expect([a, b].map((callback) => callback.mock.calls.length)).toEqual([1, 1]);

  screen.rerender(inEnglish(<>{[menu('C')]}</>));
  screen.rerender(inEnglish(<>{[menu('C'), menu('D', { visible: false })]}</>));
  expect(isOpen('C')).toBe(false);
});

test('a screen that is drawn below the open one leaves the menu there open', () => {
  const below = { isFocused: () => false } as Navigation;
  const hidden = (
    <NavigationContext key="below" value={below}>
      {menu('B', { visible: false })}
    </NavigationContext>
  );
  show(menu('A'));
  screen.rerender(inEnglish(<>{[menu('A'), hidden]}</>));
  expect(isOpen('A')).toBe(true);
});

test('a screen reader reads the menu, and the screen again once the menu has gone', () => {
  const shown = (visible: boolean) =>
    inEnglish(
      <>
        <BehindSheets>
          <Text>The screen</Text>
        </BehindSheets>
        {menu('A', { visible })}
      </>,
    );
  const isRead = (text: string) =>
    screen.queryByText(text, { includeHiddenElements: false }) !== null;
  render(shown(true));
  expect([isRead('The screen'), isRead('A')]).toEqual([false, true]);
  screen.rerender(shown(false));
  expect([isRead('The screen'), isRead('A')]).toEqual([true, false]);
});

test('"Back" closes a menu that is still coming up, not the screen below it', () => {
  const closed = jest.fn();
  const listeners = new Set<() => boolean>();
  jest.spyOn(backButton, 'onBackButton').mockImplementation((listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  });
  render(menu('A', { closeCallback: closed })); // without what draws it
  expect([...listeners].map((listener) => listener())).toEqual([true]);
  expect(closed).toHaveBeenCalledTimes(1);
  screen.rerender(menu('A', { visible: false }));
  expect(listeners.size).toBe(0);
});

test.each([
  [true, false],
  [false, true],
])('with closeOnPressOutside %s a press outside leaves it open: %s', (closes, staysOpen) => {
  show(menu('Edit', { closeOnPressOutside: closes }));
  const outside = screen.queryByTestId('bottomSheet__backdrop');
  if (outside) fireEvent.press(outside);
  expect(isOpen('Edit')).toBe(staysOpen);
});

const NOTCH_ROOM = 18; // the phone of the tests has a notch
const header = { text: 'Anna', secondaryText: 'anna@example.com', onPress: () => {} };
const six = ['1', '2', '3', '4', '5', '6'].map(option);

test.each<[string, Props, number]>([
  ['nothing in it', { options: [] }, 24],
  ['two options', { options: six.slice(0, 2) }, 120],
  ['a header only', { header, options: [] }, 80],
  ['a header, six options and room below', { header, options: six, bottomOffset: 48 }, 392],
  [
    'a view of its own',
    { header, customViewHeight: 250, customView: () => <Text>Mine</Text> },
    250,
  ],
])('its height with %s', (_, props, height) => {
  show(menu('Menu', props));
  expect(screen.getByTestId('bottomSheet')).toHaveStyle({ height: height + NOTCH_ROOM });
});
