/** Where a provider sends the user back to; the app must be registered there with this address. */
export function returnAddress(): string {
  return 'tovima://signed-in';
}

/**
 * Call it before the app starts. True: this window is only the way back from a provider's page, it
 * hands its result to the window that opened it, and the app must not start in it.
 */
export function finishSignInWindow(): boolean {
  return false;
}
