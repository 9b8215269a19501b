import { createStore, del, get, promisifyRequest, set, type UseStore } from 'idb-keyval';

import { attempt, FileError } from './fileError';
import type * as Native from './files';

export { FileError };

export const documentsFolder: string = '/documents/';
export const cacheFolder: string = '/cache/';

type Bytes = Uint8Array<ArrayBuffer>;

// Each file is an entry of this database, its bytes under its path.
let database: UseStore | undefined;
const files = () => (database ??= createStore('tovima-files', 'files'));

export const fileExists: typeof Native.fileExists = (path) =>
  attempt('find', path, async () => {
    const found = await files()('readonly', (all) => promisifyRequest(all.count(keyOf(path))));
    return found > 0;
  });

export const readText: typeof Native.readText = async (path) =>
  new TextDecoder().decode(await read(path));

export const readBytes: typeof Native.readBytes = (path) => read(path);

export const readBase64: typeof Native.readBase64 = async (path) => {
  const bytes = await read(path);
  let binary = '';
  // A function takes only so many arguments.
  for (let start = 0; start < bytes.length; start += 8192) {
    binary += String.fromCharCode(...bytes.subarray(start, start + 8192));
  }
  return btoa(binary);
};

export const writeText: typeof Native.writeText = (path, text) =>
  write(path, new TextEncoder().encode(text));

export const writeBytes: typeof Native.writeBytes = (path, bytes) => write(path, bytes as Bytes);

export const removeFile: typeof Native.removeFile = async (path) => {
  await attempt('remove', path, () => del(keyOf(path), files()));
  forgetAddress(path);
};

export const moveFile: typeof Native.moveFile = async (from, to) => {
  if (keyOf(from) === keyOf(to)) return;
  await put(from, to, (all) => all.delete(keyOf(from)));
  forgetAddress(from);
};

export const copyFile: typeof Native.copyFile = (from, to) => put(from, to);

export const downloadFile: typeof Native.downloadFile = (url, path, { headers } = {}) =>
  attempt('download', path, async () => {
    const reply = await fetch(url, { headers });
    if (reply.ok) await write(path, new Uint8Array(await reply.arrayBuffer()));
    return { status: reply.status };
  });

export const uploadFile: typeof Native.uploadFile = async (
  url,
  path,
  { method, headers, multipart },
) => {
  const bytes = await read(path);
  return attempt('upload', path, async () => {
    const body = multipart ? formWith(bytes, multipart) : bytes;
    const reply = await fetch(url, { method, headers, body });
    return { status: reply.status, body: await reply.text() };
  });
};

// The address of a shown file stays the same until the file changes, and is released then.
const addresses = new Map<string, Promise<string>>();

export const displayUri: typeof Native.displayUri = (path) => {
  const key = keyOf(path);
  if (/^(https?|data|blob):/.test(key)) return Promise.resolve(key);
  const known = addresses.get(key);
  if (known) return known;
  const address = read(path).then((bytes) => URL.createObjectURL(new Blob([bytes])));
  addresses.set(key, address);
  address.catch(() => addresses.delete(key));
  return address;
};

function forgetAddress(path: string): void {
  const key = keyOf(path);
  addresses.get(key)?.then(URL.revokeObjectURL, () => undefined);
  addresses.delete(key);
}

function keyOf(path: string): string {
  return path.replace('file://', '');
}

function read(path: string): Promise<Bytes> {
  return attempt('read', path, async () => {
    const bytes = await get<Bytes>(keyOf(path), files());
    if (!bytes) throw new Error('there is no such file');
    return bytes;
  });
}

async function write(path: string, bytes: Bytes): Promise<void> {
  await attempt('write', path, () => set(keyOf(path), bytes, files()));
  forgetAddress(path);
}

/** Copies a file within one transaction, so that a move can't lose or double it. */
async function put(
  from: string,
  to: string,
  andThen?: (all: IDBObjectStore) => void,
): Promise<void> {
  await attempt('copy', from, () =>
    files()('readwrite', async (all) => {
      const bytes = await promisifyRequest(all.get(keyOf(from)));
      if (!bytes) throw new Error('there is no such file');
      all.put(bytes, keyOf(to));
      andThen?.(all);
      await promisifyRequest(all.transaction);
    }),
  );
  forgetAddress(to);
}

function formWith(
  bytes: Bytes,
  { field, fileName, mimeType, parameters }: NonNullable<Native.UploadOptions['multipart']>,
): FormData {
  const form = new FormData();
  Object.entries(parameters ?? {}).forEach(([name, value]) => form.append(name, value));
  form.append(field, new Blob([bytes], { type: mimeType }), fileName);
  return form;
}
