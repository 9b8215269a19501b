/*
 * Checks that leaving the account location step backwards ends the session, while moving on into
 * the app keeps it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { FocusEvent } from 'app/services/navigation/types';
import { sessionToken } from 'app/state/session/selectors';
import { openAlone } from '../../../tests/support/openAlone';
import { stateOf } from '../../../tests/support/signedIn';

import { RegisterAccountLocation } from './RegisterAccountLocation';

const open = () => openAlone(RegisterAccountLocation, { state: stateOf({}) });

it('signs out whoever goes back, by the arrow and by the phone', () => {
  const { store, navigation, unmount } = open();
  expect(sessionToken(store.getState())).toBe('token');
  fireEvent.press(screen.getByLabelText('Back'));
  expect(sessionToken(store.getState())).toBe('');
  expect(navigation.navigate).toHaveBeenCalledWith('Login');
  unmount();

  const again = open();
  // Takes the listener the screen registered, the second argument of the first addListener call,
  // and calls it directly in place of a real navigation event.
  const leaveBy = (event: FocusEvent) =>
    act(() => again.navigation.addListener.mock.calls[0]![1](event));
  // Moving forward must keep the token; only the back action clears it.
  leaveBy({ action: { type: 'navigate', routeName: 'App' } });
  expect(sessionToken(again.store.getState())).toBe('token');
  leaveBy({ action: { type: 'back' } });
  expect(sessionToken(again.store.getState())).toBe('');
});
