import { existsSync, readdirSync, rmSync, statSync, utimesSync } from 'node:fs';
import { join, resolve } from 'node:path';

import { defaultSettings, runExpo } from './expo';

const SOURCES = [
  ...['app', 'assets', 'public', 'scripts/babel', 'index.ts', 'app.config.ts'],
  ...['babel.config.js', 'metro.config.js', 'package-lock.json', 'patches'],
];

/** In tests the stand-in back end plays the services for sign-in; they know no app by these ids. */
const SIGN_IN_SERVICES = {
  EXPO_PUBLIC_IDENTITY_PROVIDER_URL: 'http://127.0.0.1:4100',
  EXPO_PUBLIC_AZURE_APP_ID: '00000000-0000-4000-8000-000000000000',
  EXPO_PUBLIC_AUTH0_CLIENT_ID: '0'.repeat(32),
  EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID: `000000000000-${'0'.repeat(32)}.apps.googleusercontent.com`,
};

/** No browser needs them, and everybody can read what a browser loads: a test looks for them there. */
export const PHONE_KEYS = {
  EXPO_PUBLIC_CODE_PUSH_SDK_KEY: `key-of-the-updates${'0'.repeat(19)}`,
  EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID: `111111111111-${'1'.repeat(32)}.apps.googleusercontent.com`,
  EXPO_PUBLIC_INTERCOM_ANDROID_API_KEY: `android_sdk-${'1'.repeat(40)}`,
  EXPO_PUBLIC_INTERCOM_IOS_API_KEY: `ios_sdk-${'1'.repeat(40)}`,
  EXPO_PUBLIC_PHOTO_EDITOR_ANDROID_LICENSE: '{"licence":"android"}',
  EXPO_PUBLIC_PHOTO_EDITOR_IOS_LICENSE: '{"licence":"ios"}',
};

/** Where the release bundle for tests lies. */
export const webFolder = () => resolve(process.env.WEB_FOLDER || 'dist/web');
export const galleryFolder = () => `${webFolder()}-gallery`;

/** Builds the release bundle with the default settings, unless the one that is there is fresh. */
export const buildWeb = (folder = webFolder()) =>
  build(folder, SOURCES, [], { ...SIGN_IN_SERVICES, ...PHONE_KEYS });

/** Builds the page of all components, as a rule with the checks that React makes in development. */
export async function buildGallery(folder = galleryFolder(), options = ['--dev']) {
  await build(folder, [...SOURCES, 'tests/gallery'], options, { GALLERY: '1' });
  return folder;
}

async function build(folder: string, sources: string[], options: string[] = [], env = {}) {
  const page = join(folder, 'index.html');
  if (existsSync(page) && statSync(page).mtimeMs > Math.max(...sources.map(lastChange))) return;
  const startedAt = new Date();
  rmSync(folder, { recursive: true, force: true });
  try {
    await runExpo(['export', '--platform', 'web', '--output-dir', folder, ...options], {
      ...defaultSettings(),
      ...env,
    });
  } catch (error) {
    // What it has begun would count as fresh the next time.
    rmSync(folder, { recursive: true, force: true });
    throw error;
  }
  // What changed while the build ran makes it stale.
  utimesSync(page, startedAt, startedAt);
}

function lastChange(path: string): number {
  const stat = statSync(path);
  if (!stat.isDirectory()) return /\.test\.tsx?$/.test(path) ? 0 : stat.mtimeMs;
  return Math.max(stat.mtimeMs, ...readdirSync(path).map((name) => lastChange(join(path, name))));
}

if (require.main === module) {
  buildWeb().then(
    () =>
      console.log(
        `The bundle lies in ${webFolder()}. It is for tests and asks a back end on this computer; ` +
          'CONTRIBUTING.md tells how to build the one to publish.',
      ),
    (error: Error) => {
      console.error(error.message);
      process.exitCode = 1;
    },
  );
}
