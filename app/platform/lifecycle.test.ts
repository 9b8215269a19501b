import { AppState, PermissionsAndroid, Platform, type AppStateStatus } from 'react-native';

import { askInTurn, onPresenceChange } from './lifecycle';
import { requestPermissions } from './permissions';

type System = { os: 'ios' | 'android'; version?: number };

const settle = () => new Promise(setImmediate);
const listeners = new Set<(state: AppStateStatus) => void>();

function pass(state: AppStateStatus) {
  AppState.currentState = state;
  for (const listener of [...listeners]) listener(state);
}

function on({ os, version }: System) {
  jest.replaceProperty(Platform, 'OS', os);
  if (version) Object.defineProperty(Platform, 'Version', { get: () => version });
}

beforeEach(() => {
  listeners.clear();
  AppState.currentState = 'active';
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  });
});

/** A question that the system shows over the app, until somebody answers it. */
function question(stateBelow: AppStateStatus) {
  let answer = () => undefined as void;
  const ask = jest.fn(() => {
    pass(stateBelow);
    return new Promise<void>((resolve) => (answer = resolve));
  });
  return { ask, answer: () => answer() };
}

it('asks the next question once the app is in front again after the last one', async () => {
  const [push, tracking] = [question('inactive'), question('inactive')];
  void askInTurn(push.ask);
  void askInTurn(tracking.ask);
  await settle();
  expect(tracking.ask).not.toHaveBeenCalled();
  push.answer();
  await settle();
  expect(tracking.ask).not.toHaveBeenCalled();
  pass('active');
  await settle();
  expect(tracking.ask).toHaveBeenCalledTimes(1);
  tracking.answer();
  pass('active');
  await settle();
});

it.each<[System['os'], AppStateStatus, AppStateStatus[]]>([
  ['android', 'background', ['background', 'active']],
  ['ios', 'inactive', ['inactive', 'background', 'active']],
])('knows a question from a user who leaves, on %s', async (os, below, leaving) => {
  on({ os });
  const seen: string[] = [];
  onPresenceChange((state) => seen.push(state));
  const camera = question(below);
  void askInTurn(camera.ask);
  await settle();
  camera.answer();
  await settle();
  pass('active');
  expect(seen).toEqual([]);
  leaving.forEach(pass);
  expect(seen).toEqual(leaving);
});

it.each([
  { version: 32, asked: ['CAMERA', 'WRITE_EXTERNAL_STORAGE'], saving: 'blocked' },
  { version: 33, asked: ['CAMERA'], saving: 'granted' },
])('asks Android $version only for what it knows', async ({ version, asked, saving }) => {
  on({ os: 'android', version });
  const ask = jest
    .spyOn(PermissionsAndroid, 'requestMultiple')
    .mockImplementation(
      async (names) =>
        Object.fromEntries(
          names.map((name) => [name, name.endsWith('CAMERA') ? 'denied' : 'never_ask_again']),
        ) as never,
    );
  const answers = await requestPermissions(['camera', 'writeExternalStorage']);
  expect(ask).toHaveBeenCalledWith(asked.map((name) => `android.permission.${name}`));
  expect(answers).toEqual({ camera: 'denied', writeExternalStorage: saving });
});
