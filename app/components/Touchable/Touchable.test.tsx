import { fireEvent, render, screen } from '@testing-library/react-native';

import { NavigationContext } from 'app/services/navigation/useNavigation';

import { Touchable } from './Touchable';

const onPress = jest.fn();
let now = 0;

beforeEach(() => {
  jest.useFakeTimers({ now: (now += 10_000) });
  onPress.mockClear();
  render(
    <>
      {['lower', 'upper'].map((key) => (
        <NavigationContext key={key} value={{ state: { key } } as never}>
          <Touchable testID={key} onPress={() => onPress(key)} />
        </NavigationContext>
      ))}
    </>,
  );
});
afterEach(() => jest.useRealTimers());

function press(testID: string, pageX?: number, after = 120) {
  jest.advanceTimersByTime(after);
  fireEvent.press(screen.getByTestId(testID), { nativeEvent: { pageX, pageY: 30 } });
  return onPress.mock.calls.splice(0).length > 0;
}

it('the screen that comes up below a finger waits until the finger has come to rest', () => {
  expect(press('upper', 20, 1000)).toBe(true);
  expect(press('lower', 22)).toBe(false);
  expect(press('lower', 21)).toBe(false);
  expect(press('lower', 20, 400)).toBe(true);
});

it('a busy device that hears of a press late knows when it was made', () => {
  const at = (testID: string, timeStamp: number) => {
    const nativeEvent = { pageX: 20, pageY: 30, timeStamp };
    jest.advanceTimersByTime(1000);
    fireEvent.press(screen.getByTestId(testID), { nativeEvent });
    return onPress.mock.calls.splice(0).length > 0;
  };
  expect(at('upper', 5000)).toBe(true);
  expect(at('lower', 5120)).toBe(false);
  expect(at('lower', 6000)).toBe(true);
});

it.each([
  ['on one screen', 'upper', 20],
  ['at another place', 'lower', 200],
  ['by the keyboard', 'lower', undefined],
])('quick presses %s all count', (_, next, pageX) => {
  expect(press('upper', pageX && 20, 1000)).toBe(true);
  expect(press(next, pageX)).toBe(true);
});
