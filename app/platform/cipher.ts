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

/** Takes a long text already encoded as UTF-8 too, as whoever wrote it in pieces has it. */
export async function sealText(text: string | Uint8Array, key: string): Promise<Uint8Array> {
  const bytes = typeof text === 'string' ? new TextEncoder().encode(text) : text;
  const sealed = await aesEncryptAsync(bytes, await importKey(key));
  return sealed.combined();
}

export async function openText(bytes: Uint8Array, key: string): Promise<string> {
  try {
    const sealed = AESSealedData.fromCombined(bytes);
    return decodeText(await aesDecryptAsync(sealed, await importKey(key)));
  } catch (cause) {
    throw new CipherError('The text could not be opened', { cause });
  }
}

function importKey(key: string): Promise<AESEncryptionKey> {
  return AESEncryptionKey.import(key, 'base64');
}
