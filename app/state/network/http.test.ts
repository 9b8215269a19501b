import { createServer, type IncomingMessage, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';

import { aList, aRecord } from './answers';
import { setStore, type AppStore } from '../store';
import { createHttpClient, refusalIn, writeQuery } from './http';
import type { Answer, HttpError } from './types';

let server: Server;
let address: string;
let received: { method?: string; url?: string; headers: IncomingMessage['headers']; body: string };

beforeAll(async () => {
  server = createServer((request, response) => {
    let body = '';
    request.on('data', (part) => (body += part));
    request.on('end', () => {
      received = { method: request.method, url: request.url, headers: request.headers, body };
      const [, status, text = ''] = /^\/(\d+)\/?([^?]*)/.exec(request.url!)!;
      if (status === '0') return; // never answers
      response.writeHead(Number(status), { 'X-Page': '2' }).end(decodeURIComponent(text));
    });
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});

afterAll(() => {
  server.closeAllConnections();
  server.close();
});

test('sends the request as described and gives the parsed reply', async () => {
  const onFailure = jest.fn();
  const reply = await createHttpClient(1000, onFailure).request({
    url: `${address}/201/${encodeURIComponent('{"id":"a"}')}`,
    method: 'PUT',
    params: { 'filters[types]': ['idea', 'action'], limit: 0 },
    data: { name: 'Zoë' },
    headers: { Authorization: 'token', Other: undefined },
  });
  expect(reply).toMatchObject({ data: { id: 'a' }, status: 201, headers: { 'x-page': '2' } });
  expect(received).toMatchObject({
    method: 'PUT',
    url: expect.stringMatching(/\?filters%5Btypes%5D=idea&filters%5Btypes%5D=action&limit=0$/),
    headers: { authorization: 'token', 'content-type': 'application/json' },
    body: '{"name":"Zoë"}',
  });
  expect(onFailure).not.toHaveBeenCalled();
});

test('no body is an empty list, and no record', async () => {
  const get = (answer: Answer<unknown>) =>
    createHttpClient(1000).get(`${address}/204/`, { answer });
  expect(await get(aList())).toMatchObject({ data: [] });
  await expect(get(aRecord())).rejects.toThrow("The server can't be reached.");
});

test.each([
  ['an error status', '404/{"message":"Gone"}', { status: 404, data: { message: 'Gone' } }],
  ['an error without a body', '500/', { status: 500, data: '' }],
  ['a page of some proxy', '502/<html>', { status: 502, data: '<html>', isOthers: true }],
  ['no answer in time', '0/', undefined],
  ['the page of a guest network in place of the answer', '200/<html>Welcome</html>', undefined],
  ['nothing where something was asked for', '200/', undefined],
])('%s is a failure with the reply and the request', async (_, path, response) => {
  const onFailure = jest.fn();
  const headers = { Authorization: 'token' };
  const sending = createHttpClient(100, onFailure).get(`${address}/${path}`, { headers });
  const error: HttpError = await sending.then(
    () => null,
    (thrown) => thrown,
  );
  expect(error).toBeInstanceOf(Error);
  expect(error.message).toBeTruthy();
  expect(error.response).toEqual(response);
  expect(error.config.headers).toEqual(headers);
  expect(onFailure).toHaveBeenCalledWith(error);
});

test.each([
  ['an empty answer to a change', '200/', { method: 'DELETE' }, ''],
  ['a word in answer to a change', '200/OK', { method: 'POST' }, 'OK'],
  ['a text in JSON', '200/"done"', {}, 'done'],
  [
    'any page, for whoever only asks for a sign of life',
    '200/<html>',
    { isAnyTextFine: true },
    '<html>',
  ],
] as const)('%s is a success', async (_, path, options, data) => {
  const sending = createHttpClient(1000).request({
    url: `${address}/${path}`,
    method: 'GET',
    ...options,
  });
  await expect(sending).resolves.toMatchObject({ data });
});

describe('on Android, which gives out the part that came as if it were all, an answer', () => {
  afterEach(() => jest.restoreAllMocks());

  /** The headers come at once; the text when the line breaks, or when the app gives up waiting. */
  function breakOff(text: string, headers: Record<string, string>, isStuck = false) {
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, options) => {
      const response = new Response(null, { status: 200, headers });
      const gaveUp = new Promise((resolve) => options!.signal!.addEventListener('abort', resolve));
      response.text = async () => {
        if (isStuck) await gaveUp;
        return text;
      };
      return response;
    });
  }

  test.each([
    ['that breaks off in its middle', '{"results":[{"_id', {}, false],
    ['that breaks off after its headers', '', { 'Content-Length': '80' }, false],
    ['that gets stuck', '', {}, true],
  ])('%s is a failure without a reply', async (_, text, headers, isStuck) => {
    breakOff(text, headers, isStuck);
    const sending = createHttpClient(100).post(address, {});
    await expect(sending).rejects.toMatchObject({ config: { url: address } });
    await expect(sending).rejects.not.toHaveProperty('response');
  });
});

test('a server out of reach is a failure without a reply', async () => {
  const sending = createHttpClient(1000).delete('http://127.0.0.1:1/');
  await expect(sending).rejects.toMatchObject({ message: "The server can't be reached." });
  await expect(sending).rejects.not.toHaveProperty('response');
});

test('whoever sends too much is not told that the server is out of reach', async () => {
  const sending = createHttpClient(1000).post(`${address}/413/<html>Too large</html>`, {});
  await expect(sending).rejects.toThrow('413');
});

test('nothing is gone from an organisation that was not named', async () => {
  const me = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('{}'));
  const ask = (organization: string) => {
    const url = `https://host/api/v1/organizations/${organization}/tesks/a`;
    return refusalIn('{}', 404, { url, method: 'PUT', headers: { Authorization: 'token' } });
  };
  expect(await ask('')).toMatchObject({ isOthers: true });
  expect(await ask('org')).not.toHaveProperty('isOthers');
  me.mockRestore();
});

test('what is gone is known to be so on a line that loses every second answer', async () => {
  const url = 'https://host/api/v1/organizations/org/tesks/a';
  let answers = 0;
  const line = jest.spyOn(globalThis, 'fetch').mockImplementation(async (asked) => {
    if (++answers % 2 === 0) throw new TypeError('Network request failed');
    return new Response('{}', { status: asked === url ? 404 : 200 });
  });
  setStore({ getState: () => ({}) } as AppStore);
  const asked = { url, method: 'GET', headers: { Authorization: 'token' } } as const;
  expect(await refusalIn('{}', 404, asked)).not.toHaveProperty('isOthers');
  line.mockRestore();
});

test('only absent query values are left out', () => {
  expect(writeQuery({ a: undefined, b: null, c: false, d: 0, e: '', f: [], g: ['x', 'y'] })).toBe(
    'b=null&c=false&d=0&e=&g=x&g=y',
  );
});

test('a list with one entry can be told from a single value', () => {
  expect(writeQuery({ one: 'x', list: ['x'] })).toBe('one=x&list=x&list=x');
});
