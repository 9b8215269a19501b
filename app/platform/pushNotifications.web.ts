import type * as Native from './pushNotifications';
import { openTestDoor } from './testDoor';

let settings: Native.PushSettings | undefined;

/** Browsers get no pushes from the app's service; a flow can send them. */
openTestDoor('push', {
  register: (registration: Native.PushRegistration) => settings?.onRegister(registration),
  deliver: (notification: Native.PushNotification) => settings?.onNotification(notification),
});

export const configurePush: typeof Native.configurePush = async (next) => {
  settings = next;
};

export const leavePush: typeof Native.leavePush = async () => {};
