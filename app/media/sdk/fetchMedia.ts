import type { MediaObject } from 'app/data/photos/types';
import { cacheFolder, downloadFile, removeFile } from 'app/platform/files';
import { randomId } from 'app/platform/randomId';

import type { ClientFields } from './client';
import { MediaSdkError, reasonOf } from './MediaSdkError';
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

const folder = `${cacheFolder}media/`;
/** The files written since the app started. */
const downloads = new Set<string>();

/** Fetches a stored file into a new local one and gives its path. */
export async function fetchMedia(
  client: Omit<ClientFields, 'menduURL'>,
  media: MediaObject,
  options: FetchOptions = {},
): Promise<string> {
  const provider = media.provider || client.organization.mediaProvider;
  validate(client, media, provider, options);
  const extension = (media.fileExtension ?? '').replace('.', '');
  const path = `${folder}${randomId()}${extension && `.${extension}`}`;
  const isOnAzure = provider === mediaProviders.externalAzureStorage;
  const headers: Record<string, string> = isOnAzure
    ? {
        Authorization: `Bearer ${client.azureStorageToken}`,
        'Content-type': media.mimeType,
        'x-ms-blob-type': azureStorage.blobType,
        'x-ms-version': azureStorage.apiVersion,
      }
    : { Authorization: client.menduToken };
  downloads.add(path);
  try {
    const { status } = await downloadFile(getResourceURL(media, options), path, { headers });
    if (status < 200 || status > 299) throw new Error(`Request failed with status code ${status}`);
  } catch (error) {
    // An error page must never be kept as if it were the picture.
    downloads.delete(path);
    await removeFile(path).catch(() => undefined);
    const service = isOnAzure ? 'Azure Storage' : 'Mendu API';
    throw new MediaSdkError(
      `an error occurred trying to fetch the image.\n${service} error: ${reasonOf(error)}`,
    );
  }
  return path;
}

/** Disposes of the files downloaded since the app started. */
export async function clearLocalCache(): Promise<void> {
  const paths = [...downloads];
  downloads.clear();
  await Promise.all(paths.map((path) => removeFile(path).catch(() => undefined)));
}

export function validateImageSize({ size }: FetchOptions): void {
  if (size && !Object.values(IMAGE_SIZES).includes(size)) {
    throw new MediaSdkError(
      'invalid size specified. Valid sizes can be found in the IMAGE_SIZES enum exported by this module.',
    );
  }
}

function validate(
  client: Omit<ClientFields, 'menduURL'>,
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
