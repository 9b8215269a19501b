import { BIRCH, seedId } from './seed/ids';
import { testServer } from './testClient';

const { ask, control, signIn, password } = testServer();

const login = (email: string, secret = password) =>
  ask('POST', '/api/v1/login/', { email, password: secret });

describe('signing in', () => {
  test('gives a token and the own account with its places and organisation as records', async () => {
    const { status, body } = await login(' Anna@Example.com ');
    expect(status).toBe(200);
    expect(body.account).toMatchObject({
      _id: seedId('account', 1),
      id: seedId('account', 1),
      organization: { name: 'Alder Works', mobileLogo: { mimeType: 'image/png' } },
      site: { name: 'Hamburg', objectives: [{ name: 'Fewer accidents' }, expect.anything()] },
      siteAttributes: [{ type: 'area' }, { type: 'product' }],
    });
    expect(JSON.stringify(body)).not.toContain('passwordHash');
    const me = await ask('GET', '/api/v1/me', undefined, { Authorization: body._id });
    expect(me).toEqual({ status: 200, body: body.account });
  });

  test.each([
    ['a wrong password', 'anna@example.com', 'wrong'],
    ['an unknown address', 'nobody@example.com', password],
    ['a deleted account', 'jan@example.com', password],
    ['an account that was never registered', 'kira@example.com', password],
  ])('refuses %s', async (_, email, secret) => {
    expect((await login(email, secret)).status).toBe(401);
  });

  test('stops for an address after five wrong passwords', async () => {
    for (let i = 0; i < 5; i++) expect((await login('anna@example.com', 'x')).status).toBe(401);
    expect((await login('anna@example.com')).status).toBe(429);
    expect((await login('bernd@example.com')).status).toBe(200);
  });

  test.each([
    ['google', 'token'],
    ['azure-active-directory', 'token'],
    ['auth0', 'accessToken'],
  ])('through %s takes the tokens of the simulated provider only', async (provider, field) => {
    const signInWith = (token: string) =>
      ask('POST', `/api/v1/auth/${provider}`, { [field]: token });
    expect((await signInWith('test:olga@example.com')).body.account.email).toBe('olga@example.com');
    expect((await signInWith('olga@example.com')).status).toBe(401);
    expect((await signInWith('test:jan@example.com')).status).toBe(401);
  });
});

test('the status of an account tells how to go on', async () => {
  const statusOf = (email: string) => ask('POST', '/api/v1/accounts/status', { email });
  expect((await statusOf('pavel@example.com')).body).toMatchObject({
    status: 'joined',
    authenticationType: 'auth0',
  });
  expect((await statusOf('nomsa@example.com')).body.authenticationType).toBe('azure');
  expect(await statusOf('nobody@example.com')).toMatchObject({
    status: 404,
    body: { type: 'NOT_FOUND' },
  });
});

test('an invited person registers and signs in', async () => {
  const register = (changes: object) =>
    ask('POST', '/api/v1/accounts/register', {
      email: 'kira@example.com',
      password: 'secret',
      passwordAgain: 'secret',
      displayname: 'Kira',
      familyname: 'Koch',
      tocsHasAccepted: true,
      ...changes,
    });
  expect((await register({ passwordAgain: 'other' })).status).toBe(400);
  expect((await register({ email: 'anna@example.com' })).status).toBe(404);
  expect((await register({})).status).toBe(200);
  expect((await login('kira@example.com', 'secret')).body.account).toMatchObject({
    status: 'joined',
    familyname: 'Koch',
    tocsHasAccepted: true,
  });
});

test.each([
  ['', 400, 'emailIsInvalid'],
  ['nobody@example.com', 404, 'The_account_is_not_a_valid_account'],
  ['anna@example.com', 200, undefined],
])('recovery of the password for "%s"', async (email, status, tmessage) => {
  const answer = await ask('POST', '/api/v1/accounts/recover-password', { email });
  expect(answer.status).toBe(status);
  expect(answer.body.tmessage).toBe(tmessage);
});

test('a token ends with its logout, the others stay', async () => {
  const [phone, tablet] = [await signIn('anna'), await signIn('anna')];
  expect((await phone('POST', '/logout')).status).toBe(200);
  expect((await phone('GET', '/me')).status).toBe(401);
  expect((await tablet('GET', '/me')).status).toBe(200);
  await control({ expire: true });
  expect((await tablet('GET', '/me')).status).toBe(401);
});

test('nobody sees another organisation or changes another person without being an administrator', async () => {
  const [anna, carla] = [await signIn('anna'), await signIn('carla')];
  expect((await anna('GET', `/organizations/${BIRCH}/tree`)).status).toBe(403);
  expect((await anna('GET', `/stream/${BIRCH}/tesks`)).status).toBe(403);
  expect((await anna('GET', `{o}/accounts/${seedId('account', 39)}`)).status).toBe(404);
  const bernd = `{o}/accounts/${seedId('account', 2)}`;
  expect((await anna('PUT', bernd, { nickname: 'B' })).status).toBe(403);
  expect((await carla('PUT', bernd, { nickname: 'B' })).body.nickname).toBe('B');
});

test('an account takes changes but no roles, and a new password counts at once', async () => {
  const anna = await signIn('anna');
  const own = (await anna('GET', '/me')).body;
  const { status, body } = await anna('PUT', `{o}/accounts/${own._id}`, {
    ...own,
    isAdmin: true,
    email: 'other@example.com',
    site: { ...own.site, name: 'Elsewhere' },
    siteAttributes: null,
    skills: ['Lean'],
    password: 'new password',
  });
  expect(status).toBe(200);
  expect(body).toEqual({ ...own, siteAttributes: [], skills: ['Lean'] });
  expect((await login('anna@example.com')).status).toBe(401);
  expect((await login('anna@example.com', 'new password')).status).toBe(200);
});
