import { File } from 'expo-file-system';

import * as files from './files';
import { itKeepsFiles } from './files.contract';

const path = `${files.documentsFolder}photo.jpg`;

itKeepsFiles();

it('keeps the old content when a write breaks off', async () => {
  await files.writeText(path, 'old');
  jest.spyOn(File.prototype, 'write').mockImplementationOnce(() => {
    throw new Error('No space left');
  });
  await expect(files.writeText(path, 'new')).rejects.toThrow('No space left');
  expect(await files.readText(path)).toBe('old');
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
