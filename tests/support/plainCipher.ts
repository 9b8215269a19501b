// Leaves everything readable and takes no real time: stands in for `app/platform/cipher`.
import type * as Cipher from 'app/platform/cipher';

export const makeKey: typeof Cipher.makeKey = async () => 'key';
export const sealText: typeof Cipher.sealText = async (text) =>
  typeof text === 'string' ? new TextEncoder().encode(text) : text;
export const openText: typeof Cipher.openText = async (bytes) => new TextDecoder().decode(bytes);
