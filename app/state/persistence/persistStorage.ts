import { makeKey } from 'app/platform/cipher';
import { decodeText } from 'app/platform/decodeText';
import {
  documentsFolder,
  fileExists,
  moveFile,
  namesIn,
  readBytes,
  removeFile,
  writePieces,
} from 'app/platform/files';
import { patiently, pause } from 'app/platform/patiently';
import { getSecret, setSecret } from 'app/platform/secureStore';
import { createTurns } from 'app/utils/createTurns';
import { Reporter } from 'app/utils/reporter';

import { RECENT, RECORD } from './constants';
import { openPieces, sealPieces } from './sealedPieces';

/**
 * The same key lies under both names, as Android's key store can lose an entry, or refuse to read it. Even when
 * the store only fails for a moment, the library may take the entry that it was asked for as lost, and delete it.
 */
const KEY_NAMES = ['savedStateKey', 'savedStateKeyAgain'] as const;

/** By then a key store that only failed for a moment works again. */
const RECOVERY_MS = 1500;

/** The key of the saved records; null when this device has none yet. */
let key: string | null | undefined;

/** Records that are there but couldn't be read, as long as they aren't put aside. */
const unread = new Set<string>();

/** Writes and removals of the same record wait for each other, so that the last one counts. */
const turns: Record<string, ReturnType<typeof createTurns>> = {};
const inTurn = (name: string, step: () => Promise<void>) => (turns[name] ??= createTurns())(step);

/** Keeps records in encrypted files: they hold the tokens of the signed-in user. */
export const persistStorage = {
  /**
   * The record as `parse` reads its pieces, or nothing when there is none. One that can't be read stays on
   * the device under another name, and `onLoss` is called.
   */
  async getItem<Content>(
    name: string,
    parse: (texts: string[], isSealed: boolean) => Content,
    onLoss: () => void,
  ): Promise<Content | undefined> {
    try {
      const bytes = await patiently(() => find(name));
      return bytes && (await open(bytes, parse));
    } catch (error) {
      Reporter.error(error);
      unread.add(name);
      await putAside(name).catch(() => undefined); // the next write tries again first
      onLoss();
      return undefined;
    }
  },

  /** Takes the text in pieces; the app goes on between them. The old record stays until all is written. */
  setItem(name: string, texts: Iterable<string>): Promise<void> {
    return inTurn(name, async () => {
      if (unread.has(name)) await putAside(name);
      if (key === undefined) key = await findKey();
      const present = key ?? (await newKey());
      await writePieces(pathOf(name), sealPieces(texts, present));
      // Only now that there is room: on a full device Android loses a secret without a word.
      if (!key) for (const secret of KEY_NAMES) await setSecret(secret, present);
      key = present;
    });
  },

  removeItem(name: string): Promise<void> {
    return inTurn(name, () => removeFile(pathOf(name)));
  },

  hasItem: (name: string): Promise<boolean> => fileExists(pathOf(name)),

  /**
   * Gives the texts of each record that is not in use: another person's, or a record that couldn't be read.
   * Fails if such a record still can't be read.
   */
  async readOthers(take: (text: string) => void): Promise<void> {
    const names = (await recordNames()).filter((name) => ![RECORD, RECENT].includes(name));
    for (const name of [...unread, ...names]) {
      const isRead = await open(await readBytes(pathOf(name)), (texts) => {
        for (const text of texts) take(text);
        return true;
      });
      if (!isRead) throw new Error(`Nobody has the key to ${name}`);
    }
  },

  moveItem(name: string, to: string): Promise<void> {
    return inTurn(name, () => moveFile(pathOf(name), pathOf(to)));
  },
};

const pathOf = (name: string) => `${documentsFolder}${name}`;

/** The names of all saved records, whoever they belong to, without those that are just being written. */
async function recordNames(): Promise<string[]> {
  const names = await namesIn(documentsFolder);
  return names.filter((name) => /^(root|recent)(\.|$)/.test(name) && !/\.(draft|new)$/.test(name));
}

async function find(name: string): Promise<Uint8Array | undefined> {
  if (!(await fileExists(pathOf(name)))) return undefined;
  key = await findKey();
  return readBytes(pathOf(name));
}

async function findKey(): Promise<string | null> {
  const [first, second] = KEY_NAMES;
  const found = await getSecret(first).catch((error: Error) => error);
  if (typeof found === 'string') return found;
  if (!found && (await recordNames()).length > 0) await pause(RECOVERY_MS);
  const spare = await getSecret(second);
  if (!spare && found) throw found;
  if (spare) await setSecret(first, spare).catch(() => undefined); // the next start tries again
  return spare;
}

/** Earlier versions of the app saved their record as plain text. */
const isPlain = ([first]: Uint8Array) => first === undefined || first === '{'.charCodeAt(0);

async function open<Content>(
  bytes: Uint8Array,
  parse: (texts: string[], isSealed: boolean) => Content,
): Promise<Content | undefined> {
  if (isPlain(bytes)) return parse([decodeText(bytes)], false);
  return key ? parse(await openPieces(bytes, key), true) : undefined; // `newKey` says what a record without a key is
}

/** Sealed records without any key came with the backup of another phone: nobody can ever open them. */
async function newKey(): Promise<string> {
  for (const path of (await recordNames()).map(pathOf)) {
    if (!isPlain(await readBytes(path))) await removeFile(path);
  }
  return makeKey();
}

async function putAside(name: string): Promise<void> {
  let aside = `${name}.unread`;
  for (let n = 2; await persistStorage.hasItem(aside); n++) aside = `${name}.unread${n}`;
  await moveFile(pathOf(name), pathOf(aside));
  unread.delete(name);
}
