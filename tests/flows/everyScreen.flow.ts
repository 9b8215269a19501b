import { choices, everyRoute } from '../support/everyRoute';
import { flow, signIn, theBackend, theLog, thePage } from '../support/flow';

// This build says what React finds wrong.
process.env.GALLERY = '1';

interface Door {
  tovima: { navigation: { isShown(routeName: string): boolean } };
}

/** What a screen reader would call a "button", and no more. */
const NAMELESS =
  /- (button|checkbox|combobox|link|radio|searchbox|slider|switch|tab|textbox)\b(?! ".*[\p{L}\d]).*/gu;

flow('every screen opens and shows something, all with names and without an error', openAll);

flow('and so it does when the back end says no more than it has to', async () => {
  await theBackend().control({ grudging: true });
  // What couldn't be read at first is there when its screen is opened again.
  await openAll({ tries: 2 });
});

async function openAll({ tries } = { tries: 1 }) {
  await signIn('gina@example.com');
  const chosen = Array.from({ length: tries }, () => Object.entries(choices)).flat();
  for (const [type, id] of chosen) {
    const action = JSON.stringify({ type, payload: { id } });
    await thePage().evaluate(`tovima.store.dispatch(${action})`);
  }
  const faults: string[] = [];
  for (const { name, shows, open } of everyRoute()) {
    const before = theLog().length;
    let isOpen = false;
    for (let left = tries; left > 0 && !isOpen; left--) {
      await open();
      isOpen = await thePage()
        .waitForFunction(isThere, shows, { timeout: left > 1 ? 1000 : 5000 })
        .then(() => true)
        .catch(() => false);
    }
    if (!isOpen) faults.push(`${name} shows nothing`);
    const errors = theLog()
      .slice(before)
      .filter((line) => /^(error|uncaught)/.test(line))
      .filter((line) => tries === 1 || !/status of 50[02]/.test(line));
    const nameless = (await thePage().locator('body').ariaSnapshot()).match(NAMELESS) ?? [];
    faults.push(...[...errors, ...nameless].map((fault) => `${name}: ${fault}`));
  }
  expect(faults).toEqual([]);
}

/** In the page. A camera shows a picture only; what can't be found is no screen to see. */
function isThere(routeName: string) {
  const { navigation } = (globalThis as unknown as Door).tovima;
  const { innerText } = document.body;
  const isFilled = /\p{L}/u.test(innerText) || document.querySelector('video') !== null;
  return navigation.isShown(routeName) && isFilled && !/ha(s|ve) been removed/.test(innerText);
}
