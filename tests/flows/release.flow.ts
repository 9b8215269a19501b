/*
 * These tests publish a new version of the web app while somebody still has the old page open, and
 * expect the page to load itself anew. Each works on a fresh copy of the built app in a temporary
 * folder, served by its own server. `openBeforeRelease` loads the page and then renames the
 * scripts under it, so later requests of the old page miss.
 */
import {
  cpSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { webFolder } from '../../scripts/buildWeb';
import { enter, flow, press, see, theBackend, thePage } from '../support/flow';
import { serveWebApp } from '../support/webApp';

const folder = mkdtempSync(join(tmpdir(), 'tovima-release-'));
let server: Awaited<ReturnType<typeof serveWebApp>>;

beforeEach(async () => {
  // Renaming and rewriting happen in this copy, so the build stays as it is for other tests. The
  // folder is removed after each test and made again here.
  cpSync(webFolder(), folder, { recursive: true });
  server = await serveWebApp(folder, theBackend().url);
});
afterEach(async () => {
  await server.stop();
  rmSync(folder, { recursive: true });
});

/** Somebody has the page open, and now the server has another version, whose scripts bear other names. */
async function openBeforeRelease() {
  // Had the scripts moved before this one arrived, the start itself would break instead of a later
  // step.
  const isAtRest = thePage().waitForResponse(/\/Sheets/); // the last script that a start asks for
  await thePage().goto(server.url);
  await isAtRest;
  renameSync(join(folder, '_expo/static/js'), join(folder, '_expo/static/new'));
  for (const file of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
    // Other files, such as pictures, are skipped, as reading and writing them as text would spoil
    // them.
    if (!/\.(js|html)$/.test(file)) continue;
    const text = readFileSync(join(folder, file), 'utf8');
    writeFileSync(join(folder, file), text.replaceAll('/static/js/', '/static/new/'));
  }
}

/**
 * There is no time limit, so call this before the step that causes the reload and await it
 * afterwards.
 */
const reloaded = () => thePage().waitForEvent('load', { timeout: 0 });

flow('whoever signs in on the page of an older version opens an item', async () => {
  await openBeforeRelease();
  const isLoadedAnew = reloaded();
  await enter('anna@example.com');
  await isLoadedAnew;
  await press('Label the tool cabinets');
  await see('Plan');
});

flow('a way in that only the newer version knows has the app loaded anew', async () => {
  await openBeforeRelease();
  await press('welcome-button-login');
  const isLoadedAnew = reloaded();
  const opened = thePage().context().waitForEvent('page');
  await press('Microsoft');
  await isLoadedAnew;
  // The window that the old page opened must not be left behind. The second try, on the new page,
  // gets as far as the provider's form.
  expect((await opened).isClosed()).toBe(true);
  await press('welcome-button-login');
  const provider = thePage().context().waitForEvent('page');
  await press('Microsoft');
  await (await provider).getByLabel('E-mail').waitFor();
});
