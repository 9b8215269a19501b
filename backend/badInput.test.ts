import { ALDER, seedId } from './seed/ids';
import { testServer } from './testClient';

const { ask, control, signIn, url } = testServer();

const unknown = 'f'.repeat(24);
const idea = `{o}/tesks/${seedId('idea', 1)}`;

test.each<[string, string, string, unknown, number]>([
  ['malformed JSON', 'PUT', idea, '{"name":', 400],
  ['a list for a record', 'PUT', idea, [], 400],
  ['a wrong type', 'PUT', idea, { cycle: { verify: 'yes' } }, 400],
  ['a relation of a wrong type', 'PUT', idea, { owner: 7 }, 400],
  ['an unknown relation', 'PUT', idea, { collaborators: [unknown] }, 400],
  ['an owner taken away', 'PUT', idea, { owner: '' }, 400],
  ['a date that is none', 'PUT', idea, { dueDate: 'tomorrow' }, 400],
  ['an unknown category', 'PUT', idea, { categories: ['fun'] }, 400],
  ['an unknown idea', 'GET', `{o}/tesks/${unknown}`, undefined, 404],
  ['a strange id', 'GET', '{o}/tesks/%00%zz__proto__', undefined, 404],
  ['a quick action as an idea', 'GET', `{o}/tesks/${seedId('quickAction', 1)}`, undefined, 404],
  ['an unknown address', 'GET', '{o}/coffee', undefined, 404],
  ['a limit that is no number', 'GET', `/stream/${ALDER}/tesks?limit=all`, undefined, 400],
  ['an upload without a file', 'POST', '{o}/media/upload', { file: 'x' }, 400],
  [
    'an unknown finding in a routine',
    'PATCH',
    `{o}/routines/${seedId('routine', 1)}`,
    { findings: [{ id: unknown }] },
    400,
  ],
  ['a comment without text', 'POST', `${idea}/comments`, {}, 400],
  ['an oversized body', 'PUT', idea, { name: 'x'.repeat(26 * 1024 * 1024) }, 413],
])('answers %s with a message', async (_, method, path, body, status) => {
  const anna = await signIn('anna');
  expect(await anna(method, path, body)).toMatchObject({
    status,
    body: { message: expect.stringMatching(/\w/) },
  });
  expect((await anna('GET', idea)).body.name).toBe('Label the tool cabinets');
});

test('a malformed upload is refused', async () => {
  const anna = await signIn('anna');
  const answer = await ask('POST', `/api/v1/organizations/${ALDER}/media/upload`, 'no form', {
    Authorization: anna.token,
    'Content-Type': 'multipart/form-data; boundary=x',
  });
  expect(answer.status).toBe(400);
});

test('pages of any origin may ask, without a token for the question whether they may', async () => {
  const response = await fetch(`${url()}/api/v1/me`, {
    method: 'OPTIONS',
    headers: {
      Origin: 'http://localhost:8081',
      'Access-Control-Request-Method': 'PATCH',
      'Access-Control-Request-Headers': 'authorization,x-ms-version',
    },
  });
  expect(response.status).toBe(204);
  expect(response.headers.get('Access-Control-Allow-Origin')).toBe('*');
  expect(response.headers.get('Access-Control-Allow-Methods')).toContain('PATCH');
  expect(response.headers.get('Access-Control-Allow-Headers')).toMatch(
    /authorization.*x-ms-version/i,
  );
});

describe('the control address', () => {
  test('takes the server offline and back', async () => {
    await control({ online: false });
    expect((await ask('GET', '/')).status).toBe(503);
    await control({ online: true });
    expect((await ask('GET', '/')).status).toBe(200);
  });

  test('lets the next calls of one path fail, as often as wished', async () => {
    const body = { message: 'No', logId: 'abc' };
    await control({ fail: { method: 'POST', path: '/version/', status: 418, body, times: 2 } });
    await control({ version: 'Too old' });
    const version = () => ask('POST', '/api/v1/version', { version: '3.6.0' });
    expect((await ask('GET', '/')).status).toBe(200);
    expect(await version()).toEqual({ status: 418, body });
    expect((await version()).status).toBe(418);
    expect((await version()).body).toEqual({ status: 'Too old' });
  });

  test('brings the seed data back', async () => {
    const anna = await signIn('anna');
    await anna('DELETE', idea);
    await control({ reset: true });
    expect((await (await signIn('anna'))('GET', idea)).status).toBe(200);
  });

  test('refuses a wish that it does not know', async () => {
    expect((await control({ offline: true })).status).toBe(400);
  });
});
