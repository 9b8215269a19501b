// The device's files, kept in memory and free of real time: stands in for `app/platform/files`.
import type * as Files from 'app/platform/files';

/**
 * The functions below use this very map, which `disk.files` also names: a test empties it with
 * clear(), since assigning another map to `disk.files` would not reach them.
 */
const kept = new Map<string, Uint8Array>();

/**
 * The device itself, for tests that look into it or take their time to write. After `changesLeft`
 * further changes the app has ended: what it still tries fails and leaves no trace.
 */
export const disk = { files: kept, writeTime: 0, changesLeft: Infinity, isFull: false, writing: 0 };

const keyOf = (path: string) => path.replace('file://', '');

async function change(apply: () => unknown): Promise<void> {
  // Checked before anything is applied: with `changesLeft` at 1 the next change succeeds and the
  // one after it throws. Infinity less one stays Infinity, so by default there is no end.
  if (disk.changesLeft <= 0) throw new Error('The app has ended');
  disk.changesLeft -= 1;
  apply();
}

const read = (path: string): Uint8Array => {
  const bytes = kept.get(keyOf(path));
  if (!bytes) throw new Error(`There is no file ${path}`);
  return bytes;
};

export const withRoom: typeof Files.withRoom = (keep) => keep();

export const documentsFolder = '/documents/';
export const cacheFolder = '/cache/';

export const fileExists: typeof Files.fileExists = async (path) => kept.has(keyOf(path));
/**
 * Direct children only: in `/documents/`, the key `/documents/a` gives `a`, while `/documents/b/c`
 * has a further slash and is left out. The folder needs its closing slash, or nothing is found.
 */
export const namesIn: typeof Files.namesIn = async (folder) =>
  [...kept.keys()]
    .filter((key) => key.startsWith(folder) && !key.includes('/', folder.length))
    .map((key) => key.slice(folder.length));
export const readBytes: typeof Files.readBytes = async (path) => read(path);
export const readText: typeof Files.readText = async (path) => new TextDecoder().decode(read(path));
export const readBase64: typeof Files.readBase64 = async (path) =>
  Buffer.from(read(path)).toString('base64');
export const writeBytes: typeof Files.writeBytes = async (path, bytes) => {
  const key = keyOf(path);
  // A full disk refuses before a draft appears or a change is counted.
  if (disk.isFull) throw new Error('No space left on device');
  if (disk.writeTime > 0) {
    // As on a phone, an end in the middle leaves the old file and half of a draft.
    kept.set(`${key}.draft`, bytes.slice(0, bytes.length / 2));
    // Counts the writes under way, so that a test can tell when one is in its middle. The wait
    // uses setTimeout, so under fake timers the test decides how long it lasts.
    disk.writing += 1;
    await new Promise((resolve) => setTimeout(resolve, disk.writeTime));
    disk.writing -= 1;
    kept.delete(`${key}.draft`);
  }
  await change(() => kept.set(key, bytes));
};
/**
 * Waits for the pieces in order and writes them as one change; a piece that rejects leaves the
 * file as it was.
 */
export const writePieces: typeof Files.writePieces = async (path, pieces) => {
  const all: Uint8Array[] = [];
  for (const piece of pieces) all.push(await piece);
  await writeBytes(path, new Uint8Array(Buffer.concat(all)));
};
export const writeText: typeof Files.writeText = (path, text) =>
  writeBytes(path, new TextEncoder().encode(text));
/**
 * Removing a file that is not there succeeds and still uses up a change.
 */
export const removeFile: typeof Files.removeFile = (path) => change(() => kept.delete(keyOf(path)));
export const copyFile: typeof Files.copyFile = (from, to) =>
  change(() => kept.set(keyOf(to), read(from)));
/**
 * One change for both steps, so the app's end cannot fall between them. A missing source throws
 * before the target is touched.
 */
export const moveFile: typeof Files.moveFile = (from, to) =>
  change(() => {
    kept.set(keyOf(to), read(from));
    kept.delete(keyOf(from));
  });

export const uploadFile: typeof Files.uploadFile = async (
  url,
  path,
  { method, headers, multipart },
) => {
  // The form's own Content-Type is spread last below, because it must name the boundary that the
  // body uses.
  const content = multipart ? formOf(read(path), multipart) : { body: read(path) };
  const reply = await fetch(url, {
    method,
    headers: { ...headers, ...content.headers },
    body: content.body as BodyInit,
  });
  return { status: reply.status, body: await reply.text() };
};

type Multipart = NonNullable<Parameters<typeof Files.uploadFile>[2]['multipart']>;

function formOf(
  bytes: Uint8Array,
  { field, fileName, mimeType, parameters = {} }: Multipart,
): { body: Uint8Array; headers?: Record<string, string> } {
  // The header names the boundary without the two leading dashes, hence slice(2); the last line of
  // the body adds two at its end to close the form. Text fields come before the file.
  const line = '--a-line-between-parts';
  const part = (name: string, rest: string) =>
    `${line}\r\nContent-Disposition: form-data; name="${name}"${rest}`;
  const texts = Object.entries(parameters).map(([name, text]) => part(name, `\r\n\r\n${text}\r\n`));
  const file = part(field, `; filename="${fileName}"\r\nContent-Type: ${mimeType}\r\n\r\n`);
  return {
    headers: { 'Content-Type': `multipart/form-data; boundary=${line.slice(2)}` },
    body: Buffer.concat([
      Buffer.from(texts.join('') + file),
      bytes,
      Buffer.from(`\r\n${line}--\r\n`),
    ]),
  };
}

export const downloadFile: typeof Files.downloadFile = async (url, path, { headers } = {}) => {
  const reply = await fetch(url, { headers });
  // An answer such as 404 stores nothing and keeps an earlier file; the caller learns of it by the
  // status alone.
  if (reply.ok) kept.set(keyOf(path), new Uint8Array(await reply.arrayBuffer()));
  return { status: reply.status };
};

export const displayUri: typeof Files.displayUri = async (path) => `file://${keyOf(path)}`;
