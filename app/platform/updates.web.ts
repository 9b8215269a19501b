import { restartApp } from './lifecycle';
import type * as Native from './updates';

/** The scripts that a published page names, each under a name that changes with what is in it. */
const SCRIPTS = /\/_expo\/[\w./-]+\.js/g;
const PATIENCE_MS = 10_000;
const TAKEN = 'tovima.takenVersion';

let prepareRestart = async () => {};

/** In the browser every load of the page brings the newest code. */
export const syncUpdates: typeof Native.syncUpdates = async (_key, _dialog, prepare) => {
  prepareRestart = prepare;
  return { status: 'off' };
};

/** Loads the app anew where another version was published since: for whoever can't go on without it. */
export async function replaceOldPage(): Promise<void> {
  if (!(await publishedSince())) return;
  await prepareRestart();
  const version = await publishedSince(); // the network may be gone by now, and with it the app
  if (!version) return;
  sessionStorage.setItem(TAKEN, version);
  await restartApp();
}

/**
 * Asks as the reload will, so that a cache on the way answers both alike. Where one doesn't, the reload
 * brings the old page back, which must not try that again.
 */
async function publishedSince(): Promise<string | undefined> {
  const signal = AbortSignal.timeout(PATIENCE_MS);
  const page = await fetch(window.location.href, { cache: 'no-cache', signal });
  const scripts = (page.ok && (await page.text()).match(SCRIPTS)) || [];
  const version = scripts.join();
  const isNew = !scripts.every(isOpen) && version !== sessionStorage.getItem(TAKEN);
  return isNew ? version : undefined;
}

const isOpen = (script: string) => [...document.scripts].some(({ src }) => src.endsWith(script));
