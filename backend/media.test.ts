/*
 * Follows files from upload to download, along two ways. Anna's photos are sent to this server,
 * which gives them an address of its own. Nomsa's organisation puts the file into a storage
 * container first and then registers its address in a second request. Besides the content, the
 * tests check who is turned away and with which status.
 */
import { seedId } from './seed/ids';
import { testServer } from './testClient';

const { ask, signIn, url } = testServer();

const photo = (content = 'the photo') => {
  const form = new FormData();
  form.append('file', new Blob([content], { type: 'image/jpeg' }), 'photo.jpg');
  return form;
};

test('an uploaded photo comes back, in every size, to those who are signed in', async () => {
  const anna = await signIn('anna');
  const { body: media } = await anna('POST', '{o}/media/upload', photo());
  expect(media).toEqual({
    id: expect.stringMatching(/^[0-9a-f]{24}$/),
    url: `${url()}/media/${media.id}`,
    provider: 'AWS_S3',
    mimeType: 'image/jpeg',
    fileExtension: '.jpg',
    resourceType: 'image',
    originalFileName: 'photo.jpg',
  });
  // `ask` is given a path, so the origin is cut from the address in the record.
  const path = new URL(media.url).pathname;
  const own = { Authorization: anna.token };
  expect((await ask('GET', `${path}?size=card`, undefined, own)).body).toBe('the photo');
  expect((await ask('GET', path)).status).toBe(401);
  const nomsa = await signInNomsa();
  // Nomsa is signed in, yet gets 404 and not 401: to her the photo does not exist.
  expect((await ask('GET', path, undefined, { Authorization: nomsa._id })).status).toBe(404);
});

test('sample photos are pictures', async () => {
  const anna = await signIn('anna');
  const address = `${url()}/media/${seedId('media', 2)}`;
  // Uses plain `fetch`, because the header and the raw bytes are needed.
  const response = await fetch(address, { headers: { Authorization: anna.token } });
  expect(response.headers.get('Content-Type')).toBe('image/png');
  const bytes = new Uint8Array(await response.arrayBuffer());
  // A PNG file starts with the byte 0x89, and the letters follow at positions 1 to 3.
  expect([...bytes.slice(1, 4)]).toEqual([...Buffer.from('PNG')]);
});

test('only the full photo of a challenge needs a token', async () => {
  const anna = await signIn('anna');
  const { photo: paths } = (await anna('GET', `{o}/challenges/${seedId('challenge', 2)}`)).body;
  const status = async (address: string) => (await fetch(address)).status;
  expect(await status(paths.localPath)).toBe(401);
  // The token may also travel in the address, where no header is set.
  expect(await status(`${paths.localPath}?access_token=${anna.token}`)).toBe(200);
  expect(await status(paths.localMiniPath)).toBe(200);
});

test('an organisation on Azure stores its files there and registers them', async () => {
  const { _id: token, account } = await signInNomsa();
  // The sign-in answer says where the container is, so it has to come before the upload.
  const container = new URL(account.organization.providers__azure_storage_storageURL);
  const address = `${container.pathname}/photo.jpg`;
  const refused = await ask('PUT', address, 'the photo');
  expect(refused).toMatchObject({ status: 401, body: expect.stringMatching(/error/i) });
  const bearer = { Authorization: 'Bearer anything' };
  expect((await ask('PUT', address, 'the photo', bearer)).body).toBe('');
  expect((await ask('GET', address, undefined, bearer)).body).toBe('the photo');

  // Registering sends only a description, no content; `bytes` is 9, the length of "the photo". The
  // address must come back just as it was given.
  const { body } = await ask(
    'POST',
    `/api/v1/organizations/${account.organization._id}/media`,
    {
      providerId: 'photo.jpg',
      providerContainerName: 'birch',
      providerURI: container.origin + address,
      mimeType: 'image/jpeg',
      resourceType: 'image',
      originalFileName: 'photo.jpg',
      fileExtension: '.jpg',
      bytes: 9,
      isPublic: false,
    },
    { Authorization: token },
  );
  expect(body).toMatchObject({
    url: container.origin + address,
    provider: 'EXTERNAL_AZURE_STORAGE_SERVICE',
  });
});

/**
 * Gives the whole answer of the sign-in: `_id` is the token for later requests, and `account`
 * holds the organisation with its storage address.
 */
async function signInNomsa() {
  const token = 'test:nomsa@example.com';
  return (await ask('POST', '/api/v1/auth/azure-active-directory', { token })).body;
}
