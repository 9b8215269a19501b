import { flow, openApp, see } from '../support/flow';

flow('the app opens', async () => {
  await openApp();
  await see('Tovima');
});
