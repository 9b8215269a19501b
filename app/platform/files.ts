import { Directory, File, Paths, UploadType } from 'expo-file-system';

import { attempt, FileError } from './fileError';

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

export async function fileExists(path: string): Promise<boolean> {
  return wholeFile(path).exists;
}

/** The names of the files in a folder, not of those in folders below it. */
export function namesIn(folder: string): Promise<string[]> {
  return attempt('list', folder, async () =>
    new Directory(uriOf(folder))
      .list()
      .flatMap((found) => (found instanceof File ? found.name : [])),
  );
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
  return write(path, [text]);
}

export function writeBytes(path: string, bytes: Uint8Array): Promise<void> {
  return write(path, [bytes]);
}

/** For long contents: each piece is asked for when the one before it is written, and the app goes on. */
export function writePieces(path: string, pieces: Iterable<Promise<Uint8Array>>): Promise<void> {
  return write(path, pieces);
}

/** Completes as well when there is no such file. */
export function removeFile(path: string): Promise<void> {
  return attempt('remove', path, async () => {
    for (const file of [finishedDraft(path), fileAt(path)]) if (file.exists) file.delete();
  });
}

/** Replaces a file that is already at the new place, as `copyFile` does. */
export function moveFile(from: string, to: string): Promise<void> {
  return put('move', from, to);
}

export function copyFile(from: string, to: string): Promise<void> {
  return put('copy', from, to);
}

async function put(how: 'move' | 'copy', from: string, to: string): Promise<void> {
  // The library deletes what is at the new place first, which here is the file itself.
  if (uriOf(from) === uriOf(to)) return;
  await attempt(how, from, () => fileAt(from)[how](fileAt(to), { overwrite: true }));
}

/** Writes the file only when the reply is a success; fails only when there was no reply. */
export function downloadFile(
  url: string,
  path: string,
  { headers }: { headers?: Record<string, string> } = {},
): Promise<{ status: number }> {
  return attempt('download', path, async () => {
    const file = fileAt(path);
    file.parentDirectory.create({ intermediates: true, idempotent: true });
    // Phones refuse an address with a space or the like in it, which browsers escape themselves.
    const address = encodeURI(url).replaceAll('%25', '%');
    try {
      await File.downloadFileAsync(address, file, { headers, idempotent: true });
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
    const file = fileAt(path);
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
 * A crash or an empty battery at any moment leaves the old content or the new one, whole. The library
 * deletes the old file before it moves the new one there, so that `wholeFile` may have to finish it.
 */
function write(path: string, pieces: Iterable<Content | Promise<Content>>): Promise<void> {
  return attempt('write', path, async () => {
    const draft = fileAt(`${path}.draft`);
    draft.create({ intermediates: true, overwrite: true });
    try {
      for (const piece of pieces) draft.write(await piece, { append: true });
    } catch (error) {
      draft.delete(); // on a full device its half would take the last room
      throw error;
    }
    await draft.move(finishedDraft(path), { overwrite: true });
    await finishedDraft(path).move(fileAt(path), { overwrite: true });
  });
}

type Content = string | Uint8Array;

const finishedDraft = (path: string) => fileAt(`${path}.new`);

function wholeFile(path: string): File {
  const file = fileAt(path);
  if (!file.exists && finishedDraft(path).exists) finishedDraft(path).rename(file.name);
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
