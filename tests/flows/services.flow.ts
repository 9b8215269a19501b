import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { PHONE_KEYS, webFolder } from '../../scripts/buildWeb';
import { flow, see, signIn, thePage } from '../support/flow';

const KEYS = 'bugsnagApiKey|mixpanelToken|optimizelySDKKey|chatAppId|surveyWorkspace';
const SERVICES = [
  'cdn.optimizely.com',
  'sessions.bugsnag.com',
  'survey.survicate.com',
  'widget.intercom.io',
];

flow('a build for users works with every outside service switched on', async () => {
  const page = thePage();
  await page.route(/^https:/, (route) => route.abort());
  // The scripts as a build with these settings has them.
  await page.route('**/_expo/**/*.js', async (route) => {
    const response = await route.fetch();
    const script = (await response.text())
      .replace(/\bbuildType:'local'/, "buildType:'staging'")
      .replace(new RegExp(`\\b(${KEYS}):''`, 'g'), `$1:'${'1'.repeat(32)}'`);
    await route.fulfill({ response, body: script });
  });
  const calls = SERVICES.map((host) =>
    page.waitForRequest((call) => call.url().includes(host), { timeout: 0 }),
  );
  await signIn();
  await see('Menu');
  await Promise.all(calls);
});

test('keys that only the phone apps need stay out of the browser', () => {
  const folder = webFolder();
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  const scripts = files.filter((file) => file.endsWith('.js'));
  const code = scripts.map((file) => readFileSync(join(folder, file), 'utf8')).join();
  expect(code).toContain('bugsnagApiKey');
  expect(Object.values(PHONE_KEYS).filter((key) => code.includes(key))).toEqual([]);
});
