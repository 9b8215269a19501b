/** @jest-environment jsdom */
import { restartApp } from './lifecycle';
import type { replaceOldPage, syncUpdates } from './updates.web';

jest.mock('./lifecycle', () => ({ restartApp: jest.fn() }));
Object.assign(AbortSignal, { timeout: () => undefined }); // jsdom has none

const page = (version: string) =>
  `<script src="/_expo/static/js/web/common-1.js" defer></script>` +
  `<script src="/_expo/static/js/web/index-${version}.js" defer></script>`;

let answer: () => { ok: boolean; text: string };
let updates: { replaceOldPage: typeof replaceOldPage; syncUpdates: typeof syncUpdates };

beforeEach(() => {
  globalThis.fetch = jest.fn(async () => {
    const { ok, text } = answer();
    return { ok, text: async () => text } as Response;
  });
  sessionStorage.clear();
  jest.mocked(restartApp).mockClear();
  load('a');
});

/** The reload brings this version, whichever the server names when it is asked. */
function load(version: string) {
  document.body.innerHTML = page(version);
  jest.isolateModules(() => (updates = jest.requireActual('./updates.web')));
}

it.each<[string, typeof answer]>([
  ['is still the newest', () => ({ ok: true, text: page('a') })],
  ['has a server that is down', () => ({ ok: false, text: page('b') })],
  ['has a server that answers with something else', () => ({ ok: true, text: '<h1>Soon</h1>' })],
])('a page stays that %s', async (_, given) => {
  answer = given;
  await updates.replaceOldPage();
  expect(restartApp).not.toHaveBeenCalled();
});

it('a page of an older version is loaded anew once all is saved, unless the network has gone', async () => {
  answer = () => ({ ok: true, text: page('b') });
  const prepare = jest.fn(async () => {
    answer = () => {
      throw new TypeError('Failed to fetch');
    };
  });
  await updates.syncUpdates('', {} as never, prepare);
  await expect(updates.replaceOldPage()).rejects.toThrow('Failed to fetch');
  expect(restartApp).not.toHaveBeenCalled();

  answer = () => ({ ok: true, text: page('b') });
  prepare.mockResolvedValue();
  await updates.replaceOldPage();
  expect(restartApp).toHaveBeenCalledTimes(1);
});

it('a page that comes back old is loaded anew only for the next version', async () => {
  const loadsFor = async (version: string) => {
    jest.mocked(restartApp).mockClear();
    answer = () => ({ ok: true, text: page(version) });
    await updates.replaceOldPage();
    load('a');
    return jest.mocked(restartApp).mock.calls.length;
  };
  expect([await loadsFor('b'), await loadsFor('b'), await loadsFor('c')]).toEqual([1, 0, 1]);
});
