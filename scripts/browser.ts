import { execFileSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { stripVTControlCharacters } from 'node:util';

import { chromium, type Browser } from 'playwright-core';

/** The first has no windows, menus and pages of its own, and starts in half the time. */
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
  'microsoft-edge',
];
/** Where browsers lie on Macs and under Windows. */
const PATHS = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  '/Applications/Microsoft Edge.app/Contents/MacOS/Microsoft Edge',
  ...['ProgramFiles', 'ProgramFiles(x86)', 'LocalAppData'].flatMap((folder) =>
    ['Google/Chrome/Application/chrome.exe', 'Microsoft/Edge/Application/msedge.exe'].map(
      (program) => join(process.env[folder] ?? '', program),
    ),
  ),
];

/** The installed Chromium: the one that `CHROMIUM_PATH` names, else the first on the path. */
function findChromium(): string | undefined {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  const folders = String(process.env.PATH).split(delimiter);
  return [...folders.flatMap((folder) => NAMES.map((name) => join(folder, name))), ...PATHS].find(
    isProgram,
  );
}

/** Brings Debian's Chromium where that is possible without asking anybody. */
export function needChromium(): string {
  const found = findChromium();
  if (found) return found;
  if (process.getuid?.() === 0 && isProgram('/usr/bin/apt-get')) {
    console.log('No Chromium found: installing it with apt-get.');
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    const run = (...args: string[]) =>
      execFileSync('apt-get', args, { env, stdio: ['ignore', 'ignore', 'inherit'] });
    run('update', '-qq');
    run('install', '-y', '-qq', '--no-install-recommends', NAMES[0]!, 'fonts-liberation');
    const installed = findChromium();
    if (installed) return installed;
  }
  throw new Error(
    'The browser tests need Chrome, Edge or Chromium. Install one (Debian and Ubuntu: "sudo apt-get install ' +
      'chromium") or name an installed one in the variable CHROMIUM_PATH.',
  );
}

export async function openBrowser(): Promise<Browser> {
  const executablePath = needChromium();
  const starting = chromium.launch({
    executablePath,
    args: [
      '--disable-gpu',
      '--disable-quic',
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-sync',
      // While a program steers the page, its first caught error would have the whole script read again.
      '--js-flags=--no-enable-lazy-source-positions',
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
    ],
  });
  return starting.catch((error: Error) => {
    // The library adds all that it tried; what the browser itself said bears this mark.
    const said = stripVTControlCharacters(error.message).match(/(?<=\[err\] ).+/g);
    throw new Error([`${executablePath} doesn't start.`, ...new Set(said)].join('\n'));
  });
}

function isProgram(path: string) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}
