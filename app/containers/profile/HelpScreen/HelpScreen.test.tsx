import { fireEvent, screen } from '@testing-library/react-native';

import { showConversations, showHelpCenter } from 'app/platform/chat';
import { alerts } from '../../../../tests/support/app';
import { openScreen } from '../../../../tests/support/openScreen';

jest.mock('app/platform/chat');

it.each([
  ['anna@example.com', true],
  ['nomsa@example.com', false],
])('offers %s the chat, unless the organisation has none', async (as, hasChat) => {
  await openScreen('Help', undefined, { as });
  screen.getByText('Help Center');
  expect(screen.queryByText('Chat with support') !== null).toBe(hasChat);
  expect(screen.queryByText(/contact us on our chat/) !== null).toBe(hasChat);
});

it('opens both only with a connection', async () => {
  const { setOffline } = await openScreen('Help');
  const pressBoth = () => {
    fireEvent.press(screen.getByText('Help Center'));
    fireEvent.press(screen.getByText('Chat with support'));
  };
  await setOffline(true);
  pressBoth();
  expect(alerts()).toHaveLength(2);
  expect(showHelpCenter).not.toHaveBeenCalled();
  expect(showConversations).not.toHaveBeenCalled();
  await setOffline(false);
  pressBoth();
  expect(showHelpCenter).toHaveBeenCalledTimes(1);
  expect(showConversations).toHaveBeenCalledTimes(1);
});

it('tells whoever has a version without the chat service', async () => {
  const { wait } = await openScreen('Help');
  jest.mocked(showConversations).mockResolvedValueOnce(true);
  fireEvent.press(screen.getByText('Chat with support'));
  await wait();
  expect(alerts()).toHaveLength(0);
  jest.mocked(showHelpCenter).mockResolvedValueOnce(false);
  fireEvent.press(screen.getByText('Help Center'));
  await wait();
  expect(alerts()).toEqual([expect.stringContaining('no connection to support')]);
});

it('tells whoever can’t reach the chat service', async () => {
  const { wait } = await openScreen('Help');
  jest.mocked(showConversations).mockRejectedValueOnce(new Error('Blocked'));
  fireEvent.press(screen.getByText('Chat with support'));
  await wait();
  expect(alerts()).toEqual([expect.stringContaining("Support can't be reached")]);
});

it('closes', async () => {
  const { shown } = await openScreen('Help');
  fireEvent.press(screen.getByLabelText('Close'));
  expect(shown().routeName).toBe('Main');
});
