import {
  AESEncryptionKey,
  AESKeySize,
  AESSealedData,
  aesDecryptAsync,
  aesEncryptAsync,
} from 'expo-crypto';

import { decodeText } from './decodeText';

/** The key is wrong, or the bytes aren't what was sealed with it. */
export class CipherError extends Error {
  readonly name = 'CipherError';
}

/** A new key for `sealText`, as base64. */
export async function makeKey(): Promise<string> {
  const key = await AESEncryptionKey.generate(AESKeySize.AES256);
  return key.encoded('base64');
}

/** Only who names the same `purpose` can open the text. */
export async function sealText(text: string, key: string, purpose = ''): Promise<Uint8Array> {
  const bytes = new TextEncoder().encode(text);
  const sealed = await aesEncryptAsync(bytes, await importKey(key), boundTo(purpose));
  return sealed.combined();
}

export async function openText(bytes: Uint8Array, key: string, purpose = ''): Promise<string> {
  try {
    const sealed = AESSealedData.fromCombined(bytes);
    const opened = await aesDecryptAsync(sealed, await importKey(key), boundTo(purpose));
    // Older Android versions put zeros behind the text, as many as the tag has bytes.
    return decodeText(opened.subarray(0, bytes.length - sealed.ivSize - sealed.tagSize));
  } catch (cause) {
    throw new CipherError('The text could not be opened', { cause });
  }
}

const boundTo = (purpose: string) =>
  purpose ? { additionalData: new TextEncoder().encode(purpose) } : {};

let imported: { text: string; key: Promise<AESEncryptionKey> } | undefined;

/** Remembers the last one: the saved state has the same key each time. */
function importKey(text: string): Promise<AESEncryptionKey> {
  if (imported?.text !== text) imported = { text, key: AESEncryptionKey.import(text, 'base64') };
  return imported.key;
}
