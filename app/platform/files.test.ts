import { File } from 'expo-file-system';

import * as files from './files';
import { itKeepsFiles } from './files.contract';

// Other tests keep their files in memory.
jest.unmock('./files');

const path = `${files.documentsFolder}photo.jpg`;

/** As both platforms do, which the library's own mock doesn't. */
function putLikePhones(how: 'move' | 'copy') {
  const put = File.prototype[how];
  jest.spyOn(File.prototype, how).mockImplementation(async function (this: File, ...args) {
    const [to] = args;
    if (to.exists) to.delete();
    await put.apply(this, args);
  });
}
beforeEach(() => {
  putLikePhones('move');
  putLikePhones('copy');
});
afterEach(() => jest.restoreAllMocks());

itKeepsFiles();

const photo = `${files.cacheFolder}picked.jpg`;

describe.each([
  ['says so', true],
  ['says nothing', false],
])('a full device, which takes a part and %s,', (_, isTold) => {
  const full = () => {
    if (isTold) throw new Error('No space left on device');
  };

  beforeEach(async () => {
    await files.writeText(path, 'old');
    await files.writeText(photo, 'a new photo');
    const { open } = File.prototype;
    const copy = jest.spyOn(File.prototype, 'copy');
    const copyAll = copy.getMockImplementation()!;
    jest.spyOn(File.prototype, 'open').mockImplementation(function (this: File, mode) {
      const handle = open.call(this, mode);
      const { writeBytes } = handle;
      handle.writeBytes = (bytes) => {
        writeBytes.call(handle, bytes.subarray(0, 2));
        full();
      };
      return handle;
    });
    copy.mockImplementation(async function (this: File, to, options) {
      await copyAll.call(this, to, options);
      (to as File).write('a n');
      full();
    });
  });

  it.each([
    ['write', () => files.writeText(path, 'a new text')],
    ['copy', () => files.copyFile(photo, path)],
  ])('keeps the old content, and nothing else, after a %s', async (_name, put) => {
    await expect(put()).rejects.toMatchObject({ name: 'FileError' });
    expect(await files.readText(path)).toBe('old');
    expect(await files.namesIn(files.documentsFolder)).toEqual(['photo.jpg']);
  });
});

it('takes no empty file for a photo: that is what a full device leaves of it', async () => {
  new File(`file://${photo}`).create({ overwrite: true });
  await expect(files.copyFile(photo, path)).rejects.toThrow('0 of 0 bytes were kept');
});

it('has the new content when the app ends while it takes the place of the old one', async () => {
  await files.writeText(path, 'old');
  const { moveSync } = File.prototype;
  jest
    .spyOn(File.prototype, 'moveSync')
    .mockImplementationOnce(moveSync)
    .mockImplementationOnce((to) => {
      to.delete();
      throw new Error('The app has ended');
    });
  await expect(files.writeText(path, 'new')).rejects.toThrow('The app has ended');
  expect([await files.fileExists(path), await files.readText(path)]).toEqual([true, 'new']);
  await files.removeFile(path);
  expect(await files.fileExists(path)).toBe(false);
});

it('leaves nothing where a file was that has moved, though the app ended while it was written', async () => {
  await files.writeText(path, 'old');
  await files.writeText(`${path}.new`, 'new');
  await files.moveFile(path, photo);
  expect([await files.fileExists(path), await files.readText(photo)]).toEqual([false, 'new']);
});

it('writes a file that somebody is already looking for', async () => {
  let isWritten = false;
  const writing = files.writeText(path, 'new').finally(() => (isWritten = true));
  while (!isWritten) await files.fileExists(path);
  await writing;
  expect(await files.readText(path)).toBe('new');
});

it.each(['response has status: 404', 'response has status 404'])(
  'tells a refused download (%s) from one that got no reply',
  async (refusal) => {
    const download = jest.spyOn(File, 'downloadFileAsync');
    download.mockRejectedValueOnce(new Error(refusal));
    expect(await files.downloadFile('https://a.example/1', path)).toEqual({ status: 404 });
    download.mockRejectedValueOnce(new Error('Unable to resolve host'));
    await expect(files.downloadFile('https://a.example/1', path)).rejects.toThrow('resolve host');
  },
);

it('downloads into a folder that nobody has made yet, from any address', async () => {
  const download = jest.spyOn(File, 'downloadFileAsync').mockImplementation(async (_, to) => {
    if (!(to as File).parentDirectory.exists) throw new Error('No such file or directory');
    (to as File).write('picture');
    return to as File;
  });
  const url = 'https://a.example/50%25 größer?size=card';
  await files.downloadFile(url, `${files.cacheFolder}media/1.jpg`);
  expect(await files.readText(`${files.cacheFolder}media/1.jpg`)).toBe('picture');
  expect(download.mock.calls[0]![0]).toBe('https://a.example/50%25%20gr%C3%B6%C3%9Fer?size=card');
});

it('finds a kept path again after iOS has moved the app', async () => {
  const folder = (id: string) =>
    `/var/mobile/Containers/Data/Application/${id}-AAAA-BBBB-CCCC-123456789012/Documents/`;
  await jest.isolateModulesAsync(async () => {
    const { Paths } = jest.requireActual('expo-file-system');
    const documents = { uri: `file://${folder('22222222')}` };
    jest.spyOn(Paths, 'document', 'get').mockReturnValue(documents);
    const later = jest.requireActual<typeof files>('./files');
    const uri = await later.displayUri(`${folder('11111111')}photo.jpg`);
    expect(uri).toBe(`file://${folder('22222222')}photo.jpg`);
  });
});
