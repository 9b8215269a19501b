import { dontSee, flow, goOffline, openApp, reload, see, theBackend } from '../support/flow';

flow('the app opens at the welcome screen', async () => {
  await openApp();
  await see('Welcome');
  await dontSee('Offline');
});

flow('a version that the back end no longer serves asks for the update', async () => {
  await theBackend().control({ version: 'outdated' });
  await openApp();
  await see('Update your app', 'Update now');
});

flow('the app opens without a back end and says so', async () => {
  await theBackend().control({ online: false });
  await openApp();
  await see('Welcome', 'Offline');
});

flow('the app opens without a network and says so', async () => {
  await openApp();
  await see('Welcome');
  await goOffline();
  await reload();
  await see('Welcome', 'Offline');
});
