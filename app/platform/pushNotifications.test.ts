import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';

import { configurePush, leavePush, type PushSettings } from './pushNotifications';

type Listener = (event: unknown) => void;
const mockListeners = new Map<string, Listener>();
let mockLaunch: unknown = null;
let mockToken = 'device-token';

jest.mock('expo-notifications', () => {
  const listen = (event: string) => (listener: Listener) => {
    mockListeners.set(event, listener);
    return { remove: () => mockListeners.get(event) === listener && mockListeners.delete(event) };
  };
  return {
    addPushTokenListener: listen('token'),
    addNotificationReceivedListener: listen('received'),
    addNotificationResponseReceivedListener: listen('tapped'),
    getLastNotificationResponse: () => mockLaunch,
    clearLastNotificationResponse: () => void (mockLaunch = null),
    requestPermissionsAsync: jest.fn(async () => ({ granted: true })),
    // Both systems also tell whoever listens for new ones.
    getDevicePushTokenAsync: async () => {
      mockListeners.get('token')?.({ type: 'ios', data: mockToken });
      return { type: 'ios', data: mockToken };
    },
    dismissAllNotificationsAsync: async () => undefined,
    unregisterForNotificationsAsync: jest.fn(async () => undefined),
  };
});

const notification = (content: object, trigger: object = {}) => ({ request: { content, trigger } });
const settings = (): PushSettings => ({
  senderId: '123',
  onRegister: jest.fn(),
  onNotification: jest.fn(),
});

it('registers the device once the user allows notifications', async () => {
  const allowed = settings();
  await configurePush(allowed);
  const registration = { token: 'device-token', os: Platform.OS };
  expect(jest.mocked(allowed.onRegister).mock.calls).toEqual([[registration]]);

  jest.mocked(Notifications.requestPermissionsAsync).mockResolvedValueOnce({
    granted: false,
  } as Notifications.NotificationPermissionsStatus);
  const refused = settings();
  await configurePush(refused);
  expect(refused.onRegister).not.toHaveBeenCalled();
});

it('registers whoever signs in at once after a logout with a token that stays', async () => {
  await configurePush(settings());
  let end = () => {};
  jest
    .mocked(Notifications.unregisterForNotificationsAsync)
    .mockReturnValueOnce(new Promise((resolve) => (end = resolve)));
  const leaving = leavePush();
  const next = settings();
  const registering = configurePush(next);
  await new Promise(setImmediate);
  mockToken = 'new-token';
  end();
  await Promise.all([leaving, registering]);
  expect(jest.mocked(next.onRegister).mock.calls).toEqual([
    [{ token: 'new-token', os: Platform.OS }],
  ]);
});

it('delivers the notification that launched the app once, however often the user signs in', async () => {
  mockLaunch = { notification: notification({ data: { type: 'commentCreated' } }) };
  const first = settings();
  await configurePush(first);
  const second = settings();
  await configurePush(second);
  expect(first.onNotification).toHaveBeenCalledWith({
    foreground: false,
    data: { type: 'commentCreated' },
  });
  expect(second.onNotification).not.toHaveBeenCalled();
});

it('tells a notification that arrives in front of the app from one that is tapped', async () => {
  const old = settings();
  await configurePush(old);
  const current = settings();
  await configurePush(current);
  const arrived = notification({ data: { type: 'x' } });
  mockListeners.get('received')?.(arrived);
  mockListeners.get('tapped')?.({ notification: arrived });
  expect(jest.mocked(current.onNotification).mock.calls).toEqual([
    [{ foreground: true, data: { type: 'x' } }],
    [{ foreground: false, data: { type: 'x' } }],
  ]);
  expect(old.onNotification).not.toHaveBeenCalled();
});

it.each([
  [
    'Apple’s payload',
    notification({ data: null }, { payload: { aps: {}, type: 'x', metadata: { tesk: 1 } } }),
    { type: 'x', metadata: { tesk: 1 } },
  ],
  [
    'Google’s texts',
    notification({ data: { type: 'x', metadata: '{"tesk":1}', entities: '[1]', odd: '{' } }),
    { type: 'x', metadata: { tesk: 1 }, entities: '[1]', odd: '{' },
  ],
])('reads the data out of %s', async (_, tapped, data) => {
  const { onNotification, ...rest } = settings();
  await configurePush({ ...rest, onNotification });
  mockListeners.get('tapped')?.({ notification: tapped });
  expect(onNotification).toHaveBeenCalledWith({
    foreground: false,
    data: expect.objectContaining(data),
  });
});
