import type { DiscoveryDocument } from 'expo-auth-session';

import { randomId } from '../randomId';
import { AuthorizationError, isUnanswered } from './authorizationError';
import { promptProvider, type WindowQuestion } from './authorizationPrompt';
import { loadAuthSession } from './authSession';
import { readClaims } from './idToken';
import { openSignInWindow, returnAddress } from './signInWindow';

export { AuthorizationError } from './authorizationError';
export type { WindowQuestion };

const PATIENCE_MS = 30_000;

export type ProviderEndpoints = { authorization: string; token: string; endSession?: string };

export type AuthorizationRequest = {
  endpoints: ProviderEndpoints;
  clientId: string;
  scopes: string[];
  prompt?: 'login' | 'consent' | 'select_account' | 'none';
  loginHint?: string;
  /** The API that the access token is for, where the provider wants it named. */
  audience?: string;
  windowQuestion: WindowQuestion;
};

export type RefreshRequest = Pick<AuthorizationRequest, 'endpoints' | 'clientId' | 'scopes'> & {
  refreshToken: string;
};

export type ProviderTokens = {
  accessToken: string;
  /** Milliseconds since the epoch; absent when the provider doesn't say. */
  expireOn?: number;
  /** Only when the scopes asked for it ("offline_access"). */
  refreshToken?: string;
  idToken?: string;
  /** What the id token says about the user, such as `oid` and `sub`. */
  claims: Record<string, unknown>;
};

/**
 * Lets the user sign in on the provider's page and exchanges the answer for tokens.
 * Fails with an `AuthorizationError`, whose `error` is "user_cancelled" when the user gave up.
 */
export async function authorize(request: AuthorizationRequest): Promise<ProviderTokens> {
  const { clientId, scopes, prompt, loginHint, audience } = request;
  const endpoints = discovery(request.endpoints);
  const redirectUri = returnAddress();
  const extraParams: Record<string, string> = {};
  if (loginHint !== undefined) extraParams.login_hint = loginHint;
  if (audience !== undefined) extraParams.audience = audience;
  if (prompt !== undefined) extraParams.prompt = prompt;

  const attempt = loadAuthSession().then(
    ({ AuthRequest }) => new AuthRequest({ clientId, scopes, redirectUri, extraParams }),
  );
  const { code } = await promptProvider(attempt, endpoints, request.windowQuestion);
  if (!code) throw new AuthorizationError('request_failed', 'The provider sent no code.');
  return askForTokens(request.endpoints, {
    grant_type: 'authorization_code',
    client_id: clientId,
    code,
    redirect_uri: redirectUri,
    code_verifier: (await attempt).codeVerifier ?? '',
  });
}

/** Gets new tokens without the user. Fails with "invalid_grant" when the user must sign in again. */
export async function refreshTokens(request: RefreshRequest): Promise<ProviderTokens> {
  const { clientId, scopes, refreshToken, endpoints } = request;
  const tokens = await askForTokens(endpoints, {
    grant_type: 'refresh_token',
    client_id: clientId,
    refresh_token: refreshToken,
    scope: scopes.join(' '),
  });
  return { ...tokens, refreshToken: tokens.refreshToken ?? refreshToken };
}

/** Signs the user out at the provider, in the browser that remembers them. */
export async function endProviderSession(
  endpoints: ProviderEndpoints,
  parameters: Record<string, string> = {},
): Promise<void> {
  if (!endpoints.endSession) return;
  const query = new URLSearchParams({
    post_logout_redirect_uri: returnAddress(),
    state: randomId(),
    ...parameters,
  });
  await openSignInWindow(Promise.resolve(`${endpoints.endSession}?${query}`));
}

function discovery({ authorization, token }: ProviderEndpoints): DiscoveryDocument {
  return { authorizationEndpoint: authorization, tokenEndpoint: token };
}

interface TokenAnswer {
  access_token?: string;
  refresh_token?: string;
  id_token?: string;
  expires_in?: number | string;
  error?: string;
  error_description?: string;
}

/** Asks once more if no answer came: else somebody who has just signed in would have to start over. */
async function askForTokens(
  { token }: ProviderEndpoints,
  parameters: Record<string, string>,
): Promise<ProviderTokens> {
  const ask = () => exchange(token, parameters);
  return ask().catch((error) => {
    if (!isUnanswered(error)) throw error;
    return ask();
  });
}

/** Uses `fetch` alone: tokens are renewed while somebody works, perhaps on a line too poor to load a library. */
async function exchange(
  address: string,
  parameters: Record<string, string>,
): Promise<ProviderTokens> {
  const askedAt = Date.now(); // the life of the tokens begins before their answer is here
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), PATIENCE_MS); // Android would wait for ever
  const { answer, isBusy } = await fetch(address, {
    method: 'POST',
    headers: { 'content-type': 'application/x-www-form-urlencoded', accept: 'application/json' },
    body: new URLSearchParams(parameters).toString(),
    signal: controller.signal,
  })
    .then(async (response) => ({
      answer: (await response.json()) as TokenAnswer,
      isBusy: response.status >= 500 || response.status === 429,
    }))
    .catch((error: Error): never => {
      throw new AuthorizationError('request_failed', error.message);
    })
    .finally(() => clearTimeout(timer));
  if (!answer.access_token) {
    const reason = (!isBusy && answer.error) || 'request_failed';
    throw new AuthorizationError(reason, answer.error_description);
  }
  return {
    accessToken: answer.access_token,
    refreshToken: answer.refresh_token,
    idToken: answer.id_token,
    expireOn: answer.expires_in ? askedAt + Number(answer.expires_in) * 1000 : undefined,
    claims: readClaims(answer.id_token),
  };
}
