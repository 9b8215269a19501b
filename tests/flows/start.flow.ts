/*
 * Opens the app under good and bad conditions and checks what its first screen says. What the back
 * end does is set before openApp, so that the app meets it from the start.
 */
import {
  dontSee,
  flow,
  goOffline,
  openApp,
  reload,
  see,
  theBackend,
  thePage,
} from '../support/flow';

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
  // The first visit needs the network: the reload can show only what the browser has kept from it.
  await openApp();
  await see('Welcome');
  await goOffline();
  await reload();
  await see('Welcome', 'Offline');
});

flow('texts never wait for their typeface, and stand in for it without serifs', async () => {
  await openApp();
  const text = thePage().getByText('Learn more');
  const family = await text.evaluate((element) => getComputedStyle(element).fontFamily);
  expect(family).toMatch(/sans-serif$/);
  // The result has to be exactly "swap", so a page without any Inter face fails as well.
  const displays = await thePage().evaluate(() =>
    [...document.fonts].flatMap((face) => (face.family === 'Inter' ? face.display : [])),
  );
  expect(new Set(displays)).toEqual(new Set(['swap'])); // by default they are invisible for seconds
});
