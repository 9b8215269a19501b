import type { AuthRequest, AuthSessionResult, DiscoveryDocument } from 'expo-auth-session';

import { showAlert } from '../alert';
import { AuthorizationError } from './authorizationError';

/** The question before a sign-in window that the browser has blocked. */
export interface WindowQuestion {
  title: string;
  message: string;
  cancel: string;
  open: string;
}

/** Shows the provider's page and gives what it answered, after the check of the state. */
export async function promptProvider(
  request: AuthRequest,
  endpoints: DiscoveryDocument,
  question: WindowQuestion,
): Promise<Record<string, string>> {
  const result = await openPage(request, endpoints, question);
  if (result.type === 'success') return result.params;
  if (result.type === 'locked') {
    throw new AuthorizationError('in_progress', 'Another sign-in is still open.');
  }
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

async function openPage(
  request: AuthRequest,
  endpoints: DiscoveryDocument,
  question: WindowQuestion,
): Promise<AuthSessionResult> {
  try {
    return await request.promptAsync(endpoints);
  } catch (error) {
    if ((error as { code?: string }).code !== 'ERR_WEB_BROWSER_BLOCKED') throw error;
  }
  // Browsers open a window only on a press, and the last one may be long ago or used up.
  if (!(await askToOpen(question))) throw cancelled();
  return request.promptAsync(endpoints);
}

function askToOpen({ title, message, cancel, open }: WindowQuestion): Promise<boolean> {
  return new Promise((resolve) => {
    showAlert(title, message, [
      { text: cancel, style: 'cancel', onPress: () => resolve(false) },
      { text: open, onPress: () => resolve(true) },
    ]);
  });
}
