/*
 * Measures what saving, restoring and selecting cost in Node, with the phone's files and cipher
 * replaced by ones in memory. One large state, built when the module loads, serves both storage
 * benches: one finds the longest time that writing holds up the event loop, the other times
 * reading and reconciling. The last bench needs no storage; it counts how often a mounted
 * component's selector runs.
 */
import Module from 'node:module';

import { createElement } from 'react';
import { Provider, type ProviderProps } from 'react-redux';
import { act, create } from 'react-test-renderer';
import { combineReducers, legacy_createStore as createStore } from 'redux';

import { useShallowEqualSelector } from 'app/state/hooks';
import { networkReducer } from 'app/state/network/reducer';
import { isOnline } from 'app/state/network/selectors';
import { getPersistedReducer } from 'app/state/persistence/persistedReducer';
import { jsonPieces, parsePieces } from 'app/state/persistence/json';
import { createRecent } from 'app/state/persistence/recent';
import { reconcilePersistedState } from 'app/state/persistence/reconcile';
import type { RootState } from 'app/state/store';

import { bench, ratio } from './bench';

const ITEMS = 5000; // about 12 MB as JSON

/**
 * Holds each file as the pieces in which it was written, and outlives the single benches.
 */
const files = new Map<string, Uint8Array[]>();
const state = bigState();

bench(`state: writing ${ITEMS} items, longest blocking, to JSON.stringify`, 1.2, async () => {
  const { persistStorage } = await storage();
  return ratio(
    () => longestBlocking(() => persistStorage.setItem('root', jsonPieces(state))),
    () => void JSON.stringify(state),
  );
});

bench(`state: restoring ${ITEMS} items, to decrypting and JSON.parse`, 2, async () => {
  const { persistStorage } = await storage();
  // An app that has just started: the same state without its items, so that all of them have to
  // come from the saved one.
  const starting = { ...state, data: { tesks: {} } } as unknown as RootState;
  await persistStorage.setItem('root', jsonPieces(state));
  // The plain side opens the same state, sealed as one text, so both sides pay for decryption and
  // parsing.
  const sealed = await cipher.sealText(JSON.stringify(state));
  return ratio(
    async () => {
      const root = await persistStorage.getItem('root', parsePieces, () => undefined);
      reconcilePersistedState(createRecent(1).open(root!), starting);
    },
    async () => void JSON.parse(await cipher.openText(sealed)),
    21,
  );
});

bench('state: selectors that run for an action that changes nothing', 0, () => {
  const store = createStore(
    getPersistedReducer(combineReducers({ network: networkReducer }) as never),
  );
  // Counts the selector's runs. It goes back to 0 after mounting, since the first render has to
  // run the selector; what remains is due to the dispatch alone.
  let runs = 0;
  const selector = (now: RootState) => {
    runs += 1;
    return isOnline(now);
  };
  const Screen = () => (useShallowEqualSelector({ selector }), null);
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  act(
    () => void create(createElement(Provider, { store } as ProviderProps, createElement(Screen))),
  );
  runs = 0;
  act(() => void store.dispatch({ type: 'nothing' }));
  return runs;
});

/** The state of somebody who has scrolled through thousands of ideas. */
function bigState() {
  const time = '2024-03-05T09:30:00.000Z';
  // The number shifts with the item: `stage3` of `idea5` is stage(8), with `photo8` and `photo9`.
  // Neighbouring items thus share photos without being equal.
  const stage = (n: number) => ({
    explanation: 'Größere Behälter halten eine ganze Schicht. '.repeat(2),
    photos: [`photo${n}`, `photo${n + 1}`],
    amount: { capturedValue: n, calculatedValue: null },
    isDone: true,
    finishedAt: time,
  });
  const idea = (i: number) => ({
    _id: `idea${i}`,
    name: `Idea ${i}`,
    owner: `account${i % 300}`,
    createdAt: time,
    categories: ['quality', 'cost'],
    collaborators: [`account${i % 7}`, `account${i % 11}`],
    stages: Object.fromEntries(Array.from({ length: 8 }, (_, n) => [`stage${n}`, stage(i + n)])),
  });
  const tesks = Object.fromEntries(Array.from({ length: ITEMS }, (_, i) => [`idea${i}`, idea(i)]));
  return { data: { tesks }, session: { current: 'token', azure: {} } };
}

/** The longest time in which nothing else got a turn while the work was under way. */
async function longestBlocking(start: () => Promise<void>): Promise<number> {
  let isDone = false;
  void start().then(() => (isDone = true));
  let longest = 0;
  let last = performance.now();
  while (!isDone) {
    // An immediate runs once in a turn of the event loop, so the gap between two shows how long
    // other work held the loop. Turns at 0, 3, 45 and 50 ms give gaps of 3, 42 and 5, and so 42.
    await new Promise((resolve) => setImmediate(resolve));
    const now = performance.now();
    longest = Math.max(longest, now - last);
    last = now;
  }
  return longest;
}

/**
 * A promise, which each use awaits, so that the module needn't wait for the key while loading.
 */
const key = crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
  'encrypt',
  'decrypt',
]);

const cipher = {
  async sealText(text: string) {
    // AES-GCM must not meet the same iv twice under one key, so each text gets a new one. It
    // needn't be secret and goes in front: 100 bytes of text become 12 + 100 + 16 for the tag =
    // 128.
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const plain = new TextEncoder().encode(text);
    const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await key, plain);
    const bytes = new Uint8Array(iv.length + sealed.byteLength);
    bytes.set(iv);
    bytes.set(new Uint8Array(sealed), iv.length);
    return bytes;
  },
  async openText(bytes: Uint8Array<ArrayBuffer>) {
    const [iv, sealed] = [bytes.subarray(0, 12), bytes.subarray(12)];
    return new TextDecoder().decode(
      await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, await key, sealed),
    );
  },
};

/** The storage of the saved state on Node's cipher and on files in memory, in place of a phone's. */
async function storage() {
  const doors: Record<string, object> = {
    'app/platform/cipher': cipher,
    'app/platform/patiently': { patiently: (attempt: () => unknown) => attempt() },
    'app/platform/secureStore': { getSecret: async () => 'key' },
    'app/utils/reporter': {},
    'app/platform/files': {
      documentsFolder: '/',
      fileExists: async (path: string) => files.has(path),
      // Joins the pieces into a new array, so a reader can't change the stored ones.
      readBytes: async (path: string) => new Uint8Array(Buffer.concat(files.get(path)!)),
      writePieces: async (path: string, pieces: Iterable<Promise<Uint8Array>>) => {
        const written: Uint8Array[] = [];
        // Takes the next piece only when the last is done, so pieces made on demand are made one
        // at a time. The file is replaced after the last one; if a piece fails, the former content
        // stays.
        for (const piece of pieces) written.push(await piece);
        files.set(path, written);
      },
    },
  };
  const loader = Module as unknown as { _load: (name: string, ...rest: unknown[]) => unknown };
  const load = loader._load;
  // Goes by the name exactly as the importing module writes it; names that aren't listed load as
  // usual.
  loader._load = (name, ...rest) => doors[name] ?? load.call(Module, name, ...rest);
  try {
    // The `await` matters: without it the loader would be put back before the import had finished.
    return await import('app/state/persistence/persistStorage');
  } finally {
    loader._load = load;
  }
}
