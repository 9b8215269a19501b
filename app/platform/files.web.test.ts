import { createServer, type IncomingMessage, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';

import { onPageExit } from './pageExit';
import * as files from './files';
import { itKeepsFiles } from './files.contract';
import { onFullDevice } from './room';

jest.mock('./pageExit', () => ({ onPageExit: jest.fn() }));

const path = `${files.documentsFolder}photo.jpg`;

itKeepsFiles();

it('finds its files again after a reload', async () => {
  await files.writeText(path, 'kept');
  await jest.isolateModulesAsync(async () => {
    const reloaded = jest.requireActual<typeof files>('./files');
    expect(await reloaded.readText(path)).toBe('kept');
  });
});

it('keeps long files where the browser takes no blobs', async () => {
  const put = jest.spyOn(IDBObjectStore.prototype, 'put').mockImplementationOnce(() => {
    throw new DOMException('The object can not be cloned.', 'DataCloneError');
  });
  const long = new Uint8Array(300_000).fill(65);
  await files.writePieces(path, [Promise.resolve(long)]);
  expect(put).toHaveBeenCalledTimes(2);
  expect(await files.readBytes(path)).toEqual(long);
});

it.each([
  ['lets the page react while it writes a long file', () => undefined, true],
  [
    'writes a long file in one go when the page is about to go',
    () => jest.mocked(onPageExit).mock.calls[0]![0](),
    false,
  ],
])('%s', async (_, before, reacts) => {
  const piece = new Uint8Array(100_000);
  const handled: boolean[] = [];
  let isHandled = false;
  before();
  setTimeout(() => (isHandled = true));
  function* pieces() {
    for (let i = 0; i < 50; i++) {
      handled.push(isHandled);
      for (const end = performance.now() + 1; performance.now() < end;);
      yield Promise.resolve(piece);
    }
  }
  await files.writePieces(path, pieces());
  expect(handled.at(-1)).toBe(reacts);
});

it('keeps a photo where there is no room by letting go of what can be had again', async () => {
  const isFull = new DOMException('The quota has been exceeded.', 'QuotaExceededError');
  const makeRoom = jest.fn(async () => undefined);
  onFullDevice(makeRoom);
  const put = jest.spyOn(IDBObjectStore.prototype, 'put');
  for (const keep of [
    () => files.writeBytes(path, new Uint8Array(3)),
    () => files.copyFile(path, `${path}.copy`),
    () => files.moveFile(`${path}.copy`, path),
  ]) {
    makeRoom.mockClear();
    put.mockImplementationOnce(() => {
      throw isFull;
    });
    await keep();
    expect(makeRoom).toHaveBeenCalledTimes(1);
  }
  expect(makeRoom).toHaveBeenCalledWith(`${path}.copy`);
  expect(await files.readBytes(path)).toEqual(new Uint8Array(3));

  await expect(files.copyFile(`${path}.gone`, path)).rejects.toThrow('there is no such file');
  expect(makeRoom).toHaveBeenCalledTimes(1);

  put.mockImplementation(() => {
    throw isFull;
  });
  const photo = files.writeBytes(path, new Uint8Array(3));
  await expect(photo).rejects.toThrow('No space is left on this device.');
  put.mockRestore();
});

it('shows a file under one address until the file changes', async () => {
  const made = jest.spyOn(URL, 'createObjectURL');
  const released = jest.spyOn(URL, 'revokeObjectURL');
  await files.writeText(path, 'first');
  const [first, again] = await Promise.all([files.displayUri(path), files.displayUri(path)]);
  expect(again).toBe(first);
  expect(made).toHaveBeenCalledTimes(1);

  await files.writeText(path, 'second');
  expect(released).toHaveBeenCalledWith(first);
  const second = await files.displayUri(path);
  expect(await (await fetch(second)).text()).toBe('second');

  await files.removeFile(path);
  expect(released).toHaveBeenCalledWith(second);
  await expect(files.displayUri(path)).rejects.toThrow(files.FileError);
});

describe('with a server', () => {
  let server: Server;
  let address: string;
  let received: { headers: IncomingMessage['headers']; body: string };

  beforeAll(async () => {
    server = createServer(async (request, reply) => {
      received = { headers: request.headers, body: await text(request) };
      reply.statusCode = request.url === '/missing' ? 404 : 201;
      reply.end('reply');
    });
    await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
    address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  });
  afterAll(() => {
    server.close();
    server.closeAllConnections();
  });

  it('downloads a file, and leaves none where the server refuses', async () => {
    const headers = { Authorization: 'token' };
    expect(await files.downloadFile(`${address}/photo`, path, { headers })).toEqual({
      status: 201,
    });
    expect(received.headers.authorization).toBe('token');
    expect(await files.readText(path)).toBe('reply');

    await files.removeFile(path);
    expect(await files.downloadFile(`${address}/missing`, path)).toEqual({ status: 404 });
    expect(await files.fileExists(path)).toBe(false);
  });

  it('uploads a file as the body or as a part of a form', async () => {
    await files.writeText(path, 'picture');
    expect(await files.uploadFile(address, path, { method: 'PUT' })).toEqual({
      status: 201,
      body: 'reply',
    });
    expect(received.body).toBe('picture');

    const multipart = { field: 'file', fileName: 'a.jpg', mimeType: 'image/jpeg' };
    await files.uploadFile(address, path, { method: 'POST', multipart });
    expect(received.headers['content-type']).toMatch('multipart/form-data');
    expect(received.body).toMatch(
      /name="file"; filename="a.jpg"\r\nContent-Type: image\/jpeg\r\n\r\npicture/,
    );
  });
});
