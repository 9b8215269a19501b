/*
 * Sends one media file to where the organisation keeps its media and resolves with the back end's
 * record of it. The arguments are checked first, then the media provider decides the route: the
 * back end takes the file and answers with the record in one request, while Azure takes two steps,
 * the blob first and the record after it. Both routes read from a local path, so a file object is
 * first written to a temporary copy, which is removed once the route has ended. Network requests
 * go through sendInsistently.
 */
import type { MediaObject } from 'app/data/photos/types';
import { cacheFolder, removeFile, uploadFile, writeBytes } from 'app/platform/files';
import { randomId } from 'app/platform/randomId';
import { refusalIn } from 'app/state/network/http';
import { sendInsistently } from 'app/state/network/insistently';

import type { ClientFields } from './client';
import { http } from './http';
import { answerIn, MediaSdkError, reasonOf } from './MediaSdkError';
import { azureStorage, isKeptByBackEnd, mediaProviders, supportedFileTypes } from './resources';

export interface UploadArguments {
  /** A local path, with or without "file://". */
  filePath?: string;
  /** In place of a path: what a browser's file chooser hands out, with its extension. */
  file?: { name: string; size: number; arrayBuffer(): Promise<ArrayBuffer> };
  /**
   * Required with `file`; "png" and ".png" both work, as the first dot is dropped.
   */
  fileExtension?: string;
  /**
   * Must be a key of supportedFileTypes, or validate refuses the upload.
   */
  fileType: string;
  isPublic?: boolean;
}

interface MediaUploadRequest {
  filePath: string;
  /**
   * The last segment of the local path. On Azure it names the blob, so a file object is stored
   * there under the random name of its copy.
   */
  fileName: string;
  originalFileName: string;
  fileType: string;
  /**
   * Taken from a file object; with a path it is 0, since nothing here measures the file.
   */
  bytes: number;
  isPublic: boolean;
  /** Only files given as objects say whether they are public. */
  parameters?: Record<string, string>;
}

const typesPage = 'https://developer.mozilla.org/docs/Web/HTTP/MIME_types/Common_types';

/** Stores a file where the organisation keeps its media, and gives the back end's record of it. */
export async function upload(client: ClientFields, given: UploadArguments): Promise<MediaObject> {
  validate(client, given);
  const provider = client.organization.mediaProvider;
  const strategy = isKeptByBackEnd(provider)
    ? apiUploadStrategy
    : provider === mediaProviders.externalAzureStorage && azureUploadStrategy;
  // `strategy` is false for a provider that neither route serves. This stops such an upload before
  // a copy is written.
  if (!strategy) {
    throw new MediaSdkError(`there is no uploading strategy for the "${provider}" media provider`);
  }
  // validate has made sure of a path when there is no file, hence the assertion here and the one
  // on the extension below.
  if (!given.file) return strategy(client, requestOf(given, given.filePath!));

  const extension = given.fileExtension!.replace('.', '');
  const copy = `${cacheFolder}${randomId()}.${extension}`;
  await writeBytes(copy, new Uint8Array(await given.file.arrayBuffer()));
  try {
    // The await matters: with a bare return the finally block would run while the upload may still
    // be reading the copy, and delete it too early.
    return await strategy(client, requestOf(given, copy));
  } finally {
    // A failed removal is swallowed, since a throw in here would replace the record or the
    // upload's own error.
    await removeFile(copy).catch(() => undefined); // the system empties this folder anyway
  }
}

function validate(
  client: ClientFields,
  { file, fileExtension, filePath, fileType }: UploadArguments,
) {
  // Each check gives its message or something falsy, and `||` stops at the first message, so one
  // problem is reported at a time.
  const problem =
    (!client.menduURL && '"menduURL" param is required') ||
    (!client.menduToken && '"menduToken" param is required') ||
    (!client.organization._id && '"organization" param should include a "_id" attribute') ||
    (!supportedFileTypes[fileType] &&
      `"${fileType}" is an invalid file type. Please provide a file type string like "image/png", "image/jpeg", etc. For a list of supported file types please refer to: ${typesPage}`) ||
    (file && !fileExtension && '"fileExtension" param is required when "file" is sent') ||
    (!file && !filePath && 'either one of "file" or "filePath" parameters is required');
  if (problem) throw new MediaSdkError(problem);
}

function requestOf(given: UploadArguments, filePath: string): MediaUploadRequest {
  const fileName = filePath.slice(filePath.lastIndexOf('/') + 1);
  const isPublic = Boolean(given.isPublic);
  return {
    filePath: filePath.replace('file://', ''),
    fileName,
    originalFileName: given.file?.name || fileName,
    fileType: given.fileType,
    bytes: given.file?.size ?? 0,
    isPublic,
    ...(given.file && { parameters: { isPublic: String(isPublic) } }),
  };
}

const mediaPath = ({ menduURL, organization }: ClientFields) =>
  `${menduURL}/organizations/${organization._id}/media`;

/**
 * Hands over a function instead of a started upload, so that a further attempt begins a new
 * transfer with the same arguments.
 */
const sendFile: typeof uploadFile = (...file) => sendInsistently(() => uploadFile(...file));

async function apiUploadStrategy(
  client: ClientFields,
  { filePath, originalFileName, fileType, parameters }: MediaUploadRequest,
): Promise<MediaObject> {
  const url = `${mediaPath(client)}/upload`;
  const headers = { Authorization: client.menduToken };
  const { status, body } = await sendFile(url, filePath, {
    method: 'POST',
    headers,
    multipart: { field: 'file', fileName: originalFileName, mimeType: fileType, parameters },
  });
  if (status >= 200 && status <= 299) return parsed(body) as MediaObject;
  // The queue shows the server's message and log id, as with every other refused request.
  throw Object.assign(new Error(`Request failed with status code ${status}`), {
    response: await refusalIn(body, status, { url, method: 'POST', headers }),
  });
}

async function azureUploadStrategy(
  client: ClientFields,
  request: MediaUploadRequest,
): Promise<MediaObject> {
  const storageURL = client.organization.providers__azure_storage_storageURL;
  // This and the token are checked before the upload, so that a missing one costs no transfer.
  if (!storageURL) {
    throw new MediaSdkError(
      'the "providers__azure_storage_storageURL" attribute is required in the specified organization in order to upload the file to Azure Storage.',
    );
  }
  if (!client.azureStorageToken) {
    throw new MediaSdkError('the "azureStorageToken" argument is required.');
  }
  const providerURI = `${storageURL}/${request.fileName}`;
  await putBlob(providerURI, client.azureStorageToken, request.filePath);
  // putBlob throws on failure, so no record is made for a blob that wasn't stored.
  return createMediaObject(client, request, storageURL, providerURI);
}

async function putBlob(address: string, token: string, filePath: string): Promise<void> {
  try {
    const { status, body } = await sendFile(address, filePath, {
      method: 'PUT',
      headers: {
        Authorization: `Bearer ${token}`,
        'x-ms-blob-type': azureStorage.blobType,
        'x-ms-version': azureStorage.apiVersion,
        'Cache-Control': `max-age=${azureStorage.cacheTTL}, must-revalidate`,
      },
    });
    // Comes before the status check so that Azure's own text, if it has the word "error", reaches
    // the message; otherwise a refusal shows the bare status. Both throws land in the catch below,
    // as do failed transfers.
    if (/error/i.test(body)) throw new Error(body);
    if (status < 200 || status > 299) throw new Error(`Request failed with status code ${status}`);
  } catch (error) {
    throw new MediaSdkError(
      `An error occurred trying to upload your file to Azure Storage.\nAzure error: ${reasonOf(error)}`,
    );
  }
}

async function createMediaObject(
  client: ClientFields,
  { fileName, fileType, originalFileName, bytes, isPublic }: MediaUploadRequest,
  storageURL: string,
  providerURI: string,
): Promise<MediaObject> {
  // The container is the last segment of the address: one that ends in "/photos/" loses the final
  // slash and gives "photos". With the slash the last piece would be empty.
  const providerContainerName = storageURL.replace(/\/$/, '').split('/').at(-1);
  // For "ab12.jpg" in the container "photos" this gives the providerId "photos/ab12" and the
  // fileExtension ".jpg": the id ends before the first dot, the extension starts at the last.
  const data = {
    providerId: `${providerContainerName}/${fileName.split('.')[0]}`,
    providerContainerName,
    providerURI,
    mimeType: fileType,
    resourceType: supportedFileTypes[fileType],
    originalFileName,
    fileExtension: `.${fileName.split('.').at(-1)}`,
    bytes,
    isPublic,
  };
  try {
    const headers = { Authorization: client.menduToken };
    const register = () => http.post<MediaObject>(mediaPath(client), data, { headers });
    return (await sendInsistently(register)).data;
  } catch (error) {
    // Passes on what answerIn finds in the error as well, which putBlob's error goes without.
    throw new MediaSdkError(
      `An error occurred trying to create a Mendu Media Object.\nMendu error: ${reasonOf(error)}`,
      answerIn(error),
    );
  }
}

/**
 * Text that isn't JSON is returned as it came instead of throwing.
 */
function parsed(body: string): unknown {
  try {
    return JSON.parse(body);
  } catch {
    return body;
  }
}
