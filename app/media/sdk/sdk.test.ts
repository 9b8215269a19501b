import type { MediaObject } from 'app/data/photos/types';
import { AppConfig } from 'app/utils/config';

import { ALDER, BIRCH } from '../../../backend/seed/ids';
import { createWorld, type World } from '../../../tests/support/world';
import { getResourceURL, init } from '.';
import type { MediaSdkOptions } from './client';

jest.mock('app/platform/files', () => jest.requireActual('../../../tests/support/memoryFiles'));

let world: World;
const tokens = { anna: '', nomsa: '' };

beforeAll(async () => {
  world = createWorld();
  for (const name of ['anna', 'nomsa'] as const) {
    const reply = await fetch(`${AppConfig.apiURL}/login`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ email: `${name}@example.com`, password: world.password }),
    });
    tokens[name] = ((await reply.json()) as { _id: string })._id;
  }
});
beforeEach(() => world.sent.splice(0));

const options = (changes: Partial<MediaSdkOptions> = {}): MediaSdkOptions => ({
  menduURL: AppConfig.apiURL,
  menduToken: tokens.anna,
  organizationId: ALDER,
  ...changes,
});

test.each(['menduURL', 'menduToken', 'organizationId'])(
  'no client starts without %s',
  async (name) => {
    const start = init(options({ [name]: '  ' }));
    await expect(start).rejects.toMatchObject({
      name: 'Mendu Media Error',
      message: `"${name}" param is required`,
    });
    expect(world.sent).toEqual([]);
  },
);

test('storage of its own needs its own token', async () => {
  const start = init(options({ menduToken: tokens.nomsa, organizationId: BIRCH }));
  await expect(start).rejects.toThrow('"azureStorageToken" param is required for organizations');
  expect(world.sent).toHaveLength(1);
});

test('what went wrong at the start is told without the tokens', async () => {
  const start = init(options({ organizationId: 'x', azureStorageToken: 'secret' }));
  const message = String(await start.catch((error: Error) => error.message));
  expect(message).toMatch(
    /^An error occurred trying to get organization with id x\.\nError: .+\nInit args: {.*"organizationId":"x"}$/,
  );
  expect(message).toContain(AppConfig.apiURL);
  for (const token of ['secret', tokens.anna]) expect(message).not.toContain(token);
});

const jpeg = { fileType: 'image/jpeg' };
const file = { name: 'chosen.png', size: 3, arrayBuffer: async () => new Uint8Array(3).buffer };

test.each([
  ['"text/html" is an invalid file type.', { filePath: '/a.html', fileType: 'text/html' }],
  ['"fileExtension" param is required when "file" is sent', { ...jpeg, file }],
  ['either one of "file" or "filePath" parameters is required', jpeg],
])('an upload is refused before it begins: %s', async (text, upload) => {
  const client = await init(options());
  await expect(client.upload(upload)).rejects.toThrow(text);
  expect(world.sent).toHaveLength(1);
});

test('an organisation without a known storage takes no files', async () => {
  world.faults.push({ status: 200, body: { _id: ALDER } });
  const client = await init(options());
  await expect(client.upload({ ...jpeg, filePath: '/a.jpg' })).rejects.toThrow(
    'there is no uploading strategy for the "undefined" media provider',
  );
});

test('a file from a chooser keeps its name and can be read as text', async () => {
  const client = await init(options());
  const media = await client.upload({ file, fileExtension: '.png', fileType: 'image/png' });
  expect(media.originalFileName).toBe('chosen.png');
  expect(await client.fetchBase64(media)).toBe('data:image/png;base64,AAAA');
  await expect(client.download(media)).rejects.toThrow('not available');
});

const picture = { url: 'https://host/a', mimeType: 'image/png', provider: 'AWS_S3' } as MediaObject;

test.each<[string, Partial<MediaObject>, string]>([
  ['image URL could not be determined', { url: '' }, 'card'],
  ['image MIME type could not be determined', { mimeType: '' }, 'card'],
  [
    '"azureStorageToken" param is required.',
    { provider: 'EXTERNAL_AZURE_STORAGE_SERVICE' },
    'card',
  ],
  ['invalid size specified.', {}, 'huge'],
  [
    'there is no fetching strategy for the "FTP" media provider.',
    { provider: 'FTP' as never },
    'card',
  ],
])('a fetch is refused before it begins: %s', async (text, changes, size) => {
  const client = await init(options());
  const fetched = client.fetchToLocalPath({ ...picture, ...changes }, { size: size as never });
  await expect(fetched).rejects.toThrow(
    `an error occurred trying to get the local path where the file was stored.\nError: ${text}`,
  );
  expect(world.sent).toHaveLength(1);
});

test('only the back end serves pictures in several sizes', () => {
  expect(getResourceURL(picture, { size: 'card' })).toBe('https://host/a?size=card');
  expect(getResourceURL(picture)).toBe('https://host/a');
  const [elsewhere, unknown] = [{ provider: 'EXTERNAL_AZURE_STORAGE_SERVICE' as const }, {}];
  for (const provider of [elsewhere, unknown]) {
    expect(getResourceURL({ url: picture.url, ...provider }, { size: 'card' })).toBe(picture.url);
  }
});
