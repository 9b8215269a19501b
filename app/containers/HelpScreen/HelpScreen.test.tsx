/*
 * Checks when the help screen offers its two ways to get help, and that each needs a connection.
 * The platform modules for alerts and chat are mocked, so the tests count calls instead of opening
 * anything.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { showAlert } from 'app/platform/alert';
import { showConversations, showHelpCenter } from 'app/platform/chat';
import { networkStatusChange } from 'app/state/network/actions';
import { openScreen } from '../../../tests/support/openScreen';
import { stateOf } from '../../../tests/support/signedIn';

import { HelpScreen } from './HelpScreen';

jest.mock('app/platform/alert');
jest.mock('app/platform/chat');

// Only an explicit true takes the chat away; a missing flag or a missing organisation leaves it.
// The help center stays in each case.
it.each([
  ['has it', { organization: { hasIntercomDisabled: false } }, true],
  ['says nothing of it', { organization: {} }, true],
  ['has switched it off', { organization: { hasIntercomDisabled: true } }, false],
  ['is not known', {}, true],
])('offers the chat unless the organisation has none: one that %s', (_, account, hasChat) => {
  openScreen(HelpScreen, { state: stateOf(account) });
  screen.getByText('Help Center');
  expect(screen.queryByText('Chat with support') !== null).toBe(hasChat);
  expect(screen.queryByText(/contact us on our chat/) !== null).toBe(hasChat);
});

it('opens both only with a connection', () => {
  const { dispatch } = openScreen(HelpScreen);
  const pressBoth = () => {
    fireEvent.press(screen.getByText('Help Center'));
    fireEvent.press(screen.getByText('Chat with support'));
  };
  dispatch(networkStatusChange(false));
  pressBoth();
  // One alert for each of the two presses made offline.
  expect(showAlert).toHaveBeenCalledTimes(2);
  expect(showHelpCenter).not.toHaveBeenCalled();
  expect(showConversations).not.toHaveBeenCalled();
  dispatch(networkStatusChange(true));
  pressBoth();
  // Exactly one call each also shows that the presses made offline were not kept and carried out
  // later.
  expect(showHelpCenter).toHaveBeenCalledTimes(1);
  expect(showConversations).toHaveBeenCalledTimes(1);
});
