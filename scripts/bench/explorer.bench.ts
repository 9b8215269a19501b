/*
 * Compares an explorer full of items with a plain page in the same browser context, first while
 * they scroll, then while a word is typed into their search fields. The first bench measures both
 * and leaves the second result in `typing`, so it must run before the other.
 */
import type { Page } from 'playwright-core';

import { bench, ratio } from './bench';
import { longestFrame, PLAIN_LIST, scroll } from './scroll';
import { fillStore, untilSaved, withPhones } from './slowPhone';

const ITEMS = 5000;

/**
 * NaN is not below any limit, so the figure fails unless the first bench has set it.
 */
let typing = NaN;

bench(`explorer: longest frame while ${ITEMS} items scroll, to that of a plain page`, 6, () =>
  withPhones(async (newPhone) => {
    const explorer = await newPhone();
    await fillStore(explorer, ITEMS);
    await untilSaved(explorer);
    await explorer.getByRole('tab', { name: 'Explorer' }).click();
    await explorer.getByText('Improvement Idea').filter({ visible: true }).first().waitFor();
    const plain = await explorer.context().newPage();
    await plain.goto(PLAIN_LIST);
    const result = await ratio(
      () => scroll(explorer),
      () => scroll(plain),
    );
    typing = await ratio(
      () => typeWord(explorer),
      () => typeWord(plain),
      5,
    );
    return result;
  }),
);

// A plain page draws a frame every 16.7 ms, so 3 stands for 50 ms.
bench('explorer: the same while somebody types a search', 3.1, () => typing);

/** Into an empty field. */
async function typeWord(page: Page): Promise<number> {
  // The two pages take turns, and a page in the background may get no frames.
  await page.bringToFront();
  const field = page.getByRole('searchbox');
  await field.fill('');
  await page.waitForTimeout(3000); // until the list without a search is there
  return longestFrame(page, () => field.pressSequentially('forklift', { delay: 120 }));
}
