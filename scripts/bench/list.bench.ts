/*
 * Compares a list of rows from the gallery with a plain page, on two slowed-down pages of one
 * browser, and counts the rows that the list has in its document. The first bench takes both
 * figures; the second hands out `rowsKept`, so it has to run later.
 */
import type { Browser } from 'playwright-core';

import { serveWebApp } from '../../tests/support/webApp';
import { openBrowser } from '../browser';
import { buildGallery, webFolder } from '../buildWeb';
import { bench, ratio } from './bench';
import { PLAIN_LIST, scroll } from './scroll';

const SLOWDOWN = 4;

let rowsKept = 0;

// The plain page draws a frame every 16.7 ms, so 3 stands for 50 ms; clocks are a little uneven.
bench('list: longest frame while 2,000 rows scroll, to that of a plain page', 3.1, async () => {
  const site = await serveWebApp(await buildGallery(`${webFolder()}-list`, []));
  const browser = await openBrowser();
  try {
    const list = await openOnSlowPhone(browser, `${site.url}/?show=List`);
    const plain = await openOnSlowPhone(browser, PLAIN_LIST);
    return await ratio(
      async () => {
        const longest = await scroll(list);
        // Counted after the scroll, outside its measurement; the highest count of all rounds
        // stands.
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

async function openOnSlowPhone(browser: Browser, url: string) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.goto(url);
  await page.getByText('Person 1', { exact: true }).first().waitFor();
  // Slowed down once the first row is there, so the loading before it runs at full speed.
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return page;
}
