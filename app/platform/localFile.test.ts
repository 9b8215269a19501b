import { File } from 'expo-file-system';

import { toLocalFile } from './localFile';

it.each<[string, number[], boolean]>([
  ['a whole one', [0xff, 0xd8, 1, 2, 0xff, 0xd9], true],
  ['the beginning of one', [0xff, 0xd8, 1, 2], false],
  ['nothing', [], false],
])('of the pictures that a full device may leave it takes %s: %p', async (_, bytes, isWhole) => {
  const file = new File('file:///mock/cache/turned.jpg');
  file.create({ overwrite: true });
  file.write(Uint8Array.from(bytes));
  const taken = await toLocalFile(file.uri).catch(() => null);
  expect(taken).toBe(isWhole ? file.uri : null);
});
