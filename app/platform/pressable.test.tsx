import { fireEvent, render, screen } from '@testing-library/react-native';

import { Pressable, Surface } from './pressable';

const onPress = jest.fn();
let now = 0;

const show = (...places: string[]) => (
  <>
    {places.map((place) => (
      <Surface key={place} value={place.split(' ')[0]!}>
        <Pressable testID={place} onPress={onPress} />
      </Surface>
    ))}
  </>
);

beforeEach(() => {
  jest.useFakeTimers({ now: (now += 10_000) });
  render(show('screen', 'menu'));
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
  expect(press('screen', 1000)).toBe(true);
  expect(press('menu', gap, { pageX: 25, pageY: 21 })).toBe(false);
  expect(press('menu', 510)).toBe(true);
});

it('who goes on tapping means nothing new, who taps step by step does', () => {
  const taps = (gap: number) => [0, 1, 2, 3, 4].map((i) => press('menu', i && gap));
  expect(press('screen', 1000)).toBe(true);
  expect([press('menu', 170), ...taps(170)]).not.toContain(true);
  expect(press('screen', 1000)).toBe(true);
  expect([press('menu', 400), press('menu', 400)]).toEqual([false, true]);
});

it('what comes up on the same screen is new as well', () => {
  expect(press('screen', 1000)).toBe(true);
  screen.rerender(show('screen', 'menu', 'screen with more'));
  expect(press('screen with more', 200)).toBe(false);
  expect(press('screen', 100)).toBe(true); // was there
  expect(press('screen with more', 100)).toBe(true);
});

it.each([
  ['on what was there', 'screen', undefined],
  ['elsewhere', 'menu', { pageX: 60, pageY: 30 }],
  ['by the keyboard', 'menu', { pageX: 20, pageY: 30, detail: 0 }],
  ['by a screen reader', 'menu', {}],
])('quick presses %s all count', (_, next, event) => {
  expect(press('screen', 1000)).toBe(true);
  expect(press(next, 80, event)).toBe(true);
});

it('a busy device that hears of a tap late knows when it was made', () => {
  const at = (timeStamp: number) => ({ pageX: 20, pageY: 30, timeStamp });
  expect(press('screen', 1000, at(5000))).toBe(true);
  expect(press('menu', 1000, at(5120))).toBe(false);
  expect(press('menu', 1000, at(6000))).toBe(true);
});
