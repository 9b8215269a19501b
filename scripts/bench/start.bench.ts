import { resolve } from 'node:path';

import type { Browser } from 'playwright-core';

import { startBackend } from '../../tests/support/backend';
import { serveWebApp } from '../../tests/support/webApp';
import { openBrowser } from '../browser';
import { buildWeb, webFolder } from '../buildWeb';
import { defaultSettings, runExpo } from '../expo';
import { bench, ratio } from './bench';

const ROUNDS = 7;
const SLOWDOWN = 4;

let sizes: { app: number; plain: number };

bench('start: time to the first usable screen, to that of a plain app', 1.5, async () => {
  await buildWeb();
  const plainFolder = await buildPlainApp();
  const backend = await startBackend();
  const app = await serveWebApp(webFolder(), backend.url);
  const plain = await serveWebApp(plainFolder);
  const browser = await openBrowser();
  try {
    sizes = { app: 0, plain: 0 };
    return await ratio(
      async () => {
        const start = await openOnSlowPhone(browser, app.url, 'Welcome');
        sizes.app = start.scriptSize;
        return start.time;
      },
      async () => {
        const start = await openOnSlowPhone(browser, plain.url, 'Plain');
        sizes.plain = start.scriptSize;
        return start.time;
      },
      ROUNDS,
    );
  } finally {
    await browser.close();
    await Promise.all([app.stop(), plain.stop(), backend.stop()]);
  }
});

bench('start: script loaded by then, to that of a plain app', 2.5, () => sizes.app / sizes.plain);

/** Milliseconds from the call of the page until the text is there, and the script read by then. */
async function openOnSlowPhone(browser: Browser, url: string, text: string) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.goto(url, { waitUntil: 'commit' });
  const shown = await page.waitForFunction(
    (expected) => document.body?.innerText.includes(expected) && performance.now(),
    text,
    { polling: 'raf' },
  );
  const time = Number(await shown.jsonValue());
  const scriptSize = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter((entry) => entry.name.endsWith('.js'))
      .reduce((sum, entry) => sum + (entry as PerformanceResourceTiming).decodedBodySize, 0),
  );
  await context.close();
  return { time, scriptSize };
}

/** An app that holds the same libraries and one text. */
async function buildPlainApp() {
  const folder = resolve('dist/plain-app');
  await runExpo(['export', '--platform', 'web', '--output-dir', folder], {
    ...defaultSettings(),
    PLAIN_APP: '1',
  });
  return folder;
}
