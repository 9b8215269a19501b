/** Where in the app a provider sends the user back to. */
export const returnPath = 'signed-in';

/**
 * Call it before the app starts. True: this window is only the way back from a provider's page, it
 * hands its result to the window that opened it, and the app must not start in it.
 */
export function finishSignInWindow(): boolean {
  return false;
}
