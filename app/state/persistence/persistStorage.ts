import { makeKey, openText, sealText } from 'app/platform/cipher';
import {
  documentsFolder,
  fileExists,
  moveFile,
  readBytes,
  removeFile,
  writeBytes,
} from 'app/platform/files';
import { getSecret, setSecret } from 'app/platform/secureStore';
import { createTurns } from 'app/utils/createTurns';

import { isRecord } from './reconcile';
import { writeJson } from './writeJson';

const QUIET = 2000;
const KEY_NAME = 'savedStateKey';

let timer: ReturnType<typeof setTimeout> | undefined;
const inTurn = createTurns();

/** Keeps records in encrypted files: they hold the tokens of the signed-in user. */
export const persistStorage = {
  /** The record, or an empty one when there is none that can be read. */
  async getItem(name: string): Promise<Record<string, unknown>> {
    return (await read(pathOf(name))) ?? (await read(draftOf(name))) ?? {};
  },

  /** Writes after 2000 ms without another request; a request that is replaced never completes. */
  setItem(name: string, state: object): Promise<void> {
    clearTimeout(timer);
    return new Promise((resolve, reject) => {
      timer = setTimeout(() => inTurn(() => write(name, state)).then(resolve, reject), QUIET);
    });
  },

  /** Writes without the wait, in place of a request that still waits. */
  setItemNow(name: string, state: object): Promise<void> {
    clearTimeout(timer);
    return inTurn(() => write(name, state));
  },

  /** Drops a waiting write too: nothing from before the removal may come back after it. */
  removeItem(name: string): Promise<void> {
    clearTimeout(timer);
    return inTurn(async () => {
      await removeFile(pathOf(name));
      await removeFile(draftOf(name));
    });
  },
};

const pathOf = (name: string) => `${documentsFolder}${name}`;

// The record is written beside the old one, so that a phone that dies meanwhile loses neither.
const draftOf = (name: string) => `${pathOf(name)}.new`;

async function write(name: string, state: object): Promise<void> {
  const sealed = await sealText(await writeJson(state), await deviceKey());
  await writeBytes(draftOf(name), sealed);
  await moveFile(draftOf(name), pathOf(name));
}

async function deviceKey(): Promise<string> {
  const known = await getSecret(KEY_NAME);
  if (known) return known;
  const key = await makeKey();
  await setSecret(KEY_NAME, key);
  return key;
}

async function read(path: string): Promise<Record<string, unknown> | undefined> {
  try {
    if (!(await fileExists(path))) return undefined;
    const bytes = await readBytes(path);
    const record: unknown = JSON.parse(await open(bytes));
    return isRecord(record) ? record : undefined;
  } catch {
    return undefined; // unreadable: the app starts afresh, and the next save replaces the file
  }
}

async function open(bytes: Uint8Array): Promise<string> {
  const key = await getSecret(KEY_NAME);
  try {
    if (key) return await openText(bytes, key);
  } catch {
    // Earlier versions wrote the record as plain text; anything else fails as JSON.
  }
  return new TextDecoder().decode(bytes);
}
