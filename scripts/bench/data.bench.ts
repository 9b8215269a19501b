import { build } from 'esbuild';

import type { StreamItem } from 'app/data/streamItems/types';

import { startBackend } from '../../tests/support/backend';
import { openBrowser } from '../browser';
import { bench } from './bench';
import type { measure } from './dataInBrowser';

const STORED = 5000;

type Figures = Awaited<ReturnType<typeof measure>>;
let measured: Promise<Figures> | undefined;

const figure = (name: keyof Figures) => async () => (await (measured ??= measureInBrowser()))[name];

bench(`data: a list of ${STORED} after 1 change, to copying its entries`, 3, figure('afterChange'));
bench(`data: reading ${STORED} entries again, to 0.01 ms`, 1, figure('readingAgain'));
bench(`data: entries read anew after 1 of ${STORED} changed`, 1, figure('readAnew'));

/**
 * In a browser, where the app runs. In Node a table of thousands is so big that the system is asked
 * for its memory each time it is copied, which can cost more than all the rest.
 */
async function measureInBrowser(): Promise<Figures> {
  const { outputFiles } = await build({
    entryPoints: [require.resolve('./dataInBrowser')],
    bundle: true,
    write: false,
    globalName: 'bench',
    define: { 'process.env.NODE_ENV': '"production"', 'process.env': '{}' },
  });
  const items = await fetchFeedPage();
  const browser = await openBrowser();
  try {
    const page = await browser.newPage();
    await page.evaluate(`${outputFiles[0]!.text}; globalThis.bench = bench`);
    return await page.evaluate(`bench.measure(${JSON.stringify(items)}, ${STORED})`);
  } finally {
    await browser.close();
  }
}

/** The first page of the feed, as the back end sends it. */
async function fetchFeedPage(): Promise<StreamItem[]> {
  const backend = await startBackend();
  const ask = async (path: string, init?: RequestInit) =>
    (await fetch(`${backend.apiURL}${path}`, init)).json();
  const session = await ask('/login', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ email: 'anna@example.com', password: backend.password }),
  });
  const path = `/stream/${session.account.organization._id}/tesks/?limit=20`;
  const { results } = await ask(path, { headers: { Authorization: session._id } });
  await backend.stop();
  return results;
}
