import type { MediaObject } from 'app/data/photos/types';

export const mediaProviders = Object.freeze({
  aws: 'AWS_S3',
  externalMinio: 'EXTERNAL_MINIO',
  externalAzureStorage: 'EXTERNAL_AZURE_STORAGE_SERVICE',
});

export const azureStorage = Object.freeze({
  apiVersion: '2019-07-07',
  blobType: 'BlockBlob',
  cacheTTL: 31536000000,
});

/** The variants that the back end serves of the files that it keeps itself. */
export const IMAGE_SIZES = Object.freeze({
  SQUARE: 'square',
  THUMBNAIL: 'thumbnail',
  CARD: 'card',
  WIDE: 'wide',
});

export type ImageSize = (typeof IMAGE_SIZES)[keyof typeof IMAGE_SIZES];

/** The accepted types of file, with the kind of resource that the back end records for each. */
export const supportedFileTypes: Record<string, string> = {
  'image/jpeg': 'image',
  'image/png': 'image',
  'image/gif': 'image',
  'image/webp': 'image',
  'image/heic': 'image',
};

export const isKeptByBackEnd = (provider: string | undefined): boolean =>
  provider === mediaProviders.aws || provider === mediaProviders.externalMinio;

/** Where a stored file is read from. Files in Azure storage have one variant only. */
export function getResourceURL(
  { url, provider }: Pick<MediaObject, 'url'> & Partial<Pick<MediaObject, 'provider'>>,
  { size }: { size?: ImageSize } = {},
): string {
  return isKeptByBackEnd(provider) && size ? `${url}?size=${size}` : url;
}
