/**
 * `npm run gallery`: every component and picture in its states, on one page in the browser.
 * `npm run gallery -- pictures <folder> [component ...]` takes a picture of each component on a
 * small phone, a phone and a tablet; "language=de" and "text=1.6" among the components do what they do in the
 * page's address.
 */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';

import { serveWebApp } from '../tests/support/webApp';
import { openBrowser } from './browser';
import { startDevServer } from './devServer';
import { buildGallery } from './buildWeb';

const SCREENS = {
  small: { width: 320, height: 568 },
  phone: { width: 390, height: 844 },
  tablet: { width: 820, height: 1180 },
};
const SETTLE_MS = 700;

async function main([mode, folder = 'test-results/gallery', ...wishes]: string[]) {
  if (mode === 'build') return void (await buildGallery());
  if (mode === 'pictures') return takePictures(folder, wishes);
  const { address } = await startDevServer({ GALLERY: '1' });
  console.log(`\n  The gallery is open at   ${address}\n\n  Ctrl-C ends it.\n`);
}

async function takePictures(folder: string, wishes: string[]) {
  const site = await serveWebApp(await buildGallery());
  const browser = await openBrowser();
  mkdirSync(folder, { recursive: true });
  const names = wishes.filter((wish) => !wish.includes('='));
  const settings = wishes.filter((wish) => wish.includes('=')).join('&');
  try {
    for (const [device, viewport] of Object.entries(SCREENS)) {
      for (const name of names.length > 0 ? names : ['']) {
        const context = await browser.newContext({ viewport, isMobile: true, hasTouch: true });
        const page = await context.newPage();
        page.on('console', (message) => {
          if (message.type() === 'error') console.error(message.text());
        });
        page.on('pageerror', (error) => console.error(error));
        await page.goto(`${site.url}/?${name && `show=${name}`}&${settings}`);
        const gallery = page.getByTestId('gallery');
        await gallery.waitFor();
        await page.waitForTimeout(SETTLE_MS);
        const height = await gallery.evaluate((element) => element.scrollHeight);
        await page.setViewportSize({ ...viewport, height });
        await page.waitForTimeout(SETTLE_MS);
        const path = join(folder, `${name || 'all'}-${device}.png`);
        await page.screenshot({ path });
        console.log(path);
        await context.close();
      }
    }
  } finally {
    await browser.close();
    await site.stop();
  }
}

main(process.argv.slice(2)).catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
