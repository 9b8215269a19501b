/*
 * Times two presses on a phone page with thousands of saved items: from the explorer to an idea,
 * and from there to its `Do` stage. One bench does both in seven rounds and keeps the middle time
 * of the stage in `timeOfStage` for the second bench, which has to run after it. Each round saves
 * the ideas anew with their photos, opens one, turns to the stage and goes back, so that the next
 * round starts from the list again.
 */
import type { Page } from 'playwright-core';

import { bench, middle } from './bench';
import { fillStore, untilSaved, withPhones, type Door } from './slowPhone';

const ITEMS = 5000;
const PHOTOS = 20;
const LIMIT_MS = 100;

let timeOfStage = NaN;

bench(
  `items: from a list to an idea with ${PHOTOS} photos, with ${ITEMS} saved items, to ${LIMIT_MS} ms`,
  1,
  () =>
    withPhones(async (newPhone) => {
      const page = await newPhone();
      await fillStore(page, ITEMS);
      await untilSaved(page);
      await page.getByRole('tab', { name: 'Explorer' }).click();
      await page.getByText('Improvement Idea').filter({ visible: true }).first().waitFor();
      const opening: number[] = [];
      const turning: number[] = [];
      for (let i = 0; i < 7; i++) {
        await givePhotos(page);
        await page.waitForTimeout(1000);
        opening.push(await timeOfPress(page, 'Improvement Idea', 'Owner'));
        await page.waitForTimeout(1500);
        turning.push(await timeOfPress(page, 'Do', 'What did you do?'));
        await page.getByTestId('item-header__back').click();
      }
      timeOfStage = middle(turning);
      return middle(opening) / LIMIT_MS;
    }),
);

bench(
  `items: from a press on a stage until it shows, to ${LIMIT_MS} ms`,
  1,
  () => timeOfStage / LIMIT_MS,
);

/** Milliseconds from a press on one text until the browser has drawn another where one can see it. */
function timeOfPress(page: Page, pressed: string, awaited: string): Promise<number> {
  // The helpers stand inside, because the function is sent to the browser as text and can't reach
  // names out here.
  return page.evaluate(
    async ([from, to]) => {
      const find = (text: string) =>
        [...document.querySelectorAll<HTMLElement>('[dir=auto]')].find(
          (element) =>
            element.textContent === text && element.checkVisibility() && isInside(element),
        );
      // Leaves out what lies beside the visible screen: on a page 390 wide, an element that begins
      // at 390 or at -390 doesn't count.
      const isInside = (element: HTMLElement) => {
        const { left, width } = element.getBoundingClientRect();
        return width > 0 && left >= 0 && left < innerWidth;
      };
      const start = find(from!)!;
      const startedAt = performance.now();
      start.click();
      // Waits for a frame before the first look, so even an immediate change takes until the next
      // frame.
      do await new Promise(requestAnimationFrame);
      while (!find(to!));
      // The browser draws between a frame's callbacks and the next timer.
      await new Promise((drawn) => setTimeout(drawn));
      return performance.now() - startedAt;
    },
    [pressed, awaited],
  );
}

/** Every stored idea has them, whichever the list shows first. */
const givePhotos = (page: Page) =>
  page.evaluate((count) => {
    const { store } = (globalThis as unknown as Door).tovima;
    const { photos, tesks } = store.getState().data;
    const relatePhotos = Object.keys(photos).slice(0, count);
    const changed = Object.values(tesks).map((idea) => [
      idea._id,
      { ...idea, cycle: { ...idea.cycle, relatePhotos } },
    ]);
    store.dispatch({ type: 'app/data/SAVE', payload: { tesks: Object.fromEntries(changed) } });
  }, PHOTOS);
