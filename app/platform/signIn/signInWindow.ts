/** Where a provider sends the user back to; the app must be registered there with this address. */
export function returnAddress(): string {
  return 'tovima://signed-in';
}

/**
 * Shows a provider's page. Gives the address with which it sends the user back, or null when they close
 * it. Without a promise the browser has blocked the window.
 */
export function openSignInWindow(address: Promise<string>): Promise<string | null> | undefined {
  return Promise.all([address, import('expo-web-browser')]).then(
    async ([page, { openAuthSessionAsync }]) => {
      const result = await openAuthSessionAsync(page, returnAddress());
      return result.type === 'success' ? result.url : null;
    },
  );
}

/** On a phone the page covers the app, and is gone before anybody can start something else there. */
export function closeSignInWindow(): void {}

/**
 * To be called before the app starts. True if this window is only the way back from a provider's page: it hands
 * its result to the page that waits for it, and the app must not start in it. When no page waits, `onLeft` has to
 * tell the user, and gets a function that closes the window.
 */
export function finishSignInWindow(_onLeft: (close: () => void) => void): boolean {
  return false;
}
