import { fireEvent, screen } from '@testing-library/react-native';

import { reachChat, showConversations, showHelpCenter } from 'app/platform/chat';
import { alerts } from '../../../../tests/support/app';
import { openScreen } from '../../../../tests/support/openScreen';

jest.mock('app/platform/chat');
beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(reachChat).mockResolvedValue(true);
});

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
  const { setOffline, wait } = await openScreen('Help');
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
  await wait();
  expect(showHelpCenter).toHaveBeenCalledTimes(1);
  expect(showConversations).toHaveBeenCalledTimes(1);
});

it.each([
  ['has a version without the chat service', () => false, 'no connection to support'],
  ['can’t reach it', () => Promise.reject(new Error('Blocked')), "Support can't be reached"],
])('tells whoever %s', async (_, answer, reason) => {
  const { wait } = await openScreen('Help');
  jest.mocked(reachChat).mockImplementation(async () => answer());
  fireEvent.press(screen.getByText('Chat with support'));
  await wait();
  expect(alerts()).toEqual([expect.stringContaining(reason)]);
});

it('shows that the chat loads, and doesn’t open it for who has given that up', async () => {
  const { wait } = await openScreen('Help');
  const answers: ((isThere: boolean) => void)[] = [];
  jest.mocked(reachChat).mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const press = async () => {
    fireEvent.press(screen.getByText('Chat with support'));
    await wait(500);
    screen.getByText('Connecting to support...');
  };
  await press();
  fireEvent.press(screen.getByTestId('loading-overlay__close'));
  await wait(500);
  answers[0]!(true);
  await wait(500);
  expect(showConversations).not.toHaveBeenCalled();

  await press();
  answers[1]!(true);
  await wait(500);
  expect(screen.queryByText('Connecting to support...')).toBeNull();
  expect(showConversations).toHaveBeenCalledTimes(1);
});

it('closes', async () => {
  const { shown } = await openScreen('Help');
  fireEvent.press(screen.getByLabelText('Close'));
  expect(shown().routeName).toBe('Main');
});
