import type { Browser, Page } from 'playwright-core';

import { serveWebApp } from '../../tests/support/webApp';
import { openBrowser } from '../browser';
import { buildGallery, webFolder } from '../buildWeb';
import { bench, ratio } from './bench';

const SLOWDOWN = 4;
const DISTANCE = 2000;
const SPEED = 1200; // points a second, a brisk swipe

let rowsKept = 0;

// The plain page draws a frame every 16.7 ms, so 3 stands for 50 ms; clocks are a little uneven.
bench('list: longest frame while 2,000 rows scroll, to that of a plain page', 3.1, async () => {
  const site = await serveWebApp(await buildGallery(`${webFolder()}-list`, []));
  const browser = await openBrowser();
  try {
    const list = await openOnSlowPhone(browser, `${site.url}/?show=List`);
    const plain = await openOnSlowPhone(browser, `data:text/html,${encodeURIComponent(PLAIN)}`);
    return await ratio(
      async () => {
        const longest = await scroll(list);
        rowsKept = Math.max(rowsKept, await list.getByText(/^Person \d+$/).count());
        return longest;
      },
      () => scroll(plain),
    );
  } finally {
    await browser.close();
    await site.stop();
  }
});

bench('list: rows that the page keeps of 2,000', 60, () => rowsKept);

const PLAIN = `<div style="height: 700px; overflow: auto">
  ${'<p style="height: 40px">Person 1</p>'.repeat(2000)}
</div>`;

async function openOnSlowPhone(browser: Browser, url: string) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.goto(url);
  await page.getByText('Person 1', { exact: true }).first().waitFor();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return page;
}

/** Scrolls on and gives the milliseconds of the longest frame. */
async function scroll(page: Page) {
  await page.bringToFront();
  const devTools = await page.context().newCDPSession(page);
  await page.evaluate(`{
    const own = { longest: 0, last: performance.now(), isOn: true };
    watch = own;
    requestAnimationFrame(function next(now) {
      own.longest = Math.max(own.longest, now - own.last);
      own.last = now;
      if (own.isOn) requestAnimationFrame(next);
    });
  }`);
  await devTools.send('Input.synthesizeScrollGesture', {
    x: 200,
    y: 400,
    yDistance: -DISTANCE,
    speed: SPEED,
  });
  return page.evaluate<number>('watch.isOn = false, watch.longest');
}
