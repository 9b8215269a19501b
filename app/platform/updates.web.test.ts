/** @jest-environment jsdom */
import { restartApp } from './lifecycle';
import { replaceOldPage, syncUpdates } from './updates.web';

jest.mock('./lifecycle', () => ({ restartApp: jest.fn() }));
// jsdom has neither
Object.assign(AbortSignal, { timeout: () => undefined });
performance.getEntriesByType = () => [];

const page = (version: string) =>
  `<script src="/_expo/static/js/web/common-1.js" defer></script>` +
  `<script src="/_expo/static/js/web/index-${version}.js" defer></script>`;

let answer: () => { ok: boolean; text: string };

beforeEach(() => {
  document.body.innerHTML = page('a');
  globalThis.fetch = jest.fn(async () => {
    const { ok, text } = answer();
    return { ok, text: async () => text } as Response;
  });
  jest.mocked(restartApp).mockClear();
});

it.each<[string, typeof answer]>([
  ['is still the newest', () => ({ ok: true, text: page('a') })],
  ['has a server that is down', () => ({ ok: false, text: page('b') })],
  ['has a server that answers with something else', () => ({ ok: true, text: '<h1>Soon</h1>' })],
])('a page stays that %s', async (_, given) => {
  answer = given;
  await replaceOldPage();
  expect(restartApp).not.toHaveBeenCalled();
});

it('a page of an older version is loaded anew once all is saved, unless the network has gone', async () => {
  answer = () => ({ ok: true, text: page('b') });
  const prepare = jest.fn(async () => {
    answer = () => {
      throw new TypeError('Failed to fetch');
    };
  });
  await syncUpdates('', {} as never, prepare);
  await expect(replaceOldPage()).rejects.toThrow('Failed to fetch');
  expect(restartApp).not.toHaveBeenCalled();

  answer = () => ({ ok: true, text: page('b') });
  prepare.mockResolvedValue();
  await replaceOldPage();
  expect(restartApp).toHaveBeenCalledTimes(1);
});

it('a page that has just come back old is loaded anew only a minute later', async () => {
  answer = () => ({ ok: true, text: page('b') });
  performance.getEntriesByType = () => [{ type: 'reload' }] as never;
  const now = jest.spyOn(performance, 'now');
  const isReloadedAfter = (ms: number) => {
    now.mockReturnValue(ms);
    return replaceOldPage();
  };
  expect([await isReloadedAfter(59_000), await isReloadedAfter(61_000)]).toEqual([false, true]);
});
