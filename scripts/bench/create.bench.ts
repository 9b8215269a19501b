import type { Page } from 'playwright-core';

import { bench, middle } from './bench';
import { timeToContents } from './contents';
import { fillStore, untilSaved, withPhones } from './slowPhone';

const ITEMS = 5000;
const LIMIT_MS = 150;
/** The editor gives the keyboard this time to close. */
const KEYBOARD_MS = 200;

bench(
  `create: from "Create" to the new item's view with ${ITEMS} saved items, to ${LIMIT_MS} ms`,
  1,
  () =>
    withPhones(async (newPhone) => {
      const page = await newPhone();
      await fillStore(page, ITEMS);
      await untilSaved(page);
      const times: number[] = [];
      for (let i = 0; i < 9; i++) times.push(await timeToView(page, `New item ${i}`));
      return (middle(times) - KEYBOARD_MS) / LIMIT_MS;
    }),
);

/** Milliseconds from the press until the view can be read; leads back to the tabs. */
async function timeToView(page: Page, title: string): Promise<number> {
  await page.getByRole('tab', { name: 'Create' }).click();
  await page.getByTestId('createTeskMenu-button-quickAction').click();
  await page.getByTestId('textInput').fill(title);
  await page.waitForTimeout(1000);
  const time = await timeToContents(page.getByTestId('header__right'));
  await page.getByTestId('item-header__back').click();
  await page.waitForTimeout(1000);
  return time;
}
