// Plays Microsoft, Auth0 and Google for tests of the sign-in: a page where anybody may say who they
// are, and the exchange of codes for tokens, as strict as the real ones (PKCE, addresses, one use).
// It answers at the paths of all three services, so that the app only needs another host.
import { createHash, randomUUID } from 'node:crypto';
import type { Context, Hono } from 'hono';
import { html } from 'hono/html';
import type { Database } from './database';
import { refuse } from './errors';

const MICROSOFT = '/common/oauth2/v2.0';
const SIGN_IN_PAGES = [`${MICROSOFT}/authorize`, '/authorize', '/o/oauth2/v2/auth'];
const TOKEN_ADDRESSES = [`${MICROSOFT}/token`, '/oauth/token'];

/** What a code or a refresh token stands for. */
interface Grant {
  email: string;
  clientId: string;
  scope: string;
  nonce?: string;
}
interface CodeGrant extends Grant {
  redirectUri: string;
  challenge: string;
}

export function addIdentityProvider(host: Hono, db: Database): void {
  const codes = new Map<string, CodeGrant>();
  const refreshTokens = new Map<string, Grant>();

  const personOf = (email: string) => {
    const account = db.accounts.all().find((one) => one.email === email);
    return {
      id: account?.id ?? createHash('sha256').update(email).digest('hex').slice(0, 24),
      givenName: account?.displayname ?? '',
      surname: account?.familyname ?? '',
    };
  };

  /** Unsigned: the back end knows the id tokens that were issued here. */
  const makeIdToken = ({ email, clientId, nonce }: Grant): string => {
    const { id, givenName, surname } = personOf(email);
    const claims = {
      aud: clientId,
      sub: id,
      oid: id,
      email,
      preferred_username: email,
      name: `${givenName} ${surname}`,
      nonce,
    };
    const token = `${encode({ alg: 'none' })}.${encode({ ...claims, jti: randomUUID() })}.`;
    db.idTokens.set(token, email);
    return token;
  };

  const answerTokens = (c: Context, grant: Grant) => {
    const refreshToken = grant.scope.includes('offline_access') ? randomUUID() : undefined;
    if (refreshToken) refreshTokens.set(refreshToken, grant);
    return c.json({
      token_type: 'Bearer',
      scope: grant.scope,
      expires_in: 3600,
      access_token: `test:${grant.email}`,
      refresh_token: refreshToken,
      id_token: makeIdToken(grant),
    });
  };

  // Microsoft cuts its window off from the page that opened it: neither knows the other from there on.
  host.use(`${MICROSOFT}/authorize`, async (c, next) => {
    await next();
    c.header('Cross-Origin-Opener-Policy', 'same-origin');
  });

  host.on('GET', SIGN_IN_PAGES, (c) => {
    readRequest(c);
    return c.html(signInPage(c.req.query('login_hint') ?? ''));
  });

  host.on('POST', SIGN_IN_PAGES, async (c) => {
    const { redirectUri, state, responseType, ...request } = readRequest(c);
    const { email, action } = await c.req.parseBody();
    const grant = { ...request, email: String(email).trim().toLowerCase() };
    const answer = new URLSearchParams({ state });
    if (action !== 'sign-in') {
      answer.set('error', 'access_denied');
      answer.set('error_subcode', 'cancel');
    } else if (responseType === 'id_token') {
      answer.set('id_token', makeIdToken(grant));
    } else {
      const code = randomUUID();
      codes.set(code, { ...grant, redirectUri });
      answer.set('code', code);
    }
    const target = new URL(redirectUri);
    if (responseType === 'id_token') target.hash = answer.toString();
    else for (const [key, value] of answer) target.searchParams.set(key, value);
    return c.redirect(target.href);
  });

  host.on('POST', TOKEN_ADDRESSES, async (c) => {
    const form = await c.req.parseBody();
    const fail = (reason: string) =>
      c.json({ error: 'invalid_grant', error_description: reason }, 400);

    if (form.grant_type === 'refresh_token') {
      const grant = refreshTokens.get(String(form.refresh_token));
      if (!grant) return fail('The refresh token is unknown');
      if (grant.clientId !== form.client_id) return fail('The refresh token is of another client');
      return answerTokens(c, { ...grant, scope: String(form.scope ?? grant.scope) });
    }
    const grant = codes.get(String(form.code));
    codes.delete(String(form.code));
    if (!grant) return fail('The code is unknown or used up');
    if (grant.clientId !== form.client_id) return fail('The code is of another client');
    if (grant.redirectUri !== form.redirect_uri) return fail('The redirect address differs');
    const proof = createHash('sha256').update(String(form.code_verifier)).digest('base64url');
    if (grant.challenge !== proof) return fail('The code verifier is wrong');
    return answerTokens(c, grant);
  });

  host.get(`${MICROSOFT}/logout`, (c) => {
    const { post_logout_redirect_uri: target = '/', state = '' } = c.req.query();
    return c.redirect(`${target}?${new URLSearchParams({ state })}`);
  });

  host.get('/v1.0/me', (c) => {
    const email = /^Bearer test:(.+)$/.exec(c.req.header('Authorization') ?? '')?.[1];
    if (!email) return c.json({ error: { code: 'InvalidAuthenticationToken' } }, 401);
    const person = personOf(email);
    return c.json({
      ...person,
      displayName: `${person.givenName} ${person.surname}`.trim(),
      mail: email,
      userPrincipalName: email,
    });
  });
}

function readRequest(c: Context) {
  const query = (name: string) => c.req.query(name) ?? '';
  const responseType = query('response_type');
  const challenge = query('code_challenge');
  if (!query('client_id')) refuse(400, 'client_id is missing');
  if (!URL.canParse(query('redirect_uri'))) refuse(400, 'redirect_uri is no address');
  if (responseType !== 'code' && responseType !== 'id_token') {
    refuse(400, 'response_type must be "code" or "id_token"');
  }
  if (responseType === 'code' && !(challenge && query('code_challenge_method') === 'S256')) {
    refuse(400, 'A code needs a code_challenge of the method S256');
  }
  return {
    clientId: query('client_id'),
    redirectUri: query('redirect_uri'),
    scope: query('scope'),
    state: query('state'),
    nonce: c.req.query('nonce'),
    responseType,
    challenge,
  };
}

const encode = (part: object): string => Buffer.from(JSON.stringify(part)).toString('base64url');

const signInPage = (email: string) =>
  html`<!doctype html>
    <html lang="en">
      <head>
        <title>Sign in</title>
        <meta name="viewport" content="width=device-width" />
      </head>
      <body>
        <h1>Sign in</h1>
        <form method="post">
          <p>
            <label>E-mail <input name="email" type="email" value="${email}" /></label>
          </p>
          <button name="action" value="sign-in">Sign in</button>
          <button name="action" value="cancel" formnovalidate>Cancel</button>
        </form>
      </body>
    </html>`;
