import type { MediaObject } from 'app/data/photos/types';
import { cacheFolder, downloadFile, namesIn, removeFile } from 'app/platform/files';
import { randomId } from 'app/platform/randomId';
import { AppConfig } from 'app/utils/config';
import { isAtHostOf } from 'app/utils/isAtHostOf';

import type { ClientFields } from './client';
import { answerIn, MediaSdkError, reasonOf } from './MediaSdkError';
import {
  azureStorage,
  getResourceURL,
  IMAGE_SIZES,
  isKeptByBackEnd,
  mediaProviders,
  type ImageSize,
} from './resources';

export interface FetchOptions {
  size?: ImageSize;
}

/** Nothing else lies here. */
export const fetchedFolder = `${cacheFolder}media/`;

/** Fetches a stored file into a new local one and gives its path. */
export async function fetchMedia(
  client: ClientFields,
  media: MediaObject,
  options: FetchOptions = {},
): Promise<string> {
  const provider = media.provider || client.organization.mediaProvider;
  validate(client, media, provider, options);
  // What else stands there could lead into another folder.
  const extension = /^\.?([\w.-]+)$/.exec(media.fileExtension ?? '')?.[1];
  const path = `${fetchedFolder}${randomId()}${extension ? `.${extension}` : ''}`;
  const isOnAzure = provider === mediaProviders.externalAzureStorage;
  const headers = isOnAzure ? azureHeaders(media) : {};
  const { menduURL, organization, menduToken, azureStorageToken } = client;
  // Colleagues can register files that lie anywhere, whose owners must not get to know the token.
  const homes = isOnAzure
    ? [organization.providers__azure_storage_storageURL]
    : [menduURL, AppConfig.mediaHost];
  if (isAtHostOf(homes, media.url)) {
    headers.Authorization = isOnAzure ? `Bearer ${azureStorageToken}` : menduToken;
  }
  try {
    const { status } = await downloadFile(getResourceURL(media, options), path, { headers });
    if (status < 200 || status > 299) {
      const refusal = new Error(`Request failed with status code ${status}`);
      throw Object.assign(refusal, { response: { status } });
    }
  } catch (error) {
    // An error page must never be kept as if it were the picture.
    await removeFile(path).catch(() => undefined);
    const service = isOnAzure ? 'Azure Storage' : 'Mendu API';
    throw new MediaSdkError(
      `an error occurred trying to fetch the image.\n${service} error: ${reasonOf(error)}`,
      answerIn(error),
    );
  }
  return path;
}

const azureHeaders = ({ mimeType }: MediaObject): Record<string, string> => ({
  'Content-type': mimeType,
  'x-ms-blob-type': azureStorage.blobType,
  'x-ms-version': azureStorage.apiVersion,
});

/** Disposes of the downloaded files, also of those that the app ended too soon to note. */
export async function clearLocalCache(): Promise<void> {
  const names = await namesIn(fetchedFolder).catch(() => []);
  await Promise.all(
    names.map((name) => removeFile(`${fetchedFolder}${name}`).catch(() => undefined)),
  );
}

export function validateImageSize({ size }: FetchOptions): void {
  if (size && !Object.values(IMAGE_SIZES).includes(size)) {
    throw new MediaSdkError(
      'invalid size specified. Valid sizes can be found in the IMAGE_SIZES enum exported by this module.',
    );
  }
}

function validate(
  client: ClientFields,
  media: MediaObject,
  provider: string,
  options: FetchOptions,
): void {
  const isOnAzure = provider === mediaProviders.externalAzureStorage;
  const missing = (what: string) =>
    new MediaSdkError(
      `image ${what} could not be determined using the provided Mendu Media Object.`,
    );
  if (!media.url) throw missing('URL');
  if (!media.mimeType) throw missing('MIME type');
  if (isKeptByBackEnd(provider) && !client.menduToken) {
    throw new MediaSdkError('"menduToken" param is required.');
  }
  if (isOnAzure && !client.azureStorageToken) {
    throw new MediaSdkError('"azureStorageToken" param is required.');
  }
  validateImageSize(options);
  if (!isKeptByBackEnd(provider) && !isOnAzure) {
    throw new MediaSdkError(`there is no fetching strategy for the "${provider}" media provider.`);
  }
}
