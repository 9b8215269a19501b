import { cpSync, mkdirSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';

import type { Browser } from 'playwright-core';

import { startBackend } from '../../tests/support/backend';
import { serveWebApp } from '../../tests/support/webApp';
import { openBrowser } from '../browser';
import { buildWeb, webFolder } from '../buildWeb';
import { defaultSettings, runExpo } from '../expo';
import { bench, ratio } from './bench';

const ROUNDS = 7;
const SLOWDOWN = 4;

let sizes: { app: number; empty: number };

// Above its limit: the navigation library alone, with one text on a card, takes 1.7.
bench('start: time to the first usable screen, to that of an empty app', 1.5, async () => {
  await buildWeb();
  const emptyFolder = await buildEmptyApp();
  const backend = await startBackend();
  const app = await serveWebApp(webFolder(), backend.url);
  const empty = await serveWebApp(emptyFolder);
  const browser = await openBrowser();
  try {
    sizes = { app: 0, empty: 0 };
    return await ratio(
      async () => {
        const start = await openOnSlowPhone(browser, app.url, 'Welcome');
        sizes.app = start.scriptSize;
        return start.time;
      },
      async () => {
        const start = await openOnSlowPhone(browser, empty.url, 'Empty');
        sizes.empty = start.scriptSize;
        return start.time;
      },
      ROUNDS,
    );
  } finally {
    await browser.close();
    await Promise.all([app.stop(), empty.stop(), backend.stop()]);
  }
});

bench('start: script loaded by then, to that of an empty app', 12, () => sizes.app / sizes.empty);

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

/** An Expo app with one text, built with this project's own tools. */
async function buildEmptyApp() {
  const folder = resolve('dist/empty-app');
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  for (const path of ['metro.config.js', 'public']) {
    cpSync(path, join(folder, path), { recursive: true });
  }
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  const files = {
    'package.json': JSON.stringify({ name: 'empty', version: '1.0.0', main: 'index.js' }),
    'app.json': JSON.stringify({ expo: { name: 'Empty', slug: 'empty', platforms: ['web'] } }),
    'index.js': `import { registerRootComponent } from 'expo';
      import { Text } from 'react-native';
      registerRootComponent(() => <Text>Empty</Text>);`,
  };
  for (const [name, content] of Object.entries(files)) writeFileSync(join(folder, name), content);
  const output = join(folder, 'out');
  await runExpo(['export', '-p', 'web', '--output-dir', output], defaultSettings(), folder);
  return output;
}
