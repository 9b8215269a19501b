import type { Page } from 'playwright-core';

const DISTANCE = 2000;
const SPEED = 1200; // points a second, a brisk swipe

const rows = '<p style="height: 40px">Person 1</p>'.repeat(2000);
const list = `<input role="searchbox"><div style="height: 700px; overflow: auto">${rows}</div>`;

/** The address of a page with nothing but a field and a long list. */
export const PLAIN_LIST = `data:text/html,${encodeURIComponent(list)}`;

/** Scrolls on and gives the milliseconds of the longest frame. */
export async function scroll(page: Page): Promise<number> {
  await page.bringToFront();
  const devTools = await page.context().newCDPSession(page);
  return longestFrame(page, async () => {
    await devTools.send('Input.synthesizeScrollGesture', {
      x: 200,
      y: 400,
      yDistance: -DISTANCE,
      speed: SPEED,
    });
  });
}

/** In milliseconds, of those that the page draws meanwhile. */
export async function longestFrame(page: Page, work: () => Promise<void>): Promise<number> {
  await page.evaluate(`{
    const own = { longest: 0, last: performance.now(), isOn: true };
    watch = own;
    requestAnimationFrame(function next(now) {
      own.longest = Math.max(own.longest, now - own.last);
      own.last = now;
      if (own.isOn) requestAnimationFrame(next);
    });
  }`);
  await work();
  return page.evaluate<number>('watch.isOn = false, watch.longest');
}
