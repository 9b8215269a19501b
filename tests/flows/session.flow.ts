import { dontSee, flow, press, reload, see, signIn, theBackend, thePage } from '../support/flow';

const QUIET = 3000; // the state is saved after two seconds without a change

flow('a session opens the app at its tabs, after a reload too', async () => {
  await signIn();
  await see('Home');
  await thePage().waitForTimeout(QUIET);
  await reload();
  await see('Home');
});

flow('the strip at the top tells that the back end is gone, until it is back', async () => {
  await signIn();
  await see('Home');
  await theBackend().control({ online: false });
  await see('Offline');
  await theBackend().control({ online: true });
  await dontSee('Offline');
});

flow('an expired session asks for the sign-in once; another person may come in', async () => {
  await signIn();
  await see('Home');
  await thePage().waitForTimeout(QUIET);
  await theBackend().control({ expire: true });
  await reload();
  await see('Your session has expired, please login again.');
  await press('OK');
  await dontSee('Your session has expired, please login again.');
  await see('Login');
  await signIn('iris@example.com');
  await see('Please, confirm your location to continue with Mendu');
});

flow('somebody with another language gets in too', async () => {
  await signIn('bernd@example.com');
  await see('Home');
});
