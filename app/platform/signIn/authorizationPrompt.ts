import type { AuthRequest, DiscoveryDocument } from 'expo-auth-session';

import { showAlert } from '../alert';
import { AuthorizationError } from './authorizationError';
import { openSignInWindow } from './signInWindow';

/** The question before a sign-in window that the browser has blocked. */
export interface WindowQuestion {
  title: string;
  message: string;
  cancel: string;
  open: string;
}

/**
 * Shows the provider's page and gives what it answered, after the check of the state. The request may
 * still be in the making: a script of its own has to be loaded for it.
 */
export async function promptProvider(
  request: Promise<AuthRequest>,
  endpoints: DiscoveryDocument,
  question: WindowQuestion,
): Promise<Record<string, string>> {
  const page = request.then((ready) => ready.makeAuthUrlAsync(endpoints));
  const answer = await openPage(page, question);
  if (!answer) throw cancelled();
  const result = (await request).parseReturnUrl(answer);
  if (result.type === 'success') return result.params;
  if (result.type !== 'error') throw cancelled();
  // Cancel on Microsoft's page comes back as a refusal with this sub-code.
  if (result.params.error_subcode === 'cancel') throw cancelled();
  const code = result.params.error ?? result.error?.code ?? 'request_failed';
  const isForged = result.error?.code === 'state_mismatch';
  throw new AuthorizationError(
    isForged ? 'state_mismatch' : code,
    result.error?.description ?? undefined,
  );
}

function cancelled(): AuthorizationError {
  return new AuthorizationError('user_cancelled', 'The user closed the sign-in page.');
}

async function openPage(page: Promise<string>, question: WindowQuestion): Promise<string | null> {
  const opened = openSignInWindow(page);
  if (opened) return opened;
  // Browsers open a window only on a press, and the last one may be long ago or used up.
  if (!(await askToOpen(question))) return null;
  const openedByPress = openSignInWindow(page);
  if (openedByPress) return openedByPress;
  throw new AuthorizationError('window_blocked', 'The browser opens no windows for this page.');
}

function askToOpen({ title, message, cancel, open }: WindowQuestion): Promise<boolean> {
  return new Promise((resolve) => {
    showAlert(title, message, [
      { text: cancel, style: 'cancel', onPress: () => resolve(false) },
      { text: open, onPress: () => resolve(true) },
    ]);
  });
}
