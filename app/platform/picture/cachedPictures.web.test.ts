import { forgetPictures, pictureFrom } from './cachedPictures.web';

const asked = jest.spyOn(globalThis, 'fetch');
const released = jest.spyOn(URL, 'revokeObjectURL');

beforeEach(async () => {
  await forgetPictures();
  jest.clearAllMocks();
  asked.mockImplementation(async () => new Response('picture'));
});

it('fetches a picture once for all views, past the cache of the browser', async () => {
  const [one, other] = await Promise.all([pictureFrom('https://a/1'), pictureFrom('https://a/1')]);
  expect([one, asked.mock.calls]).toEqual([other, [['https://a/1', { cache: 'no-store' }]]]);
  expect(one).toMatch(/^blob:/);
  await forgetPictures();
  expect(released).toHaveBeenCalledWith(one);
});

it.each([
  ['may be shown only', () => Promise.reject(new TypeError('Failed to fetch'))],
  ['is not there', async () => new Response('', { status: 404 })],
])('leaves one that %s to the image itself', async (_, answer) => {
  asked.mockImplementationOnce(answer);
  expect(await pictureFrom('https://b/1')).toBe('https://b/1');
  expect(await pictureFrom('https://b/1')).toMatch(/^blob:/);
});

it('keeps no more of them than a screen needs', async () => {
  const first = await pictureFrom('https://a/0');
  for (let i = 1; i <= 50; i++) await pictureFrom(`https://a/${i}`);
  expect(released.mock.calls).toEqual([[first]]);
});
