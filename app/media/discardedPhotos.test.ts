import { create } from 'app/data/quickActions/actions';
import * as files from 'app/platform/files';
import { draftPlace } from 'app/services/navigation/useDraft';
import { keepDraft } from 'app/state/drafts/draftAt';
import { putStateAside } from 'app/state/persistence/clearSavedState';
import { getPersistor } from 'app/state/persistence/persistor';

import { seedId } from '../../backend/seed/ids';
import { startApp, startSignedIn } from '../../tests/support/app';
import { disk } from '../../tests/support/memoryFiles';
import { photos, takePhotos } from '../../tests/support/photos';

import { setCacheEntry } from './actions';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));
jest.mock('app/platform/cipher', () => jest.requireActual('../../tests/support/plainCipher'));

const { documentsFolder, fileExists, readBytes, removeFile, writeText } = files;
const [discarded, waiting] = photos;
const half = `${waiting}.draft`;
const left = () => Promise.all([discarded, half, waiting].map(fileExists));

const mentioning = (path: string) => JSON.stringify({ photo: path });

test.each([
  ['goes at the next start', undefined, '', false],
  ["goes while another person's work waits here", 'root.anna', mentioning(waiting), false],
  ["stays while another person's work names it", 'root.anna', mentioning(discarded), true],
  ['stays beside a state that could not be read', 'recent.unread', 'work', true],
])(
  'a photo that was discarded %s; one that is to be sent stays',
  async (_, record, text, isKept) => {
    const app = await startSignedIn();
    await takePhotos();
    app.world.isOffline = true;
    const moved = `file:///before/the/update${waiting}`;
    app.store.dispatch(create({ name: 'Oil', images: [moved], challenge: null }));
    const place = draftPlace('solution', seedId('finding', 1));
    keepDraft(place, { value: { photos: [discarded] }, seen: { photos: [] } });
    await app.world.pass(20_000);
    const next = await startApp();
    await next.world.pass(20_000);
    expect(await left()).toEqual([true, false, true]);

    keepDraft(place);
    await writeText(half, 'wait');
    await next.world.pass(20_000);
    expect(await left()).toEqual([true, true, true]); // an open screen may still hold it
    const other = `${documentsFolder}${record}`;
    if (record) await writeText(other, text);
    const last = await startApp();
    await last.world.pass(20_000);
    expect(await left()).toEqual([isKept, text === 'work', true]);
    await removeFile(other);
  },
);

test('a photo of somebody who comes back to their work in that very moment stays', async () => {
  const anna = seedId('account', 1);
  const app = await startSignedIn();
  await takePhotos();
  app.world.isOffline = true;
  await app.run(create({ name: 'Oil', images: [waiting], challenge: null }));
  await getPersistor()!.putAside(anna);

  const next = await startApp();
  const persistor = getPersistor()!;
  const { saved, bringBack } = persistor;
  persistor.saved = async () => {
    persistor.saved = saved;
    expect(await bringBack(anna)).toBe(true);
    await saved();
  };
  await next.world.pass(20_000);
  expect(await left()).toEqual([false, false, true]);
});

test('a photo stays while the work that needs it is put aside for the next person', async () => {
  const app = await startSignedIn();
  await takePhotos();
  app.world.isOffline = true;
  await app.run(create({ name: 'Oil', images: [waiting], challenge: null }));
  await app.world.pass(20_000);

  const next = await startApp();
  const third = `${documentsFolder}root.carl`;
  await writeText(third, '{}');
  jest.spyOn(files, 'readBytes').mockImplementation(async (path) => {
    if (path === third) await new Promise((resolve) => setTimeout(resolve, 3000));
    return readBytes(path);
  });
  await next.world.pass(3000);
  disk.writeTime = 1500; // so that the look for discarded photos begins in the middle
  void putStateAside(seedId('account', 1));
  await next.world.pass(20_000);
  disk.writeTime = 0;
  expect(await fileExists(waiting)).toBe(true);
  await removeFile(third);
});

test('what was on its way when the app ended goes at the next start, noted copies stay', async () => {
  const app = await startSignedIn();
  app.store.dispatch(
    setCacheEntry('https://a.example/1', '/before/the/update/cache/media/noted.jpg'),
  );
  await app.world.pass(1000);
  const paths = ['media/noted.jpg', 'media/lost', 'taken.jpg', 'of-another-library.db'];
  for (const path of paths) await writeText(`${files.cacheFolder}${path}`, 'content');
  const next = await startApp();
  await writeText(`${files.cacheFolder}media/new.jpg`, 'content');
  await next.world.pass(20_000);
  const isThere = [...paths, 'media/new.jpg'].map((path) =>
    fileExists(`${files.cacheFolder}${path}`),
  );
  expect(await Promise.all(isThere)).toEqual([true, false, false, true, true]);
});
