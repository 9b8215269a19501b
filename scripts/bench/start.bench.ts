/*
 * Compares the start of the built app with that of a plain app built from the same libraries, each
 * served locally and opened in the same browser. The first bench does all the browser work: it
 * times both starts, then loads each page once more to count its script. The other two only divide
 * those counts, so they need the first to have finished before them.
 */
import { resolve } from 'node:path';

import type { Browser } from 'playwright-core';

import { startBackend } from '../../tests/support/backend';
import { serveWebApp } from '../../tests/support/webApp';
import { openBrowser } from '../browser';
import { buildWeb, webFolder } from '../buildWeb';
import { defaultSettings, runExpo } from '../expo';
import { bench, ratio } from './bench';

const ROUNDS = 15;
const SLOWDOWN = 4;

/**
 * Filled by the first bench just before it returns; it is undefined until then.
 */
let scripts: Record<'app' | 'plain', { size: number; modulesRun: number }>;

bench('start: time to the first usable screen, to that of a plain app', 1.5, async () => {
  await buildWeb();
  const plainFolder = await buildPlainApp();
  const backend = await startBackend();
  const app = await serveWebApp(webFolder(), backend.url);
  const plain = await serveWebApp(plainFolder);
  const browser = await openBrowser();
  try {
    const result = await ratio(
      () => timeToText(browser, app.url, 'Welcome'),
      () => timeToText(browser, plain.url, 'Plain'),
      ROUNDS,
    );
    // Counted apart from the timed rounds, because the counting wraps every module's function and
    // would slow the start that is being timed.
    scripts = {
      app: await scriptUntilText(browser, app.url, 'Welcome'),
      plain: await scriptUntilText(browser, plain.url, 'Plain'),
    };
    return result;
  } finally {
    await browser.close();
    await Promise.all([app.stop(), plain.stop(), backend.stop()]);
  }
});

bench(
  'start: script loaded by then, to that of a plain app',
  2,
  () => scripts.app.size / scripts.plain.size,
);

// Grows when the start begins to need a screen that nobody has opened.
bench(
  'start: modules run by then, to those of a plain app',
  2,
  () => scripts.app.modulesRun / scripts.plain.modulesRun,
);

/** Milliseconds from the call of the page until the text is there, on a slow phone. */
async function timeToText(browser: Browser, url: string, text: string) {
  // A new context has an empty cache and storage, so each round is a first visit.
  const page = await newPage(browser);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  // Returns as soon as the page's answer arrives, so the wait below is in place before the app has
  // drawn.
  await page.goto(url, { waitUntil: 'commit' });
  // The page's own clock starts with the navigation, so the time leaves out the way between this
  // process and the browser. The condition gives that time once the text is there, and it is
  // checked on each frame.
  const shown = await page.waitForFunction(
    (expected) => document.body?.innerText.includes(expected) && performance.now(),
    text,
    { polling: 'raf' },
  );
  const time = Number(await shown.jsonValue());
  await page.context().close();
  return time;
}

async function scriptUntilText(browser: Browser, url: string, text: string) {
  const page = await newPage(browser);
  // Must be in place before the page loads: its setter catches the bundler's `__d`, and its getter
  // hands out a version that counts a module when its function runs, not when it is defined.
  await page.addInitScript(COUNT_MODULES);
  await page.goto(url);
  await page.getByText(text).first().waitFor({ state: 'attached' });
  const modulesRun = await page.evaluate<number>('modulesRun');
  // Sums the sizes after decompression, so how the server packs the scripts makes no difference.
  const size = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter((entry) => entry.name.endsWith('.js'))
      .reduce((sum, entry) => sum + (entry as PerformanceResourceTiming).decodedBodySize, 0),
  );
  await page.context().close();
  return { size, modulesRun };
}

/**
 * Both measurements close the whole context afterwards, since closing the page alone would leave
 * it open.
 */
const newPage = async (browser: Browser) =>
  (await browser.newContext({ viewport: { width: 390, height: 844 } })).newPage();

/** The bundler's script defines each module with `__d`, and calls its function when it first runs. */
const COUNT_MODULES = `{
  let define;
  modulesRun = 0;
  Object.defineProperty(globalThis, '__d', {
    set: (own) => (define = own),
    get: () => (run, ...rest) => define((...args) => (modulesRun++, run(...args)), ...rest),
  });
}`;

/** An app that holds the same libraries and one text. */
async function buildPlainApp() {
  const folder = resolve('dist/plain-app');
  await runExpo(['export', '--platform', 'web', '--output-dir', folder], {
    ...defaultSettings(),
    PLAIN_APP: '1',
  });
  return folder;
}
