import { restartApp } from './lifecycle';
import type * as Native from './updates';

/** The scripts that a published page names, each under a name that changes with what is in it. */
const SCRIPTS = /\/_expo\/[\w./-]+\.js/g;
const PATIENCE_MS = 10_000;
const BETWEEN_RELOADS = 60_000;

let prepareRestart = async () => {};

/** In the browser every load of the page brings the newest code. */
export const syncUpdates: typeof Native.syncUpdates = async (_key, _dialog, prepare) => {
  prepareRestart = prepare;
  return { status: 'off' };
};

/**
 * Loads the app anew where another version was published since, and tells whether it does. For what
 * somebody waits for, and can't go on without: nothing in the background is worth it.
 */
export async function replaceOldPage(): Promise<boolean> {
  if (!(await isOld())) return false;
  await prepareRestart();
  if (!(await isOld())) return false; // the network may be gone by now, and with it the app
  await restartApp();
  return true;
}

/** Asks as the reload will, so that a cache on the way answers both alike. */
async function isOld(): Promise<boolean> {
  if (isJustReloaded()) return false;
  const signal = AbortSignal.timeout(PATIENCE_MS);
  const page = await fetch(window.location.href, { cache: 'no-cache', signal });
  const scripts = (page.ok && (await page.text()).match(SCRIPTS)) || [];
  return !scripts.every(isOpen);
}

/** While a version goes from server to server, a reload may bring the old page back: the next one waits. */
const isJustReloaded = () =>
  performance.now() < BETWEEN_RELOADS &&
  performance
    .getEntriesByType('navigation')
    .some((entry) => (entry as PerformanceNavigationTiming).type === 'reload');

const isOpen = (script: string) => [...document.scripts].some(({ src }) => src.endsWith(script));
