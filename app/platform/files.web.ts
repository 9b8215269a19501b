import { createStore, del, get, keys, promisifyRequest, set, type UseStore } from 'idb-keyval';

import { attempt, FileError } from './fileError';
import type * as Native from './files';
import { onPageExit } from './pageExit';
import { withRoomWhen } from './room';

export { FileError };

export const documentsFolder: string = '/documents/';
export const cacheFolder: string = '/cache/';

type Bytes = Uint8Array<ArrayBuffer>;
/** Long files are blobs: the browser keeps them beside the database, and nobody waits for a copy. */
type Content = Bytes | Blob;
const SLOWEST = 4; // bytes in a millisecond, of an upload that still comes to its end
const LONG = 200_000; // bytes; a shorter file takes longer as a blob

// Each file is an entry of this database, its content under its path.
let database: UseStore | undefined;
const files = () => (database ??= createStore('tovima-files', 'files'));

export const withRoom: typeof Native.withRoom = withRoomWhen(
  ({ cause }: FileError) => (cause as Error)?.name === 'QuotaExceededError',
);

export const fileExists: typeof Native.fileExists = (path) =>
  attempt('find', path, async () => {
    const found = await files()('readonly', (all) => promisifyRequest(all.count(keyOf(path))));
    return found > 0;
  });

export const namesIn: typeof Native.namesIn = (folder) =>
  attempt('list', folder, async () =>
    (await keys<string>(files()))
      .filter((key) => key.startsWith(folder) && !key.includes('/', folder.length))
      .map((key) => key.slice(folder.length)),
  );

export const readText: typeof Native.readText = async (path) =>
  new TextDecoder().decode(await readBytes(path));

export const readBytes: typeof Native.readBytes = async (path) => bytesOf(await read(path));

export const readBase64: typeof Native.readBase64 = async (path) => {
  const bytes = await readBytes(path);
  let binary = '';
  // A function takes only so many arguments.
  for (let start = 0; start < bytes.length; start += 8192) {
    binary += String.fromCharCode(...bytes.subarray(start, start + 8192));
  }
  return btoa(binary);
};

export const writeText: typeof Native.writeText = (path, text) =>
  write(path, new TextEncoder().encode(text));

export const writeBytes: typeof Native.writeBytes = (path, bytes) =>
  withRoom(() => write(path, bytes as Bytes));

export const writePieces: typeof Native.writePieces = async (path, pieces) => {
  const blobs: Blob[] = [];
  let waiting: Bytes[] = [];
  for (const piece of pieces) {
    const bytes = (await piece) as Bytes;
    if (waiting.length + blobs.length > 0 && !isLeaving) await nextTask();
    waiting.push(bytes);
    if (lengthOf(waiting) < LONG) continue;
    blobs.push(new Blob(waiting));
    waiting = [];
  }
  await write(path, blobs.length > 0 ? new Blob([...blobs, ...waiting]) : join(waiting));
};

/** A page that is about to go has no further turn: all has to be written in this one. */
let isLeaving = false;
onPageExit(() => {
  isLeaving = true;
  setTimeout(() => (isLeaving = false)); // it has stayed after all
});

/**
 * Lets the page react in between: a browser may seal a piece before it goes on, and awaiting that alone
 * gives nobody else a turn. Unlike a timer it also goes on in a page that nobody sees.
 */
const nextTask = () =>
  new Promise((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      port1.close();
      resolve(undefined);
    };
    port2.postMessage(null);
  });

export const removeFile: typeof Native.removeFile = async (path) => {
  await attempt('remove', path, () => del(keyOf(path), files()));
  forgetAddress(path);
};

export const moveFile: typeof Native.moveFile = async (from, to) => {
  if (keyOf(from) === keyOf(to)) return;
  await withRoom(() => put(from, to, (all) => all.delete(keyOf(from))), from);
  forgetAddress(from);
};

export const copyFile: typeof Native.copyFile = (from, to) => withRoom(() => put(from, to), from);

export const downloadFile: typeof Native.downloadFile = (url, path, { headers } = {}) =>
  attempt('download', path, async () => {
    const reply = await fetch(url, { headers, cache: 'no-store' }); // it is kept here
    const content = await reply.blob();
    if (reply.ok && !content.size) throw new Error('the answer was empty');
    if (reply.ok) await write(path, content);
    return { status: reply.status };
  });

export const uploadFile: typeof Native.uploadFile = async (
  url,
  path,
  { method, headers, multipart },
) => {
  const content = await read(path);
  return attempt('upload', path, async () => {
    const body = multipart ? formWith(content, multipart) : content;
    // Phones end an upload on which nothing moves. A browser doesn't tell how much has gone out.
    const size = content instanceof Blob ? content.size : content.length;
    const signal = AbortSignal.timeout(60_000 + Math.ceil(size / SLOWEST));
    const reply = await fetch(url, { method, headers, body, signal });
    return { status: reply.status, body: await reply.text() };
  });
};

// The address of a shown file stays the same until the file changes, and is released then.
const addresses = new Map<string, Promise<string>>();

export const displayUri: typeof Native.displayUri = (path) => {
  const key = keyOf(path);
  if (/^(https?|data|blob):/.test(key)) return Promise.resolve(key);
  const made = addresses.get(key);
  if (made) return made;
  const address = read(path).then((content) => URL.createObjectURL(new Blob([content])));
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

function read(path: string): Promise<Content> {
  return attempt('read', path, async () => {
    const content = await get<Content>(keyOf(path), files());
    if (!content) throw new Error('there is no such file');
    return content;
  });
}

const bytesOf = async (content: Content): Promise<Bytes> =>
  content instanceof Blob ? new Uint8Array(await content.arrayBuffer()) : content;

async function write(path: string, content: Content): Promise<void> {
  await attempt('write', path, async () => {
    try {
      await set(keyOf(path), content, files());
    } catch (error) {
      // Some browsers keep no blobs in private windows.
      if (!(content instanceof Blob)) throw error;
      await set(keyOf(path), await bytesOf(content), files());
    }
  });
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

const lengthOf = (pieces: Bytes[]) => pieces.reduce((sum, { length }) => sum + length, 0);

function join(pieces: Bytes[]): Bytes {
  const all = new Uint8Array(lengthOf(pieces));
  let end = 0;
  for (const piece of pieces) {
    all.set(piece, end);
    end += piece.length;
  }
  return all;
}

function formWith(
  content: Content,
  { field, fileName, mimeType, parameters }: NonNullable<Native.UploadOptions['multipart']>,
): FormData {
  const form = new FormData();
  Object.entries(parameters ?? {}).forEach(([name, value]) => form.append(name, value));
  form.append(field, new Blob([content], { type: mimeType }), fileName);
  return form;
}
