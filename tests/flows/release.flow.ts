import { enter, flow, openApp, press, see, thePage } from '../support/flow';

/** Somebody has the page open, and now the server has another version, whose scripts bear other names. */
async function openBeforeRelease() {
  const isAtRest = thePage().waitForResponse(/\/Sheets/); // the last script that a start asks for
  await openApp();
  await isAtRest;
  await thePage().route(/\/(static\/.+\.js)?$/, async (route) => {
    const url = route.request().url();
    if (url.includes('/static/js/')) return route.fulfill({ status: 404 });
    const response = await route.fetch({ url: url.replace('/static/new/', '/static/js/') });
    const body = (await response.text()).replaceAll('/static/js/', '/static/new/');
    return route.fulfill({ response, body });
  });
}

flow('whoever signs in on the page of an older version opens an item', async () => {
  await openBeforeRelease();
  const isLoadedAnew = thePage().waitForEvent('load');
  await enter('anna@example.com');
  await isLoadedAnew;
  await press('Label the tool cabinets');
  await see('Plan');
});

flow(
  'a provider of whom only the newer version knows the way has the app loaded anew',
  async () => {
    await openBeforeRelease();
    await press('welcome-button-login');
    const isLoadedAnew = thePage().waitForEvent('load');
    const opened = thePage().context().waitForEvent('page');
    await press('Microsoft');
    await isLoadedAnew;
    expect((await opened).isClosed()).toBe(true);
    await press('welcome-button-login');
    const provider = thePage().context().waitForEvent('page');
    await press('Microsoft');
    await (await provider).getByLabel('E-mail').waitFor();
  },
);
