import {
  GoogleSignin,
  isErrorWithCode,
  statusCodes,
} from '@react-native-google-signin/google-signin';

import { isIOS } from '../device';
import { serviceKeys } from '../serviceKeys';
import type { WindowQuestion } from './authorizationPrompt';
import { GoogleSignInError } from './googleSignInError';

export { GoogleSignInError } from './googleSignInError';

export type GoogleSignInSettings = {
  webClientId: string;
  /** In the browser only: who plays Google in a test, such as "http://127.0.0.1:5000". */
  pageHost?: string;
};

let isConfigured = false;

/** Without a client id the sign-in stays off and answers with the error "not_configured". */
export function configureGoogleSignIn({ webClientId }: GoogleSignInSettings): void {
  const iosClientId = serviceKeys.googleIosClientId || undefined;
  if (!webClientId || (isIOS && !iosClientId)) return;
  GoogleSignin.configure({ webClientId, iosClientId });
  isConfigured = true;
}

/** Fails with the code "play_services_unavailable" on an Android device without them. */
export async function checkGooglePlayServices(): Promise<void> {
  if (!isConfigured) return;
  try {
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
  } catch (error) {
    throw toSignInError(error);
  }
}

/** Lets the user choose a Google account. Fails with the code "cancelled" when they don't. */
export async function signInWithGoogle(
  _inBrowsers: WindowQuestion,
): Promise<{ idToken: string | null }> {
  if (!isConfigured)
    throw new GoogleSignInError('not_configured', 'Google sign-in has no client id.');
  try {
    const response = await GoogleSignin.signIn();
    if (response.type === 'success') return { idToken: response.data.idToken };
  } catch (error) {
    throw toSignInError(error);
  }
  throw new GoogleSignInError('cancelled', 'The user closed the sign-in.');
}

/** Lets the next sign-in ask for the account again. Fails on an Android device without Play services. */
export async function signOutOfGoogle(): Promise<void> {
  if (!isConfigured) return;
  await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: false });
  await GoogleSignin.signOut();
}

function toSignInError(error: unknown): GoogleSignInError {
  const message = error instanceof Error ? error.message : String(error);
  if (!isErrorWithCode(error)) return new GoogleSignInError('failed', message);
  if (error.code === statusCodes.SIGN_IN_CANCELLED)
    return new GoogleSignInError('cancelled', message);
  if (error.code === statusCodes.PLAY_SERVICES_NOT_AVAILABLE) {
    return new GoogleSignInError('play_services_unavailable', message);
  }
  return new GoogleSignInError(error.code, message);
}
