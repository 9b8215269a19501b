import { createHash } from 'node:crypto';
import { testServer } from './testClient';

const { ask } = testServer();

const redirect = 'http://localhost:8081/return?tab=1';
const verifier = 'a-verifier-of-at-least-forty-three-characters';
const request = {
  client_id: 'the-app',
  redirect_uri: redirect,
  response_type: 'code',
  scope: 'openid offline_access',
  state: 'xyz',
  code_challenge_method: 'S256',
  code_challenge: createHash('sha256').update(verifier).digest('base64url'),
};
const form = { 'Content-Type': 'application/x-www-form-urlencoded' };

const submit = async (action: string, changes: Record<string, string> = {}) => {
  const query = new URLSearchParams({ ...request, ...changes });
  const body = new URLSearchParams({ email: 'nomsa@example.com', action }).toString();
  const answer = await ask('POST', `/common/oauth2/v2.0/authorize?${query}`, body, form);
  expect(answer.status).toBe(302);
  return new URL(answer.location ?? '');
};
const exchange = (fields: Record<string, string>) =>
  ask('POST', '/common/oauth2/v2.0/token', new URLSearchParams(fields).toString(), form);

test('a person signs in, and the tokens open the back end, renew and name the person', async () => {
  const page = await ask(
    'GET',
    `/authorize?${new URLSearchParams({ ...request, login_hint: '"><b>' })}`,
  );
  expect(page.body).toContain('value="&quot;&gt;&lt;b&gt;"');

  const answer = await submit('sign-in');
  expect(Object.fromEntries(answer.searchParams)).toMatchObject({ tab: '1', state: 'xyz' });
  const code = answer.searchParams.get('code') ?? '';
  const fields = {
    grant_type: 'authorization_code',
    client_id: 'the-app',
    redirect_uri: redirect,
    code_verifier: verifier,
    code,
  };
  const tokens = (await exchange(fields)).body;
  expect(tokens.access_token).toBe('test:nomsa@example.com');
  expect((await exchange(fields)).body.error).toBe('invalid_grant');

  const renewed = await exchange({
    grant_type: 'refresh_token',
    client_id: 'the-app',
    refresh_token: tokens.refresh_token,
  });
  const token: string = renewed.body.access_token;
  const me = await ask('GET', '/v1.0/me', undefined, { Authorization: `Bearer ${token}` });
  expect(me.body).toMatchObject({ displayName: 'Nomsa Nkosi', mail: 'nomsa@example.com' });
  expect((await ask('POST', '/api/v1/auth/azure-active-directory', { token })).status).toBe(200);
});

test.each([
  ['another verifier', { code_verifier: 'wrong' }],
  ['another return address', { redirect_uri: 'http://localhost/elsewhere' }],
  ['another client', { client_id: 'other' }],
])('a code is worth nothing with %s', async (_, changes) => {
  const code = (await submit('sign-in')).searchParams.get('code') ?? '';
  const answer = await exchange({
    grant_type: 'authorization_code',
    client_id: 'the-app',
    redirect_uri: redirect,
    code_verifier: verifier,
    code,
    ...changes,
  });
  expect(answer).toMatchObject({ status: 400, body: { error: 'invalid_grant' } });
});

test('cancelling brings the person back without a code', async () => {
  const { searchParams } = await submit('cancel');
  expect(searchParams.get('error_subcode')).toBe('cancel');
  expect(searchParams.has('code')).toBe(false);
});

test('an id token for a page names the nonce and opens the back end', async () => {
  const { hash } = await submit('sign-in', { response_type: 'id_token', nonce: 'once' });
  const token = new URLSearchParams(hash.slice(1)).get('id_token') ?? '';
  const claims = JSON.parse(Buffer.from(token.split('.')[1] ?? '', 'base64url').toString());
  expect(claims).toMatchObject({ nonce: 'once', email: 'nomsa@example.com' });
  expect((await ask('POST', '/api/v1/auth/google', { token })).status).toBe(200);
  expect((await ask('POST', '/api/v1/auth/google', { token: `${token}x` })).status).toBe(401);
});
