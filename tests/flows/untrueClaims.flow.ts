import type { Route } from 'playwright-core';

import { choices, everyRoute } from '../support/everyRoute';
import { flow, goOffline, signIn, thePage } from '../support/flow';

/** Only the back end knows that there is nothing, or that something was deleted. */
const CLAIM =
  /^.*\b(no|nobody|none|nothing|all done|deleted|removed|empty|(not|never) been)\b.*$/gim;

/** Says nothing of what the back end has, or stands in a record that has come. */
const HARMLESS = [
  /^No password\?|^No Priority$|no internet connection|not been synchronized/,
  /^No$|^No due date$|^Selected value: None$|nobody has used this week/,
];

/** Signing in needs an answer to the rest. */
const ASKED = /\/api\/v1\/(organizations|stream)\//;
const ONE_ITEM = /\/[\da-f]{24}\/?$/;

type Answer = (route: Route) => unknown;
const hold: Answer = () => undefined;
const fail: Answer = (route) => route.fulfill({ status: 500, json: { message: 'On demand' } });
/** The lists within an item can be seen then. */
const unlessItem =
  (answer: Answer): Answer =>
  (route) =>
    ONE_ITEM.test(route.request().url()) ? route.fallback() : answer(route);

flow('no screen claims what is still on its way', () => openAll(unlessItem(hold)));
flow('nor what could not be had, be it a list', () => openAll(unlessItem(fail)));
flow('or an item', () => openAll(fail));
flow('nor what the phone never had, offline', () => openAll(hold, goOffline));

/** Opens all on a phone that has nothing but the person's own account. */
async function openAll(answer: Answer, then?: () => Promise<void>) {
  await thePage().route(ASKED, (route) => void answer(route));
  await signIn('gina@example.com');
  await then?.();
  for (const [type, id] of Object.entries(choices)) {
    const action = JSON.stringify({ type, payload: { id } });
    await thePage().evaluate(`tovima.store.dispatch(${action})`);
  }
  await thePage().evaluate(watchTexts, CLAIM);
  const screens = new Map(everyRoute().map((route) => [route.screen, route]));
  const claims: string[] = [];
  for (const { name, open } of screens.values()) {
    await open();
    await thePage().waitForTimeout(100);
    const found = await thePage().evaluate(() => (globalThis as Partial<Watch>).claims!.splice(0));
    claims.push(
      ...found
        .filter((text) => !HARMLESS.some((one) => one.test(text)))
        .map((text) => `${name}: ${text}`),
    );
  }
  expect(claims).toEqual([]);
}

interface Watch {
  claims: string[];
}

/** In the page: keeps all that matches, even if it can be seen for a moment only. */
function watchTexts(claim: RegExp) {
  const claims: string[] = [];
  Object.assign(globalThis, { claims } satisfies Watch);
  const look = () => claims.push(...(document.body.innerText.match(claim) ?? []));
  const changes = { subtree: true, childList: true, characterData: true };
  new MutationObserver(() => requestAnimationFrame(look)).observe(document.body, changes);
}
