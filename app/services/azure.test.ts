/* eslint-disable @typescript-eslint/no-require-imports -- a fresh copy each time, as after a restart */
import { authorize, refreshTokens, type ProviderTokens } from 'app/platform/signIn/authorization';
import { HTTP } from 'app/state/network/http';

import type { Azure as AzureService } from './azure';

jest.mock('app/platform/signIn/authorization');
jest.mock('app/state/network/http');

const HOUR = 3_600_000;
const tokens = (accessToken: string, rest: Partial<ProviderTokens> = {}): ProviderTokens => ({
  accessToken,
  expireOn: Date.now() + HOUR,
  refreshToken: 'renew',
  claims: { oid: 'ann', preferred_username: 'ann@example.com' },
  ...rest,
});

/** The service as it is after a start of the app: only the secure store is as before. */
function start(): typeof AzureService {
  let service: typeof AzureService;
  jest.isolateModules(() => {
    jest.doMock('app/platform/signIn/authorization', () => ({ authorize, refreshTokens }));
    jest.doMock('app/state/network/http', () => ({ HTTP }));
    jest.doMock('expo-secure-store', () => mockSecureStore);
    service = require('./azure').Azure;
  });
  return service!;
}
const mockSecureStore = jest.requireMock('expo-secure-store');

let Azure: typeof AzureService;
beforeEach(async () => {
  jest.resetAllMocks();
  jest.mocked(authorize).mockResolvedValue(tokens('first'));
  jest.mocked(HTTP.get).mockResolvedValue({ data: { mail: 'ann@example.com' } } as never);
  Azure = start();
  await Azure.forgetTokens();
});

it('signs in and reads the profile with the new token', async () => {
  const { session, user } = await Azure.login();
  expect(session).toMatchObject({ accessToken: 'first', userId: 'ann' });
  expect(session).not.toHaveProperty('refreshToken');
  expect(user).toEqual({ mail: 'ann@example.com' });
  expect(jest.mocked(HTTP.get).mock.lastCall).toEqual([
    expect.stringMatching(/\/me$/),
    { headers: { Authorization: 'Bearer first' } },
  ]);
});

it('renews the session silently, after a restart too', async () => {
  await Azure.login();
  expect(await Azure.silentlyRefreshSession('ann')).toMatchObject({ accessToken: 'first' });
  expect(refreshTokens).not.toHaveBeenCalled();

  jest.mocked(refreshTokens).mockResolvedValue(tokens('second'));
  const restarted = start();
  expect(await restarted.silentlyRefreshSession('ann')).toMatchObject({ accessToken: 'second' });
  expect(await restarted.silentlyRefreshSession('somebody else')).toBeNull();
});

it('keeps nothing that could renew a session after the logout', async () => {
  await Azure.login();
  await Azure.forgetTokens();
  expect(await Azure.silentlyRefreshSession('ann')).toBeNull();
  expect(await start().silentlyRefreshSession('ann')).toBeNull();
});

it('takes nothing for a refusal while Microsoft can’t be reached', async () => {
  const { session } = await Azure.login();
  const restarted = start();
  const unanswered = { error: 'request_failed' };
  jest.mocked(refreshTokens).mockRejectedValue(unanswered);
  await expect(restarted.silentlyRefreshSession('ann')).rejects.toBe(unanswered);
  await expect(restarted.requestStorageAuth(session)).rejects.toBe(unanswered);
  expect(authorize).toHaveBeenCalledTimes(1); // nobody is asked for a consent
});

it('drops a renewal that a logout overtakes', async () => {
  jest.mocked(authorize).mockResolvedValue(tokens('first', { expireOn: 0 }));
  await Azure.login();
  let answer = (_: ProviderTokens) => {};
  jest.mocked(refreshTokens).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const renewing = Azure.silentlyRefreshSession('ann');
  await new Promise(process.nextTick);
  await Azure.forgetTokens();
  answer(tokens('second'));
  expect(await renewing).toBeNull();
  expect(await start().silentlyRefreshSession('ann')).toBeNull();
});

it('asks for the storage only when it cannot be had silently', async () => {
  const { session } = await Azure.login();
  jest.mocked(refreshTokens).mockResolvedValueOnce(tokens('storage'));
  expect(await Azure.requestStorageAuth(session)).toMatchObject({ accessToken: 'storage' });
  expect(authorize).toHaveBeenCalledTimes(1);

  const restarted = start();
  await restarted.login();
  jest.mocked(refreshTokens).mockRejectedValueOnce(new Error('invalid_grant'));
  jest.mocked(authorize).mockResolvedValue(tokens('consented', { claims: {} }));
  expect(await restarted.requestStorageAuth(session)).toMatchObject({
    accessToken: 'consented',
    userId: 'ann',
  });
  expect(authorize).toHaveBeenLastCalledWith(
    expect.objectContaining({ prompt: 'consent', loginHint: 'ann@example.com' }),
  );
  await expect(restarted.requestStorageAuth({})).rejects.toThrow('user id');
});
