/*
 * Checks that the app speaks the language of the account: in its texts, in the page's lang
 * attribute and in the files a browser fetches. Expected texts are read from the same sources as
 * the app's, so the flow can press buttons by their label in each language. Languages change while
 * the app is running, without a new sign-in.
 */
import { declaredTexts, translationsInto } from '../../scripts/texts/readTexts';
import { flow, press, reload, see, signIn, speak, theLog, thePage, type } from '../support/flow';

const LANGUAGES = ['de', 'es', 'fr', 'it', 'ja', 'ko', 'pt', 'ru', 'tr', 'uk', 'zu', 'en'];

const english = new Map(declaredTexts().map((text) => [text.id, text.english]));

flow('every text follows the language of the account, in all that the app speaks', async () => {
  await signIn();
  for (const language of LANGUAGES) {
    const translations = translationsInto(language);
    // Falls back to English as the app should, for an empty translation as well as a missing one.
    // An id that is in neither gives undefined despite the type.
    const text = (id: string) => translations.get(`tovima.${id}`) || english.get(`tovima.${id}`)!;

    await speak(language);
    await press(text('navigation.TabBar.create'));
    await press('createTeskMenu-button-quickAction'); // a card at home bears the same text
    // The language code itself is the title, which gives each round an entry of its own.
    await type(text('containers.CreateQuickAction.placeholder'), language);
    await press(text('containers.CreateQuickAction.createButton'));
    await see(text('containers.QuickActionViewScreenBeforeTab.situationTypes'));
    await press('item-header__back');
    await press(text('navigation.TabBar.menu'));
    await press(text('containers.UserMenu.actionSheetContentSettings'));
    await see(text('containers.Profile.status.legalInformation'));
    await press('header__left');
    expect(await thePage().locator('html').getAttribute('lang')).toBe(language);
  }
  await speak('pl'); // has English texts, and nothing else among them
  await thePage()
    .getByText(/^Due Date: [A-Z][a-z]{2} \d\d, \d{4}$/)
    .first()
    .waitFor();
  // With no Polish texts to show, the page must declare the language it really uses.
  expect(await thePage().locator('html').getAttribute('lang')).toBe('en');
  // Looked at once for all rounds, so an error in any of the languages counts.
  expect(theLog().filter((line) => line.startsWith('error'))).toEqual([]);
});

flow('a browser loads no language but the one in use', async () => {
  await signIn();
  await speak('de');
  await see('Zu behebende Befunde');
  // The first start may have loaded another language before the change; after the reload only
  // German is needed.
  await reload();
  await see('Zu behebende Befunde');
  const names = await thePage().evaluate(() =>
    performance.getEntriesByType('resource').map(({ name }) => name),
  );
  // Takes the two letters before a hyphen and the rest of a script's name: "de-x1y2.js" gives
  // "de", while "index-x1y2.js" gives nothing.
  expect(names.flatMap((name) => name.match(/\b[a-z]{2}(?=-\w+\.js)/) ?? [])).toEqual(['de']);
});

flow('a language chosen on another device waits until the person is back at the tabs', async () => {
  await signIn();
  await press('Menu');
  await press('Help');
  await speak('de');
  // The open screen must keep its English title. The change shows only once closing it leads back
  // to the tabs.
  await see('Help Center');
  await press('Close');
  await see('Zu behebende Befunde');
});
