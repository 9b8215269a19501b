import { createHash } from 'node:crypto';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';

import { type AlertButton, showAlert } from '../alert';
import { authorize, refreshTokens } from './authorization';
import { loadAuthSession } from './authSession';
import { openSignInWindow, returnAddress } from './signInWindow';

jest.mock('../alert');
jest.mock('./authSession', () => ({
  loadAuthSession: jest.fn(jest.requireActual('./authSession').loadAuthSession),
}));
jest.mock('./signInWindow', () => ({
  ...jest.requireActual('./signInWindow'),
  openSignInWindow: jest.fn(),
}));

let provider: Server;
let address: string;
let challenge: string | null;

/** What comes in place of the provider's next answers. */
const troubles: { status: number; text: string }[] = [];

beforeAll(async () => {
  provider = createServer(async (request, response) => {
    const trouble = troubles.shift();
    if (trouble) {
      response.writeHead(trouble.status).end(trouble.text);
      return;
    }
    const form = new URLSearchParams(await text(request));
    const proof = createHash('sha256')
      .update(form.get('code_verifier') ?? '')
      .digest('base64url');
    const isRenewal = form.get('grant_type') === 'refresh_token';
    const isGood = isRenewal ? form.get('refresh_token') === 'kept' : proof === challenge;
    response.statusCode = isGood ? 200 : 400;
    response.setHeader('content-type', 'application/json');
    response.end(JSON.stringify(isGood ? tokens(isRenewal) : { error: 'invalid_grant' }));
  }).listen(0, '127.0.0.1');
  await new Promise((resolve) => provider.once('listening', resolve));
  address = `http://127.0.0.1:${(provider.address() as AddressInfo).port}`;
});
afterAll(() => new Promise((resolve) => provider.close(resolve)));

const tokens = (isRenewal: boolean) => ({
  access_token: 'access',
  expires_in: 3600,
  token_type: 'Bearer',
  ...(!isRenewal && {
    refresh_token: 'kept',
    id_token: `head.${Buffer.from('{"oid":"7","name":"Zoë"}').toString('base64url')}.sign`,
  }),
});

const endpoints = () => ({ authorization: `${address}/authorize`, token: `${address}/token` });
const signIn = () =>
  authorize({
    endpoints: endpoints(),
    clientId: 'app',
    scopes: ['openid', 'email'],
    prompt: 'login',
    loginHint: '',
    audience: 'https://api.example',
    windowQuestion: { title: 'Anmelden', message: 'Neues Fenster', cancel: 'Nein', open: 'Weiter' },
  });

/** Plays the provider's page: gives the parameters with which it sends the user back. */
function pageAnswers(answer: (asked: URLSearchParams) => Record<string, string> | null) {
  jest.mocked(openSignInWindow).mockImplementation(async (page) => {
    const url = await page;
    const asked = new URL(url).searchParams;
    challenge = asked.get('code_challenge');
    const answered = answer(asked);
    return answered && `${returnAddress()}?${new URLSearchParams(answered)}`;
  });
}

it('trades the provider’s code for tokens and proves that it asked for it', async () => {
  let asked = new URLSearchParams();
  pageAnswers((parameters) => {
    asked = parameters;
    return { code: 'c', state: parameters.get('state')! };
  });
  const result = await signIn();
  expect(Object.fromEntries(asked)).toMatchObject({
    scope: 'openid email',
    prompt: 'login',
    login_hint: '',
    audience: 'https://api.example',
    code_challenge_method: 'S256',
  });
  expect(result).toMatchObject({ accessToken: 'access', claims: { oid: '7', name: 'Zoë' } });
  expect(Math.abs(result.expireOn! - Date.now() - 3600_000)).toBeLessThan(5000);
});

it.each<[string, (asked: URLSearchParams) => Record<string, string> | null, string]>([
  ['the user closes the page', () => null, 'user_cancelled'],
  [
    'the user presses Cancel on the page',
    (asked) => ({
      error: 'access_denied',
      error_subcode: 'cancel',
      state: asked.get('state')!,
    }),
    'user_cancelled',
  ],
  [
    'the provider refuses the user',
    (asked) => ({ error: 'access_denied', state: asked.get('state')! }),
    'access_denied',
  ],
  ['the answer belongs to another request', () => ({ code: 'c', state: 'x' }), 'state_mismatch'],
  [
    'the code was asked for by another app',
    (asked) => {
      challenge = 'another';
      return { code: 'c', state: asked.get('state')! };
    },
    'invalid_grant',
  ],
])('fails with a code that callers can read when %s', async (_, answer, error) => {
  pageAnswers(answer);
  await expect(signIn()).rejects.toMatchObject({ error });
});

it('asks for a press when the browser blocks the window', async () => {
  pageAnswers((asked) => ({ code: 'c', state: asked.get('state')! }));
  jest.mocked(openSignInWindow).mockReturnValueOnce(undefined);
  jest.mocked(showAlert).mockImplementation((_title, _message, buttons: AlertButton[] = []) => {
    buttons.find(({ text }) => text === 'Weiter')?.onPress?.();
  });
  await expect(signIn()).resolves.toMatchObject({ accessToken: 'access' });
});

const renew = (refreshToken: string) =>
  refreshTokens({ endpoints: endpoints(), clientId: 'app', scopes: ['openid'], refreshToken });

it('keeps a refresh token that the provider doesn’t replace, and loads nothing for that', async () => {
  jest.mocked(loadAuthSession).mockClear();
  await expect(renew('kept')).resolves.toMatchObject({
    accessToken: 'access',
    refreshToken: 'kept',
  });
  await expect(renew('revoked')).rejects.toMatchObject({ error: 'invalid_grant' });
  expect(loadAuthSession).not.toHaveBeenCalled();
});

it.each([
  ['is busy', { status: 503, text: '{"error":"temporarily_unavailable"}' }],
  ['can’t be reached', { status: 200, text: '<h1>Welcome to our guest network</h1>' }],
])(
  'asks twice for tokens while the provider %s, and never calls that a refusal',
  async (_, trouble) => {
    troubles.push(trouble);
    await expect(renew('kept')).resolves.toMatchObject({ accessToken: 'access' });
    troubles.push(trouble, trouble);
    await expect(renew('kept')).rejects.toMatchObject({ error: 'request_failed' });
    pageAnswers((asked) => ({ code: 'c', state: asked.get('state')! }));
    troubles.push(trouble);
    await expect(signIn()).resolves.toMatchObject({ accessToken: 'access' });
  },
);

it('counts the life of tokens from the question, however long the answer takes', async () => {
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now);
  provider.once('request', () => clock.mockReturnValue(now + 20_000));
  expect(await renew('kept')).toMatchObject({ expireOn: now + 3600_000 });
});
