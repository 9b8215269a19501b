import { dontSee, flow, openApp, press, reload, see, theBackend, thePage } from '../support/flow';

interface Door {
  tovima: { store: { dispatch(action: object): void } };
}

const dispatch = (action: object) =>
  thePage().evaluate((sent) => (globalThis as unknown as Door).tovima.store.dispatch(sent), action);

/** As the password screen does it. */
async function enter(email: string) {
  const payload = { email, password: theBackend().password };
  await dispatch({ type: 'app/session/LOGIN_WITH_EMAIL', payload });
}

flow('a session opens the app at its tabs, after a reload too', async () => {
  await openApp();
  await see('Welcome');
  await enter('anna@example.com');
  await see('Home');
  await thePage().waitForTimeout(3000); // the state is saved after two quiet seconds
  await reload();
  await see('Home');
});

flow('the strip at the top tells that the back end is gone, until it is back', async () => {
  await openApp();
  await enter('anna@example.com');
  await see('Home');
  await theBackend().control({ online: false });
  await see('Offline');
  await theBackend().control({ online: true });
  await dontSee('Offline');
});

flow('an expired session leads to the sign-in, and there is one alert', async () => {
  await openApp();
  await enter('anna@example.com');
  await see('Home');
  await theBackend().control({ expire: true });
  await dispatch({ type: 'app/state/FETCH_ORGANIZATION_TREE' });
  await dispatch({ type: 'app/data/FETCH_GROUPS_LIST' });
  await see('Your session has expired, please login again.');
  await press('OK');
  await see('Welcome');
  await dontSee('Your session has expired, please login again.');
});
