import type { Page } from 'playwright-core';

import { serveWebApp } from '../../tests/support/webApp';
import { openBrowser } from '../browser';
import { buildGallery, webFolder } from '../buildWeb';
import { bench } from './bench';

const SLOWDOWN = 4;
const SCROLLS = 5;
const DISTANCE = 4000;
const SPEED = 2500; // points a second, a quick flick

let rowsKept = 0;

bench(
  'list: longest frame in ms while 2,000 rows scroll, processor slowed four times',
  50,
  async () => {
    const site = await serveWebApp(await buildGallery(`${webFolder()}-list`, []));
    const browser = await openBrowser();
    try {
      const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
      await page.goto(`${site.url}/?show=List`);
      await page.getByText('Person 1', { exact: true }).waitFor();
      const devTools = await page.context().newCDPSession(page);
      await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
      const longest: number[] = [];
      for (let i = 0; i < SCROLLS; i++) {
        const frames = watchFrames(page);
        await devTools.send('Input.synthesizeScrollGesture', {
          x: 200,
          y: 400,
          yDistance: -DISTANCE,
          speed: SPEED,
        });
        longest.push(await (await frames).end());
        rowsKept = Math.max(rowsKept, await page.getByText(/^Person \d+$/).count());
      }
      console.log(longest);
      return longest.sort((a, b) => a - b)[Math.floor(SCROLLS / 2)]!;
    } finally {
      await browser.close();
      await site.stop();
    }
  },
);

bench('list: rows of 2,000 that the page keeps', 60, () => rowsKept);

/** Counts from now on how long each frame takes. */
async function watchFrames(page: Page) {
  await page.evaluate(() => {
    const watch = { longest: 0, last: performance.now(), isOn: true };
    Object.assign(window, { watch });
    const next = (now: number) => {
      watch.longest = Math.max(watch.longest, now - watch.last);
      watch.last = now;
      if (watch.isOn) requestAnimationFrame(next);
    };
    requestAnimationFrame(next);
  });
  return {
    end: () =>
      page.evaluate(() => {
        const { watch } = window as unknown as { watch: { longest: number; isOn: boolean } };
        watch.isOn = false;
        return watch.longest;
      }),
  };
}
