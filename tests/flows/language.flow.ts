import { flow, press, see, signIn, speak, thePage } from '../support/flow';

flow('every text follows the language of the account', async () => {
  await signIn();
  await press('Menu');
  await see('Log out');
  await speak('de');
  await press('Menü');
  await see('Abmelden');
  expect(await thePage().locator('html').getAttribute('lang')).toBe('de');
});
