import { Directory, File, Paths, UploadType } from 'expo-file-system';

import { attempt, FileError } from './fileError';
import { withRoomWhen } from './room';

export { FileError };

export interface UploadOptions {
  method: 'POST' | 'PUT' | 'PATCH';
  headers?: Record<string, string>;
  /** Sends the file as one part of a form; without it the file is the body itself. */
  multipart?: {
    field: string;
    fileName: string;
    mimeType: string;
    parameters?: Record<string, string>;
  };
}

/** For what must last. Like every folder here it ends in "/". */
export const documentsFolder = pathOf(Paths.document.uri);
/** For what can be fetched again; the system may empty it. */
export const cacheFolder = pathOf(Paths.cache.uri);

/** A photo takes less. What the system says of a full device depends on its language. */
const LEAST_ROOM = 20_000_000; // bytes

/** For what writes photos: tries again with more room when there was none. */
export const withRoom = withRoomWhen(() => Paths.availableDiskSpace < LEAST_ROOM);

export async function fileExists(path: string): Promise<boolean> {
  return wholeFile(path).exists;
}

/** The names of the files in a folder, not of those in folders below it; none without that folder. */
export function namesIn(folder: string): Promise<string[]> {
  return attempt('list', folder, async () => {
    const directory = new Directory(uriOf(folder));
    const all = directory.exists ? directory.list() : [];
    return all.flatMap((found) => (found instanceof File ? found.name : []));
  });
}

export function readText(path: string): Promise<string> {
  return attempt('read', path, () => wholeFile(path).text());
}

export function readBytes(path: string): Promise<Uint8Array> {
  return attempt('read', path, () => wholeFile(path).bytes());
}

export function readBase64(path: string): Promise<string> {
  return attempt('read', path, () => wholeFile(path).base64());
}

export function writeText(path: string, text: string): Promise<void> {
  return writeBytes(path, new TextEncoder().encode(text));
}

export function writeBytes(path: string, bytes: Uint8Array): Promise<void> {
  return withRoom(() => writePieces(path, [bytes]));
}

/** For long contents: each piece is asked for when the one before it is written, and the app goes on. */
export function writePieces(
  path: string,
  pieces: Iterable<Uint8Array | Promise<Uint8Array>>,
): Promise<void> {
  return attempt('write', path, () =>
    replace(path, async (draft) => {
      draft.create({ overwrite: true });
      // On a full device `draft.write` would lose the rest in silence, or end the app.
      const handle = draft.open();
      let size = 0;
      try {
        for (const piece of pieces) {
          const bytes = await piece;
          handle.writeBytes(bytes);
          size += bytes.length;
        }
      } finally {
        handle.close();
      }
      return size;
    }),
  );
}

/** Completes as well when there is no such file. */
export function removeFile(path: string): Promise<void> {
  return attempt('remove', path, async () => {
    for (const file of [finishedDraft(path), fileAt(path)]) if (file.exists) file.delete();
  });
}

/** Replaces a file that is already at the new place, as `copyFile` does. */
export async function moveFile(from: string, to: string): Promise<void> {
  // The library deletes what is at the new place first, which here is the file itself.
  if (uriOf(from) === uriOf(to)) return;
  await attempt('move', from, () => wholeFile(from).move(fileAt(to), { overwrite: true }));
}

export function copyFile(from: string, to: string): Promise<void> {
  const copy = () =>
    replace(to, async (draft) => {
      const file = wholeFile(from);
      await file.copy(draft, { overwrite: true });
      return file.size;
    });
  return attempt('copy', from, () => withRoom(copy, from));
}

/** Writes the file only when the reply is a success; fails when there was none, or not a whole one. */
export function downloadFile(
  url: string,
  path: string,
  { headers }: { headers?: Record<string, string> } = {},
): Promise<{ status: number }> {
  return attempt('download', path, async () => {
    // Phones refuse an address with a space or the like in it, which browsers escape themselves.
    const address = encodeURI(url).replaceAll('%25', '%');
    try {
      await replace(path, async (draft) => {
        await File.downloadFileAsync(address, draft, { headers, idempotent: true });
        return draft.size;
      });
      return { status: 200 };
    } catch (error) {
      // The library names the status of a refusal in the text of its error only.
      const status = /response has status:? (\d{3})/.exec(String(error))?.[1];
      if (!status) throw error;
      return { status: Number(status) };
    }
  });
}

export function uploadFile(
  url: string,
  path: string,
  { method, headers, multipart }: UploadOptions,
): Promise<{ status: number; body: string }> {
  return attempt('upload', path, async () => {
    const file = wholeFile(path);
    if (!file.exists) throw new Error('there is no such file');
    const { status, body } = await file.upload(url, {
      httpMethod: method,
      headers,
      // The part bears the file's own name.
      ...(multipart && {
        uploadType: UploadType.MULTIPART,
        fieldName: multipart.field,
        mimeType: multipart.mimeType,
        parameters: multipart.parameters,
      }),
      sessionType: 'foreground',
    });
    return { status, body };
  });
}

/** An address that an image view can load. */
export async function displayUri(path: string): Promise<string> {
  return uriOf(path);
}

/**
 * How every file gets its content, from `fill`, which gives its size. A crash, an empty battery or a full
 * device at any moment leaves the old content or the new one, whole. The library deletes the old file
 * before it moves the new one there, so that `wholeFile` may have to finish it.
 */
async function replace(path: string, fill: (draft: File) => Promise<number>): Promise<void> {
  const draft = fileAt(`${path}.draft`);
  draft.parentDirectory.create({ intermediates: true, idempotent: true });
  try {
    const size = await fill(draft);
    // Nothing that is kept is empty: that is what a full device leaves of a photo.
    if (!size || draft.size !== size) throw new Error(`${draft.size} of ${size} bytes were kept`);
  } catch (error) {
    if (draft.exists) draft.delete(); // on a full device its half would take the last room
    throw error;
  }
  // At once: nobody may look for the file between the two, and finish this as `wholeFile` does.
  draft.moveSync(finishedDraft(path), { overwrite: true });
  wholeFile(path);
}

const finishedDraft = (path: string) => fileAt(`${path}.new`);

function wholeFile(path: string): File {
  const file = fileAt(path);
  const finished = finishedDraft(path);
  if (finished.exists) finished.moveSync(file, { overwrite: true });
  return file;
}

function fileAt(path: string): File {
  return new File(uriOf(path));
}

function pathOf(folderUri: string): string {
  return folderUri.replace('file://', '').replace(/\/*$/, '/');
}

/** With each update of the app iOS moves its folders, so a path that was kept may name the old place. */
const appFolder = /^.*\/Application\/[\dA-F-]{36}\//i;
const presentAppFolder = appFolder.exec(documentsFolder)?.[0];

function uriOf(path: string): string {
  const plain = path.replace('file://', '');
  if (plain.includes('://')) return plain;
  return `file://${presentAppFolder ? plain.replace(appFolder, presentAppFolder) : plain}`;
}
