import { PermissionsAndroid, Platform } from 'react-native';

import { askInTurn } from './lifecycle';

export type Permission = 'camera' | 'writeExternalStorage';
/** "blocked": refused, and the system will not ask the user again. */
export type PermissionAnswer = 'granted' | 'denied' | 'blocked';

const ANDROID_NAMES = {
  camera: PermissionsAndroid.PERMISSIONS.CAMERA,
  writeExternalStorage: PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE,
};

const ANSWERS = { granted: 'granted', denied: 'denied', never_ask_again: 'blocked' } as const;
const ANDROID_13 = 33;

/**
 * Asks for several of Android's runtime permissions at once. What the system doesn't know
 * counts as granted; outside of Android the facility itself asks when it is first used.
 */
export async function requestPermissions<P extends Permission>(
  permissions: P[],
): Promise<Record<P, PermissionAnswer>> {
  const asked = permissions.filter(isKnown).map((permission) => ANDROID_NAMES[permission]);
  const results: { [name: string]: keyof typeof ANSWERS } =
    asked.length > 0 ? await askInTurn(() => PermissionsAndroid.requestMultiple(asked)) : {};
  const answers = permissions.map((permission) => [
    permission,
    ANSWERS[results[ANDROID_NAMES[permission]] ?? 'granted'],
  ]);
  return Object.fromEntries(answers);
}

/** Asked for one that it doesn't know, Android answers "blocked" without a word to the user. */
function isKnown(permission: Permission): boolean {
  if (Platform.OS !== 'android') return false;
  return permission !== 'writeExternalStorage' || Platform.Version < ANDROID_13;
}
