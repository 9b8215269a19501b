import type * as Native from './permissions';

/** The browser asks by itself when a page first uses a camera. */
export const requestPermissions: typeof Native.requestPermissions = async (permissions) =>
  Object.fromEntries(permissions.map((permission) => [permission, 'granted'])) as never;
