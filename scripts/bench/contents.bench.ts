/*
 * Measures how long several kinds of screens take to become readable after a press, on a phone
 * page filled with thousands of saved items. Each entry of `LIMITS` becomes a bench of its own,
 * yet all share one run of `measure`, whose promise is kept in `times`. That run starts a round,
 * fills the store and then walks through the app twice after each reload, collecting a time per
 * screen on each walk. The walk has a fixed route: a press relies on the screen that the step
 * before it left open.
 */
import type { Page } from 'playwright-core';

import { bench, middle } from './bench';
import { timeToContents } from './contents';
import { fillStore, untilSaved, withPhones, type Door } from './slowPhone';

const ITEMS = 5000;
const PHOTOS = 5; // as many as an idea can have
const ROUNDS = 3;
const QUICK_ACTION = 'Scharfe Kante am Blechregal';
const FINDING = 'The emergency exit is blocked by a pallet';

/** What is opened, by its name in the figures, with its limit in milliseconds. */
const LIMITS = {
  'an idea': 150,
  'a quick action': 150,
  'a challenge': 150,
  'a round': 150,
  'a finding': 150,
  'another stage of an idea': 300,
};
type Opened = keyof typeof LIMITS;

/**
 * Set by whichever figure runs first; the others await the same promise, so the phone is filled
 * and walked through once.
 */
let times: Promise<Record<Opened, number>> | undefined;

for (const [opened, limit] of Object.entries(LIMITS) as [Opened, number][]) {
  // A time of 120 ms against a limit of 150 gives 0.8, which passes the common limit of 1.
  bench(
    `contents: from the press until ${opened} can be read, with ${ITEMS} saved items, to ${limit} ms`,
    1,
    async () => (await (times ??= measure()))[opened] / limit,
  );
}

/** The slower of two cases: opened for the first time, and while all items are being saved. */
const measure = () =>
  withPhones(async (newPhone) => {
    const page = await newPhone();
    await startRound(page);
    await fillStore(page, ITEMS);
    await untilSaved(page);
    const [first, saving]: Partial<Record<Opened, number[]>>[] = [{}, {}];
    for (let round = 0; round < ROUNDS; round++) {
      // A reload drops what the page holds in memory, so that the first walk opens its screens
      // anew.
      await page.reload();
      await page.getByText(FINDING).first().waitFor();
      await walk(page, first!, () => page.waitForTimeout(1000));
      await walk(page, saving!, () => saveAll(page));
    }
    // With three rounds the middle is the second smallest: times of 90, 140 and 100 count as 100.
    const slower = (opened: Opened) => Math.max(middle(first![opened]!), middle(saving![opened]!));
    return Object.fromEntries(
      Object.keys(LIMITS).map((opened) => [opened, slower(opened as Opened)]),
    ) as Record<Opened, number>;
  });

/** Opens one of each from where people find it. */
async function walk(
  page: Page,
  taken: Partial<Record<Opened, number[]>>,
  prepare: () => Promise<unknown>,
) {
  const open = async (opened: Opened, text: string | RegExp) => {
    const pressed = page.getByText(text).filter({ visible: true }).first();
    await pressed.waitFor();
    // Runs once the text is there and just before the press, so neither wait is part of the time.
    await prepare();
    (taken[opened] ??= []).push(await timeToContents(pressed));
  };
  const goBack = async () => {
    await page.evaluate('history.back()');
    await page.waitForTimeout(500);
  };
  await open('a finding', FINDING);
  await goBack();
  await page.getByRole('tab', { name: 'Explorer' }).click();
  await open('an idea', 'Improvement Idea');
  // Pressed inside the idea that was opened just before, so these two must stay in this order.
  await open('another stage of an idea', /^Do$/);
  await goBack();
  await open('a quick action', QUICK_ACTION);
  await goBack();
  await page.getByRole('tab', { name: 'Challenges' }).click();
  await open('a challenge', 'Zero accidents');
  await goBack();
  await page.getByRole('tab', { name: 'Tesks' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByText('Go to Routines').click();
  await page.getByRole('tab', { name: 'In Progress' }).click();
  await open('a round', /^5S walk - /);
  await goBack();
  await goBack();
}

async function startRound(page: Page) {
  const press = (text: string) =>
    page.getByText(text, { exact: true }).filter({ visible: true }).last().click();
  for (const text of ['Go to Routines', '5S walk', 'Start']) await press(text);
  await page.getByText('Start Routine Execution').waitFor();
  await press('Start');
  await page.getByText('What lies around?').waitFor();
  await page.evaluate("tovima.navigation.navigate({ routeName: 'Home' })");
  await page.waitForTimeout(1000);
}

/** Changes every idea, and returns in the midst of the writing. */
async function saveAll(page: Page) {
  await page.evaluate((count) => {
    const { store } = (globalThis as unknown as Door).tovima;
    const { photos, tesks } = store.getState().data;
    const relatePhotos = Object.keys(photos).slice(0, count);
    const changed = Object.values(tesks).map((idea) => [
      idea._id,
      { ...idea, cycle: { ...idea.cycle, relatePhotos } },
    ]);
    store.dispatch({ type: 'app/data/SAVE', payload: { tesks: Object.fromEntries(changed) } });
  }, PHOTOS);
  await page.waitForTimeout(1000);
}
