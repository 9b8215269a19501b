// The app as the system starts and ends it: each run has a memory of its own.
import type { LifecycleState } from 'app/platform/lifecycle';

import * as files from './memoryFiles';

/** Libraries, and what remembers nothing of our own code: loading it anew would only take time. */
const SHARED = [
  /\/node_modules\//,
  /\/app\/(platform|translations|utils)\//, // they know of nothing above them
  /\/app\/data\/(framework\/|.*\/(constants|entity|reducer|selectors)\.ts$)/,
];

/** What lies outside of the app, and outlives it. */
const DEVICE = ['app/platform/alert', 'app/platform/files', 'app/platform/secureStore'];

let isPrepared = false;
let front = createFront();

/**
 * Loads the app and starts it; nothing is left of the run before but what lies on the device. Runs on
 * several phones go on side by side, each with what it keeps under the phone's name.
 */
export function startProcess(phone = '') {
  const load = () => jest.requireActual<typeof import('app/store')>('app/store');
  if (!isPrepared) {
    load();
    for (const path of Object.keys(require.cache)) {
      if (SHARED.some((shared) => shared.test(path))) share(path, require.cache[path]!.exports);
    }
    for (const name of DEVICE) share(name, jest.requireMock(name));
    isPrepared = true;
  }
  jest.resetModules();
  files.disk.writing = 0;
  front = createFront();
  share('app/platform/lifecycle', front);
  if (phone) keepApart(phone);
  return load().configureStore().store;
}

const share = (name: string, module: unknown) => jest.doMock(name, () => module);

/** One of several phones: what it keeps to itself, whether it has a signal, and which run of the app is on. */
interface Phone {
  secrets: Map<string, string>;
  isOffline: boolean;
  runs: number;
}

const phones = new Map<string, Phone>();

/** To be changed by tests, for the phone that was started under this name. */
export function phoneOf(name: string): Phone {
  const phone = phones.get(name) ?? { secrets: new Map(), isOffline: false, runs: 0 };
  phones.set(name, phone);
  return phone;
}

function keepApart(name: string): void {
  const phone = phoneOf(name);
  const { secrets } = phone;
  const run = (phone.runs += 1);
  /** What the system does for the app, as long as this run of it lives. */
  const whileAlive =
    <Asked extends unknown[], Answer>(act: (...asked: Asked) => Promise<Answer>) =>
    (...asked: Asked) =>
      phone.runs === run ? act(...asked) : new Promise<never>(() => {});
  const whileOnline = <Asked extends unknown[], Answer>(
    act: (...asked: Asked) => Promise<Answer>,
  ) =>
    whileAlive(async (...asked: Asked) => {
      if (phone.isOffline) throw new TypeError('Network request failed');
      return act(...asked);
    });
  share('app/platform/fetchOnceDrawn', {
    fetchOnceDrawn: whileOnline((...asked: Parameters<typeof fetch>) => fetch(...asked)),
  });
  share('app/platform/files', {
    ...files,
    ...{ writeBytes: whileAlive(files.writeBytes), writeText: whileAlive(files.writeText) },
    ...{ writePieces: whileAlive(files.writePieces), removeFile: whileAlive(files.removeFile) },
    ...{ copyFile: whileAlive(files.copyFile), moveFile: whileAlive(files.moveFile) },
    ...{ uploadFile: whileOnline(files.uploadFile), downloadFile: whileOnline(files.downloadFile) },
    documentsFolder: `/${name}${files.documentsFolder}`,
  });
  share('app/platform/secureStore', {
    getSecret: async (name: string) => secrets.get(name) ?? null,
    setSecret: async (name: string, value: string) => void secrets.set(name, value),
    deleteSecret: async (name: string) => void secrets.delete(name),
  });
}

/** The user leaves the app, or comes back to it. */
export const putInFront = (isInFront: boolean) => front.turn(isInFront ? 'active' : 'background');

function createFront() {
  const listeners = new Set<(state: LifecycleState) => void>();
  let current: LifecycleState = 'active';
  return {
    lifecycleState: () => current,
    onLifecycleChange(listener: (state: LifecycleState) => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    untilInFront: async () => undefined,
    restartApp: async () => undefined,
    turn(state: LifecycleState) {
      current = state;
      listeners.forEach((listener) => listener(state));
    },
  };
}

/** A phone on which the app was never opened. */
export function newPhone(): void {
  files.disk.files.clear();
  phones.clear();
}
