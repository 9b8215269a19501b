/*
 * Runs the web build with its outside services switched on, by rewriting the scripts on their way
 * to the browser, and checks what the page then sends and how it copes when a service can't be
 * reached. The https requests of the page are aborted unless a test adds a route of its own for a
 * host. The rewriting has to be set up before the app is opened, as it reaches only scripts that
 * are still to be loaded. The last test reads the built files themselves and needs no browser.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { PHONE_KEYS, webFolder } from '../../scripts/buildWeb';
import { enter, flow, openApp, press, see, signIn, theLog, thePage, type } from '../support/flow';

const KEYS = 'bugsnagApiKey|mixpanelToken|optimizelySDKKey|chatAppId|surveyWorkspace';
const SERVICES = [
  'cdn.optimizely.com',
  'sessions.bugsnag.com',
  'survey.survicate.com',
  'widget.intercom.io',
];

/** The scripts as a build with these settings has them. */
async function switchServicesOn() {
  // Playwright asks the route added last first, so a test that later adds one for a single host
  // answers that host itself, while the other https requests still fail.
  await thePage().route(/^https:/, (route) => route.abort());
  await thePage().route('**/_expo/**/*.js', async (route) => {
    const response = await route.fetch();
    // A key is filled only where nothing stands between its quotes: mixpanelToken:'' gets 32 ones,
    // and a key that has a value stays as it is.
    const script = (await response.text())
      .replace(/\bbuildType:'local'/, "buildType:'staging'")
      .replace(new RegExp(`\\b(${KEYS}):''`, 'g'), `$1:'${'1'.repeat(32)}'`);
    await route.fulfill({ response, body: script });
  });
}

/** What the page asks of this host next. */
const callOf = (host: string) =>
  thePage().waitForRequest((call) => call.url().includes(host), { timeout: 0 });

flow('a build for users works with every outside service switched on', async () => {
  await switchServicesOn();
  // The waits begin before the app is opened, or an early request would be missed. A request
  // counts as soon as it is made, so the aborted ones do too.
  const calls = SERVICES.map(callOf);
  await signIn();
  await see('Menu');
  await Promise.all(calls);
});

flow('a crash report has nothing of what people write, press or sign in with', async () => {
  const page = thePage();
  await switchServicesOn();
  await openApp();
  await page.goto(`${page.url()}?state=1&code=the-code#id_token=the-token`);
  await press('Close'); // of a sign-in that nobody waits for: the app comes in its place
  await enter('anna@example.com');
  await press('Explorer');
  await type('Search', 'unsent words');
  const report = callOf('notify.bugsnag.com');
  await page.evaluate(() => {
    const error = new Error('The crash at https://a.example/b?sig=the-token of anna@firma.example');
    // An error thrown in here would only reject the evaluate call, so the page's error handlers
    // are reached by an event.
    window.dispatchEvent(new ErrorEvent('error', { error, message: error.message, lineno: 1 }));
  });
  const text = (await report).postData()!;
  expect(text).toContain('The crash at https://a.example/b of');
  expect(text).not.toMatch(/the-code|the-token|unsent words|Explorer|firma/);
});

flow('support says that it is blocked, and opens for who asks again', async () => {
  const page = thePage();
  await switchServicesOn();
  await signIn();
  await press('Menu');
  await press('Help');
  await press('Help Center');
  await see('Not available');
  await press('OK');
  // The service's script tells what it hears.
  const body = 'window.Intercom = (...command) => console.log(JSON.stringify(command))';
  await page.route('https://widget.intercom.io/**', (route) => route.fulfill({ body }));
  const opened = page.waitForEvent('console', (line) => line.text().includes('showSpace'));
  await press('Help Center');
  await opened;
  expect(theLog().join()).toMatch(/"boot",.*"name":"Anna Albers"/);
});

flow(
  'routines are there also while the flag service can’t be reached, once it has named them',
  async () => {
    const page = thePage();
    await switchServicesOn();
    // Users are spread over 10,000 buckets, so this range puts everybody into the one variation.
    const everybody = { entityId: 'on', endOfRange: 10_000 };
    const rollout = {
      ...{
        id: '1',
        key: '1',
        layerId: '1',
        status: 'Running',
        audienceIds: [],
        forcedVariations: {},
      },
      variations: [{ id: 'on', key: 'on', featureEnabled: true }],
      trafficAllocation: [everybody],
    };
    const flag = { id: '2', key: 'fe_routines', rolloutId: '3', experimentIds: [], variables: [] };
    const json = {
      ...{ version: '4', accountId: '4', projectId: '5', revision: '1' },
      ...{ experiments: [], groups: [], audiences: [], attributes: [], events: [] },
      featureFlags: [flag],
      rollouts: [{ id: '3', experiments: [rollout] }],
    };
    const headers = { 'access-control-allow-origin': '*' };
    await page.route('https://cdn.optimizely.com/**', (route) => route.fulfill({ json, headers }));
    await signIn();
    await see('Findings to address');
    // Now the route of switchServicesOn aborts these requests again, and the reload has only what
    // the first visit left behind.
    await page.unroute('https://cdn.optimizely.com/**');
    await page.reload();
    await see('Findings to address');
  },
);

test('keys that only the phone apps need stay out of the browser', () => {
  const folder = webFolder();
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  const scripts = files.filter((file) => file.endsWith('.js'));
  const code = scripts.map((file) => readFileSync(join(folder, file), 'utf8')).join();
  // Shows that the settings are in what was read; with no scripts at all the next check would pass
  // for nothing.
  expect(code).toContain('bugsnagApiKey');
  expect(Object.values(PHONE_KEYS).filter((key) => code.includes(key))).toEqual([]);
});
