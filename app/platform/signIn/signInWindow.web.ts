import type * as Native from './signInWindow';

/** The start page: the only address that every host of the app serves for certain. */
export const returnAddress: typeof Native.returnAddress = () => `${window.location.origin}/`;

export const finishSignInWindow: typeof Native.finishSignInWindow = () => {
  if (!window.opener) return false;
  const { search, hash } = window.location;
  const answer = new URLSearchParams(search || hash.replace('#', '?'));
  if (!answer.has('state')) return false;
  void import('expo-web-browser').then(({ maybeCompleteAuthSession }) => {
    const result = maybeCompleteAuthSession();
    // Nobody waits for this answer any more: an old window that was reloaded.
    if (result.type === 'failed') window.close();
  });
  return true;
};
