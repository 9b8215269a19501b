/** What saving and restoring a big state cost, against the plain operations on the same state. */
import Module from 'node:module';
import { performance } from 'node:perf_hooks';

import type { RootState } from 'app/state/store';

/**
 * Carries the limit beside the ratio; comparing the two is left to whoever gets the figure.
 */
export interface Figure {
  name: string;
  ratio: number;
  limit: number;
}

export async function measureState(): Promise<Figure[]> {
  const files = standInForThePhone();
  const { persistStorage } = await import('app/state/persistence/persistStorage');
  const { reconcilePersistedState } = await import('app/state/persistence/reconcile');
  const state = bigState(5000);
  // Emptied of its items and accounts, so that what is restored has to come from the file.
  const starting = { ...state, data: { tesks: {}, accounts: {} } } as unknown as RootState;

  const saving = await compare(
    async () => ({ took: await longestStretch(persistStorage.setItem('root', state)) }),
    () => JSON.stringify(state),
    5, // each waits for two quiet seconds first
  );
  const restoring = await compare(
    async () => reconcilePersistedState(await persistStorage.getItem('root'), starting),
    async () => JSON.parse(await cipher.openText(files.get('/root')!)),
    15,
  );
  // Taken from the sealed file, in millions of bytes: 12400000 bytes give "12 MB".
  const size = `${Math.round(files.get('/root')!.length / 1e6)} MB`;
  return [
    { name: `saving ${size}: longest blocking / JSON.stringify`, ratio: saving, limit: 1.2 },
    { name: `restoring ${size} / decrypt and JSON.parse`, ratio: restoring, limit: 2 },
  ];
}

/** The state of somebody who has scrolled through thousands of ideas. */
function bigState(count: number) {
  const time = '2024-03-05T09:30:00.000Z';
  // Consecutive numbers overlap in one photo: stage(4) has `photo4` and `photo5`, stage(5) has
  // `photo5` and `photo6`.
  const stage = (n: number) => ({
    explanation: 'Größere Behälter halten eine ganze Schicht. '.repeat(2),
    photos: [`photo${n}`, `photo${n + 1}`],
    amount: { capturedValue: n, calculatedValue: null },
    isDone: true,
    finishedAt: time,
  });
  // The remainders spread the items over a few accounts: `idea310` belongs to `account10`, and its
  // collaborators are `account2` and `account2` again, since 310 leaves 2 by both 7 and 11.
  const idea = (i: number) => ({
    _id: `idea${i}`,
    name: `Idea ${i}`,
    owner: `account${i % 300}`,
    createdAt: time,
    categories: ['quality', 'cost'],
    collaborators: [`account${i % 7}`, `account${i % 11}`],
    stages: Object.fromEntries(Array.from({ length: 8 }, (_, n) => [`stage${n}`, stage(i + n)])),
  });
  const tesks = Object.fromEntries(Array.from({ length: count }, (_, i) => [`idea${i}`, idea(i)]));
  return { data: { tesks, accounts: {} }, session: { current: 'token', azure: {} } };
}

/**
 * May give a value or a promise, as `time` awaits either.
 */
type Round = () => unknown;

/** How many times as long the work takes as the plain operation, each in its least disturbed round. */
async function compare(work: Round, plain: Round, rounds: number): Promise<number> {
  // Infinity lets the first round replace both. With no rounds at all the result would be NaN.
  let [shortest, shortestPlain] = [Infinity, Infinity];
  for (let i = 0; i < rounds; i++) {
    // The two take turns, so a slow spell of the machine touches both. Rounds of 30, 24 and 27 ms
    // against 20, 16 and 18 ms give 24 / 16 = 1.5.
    shortest = Math.min(shortest, await time(work));
    shortestPlain = Math.min(shortestPlain, await time(plain));
  }
  return shortest / shortestPlain;
}

/** A round may say itself what it took. */
async function time(round: Round): Promise<number> {
  const start = performance.now();
  const result = (await round()) as { took?: number } | undefined;
  // A result without `took`, such as the text from `JSON.stringify`, falls back to the clock. A
  // reported 0 counts, because `??` passes over only null and undefined.
  return result?.took ?? performance.now() - start;
}

/** The longest time in which nothing else got a turn while the work was under way. */
async function longestStretch(work: Promise<unknown>): Promise<number> {
  // Gets work that is already under way, and watches it until its promise settles.
  let isDone = false;
  void work.finally(() => (isDone = true));
  let longest = 0;
  let last = performance.now();
  while (!isDone) {
    // Lets everything else that is due have its turn first; a long gap between two passes means
    // that one piece of work kept the loop to itself.
    await new Promise((resolve) => setImmediate(resolve));
    const now = performance.now();
    longest = Math.max(longest, now - last);
    last = now;
  }
  return longest;
}

/**
 * Made once for the process and awaited at each use, so what `sealText` wrote can be opened by
 * `openText` in a later round.
 */
const key = crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
  'encrypt',
  'decrypt',
]);

const cipher = {
  makeKey: async () => 'key',
  async sealText(text: Uint8Array<ArrayBuffer>): Promise<Uint8Array> {
    // A new iv for each text, as AES-GCM requires under one key. `openText` relies on the layout:
    // 12 bytes of iv, then the sealed text with its tag.
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await key, text);
    const bytes = new Uint8Array(12 + sealed.byteLength);
    bytes.set(iv);
    bytes.set(new Uint8Array(sealed), 12);
    return bytes;
  },
  async openText(bytes: Uint8Array): Promise<string> {
    const iv = bytes.slice(0, 12);
    // Rejects if the bytes or the key don't match, so a damaged file can't pass as a quick round.
    const opened = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, await key, bytes.slice(12));
    return new TextDecoder().decode(opened);
  },
};

/** Puts files in memory and Node's own cipher in the place of the phone's; gives the files. */
function standInForThePhone() {
  // The same map serves the storage module, through the functions below, and `measureState`, which
  // reads the sealed bytes straight from it.
  const files = new Map<string, Uint8Array>();
  const doors: Record<string, object> = {
    'app/platform/cipher': cipher,
    'app/platform/secureStore': { getSecret: async () => 'key', setSecret: async () => undefined },
    'app/platform/files': {
      documentsFolder: '/',
      fileExists: async (path: string) => files.has(path),
      // Gives the stored array itself, not a copy, and undefined for an unknown path.
      readBytes: async (path: string) => files.get(path),
      writeBytes: async (path: string, bytes: Uint8Array) => void files.set(path, bytes),
      removeFile: async (path: string) => void files.delete(path),
      async moveFile(from: string, to: string) {
        // Replaces a file that already lies at the target, as a rename does.
        files.set(to, files.get(from)!);
        files.delete(from);
      },
    },
  };
  const loader = Module as unknown as { _load: (name: string, ...rest: unknown[]) => unknown };
  const load = loader._load;
  // Stays in place after the return, since the imports that need it follow in `measureState`. A
  // name is matched as it is written in the import; others go to Node's own loader.
  loader._load = (name, ...rest) => doors[name] ?? load.call(Module, name, ...rest);
  return files;
}

// Measures only when the script is started directly; importing it just gives the function.
if (require.main === module) void measureState().then((figures) => console.table(figures));
