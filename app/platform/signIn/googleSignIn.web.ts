import { randomId } from '../randomId';
import { AuthorizationError } from './authorizationError';
import { promptProvider, type WindowQuestion } from './authorizationPrompt';
import { loadAuthSession } from './authSession';
import type * as Native from './googleSignIn';
import { GoogleSignInError } from './googleSignInError';
import { readClaims } from './idToken';
import { returnAddress } from './signInWindow';

export { GoogleSignInError } from './googleSignInError';

let clientId = '';
let pageHost = '';

export const configureGoogleSignIn: typeof Native.configureGoogleSignIn = (settings) => {
  clientId = settings.webClientId;
  pageHost = settings.pageHost || 'https://accounts.google.com';
};

export const checkGooglePlayServices: typeof Native.checkGooglePlayServices = async () => undefined;

/** A page can't keep the secret that Google wants for a code, so it asks for the id token itself. */
export const signInWithGoogle: typeof Native.signInWithGoogle = async (question) => {
  if (!clientId) throw new GoogleSignInError('not_configured', 'Google sign-in has no client id.');
  const nonce = randomId();
  const request = loadAuthSession().then(
    ({ AuthRequest }) =>
      new AuthRequest({
        clientId,
        scopes: ['openid', 'email', 'profile'],
        responseType: 'id_token',
        usePKCE: false,
        redirectUri: returnAddress(),
        extraParams: { nonce, prompt: 'select_account' },
      }),
  );
  const idToken = await prompt(request, question);
  if (idToken && readClaims(idToken).nonce !== nonce) {
    throw new GoogleSignInError('failed', 'The answer belongs to another sign-in.');
  }
  return { idToken };
};

/** The page asks for the account at each sign-in, so there is nothing to forget. */
export const signOutOfGoogle: typeof Native.signOutOfGoogle = async () => undefined;

async function prompt(
  request: Parameters<typeof promptProvider>[0],
  question: WindowQuestion,
): Promise<string | null> {
  try {
    const endpoints = { authorizationEndpoint: `${pageHost}/o/oauth2/v2/auth` };
    const answer = await promptProvider(request, endpoints, question);
    return answer.id_token ?? null;
  } catch (error) {
    if (!(error instanceof AuthorizationError)) throw error;
    const code = error.error === 'user_cancelled' ? 'cancelled' : error.error;
    throw new GoogleSignInError(code, error.description);
  }
}
