/** Generates the Android and iOS projects beside the repository's own files, to see that they can be. */
import { cpSync, existsSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

import { defaultSettings, runExpo } from './expo';

const NEEDED = ['package.json', 'app.config.ts', 'tsconfig.json', 'assets', 'scripts/settings.ts'];
const EXPECTED = ['android/app/build.gradle', 'ios/Tovima/Info.plist', 'ios/Podfile'];

async function main() {
  const folder = mkdtempSync(join(tmpdir(), 'tovima-native-'));
  try {
    for (const path of NEEDED) cpSync(path, join(folder, path), { recursive: true });
    symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
    await runExpo(['prebuild', '--no-install'], defaultSettings(), folder);
    const missing = EXPECTED.filter((path) => !existsSync(join(folder, path)));
    if (missing.length > 0) throw new Error(`The generation left out ${missing.join(', ')}.`);
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
