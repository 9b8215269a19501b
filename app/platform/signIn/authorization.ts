import type { DiscoveryDocument, TokenResponse } from 'expo-auth-session';

import { AuthorizationError } from './authorizationError';
import { promptProvider, type WindowQuestion } from './authorizationPrompt';
import { loadAuthSession } from './authSession';
import { readClaims } from './idToken';
import { openSignInWindow, returnAddress } from './signInWindow';

export { AuthorizationError } from './authorizationError';
export type { WindowQuestion };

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

  const library = loadAuthSession();
  const attempt = library.then(
    ({ AuthRequest }) => new AuthRequest({ clientId, scopes, redirectUri, extraParams }),
  );
  const { code } = await promptProvider(attempt, endpoints, request.windowQuestion);
  if (!code) throw new AuthorizationError('request_failed', 'The provider sent no code.');
  const [{ exchangeCodeAsync }, { codeVerifier = '' }] = await Promise.all([library, attempt]);
  return receiveTokens(() =>
    exchangeCodeAsync(
      {
        clientId,
        code,
        redirectUri,
        extraParams: { code_verifier: codeVerifier },
      },
      endpoints,
    ),
  );
}

/** Gets new tokens without the user. Fails with "invalid_grant" when the user must sign in again. */
export async function refreshTokens(request: RefreshRequest): Promise<ProviderTokens> {
  const { refreshAsync } = await loadAuthSession();
  const { clientId, scopes, refreshToken } = request;
  const tokens = await receiveTokens(() =>
    refreshAsync({ clientId, scopes, refreshToken }, discovery(request.endpoints)),
  );
  return { ...tokens, refreshToken: tokens.refreshToken ?? refreshToken };
}

/** Signs the user out at the provider, in the browser that remembers them. */
export async function endProviderSession(
  endpoints: ProviderEndpoints,
  parameters: Record<string, string> = {},
): Promise<void> {
  if (!endpoints.endSession) return;
  const query = new URLSearchParams({ post_logout_redirect_uri: returnAddress(), ...parameters });
  await openSignInWindow(Promise.resolve(`${endpoints.endSession}?${query}`));
}

function discovery({ authorization, token }: ProviderEndpoints): DiscoveryDocument {
  return { authorizationEndpoint: authorization, tokenEndpoint: token };
}

async function receiveTokens(request: () => Promise<TokenResponse>): Promise<ProviderTokens> {
  let response: TokenResponse;
  try {
    response = await request();
  } catch (error) {
    const { code, description, message } = error as Error & { code?: string; description?: string };
    throw new AuthorizationError(code ?? 'request_failed', description ?? message);
  }
  const { accessToken, refreshToken, idToken, issuedAt, expiresIn } = response;
  return {
    accessToken,
    refreshToken,
    idToken,
    expireOn: expiresIn === undefined ? undefined : (issuedAt + expiresIn) * 1000,
    claims: readClaims(idToken),
  };
}
