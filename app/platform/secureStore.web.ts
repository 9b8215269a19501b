import { createStore, del, get, set, update, type UseStore } from 'idb-keyval';

import type * as Native from './secureStore';

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const KEY = '';

// A browser has no keychain. What comes closest is a key that no script can read out, here under
// the empty name; the secrets lie beside it, sealed with it.
let database: UseStore | undefined;
const store = () => (database ??= createStore('tovima-secrets', 'secrets'));

export const getSecret: typeof Native.getSecret = async (name) => {
  const sealed = await get<Sealed>(name, store());
  if (!sealed) return null;
  const { iv, data } = sealed;
  const text = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, await sealingKey(), data);
  return new TextDecoder().decode(text);
};

export const setSecret: typeof Native.setSecret = async (name, value) => {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const text = new TextEncoder().encode(value);
  const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await sealingKey(), text);
  await set(name, { iv, data }, store());
};

export const deleteSecret: typeof Native.deleteSecret = (name) => del(name, store());

async function sealingKey(): Promise<CryptoKey> {
  const kept = await get<CryptoKey>(KEY, store());
  if (kept) return kept;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Another call, or another tab, may have been faster: the first key stays.
  await update<CryptoKey>(KEY, (first) => first ?? made, store());
  return (await get<CryptoKey>(KEY, store()))!;
}
