import type { Browser, Page } from 'playwright-core';

import { startBackend } from '../../tests/support/backend';
import { serveWebApp } from '../../tests/support/webApp';
import { openBrowser } from '../browser';
import { buildWeb, webFolder } from '../buildWeb';
import { bench, ratio } from './bench';

const ITEMS = 5000;
const SLOWDOWN = 4;
const SAVED_MS = 6000; // a save begins after two quiet seconds
const TAB_LIMIT_MS = 100;

let timeOfTab = NaN;

// Above its limit: the rest goes into reading, decrypting and parsing 13 MB; beyond that, restoring
// costs nothing, as `state.bench.ts` shows.
bench(`tabs: opening the app with ${ITEMS} saved items, to one with none`, 2, async () => {
  await buildWeb();
  const backend = await startBackend();
  const app = await serveWebApp(webFolder(), backend.url);
  const browser = await openBrowser();
  try {
    const full = await signIn(browser, app.url, backend.password);
    await fillStore(full);
    const empty = await signIn(browser, app.url, backend.password);
    await full.waitForTimeout(SAVED_MS);
    const result = await ratio(
      () => timeToTabs(full),
      () => timeToTabs(empty),
      7,
    );
    timeOfTab = await timeOfPress(full);
    return result;
  } finally {
    await browser.close();
    await Promise.all([app.stop(), backend.stop()]);
  }
});

bench(
  `tabs: a press until its screen shows, to ${TAB_LIMIT_MS} ms`,
  1,
  () => timeOfTab / TAB_LIMIT_MS,
);

interface Door {
  tovima: {
    store: {
      dispatch(action: object): void;
      getState(): { data: { tesks: Record<string, { _id: string }> } };
    };
  };
}

/** A phone of its own on a slow processor, on which somebody has signed in. */
async function signIn(browser: Browser, url: string, password: string): Promise<Page> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.goto(url);
  await page.getByTestId('welcome-button-login').waitFor();
  await page.evaluate(
    (payload) =>
      (globalThis as unknown as Door).tovima.store.dispatch({
        type: 'app/session/LOGIN_WITH_EMAIL',
        payload,
      }),
    { email: 'anna@example.com', password },
  );
  await page.getByRole('tablist').waitFor();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return page;
}

/** Fetches items and stores their like. */
async function fillStore(page: Page) {
  await page.evaluate(() => {
    const payload = { params: { sort: { limit: 100 } } };
    const { store } = (globalThis as unknown as Door).tovima;
    store.dispatch({ type: 'app/state/FETCH_TESKS_FOR_VALIDATIONS', payload });
  });
  await page.waitForFunction(() => {
    const { tesks } = (globalThis as unknown as Door).tovima.store.getState().data;
    return Object.keys(tesks).length > 0;
  });
  await page.evaluate((wanted) => {
    const { store } = (globalThis as unknown as Door).tovima;
    const known = Object.values(store.getState().data.tesks);
    const tesks: Record<string, object> = {};
    for (let i = 0; i < wanted; i++) {
      tesks[`like-${i}`] = { ...known[i % known.length], _id: `like-${i}` };
    }
    store.dispatch({ type: 'app/data/SAVE', payload: { tesks } });
  }, ITEMS);
}

async function timeToTabs(page: Page): Promise<number> {
  await page.reload({ waitUntil: 'commit' });
  const shown = await page.waitForFunction(
    () => document.querySelector('[role=tablist]') && performance.now(),
    null,
    { polling: 'raf' },
  );
  return Number(await shown.jsonValue());
}

/** The middle of several presses, each until the browser has drawn the new tab. */
async function timeOfPress(page: Page): Promise<number> {
  const times: number[] = [];
  for (const index of [1, 3, 0, 1, 3, 0, 1]) {
    await page.waitForTimeout(400);
    const time = await page.evaluate(async (at) => {
      const tab = document.querySelectorAll<HTMLElement>('[role=tab]')[at]!;
      const startedAt = performance.now();
      tab.click();
      await new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn)));
      return tab.ariaSelected === 'true' ? performance.now() - startedAt : NaN;
    }, index);
    times.push(time);
  }
  return times.sort((a, b) => a - b)[3]!;
}
