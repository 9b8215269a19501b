import { entity as organization } from 'app/data/organizations/entity';
import type { Organization } from 'app/data/organizations/types';
import type { MediaObject } from 'app/data/photos/types';
import { readBase64 } from 'app/platform/files';
import { oneOf } from 'app/data/answers';
import { sendInsistently } from 'app/state/network/insistently';

import { fetchMedia, type FetchOptions } from './fetchMedia';
import { http } from './http';
import { answerIn, MediaSdkError, reasonOf } from './MediaSdkError';
import { mediaProviders } from './resources';
import { upload, type UploadArguments } from './upload';

export interface MediaSdkOptions {
  menduURL: string;
  menduToken: string;
  organizationId: string;
  /** Needed by organisations that keep their media in Azure storage. */
  azureStorageToken?: string;
}

export interface ClientFields {
  organization: Organization;
  menduToken: string;
  menduURL: string;
  azureStorageToken?: string;
}

/** Stores and reads the files of one signed-in person. */
export interface MediaClient extends Readonly<ClientFields> {
  upload(file: UploadArguments): Promise<MediaObject>;
  download(media: MediaObject): Promise<never>;
  fetchToLocalPath(media: MediaObject, options?: FetchOptions): Promise<string>;
  fetchBase64(media: MediaObject, options?: FetchOptions): Promise<string>;
  setAzureStorageToken(token: string | undefined): void;
}

export async function init(options: MediaSdkOptions): Promise<MediaClient> {
  for (const name of ['menduURL', 'menduToken', 'organizationId'] as const) {
    if (!options[name]?.trim()) throw new MediaSdkError(`"${name}" param is required`);
  }
  const organization = await fetchOrganization(options);
  const isOnAzure = organization.mediaProvider === mediaProviders.externalAzureStorage;
  if (isOnAzure && !options.azureStorageToken) {
    throw new MediaSdkError(
      '"azureStorageToken" param is required for organizations using Azure Storage as media provider',
    );
  }
  const { menduToken, menduURL, azureStorageToken } = options;
  return createClient({ organization, menduToken, menduURL, azureStorageToken });
}

async function fetchOrganization(options: MediaSdkOptions): Promise<Organization> {
  const { menduURL, organizationId, menduToken } = options;
  try {
    const url = `${menduURL}/organizations/${organizationId}`;
    const headers = { Authorization: menduToken };
    const answer = oneOf(organization);
    const reply = await sendInsistently(() => http.get(url, { headers, answer }));
    return reply.data;
  } catch (error) {
    // The arguments help to find the cause; the tokens among them stay here.
    const shown = JSON.stringify({ menduURL, organizationId });
    throw new Error(
      `An error occurred trying to get organization with id ${organizationId}.\nError: ${reasonOf(error, 'No details.')}\nInit args: ${shown}`,
      answerIn(error),
    );
  }
}

function createClient(fields: ClientFields): MediaClient {
  return {
    ...fields,
    upload(file) {
      return upload(this, file);
    },
    async download() {
      throw new MediaSdkError('downloading a file is not available on mobile clients');
    },
    async fetchToLocalPath(media, options) {
      try {
        return await fetchMedia(this, media, options);
      } catch (error) {
        throw new MediaSdkError(
          `an error occurred trying to get the local path where the file was stored.\nError: ${reasonOf(error, 'No details')}`,
        );
      }
    },
    async fetchBase64(media, options) {
      const path = await fetchMedia(this, media, options);
      try {
        return `data:${media.mimeType};base64,${await readBase64(path)}`;
      } catch (error) {
        throw new MediaSdkError(
          `an error occurred trying to parse the blob file.\nParsing error: ${reasonOf(error, 'No details.')}`,
        );
      }
    },
    setAzureStorageToken(token) {
      Object.assign(this, { azureStorageToken: token });
    },
  };
}
