/*
 * Times how long the app takes to open again with thousands of saved items, against a phone with
 * none, and then how soon a pressed tab shows its contents. Both come from the first bench, while
 * its phones are open; the second only divides the stored time by its limit.
 */
import type { Page } from 'playwright-core';

import { bench, middle, ratio } from './bench';
import { timeToContents } from './contents';
import { fillStore, type Door, untilSaved, withPhones } from './slowPhone';

const ITEMS = 5000;
const TAB_LIMIT_MS = 100;

/**
 * NaN until the first bench has pressed the tabs, so a missing measurement can't look like a fast
 * one.
 */
let timeOfTab = NaN;

bench(`tabs: opening the app with ${ITEMS} saved items, to one with none`, 2, () =>
  withPhones(async (newPhone) => {
    const full = await newPhone();
    await fillStore(full, ITEMS);
    const empty = await newPhone();
    // Each round reloads the page, which drops the store in memory; items not yet saved would be
    // lost.
    await untilSaved(full);
    const result = await ratio(
      () => timeToTabs(full, ITEMS),
      () => timeToTabs(empty, 0),
      7,
    );
    timeOfTab = await timeOfPress(full);
    return result;
  }),
);

bench(
  `tabs: a press until its screen can be read, to ${TAB_LIMIT_MS} ms`,
  1,
  () => timeOfTab / TAB_LIMIT_MS,
);

/** Milliseconds until the tabs are there, and with them the items that `fillStore` made. */
async function timeToTabs(page: Page, items: number): Promise<number> {
  await page.reload({ waitUntil: 'commit' });
  const shown = await page.waitForFunction(
    () => document.querySelector('[role=tablist]') && performance.now(),
    null,
    { polling: 'raf' },
  );
  const time = Number(await shown.jsonValue());
  const restored = await page.evaluate(() => {
    const { tesks } = (globalThis as unknown as Door).tovima.store.getState().data;
    return Object.keys(tesks).filter((id) => id.startsWith('like-')).length;
  });
  // A start that lost its items would be quick for the wrong reason, so it fails instead.
  if (restored !== items) throw new Error(`${restored} of ${items} saved items came back.`);
  return time;
}

/** The middle of several presses. */
async function timeOfPress(page: Page): Promise<number> {
  const times: number[] = [];
  // No tab follows itself, so each press after the first changes the screen. Seven times have a
  // clear middle, the fourth in order.
  for (const index of [1, 3, 0, 1, 3, 0, 1]) {
    times.push(await timeToContents(page.getByRole('tablist').last().getByRole('tab').nth(index)));
  }
  return middle(times);
}
