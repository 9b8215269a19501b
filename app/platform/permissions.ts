import { PermissionsAndroid, Platform } from 'react-native';

export type Permission = 'camera' | 'writeExternalStorage';
/** "blocked": refused, and the system will not ask the user again. */
export type PermissionAnswer = 'granted' | 'denied' | 'blocked';

const ANDROID_NAMES = {
  camera: PermissionsAndroid.PERMISSIONS.CAMERA,
  writeExternalStorage: PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE,
};

/**
 * Asks for several of Android's runtime permissions at once. Elsewhere the facility itself asks
 * when it is first used, so everything counts as granted here.
 */
export async function requestPermissions<P extends Permission>(
  permissions: P[],
): Promise<Record<P, PermissionAnswer>> {
  const answers = {} as Record<P, PermissionAnswer>;
  if (Platform.OS !== 'android') {
    for (const permission of permissions) answers[permission] = 'granted';
    return answers;
  }
  const results = await PermissionsAndroid.requestMultiple(
    permissions.map((permission) => ANDROID_NAMES[permission]),
  );
  for (const permission of permissions) {
    const result = results[ANDROID_NAMES[permission]];
    answers[permission] =
      result === 'granted' ? 'granted' : result === 'never_ask_again' ? 'blocked' : 'denied';
  }
  return answers;
}
