import { addressFinding } from 'app/data/findings/addressFinding';
import { fetchList as fetchNotifications } from 'app/data/notifications/actions';
import { create } from 'app/data/quickActions/actions';
import { deleteSingle as deleteRoutine } from 'app/data/routines/actions';
import { setCacheEntry } from 'app/media/actions';
import { documentsFolder, fileExists, writeText } from 'app/platform/files';
import * as secureStore from 'app/platform/secureStore';
import { signOutOfGoogle } from 'app/platform/signIn/googleSignIn';
import { createTask, noteUpload } from 'app/queue/actions';
import { hasPendingJobs } from 'app/queue/selectors';
import { Analytics } from 'app/services/analytics';
import { Azure } from 'app/services/azure';
import { NavigationService } from 'app/services/navigation/navigationService';
import { getRequestById } from 'app/state/network/selectors';
import {
  loginWithAzure,
  loginWithAzureSuccess,
  logout,
  logoutKeepingWork,
} from 'app/state/session/actions';
import { LOGOUT_REMOTE } from 'app/state/session/constants';
import { initialState as signedOut } from 'app/state/session/reducer';
import type { AppAction } from 'app/state/store';

import { seedId } from '../../backend/seed/ids';
import { alerts, answerAlert, startApp, type TestApp } from '../../tests/support/app';
import { newPhone, startProcess } from '../../tests/support/process';
import type { Fault } from '../../tests/support/world';

import { fetchQuickActionComments } from './comments';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));
jest.mock('app/platform/signIn/googleSignIn', () => ({
  ...jest.requireActual('app/platform/signIn/googleSignIn'),
  signOutOfGoogle: jest.fn(),
}));

const picture = `${documentsFolder}cached.jpg`;
const photos = ['waiting', 'sent'].map((name) => `${documentsFolder}${name}.jpg`);

let app: TestApp;
const state = () => app.store.getState();
const dispatch = (action: AppAction) => app.store.dispatch(action);

beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask', 'performance'] });
  jest.spyOn(console, 'debug').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  newPhone();
  app = await startApp();
  await app.signIn('anna@example.com');
  const data = { name: 'Offline', beforePhase: { media: [photos[0]] } };
  dispatch(createTask({ id: 'work', entity: 'quickAction', op: 'update', data }));
  dispatch(noteUpload(photos[1]!, 'media'));
  for (const path of photos) await writeText(path, 'a photo');
  await writeText(picture, 'a colleague');
  dispatch(setCacheEntry('https://host/picture', picture));
  dispatch(loginWithAzureSuccess({ session: { accessToken: 'azure' }, user: {}, storage: null }));
});

afterEach(() => jest.restoreAllMocks());

async function expectNothingLeft() {
  expect(state().data.accounts).toEqual({});
  expect(state().session).toEqual(signedOut);
  expect(hasPendingJobs(state())).toBe(false);
  for (const path of [picture, ...photos]) expect(await fileExists(path)).toBe(false);
}

it.each([
  ['online', () => {}],
  ['offline', () => (app.world.isOffline = true)],
  [
    'though every service fails',
    () => {
      const fail = () => {
        throw new Error('The service is broken');
      };
      jest.spyOn(Analytics, 'reset').mockImplementation(fail);
      jest.spyOn(Azure, 'forgetTokens').mockImplementation(fail);
      jest.mocked(signOutOfGoogle).mockImplementationOnce(fail);
    },
  ],
])('a logout leaves nothing of the user, %s', async (_, prepare) => {
  prepare();
  dispatch(logout());
  expect(app.routes.at(-1)).toMatchObject({ routeName: 'AuthLoading' });
  await app.world.pass(10);
  await expectNothingLeft();
  expect(state()._persist).toBeDefined(); // and what comes next is saved again
});

it('ends the session on the back end and forgets the Azure tokens', async () => {
  const forget = jest.spyOn(Azure, 'forgetTokens');
  const token = state().session.current;
  expect(app.world.db.sessions.has(token)).toBe(true);
  dispatch(logout());
  await app.world.pass(10);
  expect(app.world.db.sessions.has(token)).toBe(false);
  expect(getRequestById(state(), LOGOUT_REMOTE)).toMatchObject({ isPending: false, error: null });
  expect(forget).toHaveBeenCalled();
});

it('a session left without a connection ends as soon as there is one, also after a restart', async () => {
  const token = state().session.current;
  const isValid = () => app.world.db.sessions.has(token);
  app.world.isOffline = true;
  dispatch(logout());
  await app.world.pass(5 * 60_000);
  expect(isValid()).toBe(true);

  await app.world.end();
  const { getSecret } = secureStore;
  let isLocked = true;
  jest.spyOn(secureStore, 'getSecret').mockImplementation(async (name) => {
    if (isLocked) throw new Error('The phone is still locked');
    return getSecret(name);
  });
  startProcess();
  await app.world.pass(10);
  isLocked = false;
  app.world.isOffline = false;
  await app.world.pass(60_000);
  expect(isValid()).toBe(false);
  app.world.sent.length = 0;
  await app.world.pass(5 * 60_000);
  expect(app.world.sent).toEqual([]);
});

it('two sessions end that were left one soon after the other, whatever happens to the app', async () => {
  const tokens = [state().session.current];
  const faults: Fault[] = [{ status: 429 }, 'silence'];
  app.world.rule = ({ request }) => (request === 'POST /logout' ? faults.pop() : undefined);
  dispatch(logout());
  await app.world.pass(10);
  await app.signIn('bernd@example.com');
  tokens.push(state().session.current);
  dispatch(logout());
  await app.world.pass(10);
  await app.world.end();
  startProcess();
  await app.world.pass(3 * 60_000);
  expect(faults).toEqual([]);
  expect(tokens.filter((token) => app.world.db.sessions.has(token))).toEqual([]);
});

it('an answer that comes after the logout stores nothing', async () => {
  dispatch(fetchNotifications());
  dispatch(logout());
  await app.world.pass(10);
  expect(state().data.notifications).toEqual({});
});

it.each([
  ['the answer', { late: 5000 }],
  ['the refusal', { status: 500 }],
  ['the end of the wait', 'silence'],
] as const)('%s that comes after the logout tells nobody of a failure', async (_, fault) => {
  app.world.faults = [fault];
  dispatch(fetchQuickActionComments());
  dispatch(logout());
  alerts();
  await app.world.pass(35_000);
  expect(alerts()).toEqual([]);
});

it('an expired session keeps the work that waits, for the same user only', async () => {
  dispatch(logoutKeepingWork());
  await app.world.pass(10);
  expect(state().session).toMatchObject({ current: '', azure: {} });
  expect(hasPendingJobs(state())).toBe(true);

  await app.signIn('anna@example.com');
  expect(hasPendingJobs(state())).toBe(true);

  dispatch(logoutKeepingWork());
  await app.world.pass(10);
  await app.signIn('bernd@example.com');
  expect(hasPendingJobs(state())).toBe(false);
  expect(Object.keys(state().data.sessions)).toEqual([state().session.current]);

  dispatch(logout());
  await app.world.pass(10);
  await app.signIn('anna@example.com');
  expect(taskId()).toBeDefined();
  expect(Object.keys(state().data.sessions)).toEqual([state().session.current]);
});

it('what is being sent when another person signs in goes out later, under the right name', async () => {
  dispatch(create({ name: 'Oil', images: [], challenge: null }));
  app.world.faults = [{ slow: 3000 }];
  await app.world.pass(6000);
  expect(state().queue.currentJobId).not.toBeNull();
  signInWithMicrosoft('bernd@example.com');
  await app.world.pass(60_000);
  const items = () => app.world.db.quickActions.all().filter(({ name }) => name === 'Oil');
  expect(items()).toEqual([]);

  dispatch(logout());
  await app.world.pass(10);
  await app.signIn('anna@example.com');
  await app.world.pass(60_000);
  expect(items()).toEqual([expect.objectContaining({ author: seedId('account', 1) })]);
  expect(state().session.azure).toEqual({}); // nothing of the other's sign-in came along
});

it.each([
  ['comments are fetched', fetchQuickActionComments()],
  ['a routine is deleted', deleteRoutine(seedId('routine', 1)) as never],
  ['a finding is addressed', addressFinding({ finding: { id: 'finding' } as never }) as never],
] as [string, AppAction][])(
  'an expired session is all that people hear of when %s',
  async (_, action) => {
    alerts();
    app.world.db.sessions.clear();
    dispatch(action);
    await app.world.pass(1000);
    expect(alerts()).toEqual(['Atention: Your session has expired, please login again.']);
    answerAlert('OK');
    await app.world.pass(2000);
  },
);

it('an expired session is told once, also while somebody decides what becomes of their text', async () => {
  jest.spyOn(NavigationService, 'afterInput').mockReturnValue();
  app.world.db.sessions.clear();
  await app.world.pass(10_000);
  expect(alerts()).toHaveLength(1);
  answerAlert('OK');
  await app.world.pass(20_000);
  expect(alerts()).toEqual([]);
});

it('an expired session without such work leaves nothing', async () => {
  dispatch(noteUpload(photos[0]!, 'media too'));
  dispatch({ type: 'app/queue/COMPLETE_TASK', payload: { jobId: 'work', taskId: taskId() } });
  dispatch(logoutKeepingWork());
  await app.world.pass(10);
  await expectNothingLeft();
});

const taskId = () => state().queue.jobs.work!.tasks[0]!.id;

/** Renews the session that there is, if it is theirs. */
function signInWithMicrosoft(email: string) {
  const azure = { session: { accessToken: `test:${email}` }, user: { mail: email } };
  jest.spyOn(Azure, 'login').mockResolvedValue(azure);
  dispatch(loginWithAzure({ skipNavigation: true }));
  return azure;
}

it('a renewal by another person takes over nothing and opens their own app', async () => {
  const visited = app.routes.length;
  const reset = jest.spyOn(Analytics, 'reset');
  const azure = signInWithMicrosoft('bernd@example.com');
  await app.world.pass(10);
  expect(hasPendingJobs(state())).toBe(false);
  expect(await fileExists(picture)).toBe(false);
  expect(state().session.azure).toMatchObject(azure);
  expect(reset).toHaveBeenCalledTimes(1); // else they read what she wrote to support
  // The screens that were open belong to the one before.
  expect(app.routes.slice(visited)).toEqual([
    { type: 'navigate', routeName: 'AuthLoading' },
    { type: 'navigate', routeName: 'App' },
  ]);
});
