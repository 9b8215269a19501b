/*
 * Runs the built component gallery in a browser and checks what only a real page can show: errors
 * in the log, texts beyond the edge, gestures and focus. One server is started for all the flows,
 * and each flow opens the page with a query that picks an example or a text size. Taps mostly go
 * through the shared helpers, while swipe sends raw touch events of its own.
 */
import { setTimeout as wait } from 'node:timers/promises';

import { galleryFolder } from '../../scripts/buildWeb';
import { dontSee, flow, press, see, theLog, thePage, untilAtRest } from '../support/flow';
import { serveWebApp } from '../support/webApp';

/** The page is served without the development server, and a picture in it can't be had on purpose. */
const EXPECTED = /WebSocket connection|The media service is not available/;

/**
 * Stays undefined if the server fails to start, hence the optional call when it is stopped.
 */
let site: Awaited<ReturnType<typeof serveWebApp>>;

beforeAll(async () => {
  site = await serveWebApp(galleryFolder());
});
afterAll(() => site?.stop());

const open = (wishes = '') => thePage().goto(`${site.url}/?${wishes}`);

flow('every component and picture shows, without an error', async () => {
  await open();
  await see('AlertModal');
  // Lines that match EXPECTED are left out, so a single other error fails the flow and is shown in
  // the difference.
  const errors = theLog().filter((line) => /^(error|uncaught)/.test(line) && !EXPECTED.test(line));
  expect(errors).toEqual([]);
});

flow('no text leaves the screen of somebody who needs it large', async () => {
  await open('text=1.6');
  await see('AlertModal');
  // Measuring before the texts have been enlarged would pass without proving anything.
  await thePage().waitForSelector('[data-enlarged]');
  expect(await thePage().evaluate(textsBeyondTheEdge)).toEqual([]);
});

flow('a sheet closes by an option, a press beside it, Escape and a swipe', async () => {
  await open('show=BottomSheetMenu');
  const page = thePage();
  const ways = [
    () => press('Edit'),
    () => page.touchscreen.tap(200, 300),
    () => page.keyboard.press('Escape'),
    async () => {
      // Pulls the sheet down by 210 pixels, from 620 to 830, in ten steps so that it is a drag and
      // not a jump.
      await page.mouse.move(200, 620);
      await page.mouse.down();
      await page.mouse.move(200, 830, { steps: 10 });
      await page.mouse.up();
    },
  ];
  for (const close of ways) {
    await press('Open menu');
    await see('anna@example.com');
    // A sheet that still slides in could be missed by a press or swipe at fixed coordinates.
    await page.getByText('anna@example.com').evaluate(untilAtRest);
    await close();
    await dontSee('anna@example.com');
  }
});

flow('a press or a swipe turns to another tab, what scrolls does not', async () => {
  await open('show=TabbedView');
  const lists = thePage().getByTestId('TabbedView: In a given height, with lists');
  const person = lists.getByText('Person 1', { exact: true }).last();
  /** Known by the time at which the page has come to rest, not a second later. */
  const turnedTo = async (title: string) => {
    await person.evaluate(untilAtRest);
    expect(await lists.getByRole('tab', { name: title, selected: true }).count()).toBe(1);
  };
  await person.waitFor();
  const { y } = (await lists.boundingBox())!;

  await press(lists.getByRole('tab', { name: 'In Bearbeitung' }));
  await turnedTo('In Bearbeitung');
  // Going right by 270 pixels and up by only 10 counts as sideways, so the tab to the left comes
  // back.
  await swipe([60, y + 250], [330, y + 240]);
  await turnedTo('Ihnen zugewiesen');
  // This one goes 100 pixels up and 20 to the side, which is scrolling. The next starts higher up,
  // on something that scrolls sideways itself, and must not turn the tab either.
  await swipe([200, y + 280], [180, y + 180]);
  await swipe([330, y + 100], [60, y + 100]);
  await turnedTo('Ihnen zugewiesen');

  await lists.getByRole('tab').last().focus();
  await thePage().keyboard.press('Tab');
  const focused = thePage().locator(':focus');
  expect(await focused.getAttribute('aria-label')).toMatch(/^Remove Person/);
  // Focus must land in the tab that is shown: a button of a neighbouring tab would lie beyond the
  // right edge.
  expect((await focused.boundingBox())!.x).toBeLessThan(390);
});

flow('a cleared search is ready for the next term', async () => {
  await open('show=SearchBar');
  await press('Clear search');
  // Types without pressing the field first, so the text arrives only if clearing has left the
  // focus there.
  await thePage().keyboard.type('next');
  const search = thePage().getByTestId('SearchBar: With a term and filters').getByRole('searchbox');
  expect(await search.inputValue()).toBe('next');
});

type Point = [x: number, y: number];

async function swipe([x, y]: Point, [toX, toY]: Point) {
  const finger = await thePage().context().newCDPSession(thePage());
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: object[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: touchPoints as [] });
  await touch('touchStart', { x, y });
  // The finger moves in parts with a pause before each, as a real one does. From x = 330 to 60 it
  // passes 303, 249, 195, 141 and 87 before it arrives.
  for (const part of [0.1, 0.3, 0.5, 0.7, 0.9, 1]) {
    await wait(16);
    await touch('touchMove', { x: x + (toX - x) * part, y: y + (toY - y) * part });
  }
  await touch('touchEnd');
}

/** Runs in the page. Tabs may lie beyond the edge: a finger brings them in. */
function textsBeyondTheEdge() {
  const scrolls = ['TabbedView', 'MediaStrip', 'PeopleStrip', 'EditTeskStepProperty: A new item']
    .map((example) => `[data-testid^="${example}"]`)
    .join();
  return [...document.querySelectorAll<HTMLElement>('[dir]')]
    .filter((text) => {
      const { left, right, width } = text.getBoundingClientRect();
      // One pixel of tolerance absorbs rounding: in a window 390 wide, a right edge at 390.8
      // passes and one at 391.5 does not.
      const isOutside = left < -1 || right > window.innerWidth + 1;
      return width > 0 && isOutside && !text.closest(scrolls);
    })
    .map((text) => text.textContent);
}
