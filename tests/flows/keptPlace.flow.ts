/*
 * Checks that a screen stays as it was while another one covers it or a neighbouring tab is shown.
 * A position is measured once everything rests, something is opened and closed, and the position
 * must be the same to the pixel. While the list is covered, the keyboard must not reach it either.
 */
import { flow, press, see, signIn, thePage, untilAtRest } from '../support/flow';

/**
 * The part of the page's global object through which these flows open screens directly, without
 * finding a way there by taps.
 */
interface Door {
  tovima: { navigation: { navigate(destination: object): void } };
}

const openList = () =>
  thePage().evaluate(() => {
    // A hundred entries make the list far longer than the screen, so it can be scrolled. They are
    // built inside the page, where the test's own variables don't exist.
    const options = Array.from({ length: 100 }, (_, key) => ({
      key,
      text: `Thing ${key}`,
      callbackValue: key,
      checked: false,
    }));
    const { navigation } = (globalThis as unknown as Door).tovima;
    navigation.navigate({ routeName: 'EditChoiceProperty', params: { options, multiple: true } });
  });

/**
 * The name travels as an argument because the inner function runs in the page and can't see
 * routeName.
 */
const open = (routeName: string) =>
  thePage().evaluate(
    (name) => (globalThis as unknown as Door).tovima.navigation.navigate({ routeName: name }),
    routeName,
  );

/** Where this text has come to rest, be it covered or not. */
async function placeOf(text: string) {
  const found = thePage().getByText(text, { exact: true });
  await found.evaluate(untilAtRest);
  return found.evaluate((element) => element.getBoundingClientRect().toJSON() as object);
}

/** What the Tab key goes through in one round. */
async function reachedByTab(): Promise<string> {
  const reached: string[] = [];
  for (let i = 0; i < 12; i++) {
    await thePage().keyboard.press('Tab');
    const name = await thePage().evaluate(() => {
      const { activeElement: one, body } = document;
      // The body has the focus when nothing else does. It counts as empty, since its text would
      // contain the whole page.
      return one === body ? '' : (one?.textContent ?? '');
    });
    reached.push(name);
  }
  return reached.join(' ');
}

flow('a long list is where it was left when the screen over it closes', async () => {
  await signIn();
  await openList();
  await see('Thing 0');
  // The wheel scrolls what lies under the pointer, so that has to be over the list first.
  await thePage().mouse.move(200, 400);
  await thePage().mouse.wheel(0, 2000);
  await see('Thing 45');
  const place = await placeOf('Thing 45');

  await open('Help');
  await see('Help Center');
  // During the change of screens the list can still be seen and reached, so the Tab key is tried
  // only afterwards.
  await thePage().getByText('Thing 45', { exact: true }).waitFor({ state: 'hidden' });
  expect(await reachedByTab()).not.toContain('Thing');
  await press('Close');
  expect(await placeOf('Thing 45')).toEqual(place);
});

flow('a tab keeps its size while another one is shown', async () => {
  await signIn();
  const greeting = 'Your actions build a culture, what are you doing today?';
  await see(greeting, 'Active Challenges');
  // Measured before the switch, and again while the Explorer is in front of it.
  const place = await placeOf(greeting);
  await press('Explorer');
  expect(await placeOf(greeting)).toEqual(place);
});
