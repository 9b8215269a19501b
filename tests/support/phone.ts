/** A phone in a user's hand: each function is something that the user does or sees. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

import type { Browser, BrowserContext, Locator, Page, Route } from 'playwright-core';

import { openBrowser } from '../../scripts/browser';
import { galleryFolder, webFolder } from '../../scripts/buildWeb';
import { startBackend } from './backend';
import { serveWebApp } from './webApp';

const PATIENCE = 10_000;

type House = {
  backend: Awaited<ReturnType<typeof startBackend>>;
  webApp: Awaited<ReturnType<typeof serveWebApp>>;
  address: string;
  browser: Browser;
};
type Phone = {
  context: BrowserContext;
  page: Page;
  log: string[];
};

let house: House | undefined;
/** The one in hand is the last. */
const phones: Phone[] = [];
/** What no page has caught since the flow began, those of phones that are put away included. */
const errors: Error[] = [];

/**
 * Starts a back end, a web server and a browser that nobody else uses. With `GALLERY` in the
 * environment the app is the gallery's, whose home tab opens every editor. Either has to be built.
 */
export async function startHouse() {
  const isGallery = Boolean(process.env.GALLERY);
  const folder = isGallery ? galleryFolder() : webFolder();
  const browser = await openBrowser(); // first: without one nothing else is left running
  const backend = await startBackend();
  const webApp = await serveWebApp(folder, backend.url);
  const address = isGallery ? `${webApp.url}/?page=editors` : webApp.url;
  house = { backend, webApp, address, browser };
}

export async function stopHouse() {
  await house?.browser.close();
  await house?.webApp.stop();
  await house?.backend.stop();
  house = undefined;
}

/** A window on a computer, with a mouse, takes the phone's place with WINDOW=1366x768, say. */
const computer = () => process.env.WINDOW;

/**
 * A new phone on which the app was never opened; of another size with SIZE=320x640, say, and six times
 * as slow with SLOW=6.
 */
export async function takePhone() {
  const size = computer() ?? process.env.SIZE ?? '390x844';
  const [width, height] = size.split('x').map(Number) as [number, number];
  const context = await theHouse().browser.newContext({
    viewport: { width, height },
    screen: { width, height },
    isMobile: !computer(),
    hasTouch: !computer(),
    locale: 'en-US',
    timezoneId: 'Europe/Berlin',
    // Without the second permission a page that was reloaded offline can't reach this machine any more.
    permissions: ['camera', 'local-network-access'],
  });
  const page = await context.newPage();
  if (process.env.SLOW) {
    const devtools = await context.newCDPSession(page);
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: Number(process.env.SLOW) });
  }
  page.setDefaultTimeout(PATIENCE);
  const log: string[] = [];
  page.on('console', (message) => log.push(`${message.type()}: ${message.text()}`));
  page.on('pageerror', (error) => {
    errors.push(error);
    log.push(`uncaught: ${error.stack ?? error.message}`);
  });
  page.on('requestfailed', (request) => {
    log.push(`failed: ${request.method()} ${request.url()} ${request.failure()?.errorText ?? ''}`);
  });
  phones.push({ context, page, log });
}

/** Lays the phone down as it is and takes a colleague's, at first a new one. */
export async function swapPhones() {
  if (phones.length > 1) phones.reverse();
  else await takePhone();
}

export async function putPhoneAway() {
  const context = phones.pop()?.context;
  await context?.unrouteAll({ behavior: 'ignoreErrors' });
  await context?.close();
}

export async function putPhonesAway() {
  while (phones.length > 0) await putPhoneAway();
  errors.length = 0;
}

/** An error that a page didn't catch fails a flow even when the user saw nothing of it. */
export const uncaughtError = () => errors[0];

function thePhone() {
  const phone = phones.at(-1);
  if (!phone) throw new Error('No phone in hand: steps belong into a flow.');
  return phone;
}

/** The page itself, for the rare step that no function here has. */
export const thePage = () => thePhone().page;

/** What the page wrote to its console so far, failed requests included. */
export const theLog = () => phones.at(-1)?.log ?? [];

/** The back end of this test file, for special states: `theBackend().control({ online: false })`. */
export const theBackend = () => theHouse().backend;

/** With which the back end knows the person on the phone; after a reload it takes a moment. */
export async function sessionToken() {
  const found = await thePage().waitForFunction('tovima.store.getState().session.current');
  return (await found.jsonValue()) as string;
}

/** Whoever is signed in reads the app in another language from here on: `speak('de')`. */
export async function speak(language: string) {
  await thePage().evaluate(`{
    const { session, data } = tovima.store.getState();
    const payload = { id: data.sessions[session.current].account, data: { language: '${language}' } };
    tovima.store.dispatch({ type: 'app/data/accounts/UPDATE', payload });
  }`);
}

/** Waits until the phone has no change left that the back end lacks, and says so. */
export async function untilSent() {
  await thePage().waitForFunction(`{
    const { pendingJobIds, currentJobId } = tovima.store.getState().queue;
    pendingJobIds.length === 0 && !currentJobId;
  }`);
}

export async function openApp() {
  await thePage().goto(theHouse().address);
}

export async function reload() {
  await thePage().reload();
}

export const goOffline = () => setOffline(true);
export const goOnline = () => setOffline(false);

async function setOffline(isOffline: boolean) {
  const { context } = thePhone();
  // A phone has its app on board: only the page that plays it comes from a server.
  const app = `${theHouse().webApp.url}/**`;
  if (isOffline) await context.route(app, answerFromHere);
  else await context.unrouteAll({ behavior: 'ignoreErrors' }); // the page may be asking just now
  await context.setOffline(isOffline);
}

async function answerFromHere(route: Route) {
  const answer = await fetch(route.request().url());
  await route.fulfill({
    status: answer.status,
    headers: Object.fromEntries(answer.headers),
    body: Buffer.from(await answer.arrayBuffer()),
  });
}

/** Opens the app and signs in with the password that all seed accounts share. */
export async function signIn(email = 'anna@example.com') {
  await openApp();
  await enter(email);
}

/** The same from the welcome page of the app that is open. */
export async function enter(email: string) {
  await press('welcome-button-login');
  await type('Email / Username', email);
  await press('login-button-continue');
  await type('Password', theBackend().password);
  await press('password-button-login');
  await dontSee('Forgot your password?');
}

/**
 * Presses what bears this text, label or test id, buttons first, or one certain thing, as soon as a
 * finger would: when it stands still, can be used, and nothing covers it.
 */
export async function press(thing: string | Locator) {
  const page = thePage();
  const candidates = typeof thing === 'string' ? named(thing) : [thing];
  const look = () =>
    within(`"${String(thing)}" can't be pressed on the screen.`, async () =>
      (await reach(candidates))?.evaluateAll(spotOf),
    );
  let spot = await look();
  // Nobody presses one spot twice in a blink, or unseen, and means two things: nor does the app.
  if (Math.hypot(spot.x - last.x, spot.y - last.y) < 48) {
    await wait(Math.max(LOOK_MS, last.time + BLINK_MS - Date.now()));
    spot = await look();
  }
  await (computer() ? page.mouse.click(spot.x, spot.y) : page.touchscreen.tap(spot.x, spot.y));
  last = { ...spot, time: Date.now() };
  return spot;
}

let last = { x: NaN, y: NaN, time: 0 };
const BLINK_MS = 550;
const LOOK_MS = 320;

function named(name: string): Locator[] {
  const page = thePage();
  return [
    page.getByTestId(name).or(page.getByRole('button', { name, exact: true })),
    page.getByLabel(name, { exact: true }),
    page.getByText(name, { exact: true }),
  ];
}

/** Runs in the page: where to press this, unless it still moves, is disabled or covered. */
function spotOf(elements: Element[]) {
  const element = elements[0];
  return new Promise<{ x: number; y: number } | undefined>((tell) => {
    const before = element?.getBoundingClientRect();
    requestAnimationFrame(() =>
      requestAnimationFrame(() => {
        if (!element || !before) return tell(undefined);
        const { left, top, width, height } = element.getBoundingClientRect();
        const spot = { x: left + width / 2, y: top + height / 2 };
        const isStill = left === before.left && top === before.top && width === before.width;
        const control = element.closest('a, button, [role=button], [role=link]') ?? element;
        const isOn = !control.closest(':disabled, [aria-disabled=true]');
        const isOnTop = control.contains(document.elementFromPoint(spot.x, spot.y));
        tell(isStill && isOn && isOnTop ? spot : undefined);
      }),
    );
  });
}

/** Turns on the switch of this name that is still off. The text beside it takes no presses. */
export const turnOn = (name: string) =>
  press(thePage().getByRole('switch', { name, exact: true, checked: false }));

/** Fills the field with this label or placeholder. */
export async function type(field: string, text: string) {
  const page = thePage();
  const target = await find(field, [
    page.getByRole('textbox', { name: field, exact: true }),
    page.getByPlaceholder(field, { exact: true }),
    page.getByTestId(field),
  ]);
  await target.fill(text);
}

/** Adds a photo from the camera to what this button adds photos to. */
export async function photograph(button: string) {
  await press(button);
  await press('Take photo');
  await press('camera__shutter');
  await press('Save');
}

/** Waits until each of these texts can be seen on the screen. */
export async function see(...texts: string[]) {
  for (const text of texts) await find(text, readable(text));
}

/** Runs in the page: `locator.evaluate(untilAtRest)` waits until the element stands still. */
export function untilAtRest(element: Element) {
  return new Promise<void>((resolve) => {
    let [last, still] = ['', 0];
    const look = () => {
      const place = JSON.stringify(element.getBoundingClientRect());
      still = place === last ? still + 1 : 0;
      last = place;
      if (still > 5) resolve();
      else requestAnimationFrame(look);
    };
    look();
  });
}

/** Waits until this text is nowhere to be seen. */
export async function dontSee(text: string) {
  await within(`"${text}" is still to be seen.`, async () => !(await reach(readable(text))));
}

/** Keeps a picture of the screen in `test-results/`. */
export async function takePicture(name: string, folder = 'test-results') {
  mkdirSync(folder, { recursive: true });
  await thePage().screenshot({ path: join(folder, `${name}.png`) });
}

/** What a developer wants to see after a failed flow. */
export async function keepEvidence(name: string) {
  await takePicture(name);
  writeFileSync(join('test-results', `${name}.log`), `${theLog().join('\n')}\n`);
}

const theHouse = () => {
  if (!house) throw new Error('The house is closed: call startHouse() first.');
  return house;
};

const readable = (text: string) => [
  thePage().getByText(text),
  thePage().getByLabel(text),
  thePage().getByPlaceholder(text),
];

const find = (name: string, candidates: Locator[]) =>
  within(`"${name}" can't be seen on the screen.`, () => reach(candidates));

async function within<T>(complaint: string, look: () => Promise<T>) {
  const end = Date.now() + PATIENCE;
  for (;;) {
    // Nothing can be seen while another page loads.
    const found = await look().catch(unlessLoading);
    if (found) return found;
    if (Date.now() > end) throw new Error(complaint);
    await wait(50);
  }
}

function unlessLoading(error: Error): undefined {
  if (!/context was destroyed|navigation/.test(error.message)) throw error;
}

/** Screens below the open one stay in the page; only what a finger reaches counts. */
async function reach(candidates: Locator[]): Promise<Locator | undefined> {
  for (const [rank, locator] of candidates.entries()) {
    for (const mayScroll of [false, true]) {
      const place = await locator.evaluateAll(
        (elements, scroll) =>
          elements.findIndex((element) => {
            if (scroll) element.scrollIntoView({ block: 'center' });
            const { left, top, width, height } = element.getBoundingClientRect();
            const hit = document.elementFromPoint(left + width / 2, top + height / 2);
            return width > 0 && !!hit && (element.contains(hit) || hit.contains(element));
          }),
        mayScroll,
      );
      if (place < 0) continue;
      // A better one may have slid in meanwhile: a field beside its label.
      return (await reach(candidates.slice(0, rank))) ?? locator.nth(place);
    }
  }
  return undefined;
}
