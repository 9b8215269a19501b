/*
 * Compares the longest frame on two phones that hold the same number of items and get the same
 * changes, one of which has its saving stopped. What the changes cost in the store and on the
 * screen falls on both, so the ratio shows what saving adds.
 */
import type { Page } from 'playwright-core';

import { bench, ratio } from './bench';
import { fillStore, withPhones, type Door, untilSaved } from './slowPhone';

const ITEMS = 5000;

bench(
  `saving: longest frame while one of ${ITEMS} items changes each second, to that without saving`,
  1.5,
  () =>
    withPhones(async (newPhone) => {
      const saving = await newPhone();
      await fillStore(saving, ITEMS);
      const plain = await newPhone();
      // Comes before the filling, so that the items are never saved on this phone.
      await stopSaving(plain);
      await fillStore(plain, ITEMS);
      // The first big record has to be written by now, or its writing would fall into the measured
      // seconds.
      await untilSaved(saving);
      return await ratio(
        () => longestFrame(saving),
        () => longestFrame(plain),
      );
    }),
);

/** After a purge nothing is saved; the person stays signed in. */
async function stopSaving(page: Page) {
  await page.evaluate(() => {
    const { store } = (globalThis as unknown as Door).tovima;
    // Read before the purge, because the two later actions put these values back.
    const { data, session } = store.getState();
    store.dispatch({ type: 'persist/PURGE' });
    store.dispatch({ type: 'app/data/SAVE', payload: data });
    store.dispatch({ type: 'app/session/SET_CURRENT', payload: { sessionId: session.current } });
  });
}

/** In milliseconds, over three seconds with a change in each. */
function longestFrame(page: Page): Promise<number> {
  return page.evaluate(async () => {
    const { store } = (globalThis as unknown as Door).tovima;
    const start = performance.now();
    let changes = 0;
    let longest = 0;
    for (let last = start; last < start + 3000;) {
      const now = await new Promise<number>(requestAnimationFrame);
      longest = Math.max(longest, now - last);
      last = now;
      // The first change comes at about 0 ms, the next at the first frames from 1000 and 2000 ms
      // on. The frame time is taken before the dispatch, so a change's work shows in the gap to
      // the following frame.
      if (now < start + changes * 1000) continue;
      changes += 1;
      const item = { ...store.getState().data.tesks['like-1'], name: `Change at ${now}` };
      store.dispatch({ type: 'app/data/SAVE', payload: { tesks: { 'like-1': item } } });
    }
    return longest;
  });
}
