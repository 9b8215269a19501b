/** Generates the Android and iOS projects beside the repository's own files, to see that they can be. */
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

import { PHONE_KEYS } from './buildWeb';
import { defaultSettings, runExpo } from './expo';

const NEEDED = [
  ...['package.json', 'app.config.ts', 'tsconfig.json', 'assets'],
  ...['scripts/settings.ts', 'scripts/systemTexts.ts'],
];
const EXPECTED = [
  'android/app/build.gradle',
  'android/app/src/main/res/font/xml_inter_regular.xml',
  'ios/Tovima/Info.plist',
  'ios/Podfile',
  'ios/Tovima/Supporting/zu.lproj/InfoPlist.strings',
];

/** Google's way back into the app, and the build plugin of the licensed photo editor. */
const ONLY_WITH_KEYS = [
  { path: 'ios/Tovima/Info.plist', text: 'com.googleusercontent.apps.111111111111-1' },
  { path: 'android/build.gradle', text: 'ly.img.android' },
];

async function main() {
  await generate({});
  await generate(PHONE_KEYS);
}

async function generate(keys: Partial<typeof PHONE_KEYS>) {
  const folder = mkdtempSync(join(tmpdir(), 'tovima-native-'));
  try {
    for (const path of NEEDED) cpSync(path, join(folder, path), { recursive: true });
    symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
    await runExpo(['prebuild', '--no-install'], { ...defaultSettings(), ...keys }, folder);
    const missing = EXPECTED.filter((path) => !existsSync(join(folder, path)));
    if (missing.length > 0) throw new Error(`The generation left out ${missing.join(', ')}.`);
    for (const { path, text } of ONLY_WITH_KEYS) {
      const isThere = readFileSync(join(folder, path), 'utf8').includes(text);
      if (isThere !== (keys === PHONE_KEYS)) throw new Error(`${path} is wrong about "${text}".`);
    }
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
