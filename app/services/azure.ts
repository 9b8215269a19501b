import { authorize, endProviderSession, refreshTokens } from 'app/platform/signIn/authorization';
import { isUnanswered } from 'app/platform/signIn/authorizationError';
import { HTTP } from 'app/state/network/http';
import { sendInsistently } from 'app/state/network/insistently';
import type { AzureSession } from 'app/state/session/types';
import { AppConfig } from 'app/utils/config';

import { forgetTokens, keepTokens, tokensOf } from './azureTokens';
import { microsoftEndpoints, microsoftProfileURL } from './identityProviders';
import { windowQuestion } from './windowQuestion';

const USER_INFO = 'profile openid User.Read Mail.Read';
const STORAGE = 'https://storage.azure.com/user_impersonation';

const client = { endpoints: microsoftEndpoints, clientId: AppConfig.azureAppId };

/** Without "offline_access" the platform gives no refresh token. */
const scopesOf = (scope: string) => [...scope.split(' '), 'offline_access'];

/** Sign-in through the Microsoft identity platform, and tokens for Azure Blob Storage. */
export const Azure = {
  async login(): Promise<{ session: AzureSession; user: Record<string, unknown> }> {
    const tokens = await ask(USER_INFO, 'login');
    const userId = String(tokens.claims.oid ?? tokens.claims.sub);
    await keepTokens(userId, USER_INFO, tokens);
    const session = sessionOf(userId, tokens);
    const headers = { Authorization: `Bearer ${session.accessToken}` };
    const { data: user } = await sendInsistently(() =>
      HTTP.get<Record<string, unknown>>(microsoftProfileURL, { headers }),
    );
    return { session, user };
  },

  /** The right to the organisation's storage; the user is asked when it can't be had silently. */
  async requestStorageAuth(session: Pick<AzureSession, 'userId'>): Promise<AzureSession> {
    const userId = required(session.userId);
    const silent = await acquireSilently(userId, STORAGE);
    if (silent) return silent;
    const who = (await tokensOf(userId))?.byScope[USER_INFO]?.claims.preferred_username;
    const tokens = await ask(STORAGE, 'consent', who as string | undefined);
    await keepTokens(userId, STORAGE, tokens);
    return sessionOf(userId, tokens);
  },

  /** Null when the user has to sign in again. Fails when Microsoft doesn't answer. */
  silentlyRefreshSession: async (userId: string | undefined): Promise<AzureSession | null> =>
    acquireSilently(required(userId), USER_INFO),

  /** Ends the session in the browser. */
  logout: (): Promise<void> => endProviderSession(microsoftEndpoints),

  /** For the app's own logout: nothing may get new tokens for this user afterwards. */
  forgetTokens,
};

/** Without `loginHint` Microsoft lets people choose among all their accounts. */
const ask = (scope: string, prompt: 'login' | 'consent', loginHint?: string) =>
  authorize({
    ...client,
    scopes: scopesOf(scope),
    prompt,
    loginHint,
    windowQuestion: windowQuestion(),
  });

/** Null when the user has to sign in again. Fails when Microsoft doesn't answer. */
async function acquireSilently(userId: string, scope: string): Promise<AzureSession | null> {
  try {
    const kept = await tokensOf(userId);
    const cached = kept?.byScope[scope];
    if (cached?.expireOn && cached.expireOn > Date.now()) return sessionOf(userId, cached);
    if (!kept?.refreshToken) return null;
    const { refreshToken } = kept;
    const tokens = await refreshTokens({ ...client, scopes: scopesOf(scope), refreshToken });
    // The user may have logged out meanwhile.
    if (!(await tokensOf(userId))) return null;
    await keepTokens(userId, scope, tokens);
    return sessionOf(userId, tokens);
  } catch (error) {
    if (isUnanswered(error)) throw error;
    return null;
  }
}

function sessionOf(
  userId: string,
  { accessToken, expireOn }: Pick<AzureSession, 'accessToken' | 'expireOn'>,
): AzureSession {
  return { accessToken, expireOn, userId };
}

function required(userId: string | undefined): string {
  if (!userId) throw new Error('The Azure session has no user id');
  return userId;
}
