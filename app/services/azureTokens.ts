import { patiently } from 'app/platform/patiently';
import { deleteSecret, getSecret, setSecret } from 'app/platform/secureStore';
import type { ProviderTokens } from 'app/platform/signIn/authorization';
import { Reporter } from 'app/utils/reporter';

/**
 * The tokens of the one user who is signed in with Microsoft. Access tokens stay in memory; the
 * refresh token, which gets new ones after a restart, lies in the device's secure store.
 */
interface Kept {
  userId: string;
  refreshToken?: string;
  byScope: Record<string, ProviderTokens>;
}

/** Its name must stay: later versions of the app read what this one has stored. */
const SECRET = 'azureRefreshToken';

let kept: Kept | null | undefined; // undefined: not read yet

/** Null when there are none, or another user's. */
export async function tokensOf(userId: string): Promise<Kept | null> {
  if (kept === undefined) {
    const stored = await read();
    kept ??= stored;
  }
  return kept?.userId === userId ? kept : null;
}

export async function keepTokens(
  userId: string,
  scope: string,
  tokens: ProviderTokens,
): Promise<void> {
  const earlier = await tokensOf(userId);
  const refreshToken = tokens.refreshToken ?? earlier?.refreshToken;
  kept = { userId, refreshToken, byScope: { ...earlier?.byScope, [scope]: tokens } };
  try {
    if (refreshToken) await setSecret(SECRET, JSON.stringify({ userId, refreshToken }));
  } catch (error) {
    // The sign-in holds all the same; after a restart the user is asked again.
    Reporter.warn('Error keeping the Azure tokens. Details: ', error);
  }
}

export async function forgetTokens(): Promise<void> {
  kept = null;
  await deleteSecret(SECRET);
}

async function read(): Promise<Kept | null> {
  const secret = await patiently(() => getSecret(SECRET));
  return secret ? { ...JSON.parse(secret), byScope: {} } : null;
}
