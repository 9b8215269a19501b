import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { Pressable } from './pressable';

const onPress = jest.fn();
let now = 0;

const show = (...ids: string[]) => (
  <View>
    {ids.map((id) => (
      <Pressable key={id} testID={id} onPress={onPress} />
    ))}
  </View>
);

beforeEach(() => {
  jest.useFakeTimers({ now: (now += 10_000) });
  render(show('first', 'second'));
});
afterEach(() => jest.useRealTimers());

/** Whether the press counts, made so long after the last one. */
function press(testID: string, after: number, nativeEvent: object = { pageX: 20, pageY: 30 }) {
  jest.advanceTimersByTime(after);
  onPress.mockClear();
  fireEvent.press(screen.getByTestId(testID), { nativeEvent });
  return onPress.mock.calls.length > 0;
}

it.each([80, 250, 450])('a second tap after %i ms means nothing that has only come up', (gap) => {
  expect(press('first', 1000)).toBe(true);
  expect(press('second', gap, { pageX: 25, pageY: 21 })).toBe(false);
  expect(press('second', 510)).toBe(true);
});

it('who goes on tapping means nothing new, who taps step by step does', () => {
  const taps = (gap: number) => [0, 1, 2, 3, 4].map((i) => press('second', i && gap));
  expect(press('first', 1000)).toBe(true);
  expect([press('second', 170), ...taps(170)]).not.toContain(true);
  expect(press('first', 1000)).toBe(true);
  expect([press('second', 400), press('second', 400)]).toEqual([false, true]);
});

it('who takes one after the other away waits for the next to come up, and no longer', () => {
  const crosses = ['a', 'b', 'c', 'd'];
  screen.rerender(
    <View>
      {crosses.map((id) => (
        <Pressable key={id} testID={id} deed="remove" onPress={onPress} />
      ))}
      <Pressable testID="other" onPress={onPress} />
    </View>,
  );
  const gaps = [1000, 310, 310, 150];
  expect(crosses.map((id, i) => press(id, gaps[i]!))).toEqual([true, true, true, false]);
  expect([press('d', 310), press('other', 310)]).toEqual([true, false]);
});

it('a second tap means nothing that a slow device has only just brought up', () => {
  expect(press('first', 1000)).toBe(true);
  jest.advanceTimersByTime(900);
  screen.rerender(show('first', 'late'));
  expect(press('late', 100)).toBe(false);
  expect(press('late', 310)).toBe(true);
});

it.each([
  ['on the same thing', 'first', undefined],
  ['elsewhere', 'second', { pageX: 60, pageY: 30 }],
  ['by the keyboard', 'second', { pageX: 20, pageY: 30, detail: 0 }],
  ['by a screen reader', 'second', {}],
])('quick presses %s all count', (_, next, event) => {
  expect(press('first', 1000)).toBe(true);
  expect(press(next, 80, event)).toBe(true);
});

it('a busy device that hears of a tap late knows when it was made', () => {
  const at = (timeStamp: number) => ({ pageX: 20, pageY: 30, timeStamp });
  expect(press('first', 1000, at(5000))).toBe(true);
  expect(press('second', 1000, at(5120))).toBe(false);
  expect(press('second', 1000, at(6000))).toBe(true);
});
