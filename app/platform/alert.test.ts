import { Alert } from 'react-native';

import { showAlert } from './alert';
import { windowSize } from './device';
import { isMeant } from './presses';

const { height } = windowSize();
const open = jest.spyOn(Alert, 'alert').mockImplementation();
let now = 0;

beforeEach(() => {
  jest.useFakeTimers({ now: (now += 10_000) });
  open.mockClear();
});
afterEach(() => jest.useRealTimers());

it.each([
  ['comes up below the finger', 'destructive', 0.6, false],
  ['comes up elsewhere', 'destructive', 0.9, true],
  ['does no harm', 'default', 0.6, true],
] as const)('a question that %s opens at once: %s %d %s', (_, style, part, isAtOnce) => {
  const tap = () => isMeant({ pageX: 90, pageY: height * part }, 'the screen');
  tap();
  showAlert('Delete?', '', [{ text: 'Delete', style }, { text: 'Cancel' }]);
  expect(open.mock.calls.length).toBe(isAtOnce ? 1 : 0);
  if (isAtOnce) return;
  jest.advanceTimersByTime(200);
  expect(tap()).toBe(false); // else it would ask twice
  jest.advanceTimersByTime(400);
  expect(open).not.toHaveBeenCalled();
  jest.advanceTimersByTime(100);
  expect(open).toHaveBeenCalledTimes(1);
});
