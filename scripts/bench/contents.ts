import type { Locator } from 'playwright-core';

/**
 * Milliseconds from a press on a text until 90 % of what the screen says in the end stands where it
 * stays. Then the screen counts as finished when nothing has changed for this time.
 */
export function timeToContents(pressed: Locator, quiet = 1500): Promise<number> {
  return pressed.evaluate(async (start: HTMLElement, calm) => {
    interface Text {
      text: string;
      x: number;
      y: number;
    }
    const isInSight = (element: Element, { x, y, width, height }: DOMRect) =>
      width > 0 &&
      Math.abs(x + width / 2 - innerWidth / 2) < innerWidth / 2 &&
      Math.abs(y + height / 2 - innerHeight / 2) < innerHeight / 2 &&
      element.checkVisibility({ visibilityProperty: true, opacityProperty: true });

    const read = () => {
      const texts: Text[] = [];
      const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
      for (let node = walker.nextNode(); node; node = walker.nextNode()) {
        const place = node.parentElement!.getBoundingClientRect();
        if (!isInSight(node.parentElement!, place)) continue;
        texts.push({ text: node.textContent!, x: place.x, y: place.y });
      }
      return texts;
    };
    const share = (texts: Text[], last: Text[]) =>
      last.filter(({ text, x, y }) =>
        texts.some((one) => one.text === text && Math.hypot(one.x - x, one.y - y) < 5),
      ).length / last.length;

    const pictures: { at: number; texts: Text[] }[] = [];
    const startedAt = performance.now();
    start.click();
    for (let now = startedAt; now - (pictures.at(-1)?.at ?? startedAt) < calm;) {
      await new Promise(requestAnimationFrame);
      // Laid out before the clock stops for the reading: that is the screen's own work.
      document.body.getBoundingClientRect();
      const readAt = performance.now();
      const texts = read();
      const reading = performance.now() - readAt;
      // The browser draws between a frame's callbacks and the next timer.
      await new Promise((drawn) => setTimeout(drawn));
      now = performance.now() - reading;
      if (JSON.stringify(texts) !== JSON.stringify(pictures.at(-1)?.texts)) {
        pictures.push({ at: now, texts });
      }
    }
    const last = pictures.at(-1)!.texts;
    const before = pictures.findLastIndex(({ texts }) => share(texts, last) < 0.9);
    return pictures[before + 1]!.at - startedAt;
  }, quiet);
}
