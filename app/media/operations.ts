import { currentAccountSelector } from 'app/data/accounts/selectors';
import { idOf } from 'app/data/framework';
import { saveSingle } from 'app/data/photos/actions';
import type { MediaObject } from 'app/data/photos/types';
import { cacheFolder, copyFile, fileExists } from 'app/platform/files';
import { transformImage } from 'app/platform/imageManipulation';
import { pause } from 'app/platform/patiently';
import { forgetPictures } from 'app/platform/picture/cachedPictures';
import { randomId } from 'app/platform/randomId';
import { noteUpload } from 'app/queue/actions';
import { oneOf } from 'app/data/answers';
import { entity as mediaObject } from 'app/data/photos/entity';
import { endIfExpired } from 'app/state/network/expiredSession';
import { statusOf } from 'app/state/network/failures';
import { isOffline } from 'app/state/network/selectors';
import { watchForPurge } from 'app/state/persistence/purges';
import { azureStorageToken, isStorageTokenOld, sessionToken } from 'app/state/session/selectors';
import { getStore, type RootState } from 'app/state/store';
import { AppConfig } from 'app/utils/config';
import { createTurns } from 'app/utils/createTurns';
import { FS } from 'app/utils/fs';
import { Reporter } from 'app/utils/reporter';

import * as actions from './actions';
import { platformPath } from './platformPath';
import {
  clearLocalCache,
  getResourceURL,
  IMAGE_SIZES,
  init as startSdk,
  type MediaClient,
} from './sdk';
import { fetchedFolder, type FetchOptions } from './sdk/fetchMedia';
import { cacheSelector, localPathByURL, sentPhoto } from './selectors';

let kept: MediaClient | null = null;
let starting: { menduToken: string; client: Promise<MediaClient> } | null = null;
const fetching = new Map<string, Promise<string | null>>();

/** The media client of the present session; null when offline or signed out. */
export async function init(): Promise<MediaClient | null> {
  const state = getStore().getState();
  const menduToken = sessionToken(state);
  if (isOffline(state) || !menduToken) return null;
  if (starting?.menduToken === menduToken) return starting.client;
  if (kept?.menduToken === menduToken) return kept;
  const { organization } = currentAccountSelector(state);
  const client = startSdk({
    azureStorageToken: azureStorageToken(state),
    menduToken,
    menduURL: AppConfig.apiURL,
    organizationId: idOf(organization) ?? '',
  });
  starting = { menduToken, client };
  try {
    kept = await client;
    return kept;
  } finally {
    if (starting?.client === client) starting = null;
  }
}

async function client(): Promise<MediaClient> {
  const ready = await init();
  if (!ready) throw new Error('The media service is not available while offline or signed out');
  return ready;
}

/**
 * Like `init`, but waits for a storage token that is valid. After a start, or a time without a connection, the old
 * token is renewed in a moment; until then the storage would refuse everything.
 */
async function clientWithToken(): Promise<MediaClient> {
  for (let looks = 0; looks < 20 && isStorageTokenOld(getStore().getState()); looks++) {
    await pause(250);
  }
  return client();
}

interface Upload {
  media: Promise<MediaObject | undefined>;
  isPurged(): boolean;
}
/** What is on its way, by the path of the file. */
const uploading = new Map<string, Upload>();
/** On a slow line many at once would all arrive late, and none if it breaks. */
const inTurn = createTurns(2);

/**
 * The back end's record of a photo of this device, which is sent once, whoever asks and however often.
 * Gives nothing when there is no such file: a photo that was deleted is no failure.
 */
export function uploadImage(filePath: string): Promise<MediaObject | undefined> {
  const sent = sentPhoto(getStore().getState(), filePath);
  if (sent) return Promise.resolve(sent);
  const running = uploading.get(filePath);
  if (running && !running.isPurged()) return running.media;

  const isPurged = watchForPurge();
  const media = inTurn(() => send(filePath, isPurged)).finally(() => {
    if (uploading.get(filePath)?.media === media) uploading.delete(filePath);
  });
  uploading.set(filePath, { media, isPurged });
  return media;
}

/** Whether photos of the present user are on their way. */
export const isUploading = () => [...uploading.values()].some(({ isPurged }) => !isPurged());

/** Notes the answer whenever it comes, although whoever asked may have given up waiting. */
async function send(filePath: string, isPurged: () => boolean): Promise<MediaObject | undefined> {
  if (isPurged()) throw new Error('The user signed out before the upload');
  if (!(await fileExists(filePath))) return undefined;
  const { dispatch, getState } = getStore();
  const token = sessionToken(getState());
  dispatch(actions.uploadImage());
  try {
    const media = oneOf(mediaObject)(
      await (await clientWithToken()).upload({ filePath, fileType: 'image/jpeg' }),
    );
    const copy = await copyToKeep(filePath);
    if (isPurged()) {
      await FS.deleteFile(copy);
      throw new Error('The user signed out during the upload');
    }
    // All at once: the app may end, or somebody else sign in, while files are deleted.
    const isTidy = copy && noteCopy(getResourceURL(media), copy);
    dispatch(saveSingle(media));
    dispatch(noteUpload(filePath, media.id));
    dispatch(actions.uploadImageSuccess());
    if (copy) void oneByOne(() => keepSmallCopy(media, copy, isPurged));
    await isTidy;
    await FS.deleteFile(ownCopies(getState()).at(-1 - MOST_OWN_COPIES));
    return sentPhoto(getState(), filePath);
  } catch (error) {
    dispatch(actions.uploadImageFailure());
    const status = statusOf(error);
    const present = sessionToken(getState());
    // The user has signed in again while the photo was on its way under the session before.
    if (status === 401 && present && present !== token && !isPurged()) {
      return send(filePath, isPurged);
    }
    // The library's requests go past the app's client, which notices when a session is over.
    endIfExpired(status, token);
    throw error;
  }
}

/**
 * The file of a photo goes once the back end has it. What was sent from here isn't fetched again: it may
 * weigh megabytes, and there may be no network when somebody looks at it.
 */
async function copyToKeep(photo: string): Promise<string> {
  const copy = `${cacheFolder}${randomId()}.jpg`;
  try {
    await copyFile(photo, copy);
    return copy;
  } catch (error) {
    Reporter.warn(`A photo that was sent is to be fetched when it is shown. Details: ${error}`);
    await FS.deleteFile(copy);
    return '';
  }
}

/** As wide as a phone: enough for cards, headers and faces. */
const SMALL = 1080;

/** Each takes the memory of a whole camera picture. */
const oneByOne = createTurns();

/**
 * For lists, in place of what would be fetched for them: the photo itself would cost time and memory there.
 * Until it's made they show that one, so that nobody waits for it.
 */
async function keepSmallCopy(
  media: MediaObject,
  photo: string,
  isPurged: () => boolean,
): Promise<void> {
  const addresses = Object.values(IMAGE_SIZES).map((size) => getResourceURL(media, { size }));
  if (isPurged() || addresses.includes(media.url)) return; // it is stored in one size only
  try {
    const { path } = await transformImage(photo, [{ resize: { width: SMALL } }], 0.7);
    const small = `${fetchedFolder}${randomId()}.jpg`;
    // It makes the folder, too.
    await copyFile(path, small).finally(() => FS.deleteFile(path));
    if (isPurged()) await FS.deleteFile(small);
    else for (const address of addresses) void noteCopy(address, small);
  } catch (error) {
    Reporter.warn(`A photo that was sent is shown in full size in lists. Details: ${error}`);
  }
}

/** Whoever takes photos every day would fill the phone with them. An older one is fetched when it is shown. */
const MOST_OWN_COPIES = 100;

/** The copies of photos that were sent from here, the newest last. Others lie in a folder of their own. */
const ownCopies = (state: RootState) => copies(state).filter((path) => !path.includes('/media/'));

const copies = (state: RootState) => [...new Set(Object.values(cacheSelector(state) ?? {}))];

/**
 * A local copy of an image, downloaded once; null when offline without a copy. A photo of this device
 * is its own copy until the back end has it: then its file goes, while a screen may still hold the path.
 */
export function fetchImage(
  image: MediaObject | string,
  options?: FetchOptions,
): Promise<string | null> {
  if (typeof image === 'string') return ownCopyOf(image, options);
  const url = getResourceURL(image, options);
  const running = fetching.get(url);
  if (running) return running;
  const fetched = copyOf(url, image, options).finally(() => fetching.delete(url));
  fetching.set(url, fetched);
  return fetched;
}

async function ownCopyOf(path: string, options?: FetchOptions): Promise<string | null> {
  const sent = (await isThere(path)) ? undefined : sentPhoto(getStore().getState(), path);
  return sent ? fetchImage(sent, options) : path;
}

async function copyOf(
  url: string,
  media: MediaObject,
  options?: FetchOptions,
): Promise<string | null> {
  const { getState } = getStore();
  const cached = localPathByURL(getState(), url);
  if (cached && (await isThere(cached))) return platformPath(cached);
  if (isOffline(getState())) return null;
  const isPurged = watchForPurge();
  const path = await (await clientWithToken()).fetchToLocalPath(media, options);
  if (isPurged()) {
    // Whoever signs in next must not find the pictures of the one before.
    await FS.deleteFile(path);
    return null;
  }
  await noteCopy(url, path);
  return platformPath(path);
}

/** The file of a copy goes with its entry: the result tells when. */
function noteCopy(url: string, path: string): Promise<unknown> {
  const { dispatch, getState } = getStore();
  const before = copies(getState());
  dispatch(actions.setCacheEntry(url, path));
  const left = new Set(copies(getState()));
  return Promise.all(before.filter((copy) => !left.has(copy)).map(FS.deleteFile));
}

async function isThere(path: string): Promise<boolean> {
  try {
    return await fileExists(path);
  } catch (error) {
    Reporter.error(error);
    return false;
  }
}

export async function setAzureStorageToken(token: string | undefined): Promise<void> {
  (await client()).setAzureStorageToken(token);
}

/**
 * On a full device all copies go, but the one that is in use. Pictures on the screen stay there, as the
 * entries do; who looks at others fetches them again.
 */
export async function makeRoom(inUse = ''): Promise<void> {
  const isInUse = (path: string) => inUse.endsWith(path);
  await Promise.all(
    copies(getStore().getState()).map((path) => isInUse(path) || FS.deleteFile(path)),
  );
}

/** Lets go of every downloaded file, at logout. */
export async function destroy(): Promise<void> {
  const { dispatch, getState } = getStore();
  // Read before anything else: the state is purged meanwhile.
  const paths = copies(getState());
  await clearLocalCache();
  await forgetPictures().catch(Reporter.warn);
  try {
    await Promise.all(paths.map(FS.deleteFile));
  } catch (error) {
    Reporter.warn(`Error deleting local media files: ${error}`);
  }
  dispatch(actions.clearCache());
}
