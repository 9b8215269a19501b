import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { showPlatformToast, ToastHost } from './toast';

jest.useFakeTimers();

it('shows the latest message for its whole time', () => {
  render(<ToastHost />);
  act(() => showPlatformToast({ message: 'First', position: -48, duration: 3500 }));
  act(() => jest.advanceTimersByTime(3000));
  act(() => showPlatformToast({ message: 'Second', position: 20, duration: 3500 }));
  expect(screen.queryByText('First')).toBeNull();
  // Wherever a screen reader is, it says them.
  const { calls } = jest.mocked(AccessibilityInfo.announceForAccessibility).mock;
  expect(calls).toEqual([['First'], ['Second']]);
  act(() => jest.advanceTimersByTime(3400));
  expect(screen.getByText('Second')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(200));
  expect(screen.queryByText('Second')).toBeNull();
});
