import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';

import { askInTurn } from './lifecycle';

export type PushRegistration = { token: string; os: string };
/** `foreground`: it arrived while the app was in front; otherwise the user has tapped it. */
export type PushNotification = { foreground: boolean; data?: Record<string, unknown> };

export type PushSettings = {
  senderId: string;
  onRegister: (registration: PushRegistration) => void;
  onNotification: (notification: PushNotification) => void;
};

let subscriptions: { remove: () => void }[] = [];

/** Until a logout is through here, Android still gives out the token that it is about to end. */
let leaving: Promise<unknown> = Promise.resolve();

/**
 * Asks for the permission to show alerts, badges and sounds, registers the device and delivers
 * notifications, first the one that launched the app. A new call takes the place of the last one.
 * Rejects when the device can't be registered; notifications that still come are delivered.
 */
export async function configurePush({
  senderId,
  onRegister,
  onNotification,
}: PushSettings): Promise<void> {
  if (!senderId) return;
  for (const subscription of subscriptions) subscription.remove();

  subscriptions = [
    Notifications.addPushTokenListener(({ data: token }) =>
      onRegister({ token: String(token), os: Platform.OS }),
    ),
    Notifications.addNotificationReceivedListener((notification) =>
      onNotification({ foreground: true, data: pushData(notification) }),
    ),
    Notifications.addNotificationResponseReceivedListener(({ notification }) => {
      Notifications.clearLastNotificationResponse();
      onNotification({ foreground: false, data: pushData(notification) });
    }),
  ];

  const launch = Notifications.getLastNotificationResponse();
  if (launch) {
    // Else the next sign-in of this run would open the same notification again.
    Notifications.clearLastNotificationResponse();
    onNotification({ foreground: false, data: pushData(launch.notification) });
  }

  if (!(await askPermission())) return;
  await leaving;
  await Notifications.getDevicePushTokenAsync(); // the listener above hears it
}

/**
 * The device gets no more notifications for whoever used it so far, and shows none that has come. On
 * Android this needs a connection.
 */
export async function leavePush(): Promise<void> {
  if (subscriptions.length === 0) return;
  const left = Notifications.dismissAllNotificationsAsync().then(
    Notifications.unregisterForNotificationsAsync,
  );
  leaving = left.catch(() => undefined); // without a connection the token stays
  await left;
}

async function askPermission(): Promise<boolean> {
  if (Platform.OS === 'android') {
    // Android asks the user only once the app has a channel to show notifications in.
    await Notifications.setNotificationChannelAsync('default', {
      name: 'Tovima',
      importance: Notifications.AndroidImportance.HIGH,
    });
  }
  const { granted } = await askInTurn(() =>
    Notifications.requestPermissionsAsync({
      ios: { allowAlert: true, allowBadge: true, allowSound: true },
    }),
  );
  return granted;
}

/** What the sender put beside the text. Each platform's service wraps it in its own way. */
function pushData({ request }: Notifications.Notification): Record<string, unknown> {
  const { content, trigger } = request;
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  const data = content.data ?? payload ?? {};
  return Object.fromEntries(Object.entries(data).map(([key, value]) => [key, unpack(value)]));
}

/** Android's service carries only texts, so a record in the data arrives as its JSON. */
function unpack(value: unknown): unknown {
  if (typeof value !== 'string' || !value.startsWith('{')) return value;
  try {
    return JSON.parse(value);
  } catch {
    return value;
  }
}
