import type { MediaObject } from 'app/data/photos/types';
import * as files from 'app/platform/files';
import * as images from 'app/platform/imageManipulation';
import { networkStatusChange } from 'app/state/network/actions';
import { loginWithAzureSuccess } from 'app/state/session/actions';

import { BIRCH, seedId } from '../../backend/seed/ids';
import { startSignedIn } from '../../tests/support/app';
import { Media } from '.';
import { setCacheEntry } from './actions';
import { makeRoom } from './operations';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

jest.mock('app/utils/config', () => {
  const actual = jest.requireActual('app/utils/config');
  const mediaHost = 'https://photos.example';
  return { ...actual, AppConfig: { ...actual.AppConfig, mediaHost } };
});

const { documentsFolder, fileExists, readText, removeFile, writeText } = files;
const photo = `${documentsFolder}photo.jpg`;

let app: Awaited<ReturnType<typeof startSignedIn>>;
let dispatched: jest.SpyInstance;

async function open(email?: string) {
  app = await startSignedIn(email);
  await writeText(photo, 'the photo');
  dispatched = jest.spyOn(app.store, 'dispatch');
}

/** What the back end does while the app waits for it. */
async function during<Result>(work: Promise<Result>): Promise<Result> {
  work.catch(() => undefined); // told by the caller's own look at it
  await app.world.pass(10);
  return work;
}

const types = () => dispatched.mock.calls.splice(0).map(([{ type }]) => type);
const requests = () => app.sent().map(({ request }) => request);
const cache = () => app.state().media.cache;

describe("photos in the back end's own storage", () => {
  beforeEach(() => open());

  test('an uploaded photo is stored under the id that the back end gave it', async () => {
    const media = (await during(Media.uploadImage(`file://${photo}`)))!;
    expect(app.world.db.media.get(media.id).originalFileName).toBe('photo.jpg');
    expect(app.state().data.photos[media.id]).toEqual(media);
    expect(requests()).toEqual(['GET {o}', 'POST {o}/media/upload']);
    expect(types()).toEqual([
      'app/media/UPLOAD_IMAGE',
      'app/media/SET_CACHE_ENTRY',
      'app/data/UPDATE',
      'app/queue/NOTE_UPLOAD',
      'app/media/UPLOAD_IMAGE_SUCCESS',
    ]);
  });

  test('lists show a photo that was sent from here without fetching it, from a small copy', async () => {
    let end!: () => void;
    const work = new Promise<void>((resolve) => (end = resolve));
    const manipulate = jest.spyOn(images, 'transformImage').mockImplementationOnce(async () => {
      await work;
      await writeText('/cache/made.jpg', 'small');
      return { path: '/cache/made.jpg', width: 1080, height: 810 };
    });
    const media = (await during(Media.uploadImage(photo)))!; // doesn't wait for that work
    end();
    await app.world.pass(10);
    manipulate.mockRestore();
    const shown = [{ size: 'card' }, { size: 'square' }, {}] as const;
    const paths = await Promise.all(shown.map((options) => Media.fetchImage(media, options)));
    const texts = await Promise.all(paths.map((path) => readText(path!)));
    expect(texts).toEqual(['small', 'small', 'the photo']);
  });

  test('of the photos that were sent from here the newest hundred stay on the phone', async () => {
    const copies = ['/cache/media/fetched.jpg', '/cache/1.jpg', '/cache/2.jpg'];
    for (const path of copies) await writeText(path, 'copy');
    for (const path of [
      ...copies,
      ...Array.from({ length: 98 }, (_, i) => `/cache/${i + 3}.jpg`),
    ]) {
      app.store.dispatch(setCacheEntry(`https://a.example${path}`, path));
    }
    await during(Media.uploadImage(photo));
    expect(await Promise.all(copies.map(fileExists))).toEqual([true, false, true]);
  });

  test('of the pictures that were looked at the newest thousand stay', async () => {
    const media = (await during(Media.uploadImage(photo)))!;
    const old = ['/cache/media/1.jpg', '/cache/media/2.jpg'];
    for (const path of old) await writeText(path, 'copy');
    const others = Array.from({ length: 1096 }, (_, i) => `/cache/media/${i + 3}.jpg`);
    for (const path of [...old, ...others]) {
      app.store.dispatch(setCacheEntry(`https://a.example${path}`, path));
    }
    app.store.dispatch(setCacheEntry('https://a.example/cache/media/1.jpg', old[0]!)); // fetched anew
    await during(Media.fetchImage(media, { size: 'card' }));
    expect(Object.keys(cache())).toHaveLength(1100);
    await during(Media.fetchImage(media, { size: 'wide' }));
    expect(Object.keys(cache())).toHaveLength(1000);
    expect(await Promise.all(old.map(fileExists))).toEqual([true, false]);
  });

  test('a photo counts as sent before an older picture goes for it', async () => {
    const old = '/cache/media/1.jpg';
    await writeText(old, 'copy');
    for (const path of [old, ...Array.from({ length: 1099 }, (_, i) => `/cache/media/${i + 2}`)]) {
      app.store.dispatch(setCacheEntry(`https://a.example${path}`, path));
    }
    const sent: string[][] = [];
    const removing = jest.spyOn(files, 'removeFile').mockImplementation(async (path) => {
      if (path === old) sent.push(Object.keys(app.state().queue.uploads));
    });
    await during(Media.uploadImage(photo));
    removing.mockRestore();
    expect(sent).toEqual([[photo]]);
  });

  test('on a full device fetched pictures go, but neither new photos nor the one in use', async () => {
    const media = (await during(Media.uploadImage(photo)))!;
    const size = async (size: 'card' | 'wide') =>
      (await during(Media.fetchImage(media, { size })))!;
    const [edited, other] = [await size('card'), await size('wide')];
    await makeRoom(edited);
    expect(await Promise.all([photo, edited, other].map(fileExists))).toEqual([true, true, false]);
    expect(await size('wide')).not.toBe(other);
  });

  test('a photo that was deleted since is no failure and no upload', async () => {
    expect(await during(Media.uploadImage(`${documentsFolder}gone.jpg`))).toBeUndefined();
    expect([types(), requests()]).toEqual([[], []]);
  });

  test.each([
    ['refused', () => app.world.faults.push({ late: 0 }, { status: 413 }), 'status code 413'],
    ['tried offline', () => app.store.dispatch(networkStatusChange(false)), 'offline'],
  ])('an upload that is %s fails and leaves the photo', async (_, disturb, reason) => {
    disturb();
    types();
    const upload = Media.uploadImage(photo);
    upload.catch(() => undefined);
    await app.world.pass(500);
    await expect(upload).rejects.toThrow(reason);
    expect(types()).toEqual(['app/media/UPLOAD_IMAGE', 'app/media/UPLOAD_IMAGE_FAILURE']);
    expect(await fileExists(photo)).toBe(true);
  });

  test('the organisation is asked for once a session, by whoever comes first', async () => {
    const other = `${documentsFolder}other.jpg`;
    await writeText(other, 'the other photo');
    await during(Promise.all([Media.init(), Media.uploadImage(photo), Media.uploadImage(other)]));
    await during(Media.init());
    expect(requests().sort()).toEqual([
      'GET {o}',
      'POST {o}/media/upload',
      'POST {o}/media/upload',
    ]);
    await app.signIn('bernd@example.com');
    app.sent();
    await during(Media.init());
    expect(requests()).toEqual(['GET {o}']);
  });

  describe('a picture', () => {
    let media: MediaObject;
    beforeEach(async () => {
      media = (await during(Media.uploadImage(photo)))!;
      app.sent();
      types();
    });
    const show = () => during(Media.fetchImage(media, { size: 'square' }));

    test('is fetched once for all views, and again when its file is gone', async () => {
      const [path, other] = await Promise.all([show(), show()]);
      expect(path).toMatch(/\.jpg$/);
      expect(other).toBe(path);
      expect(requests()).toEqual([`GET ${media.url}?size=square`]);
      expect(types()).toEqual(['app/media/SET_CACHE_ENTRY']);
      expect(Media.selectors.localPathByMediaObject(app.state(), media, 'square')).toBe(path);
      expect(Media.selectors.localPathByMediaObject(app.state(), media, 'card')).toBeNull();

      expect(await show()).toBe(path);
      expect([types(), requests()]).toEqual([[], []]);
      await removeFile(path!);
      expect(await show()).not.toBe(path);
      expect(requests()).toHaveLength(1);
    });

    test('needs no connection once it is here', async () => {
      app.store.dispatch(networkStatusChange(false));
      expect(await show()).toBeNull();
      app.store.dispatch(networkStatusChange(true));
      const path = await show();
      app.store.dispatch(networkStatusChange(false));
      expect(await show()).toBe(path);
    });

    test('is not fetched as it was sent from here, though that file is gone', async () => {
      await removeFile(photo);
      app.store.dispatch(networkStatusChange(false));
      const copy = await during(Media.fetchImage(media));
      expect([await readText(copy!), requests()]).toEqual(['the photo', []]);
    });

    test('is the photo itself, until that is gone after it was sent', async () => {
      expect(await during(Media.fetchImage(photo))).toBe(photo);
      await removeFile(photo);
      const copy = await during(Media.fetchImage(photo, { size: 'square' }));
      expect(copy).toBe(await show());
      expect(requests()).toEqual([`GET ${media.url}?size=square`]);
    });

    test('is no error page: a refusal fails, and the next view tries again', async () => {
      app.world.faults.push({ status: 404 });
      await expect(show()).rejects.toThrow('status code 404');
      expect(Media.selectors.localPathByMediaObject(app.state(), media, 'square')).toBeNull();
      expect(await show()).not.toBeNull();
    });

    test('goes at logout', async () => {
      const path = await show();
      types();
      await Media.destroy();
      expect(await fileExists(path!)).toBe(false);
      expect(types()).toEqual(['app/media/CLEAR_CACHE']);
      expect(cache()).toEqual({});
    });
  });
});

test.each([
  ['.png', /^[^.]+\.png$/],
  ['.x/../../documents/saved', /^\/cache\/media\/[\w-]+$/],
])('the copy of a photo that ends in "%s" lies where copies lie', async (fileExtension, place) => {
  await open();
  const media = { ...app.world.db.media.get(seedId('media', 1)), url: 'http://127.0.0.1:4100/a' };
  app.world.faults.push({ late: 0 }, { status: 200 });
  const path = await during(Media.fetchImage({ ...media, fileExtension }));
  expect(path!.replace('file://', '')).toMatch(place);
});

test.each([
  ['the session', 'anna@example.com'],
  ['the storage', 'nomsa@example.com'],
])('a photo that somebody keeps elsewhere is fetched without the token of %s', async (_, email) => {
  await open(email);
  const storage = { accessToken: 'storage' };
  app.store.dispatch(loginWithAzureSuccess({ session: {}, user: {}, storage } as never));
  const { session, data } = app.state();
  const organization = data.accounts[data.sessions[session.current]!.account]!.organization;
  const media = (await app.world.ask(
    'POST',
    `/organizations/${organization}/media`,
    session.current,
    {
      providerURI: 'http://127.0.0.1:4100@example.com/photo.jpg',
      mimeType: 'image/jpeg',
    },
  )) as MediaObject;
  await during(Media.init());
  const fetched = jest.spyOn(global, 'fetch');
  app.world.faults.push({ status: 200 });
  expect(await during(Media.fetchImage(media))).not.toBeNull();
  expect(fetched).toHaveBeenCalledWith(media.url, expect.anything());
  expect(fetched.mock.lastCall![1]!.headers).not.toHaveProperty('Authorization');
});

test.each([
  ['the host that a setting names gets', 'https://photos.example/a.jpg', true],
  ['one with a similar name does not get', 'https://photos.example.org/a.jpg', false],
])('of the hosts that keep photos, %s the session', async (_, url, isNamed) => {
  await open();
  const fetched = jest.spyOn(global, 'fetch');
  app.world.faults.push({ late: 0 }, { status: 200 });
  const media = { ...app.world.db.media.get(seedId('media', 1)), url };
  expect(await during(Media.fetchImage(media))).not.toBeNull();
  const [address, { headers }] = fetched.mock.lastCall as [string, { headers: object }];
  expect([address, 'Authorization' in headers]).toEqual([url, isNamed]);
});

describe("photos in the organisation's own Azure storage", () => {
  const container = () => app.world.db.organizations.get(BIRCH).storageContainer;
  const blob = () => `http://127.0.0.1:4100/blobs/${container()}/photo.jpg`;

  beforeEach(async () => {
    await open('nomsa@example.com');
    const storage = { accessToken: 'storage' };
    app.store.dispatch(loginWithAzureSuccess({ session: {}, user: {}, storage } as never));
    types();
  });

  test('a photo goes there, is registered, and comes back from there', async () => {
    const fetched = jest.spyOn(global, 'fetch');
    const media = (await during(Media.uploadImage(photo)))!;
    expect(app.sent()).toEqual([
      { request: 'GET {o}' },
      { request: `PUT ${blob()}` },
      {
        request: 'POST {o}/media',
        body: {
          providerId: `${container()}/photo`,
          providerContainerName: container(),
          providerURI: blob(),
          mimeType: 'image/jpeg',
          resourceType: 'image',
          originalFileName: 'photo.jpg',
          fileExtension: '.jpg',
          bytes: 0,
          isPublic: false,
        },
      },
    ]);
    expect(fetched.mock.calls[1]![1]!.headers).toEqual({
      Authorization: 'Bearer storage',
      'x-ms-blob-type': 'BlockBlob',
      'x-ms-version': '2019-07-07',
      'Cache-Control': 'max-age=31536000000, must-revalidate',
    });

    await Media.destroy(); // as on a colleague's phone, which has no copy
    await during(Media.setAzureStorageToken('renewed'));
    expect(await during(Media.fetchImage(media, { size: 'card' }))).toMatch(/\.jpg$/);
    expect(requests()).toEqual([`GET ${blob()}`]);
    expect(fetched.mock.calls.at(-1)![1]!.headers).toMatchObject({
      Authorization: 'Bearer renewed',
      'x-ms-version': '2019-07-07',
    });
  });

  test.each([
    ['goes with the new token once an old one is renewed', true, 1000],
    ['waits some seconds for that, and no longer', false, 5000],
  ])('a photo %s', async (_, isRenewed, ms) => {
    await during(Media.init());
    app.sent();
    const fetched = jest.spyOn(global, 'fetch');
    const keep = (accessToken: string, expireOn: number) =>
      app.store.dispatch(loginWithAzureSuccess({ storage: { accessToken, expireOn } }));
    keep('old', Date.now());
    const upload = Media.uploadImage(photo);
    await app.world.pass(ms - 500);
    expect(requests()).toEqual([]);
    if (isRenewed) {
      keep('new', Date.now() + 3_600_000);
      await Media.setAzureStorageToken('new');
    }
    await app.world.pass(1000);
    expect(await upload).toMatchObject({ originalFileName: 'photo.jpg' });
    const { headers } = fetched.mock.calls.find(([url]) => url === blob())![1]!;
    expect(headers).toMatchObject({ Authorization: `Bearer ${isRenewed ? 'new' : 'storage'}` });
  });

  test.each([
    ['a refusal', { status: 403, body: {} }, 'Request failed with status code 403'],
    ['an error document', { status: 200, body: { Code: 'ServerError' } }, '{"Code":"ServerError"}'],
  ])('%s of the storage is told, and nothing is registered', async (_, fault, reason) => {
    await during(Media.init());
    app.sent();
    app.world.faults.push(fault);
    await expect(during(Media.uploadImage(photo))).rejects.toThrow(
      `An error occurred trying to upload your file to Azure Storage.\nAzure error: ${reason}`,
    );
    expect(requests()).toEqual([`PUT ${blob()}`]);
  });

  test('a photo that cannot be registered fails', async () => {
    await during(Media.init());
    app.world.faults.push({ late: 0 }, { status: 500 });
    const upload = Media.uploadImage(photo);
    upload.catch(() => undefined);
    await app.world.pass(500);
    await expect(upload).rejects.toThrow(
      'An error occurred trying to create a Mendu Media Object.\nMendu error: Request failed with status code 500',
    );
    expect(app.state().data.photos[seedId('media', 1)]).toBeUndefined();
  });
});
