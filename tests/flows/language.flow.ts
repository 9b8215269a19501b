import { flow, press, see, signIn, thePage } from '../support/flow';

interface Door {
  tovima: { store: { dispatch(action: object): void } };
}

flow('every text follows the language of the account', async () => {
  await signIn();
  await press('Menu');
  await see('Log out');
  await thePage().evaluate(
    (update) => (globalThis as unknown as Door).tovima.store.dispatch(update),
    {
      type: 'app/data/accounts/UPDATE',
      payload: { id: '5eed01000000000000000001', data: { language: 'de' } },
    },
  );
  await press('Menü');
  await see('Abmelden');
  expect(await thePage().locator('html').getAttribute('lang')).toBe('de');
});
