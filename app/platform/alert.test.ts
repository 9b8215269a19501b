/*
 * Presses an alert's first button after given gaps on a fake clock, and counts how often the
 * system's alert opens: once at first, then again for each press that came too soon.
 */
import { Alert } from 'react-native';

import { showAlert } from './alert';
import { windowSize } from './device';
import { isMeant } from './presses';

const open = jest.spyOn(Alert, 'alert').mockImplementation();
const { height } = windowSize();
let now = 0;

// Each case starts ten seconds after the one before, so a press remembered from that one can't
// count as the first of two.
beforeEach(() => jest.useFakeTimers({ now: (now += 10_000) }));
afterEach(() => jest.useRealTimers());

it.each([
  ['where its buttons come up stays', 0.6, [250, 200, 600], 3],
  ['where its buttons come up goes by a look', 0.6, [600], 1],
  ['elsewhere goes at once', 0.9, [250], 1],
])('a question that is asked by a tap %s', (_, part, gaps, times) => {
  open.mockClear();
  const onPress = jest.fn();
  isMeant({ pageX: 90, pageY: height * part }, 'the cross');
  showAlert('Delete?', '', [{ text: 'Delete', onPress }, { text: 'Cancel' }]);
  for (const gap of gaps) {
    expect(onPress).not.toHaveBeenCalled();
    jest.advanceTimersByTime(gap);
    open.mock.lastCall![2]![0]!.onPress!();
  }
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(open).toHaveBeenCalledTimes(times);
});
