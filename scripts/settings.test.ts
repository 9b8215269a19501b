/*
 * Holds the list of settings, the example file and the app's sources together, and checks which
 * values settingFaults objects to. The first test compares names only; the others pass settings as
 * plain objects, so the environment of the computer plays no part.
 */
import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';

import { settingFaults, SETTINGS } from './settings';

const complete = {
  EXPO_PUBLIC_BUILD_TYPE: 'production',
  EXPO_PUBLIC_API_URL: 'https://api.example.com/api/v1',
  EXPO_PUBLIC_NETWORK_STATUS_CHECK_URL: 'https://api.example.com/',
  EXPO_PUBLIC_ANDROID_STORE_LINK: 'market://details?id=com.example.app',
  EXPO_PUBLIC_IOS_STORE_LINK: 'itms-apps://apps.apple.com/app/id1234567890',
  EXPO_PUBLIC_HUBSPOT_SIGN_UP_FORM_URL: 'https://example.com/sign-up',
  EXPO_PUBLIC_MENTIONS_HELP_ARTICLE_URL: 'https://help.example.com/articles/1-mentions',
  EXPO_PUBLIC_WEBSITE_URL: 'https://example.com',
  TOVIMA_ANDROID_PACKAGE: 'com.example.app',
  TOVIMA_IOS_BUNDLE_ID: 'com.example.my-app',
};

test('the example file lists the settings that the app reads and the build checks', () => {
  const listed = Object.keys(parseEnv(readFileSync('.env.example', 'utf8'))).sort();
  // Repeated names are kept, so a setting that these two files mention twice fails the comparison,
  // even if one mention is in a comment.
  const read = ['app/utils/config.ts', 'app/platform/serviceKeys.ts'].flatMap(
    (file) => readFileSync(file, 'utf8').match(/EXPO_PUBLIC_\w+/g) ?? [],
  );
  expect(listed).toEqual(Object.keys(SETTINGS).sort());
  expect(listed.filter((name) => name.startsWith('EXPO_PUBLIC_'))).toEqual([...read].sort());
});

test('a local build needs no settings, a complete production build passes', () => {
  expect(settingFaults({})).toEqual([]);
  expect(settingFaults(complete)).toEqual([]);
});

// Each case spoils one value of the complete settings, and exactly one fault may follow. The limit
// and the key aren't in the complete set, which passes: they may be left out, but are checked once
// given.
test.each([
  ['a missing address', { EXPO_PUBLIC_API_URL: '' }, 'EXPO_PUBLIC_API_URL is missing'],
  ['a closing slash', { EXPO_PUBLIC_API_URL: 'https://a.com/api/v1/' }, 'EXPO_PUBLIC_API_URL'],
  ['a limit of 0', { EXPO_PUBLIC_MAX_TESK_COLLABORATORS: '0' }, 'EXPO_PUBLIC_MAX_TESK_COLL'],
  ['a cut key', { EXPO_PUBLIC_BUGSNAG_API_KEY: 'abc123' }, 'EXPO_PUBLIC_BUGSNAG_API_KEY'],
])('%s is named', (_, change, named) => {
  const faults = settingFaults({ ...complete, ...change });
  expect(faults).toHaveLength(1);
  expect(faults[0]).toContain(named);
});
