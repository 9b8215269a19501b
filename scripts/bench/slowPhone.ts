import type { Browser, Page } from 'playwright-core';

import { startBackend } from '../../tests/support/backend';
import { serveWebApp } from '../../tests/support/webApp';
import { openBrowser } from '../browser';
import { buildWeb, webFolder } from '../buildWeb';

const SLOWDOWN = 4;

/** What the app's test door shows of its store. */
export interface Door {
  tovima: {
    store: {
      dispatch(action: object): void;
      getState(): {
        data: {
          tesks: Record<string, { _id: string; cycle?: object }>;
          photos: Record<string, object>;
          streamItems: Record<string, object>;
        };
        session: { current: string };
      };
    };
  };
}

/** Measures with phones on slow processors; on each one that it asks for somebody has signed in. */
export async function withPhones<T>(measure: (newPhone: () => Promise<Page>) => Promise<T>) {
  await buildWeb();
  const backend = await startBackend();
  const app = await serveWebApp(webFolder(), backend.url);
  const browser = await openBrowser();
  try {
    return await measure(() => signIn(browser, app.url, backend.password));
  } finally {
    await browser.close();
    await Promise.all([app.stop(), backend.stop()]);
  }
}

async function signIn(browser: Browser, url: string, password: string): Promise<Page> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  // The compiler has every function that is handed to the page name the functions inside it.
  await context.addInitScript('globalThis.__name = (named) => named');
  // The back end has none of the items that `fillStore` makes up. Thousands of answers that they are
  // gone would be all that is measured.
  await context.route(/\/like-\d+$/, () => {});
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

/** Completes when thousands of items are on the device, and a change takes only a small record. */
export async function untilSaved(page: Page) {
  for (let isSaved = false; !isSaved; await page.waitForTimeout(1000)) {
    const [root = 0, recent = 0] = await page.evaluate(() =>
      Promise.all(
        ['root', 'recent'].map(
          (name) =>
            new Promise<number>((resolve) => {
              indexedDB.open('tovima-files').onsuccess = ({ target }) => {
                const { result } = target as IDBOpenDBRequest;
                const file = result.transaction('files').objectStore('files');
                file.get(`/documents/${name}`).onsuccess = ({ target: found }) => {
                  result.close();
                  const content = (found as IDBRequest<Blob | Uint8Array | undefined>).result;
                  resolve(content instanceof Blob ? content.size : (content?.length ?? 0));
                };
              };
            }),
        ),
      ),
    );
    isSaved = root > 1e6 && recent < 1e5;
  }
}

/** Fetches items and stores their like. */
export async function fillStore(page: Page, items: number) {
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
    const { data } = store.getState();
    const known = Object.values(data.tesks);
    const tesks: Record<string, object> = {};
    const streamItems: Record<string, object> = {};
    for (let i = 0; i < wanted; i++) {
      const id = `like-${i}`;
      const idea = known[i % known.length]!;
      tesks[id] = { ...idea, _id: id };
      streamItems[id] = { ...data.streamItems[idea._id], id };
    }
    store.dispatch({ type: 'app/data/SAVE', payload: { tesks, streamItems } });
  }, items);
}
