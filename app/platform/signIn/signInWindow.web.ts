import { LeftWindowError } from './authorizationError';
import type * as Native from './signInWindow';

const SIZE = { width: 500, height: 650 };
const PATIENCE_MS = 60_000;

/** The start page: the only address that every host of the app serves for certain. */
export const returnAddress: typeof Native.returnAddress = () => `${window.location.origin}/`;

let leaveLast = () => {};

export const closeSignInWindow: typeof Native.closeSignInWindow = () => leaveLast();

/**
 * Opens the window at once, still empty: browsers allow a new window only directly after a press.
 *
 * Providers, and the app's own host, may cut the window off from this page. From then on the window counts as
 * closed, and can't be closed from here. So the answer comes over a channel that is named after the request.
 */
export const openSignInWindow: typeof Native.openSignInWindow = (address) => {
  leaveLast();
  const page = window.open('', '_blank', features());
  if (!page) return undefined;
  const over = new AbortController();
  const { signal } = over;
  const answer = new Promise<string | null>((end, fail) => {
    const leave = () => end(null);
    leaveLast = leave;
    // Many look at the app for a moment while they sign in, and a window that was cut off seems closed then.
    let timer: ReturnType<typeof setTimeout>;
    const comeOrGo = () => {
      clearTimeout(timer);
      timer = setTimeout(
        () => page.closed && document.hasFocus() && fail(new LeftWindowError()),
        PATIENCE_MS,
      );
    };
    for (const event of ['focus', 'blur', 'visibilitychange']) {
      window.addEventListener(event, comeOrGo, { signal });
    }
    window.addEventListener('pagehide', leave, { signal }); // nobody else would ever fill the window
    const fill = (url: string) => {
      window.removeEventListener('pagehide', leave);
      if (page.closed) return leave();
      const name = channelOf(new URL(url).searchParams);
      const channel = new BroadcastChannel(name);
      channel.onmessage = ({ data }) => end(String(data));
      signal.addEventListener('abort', () => channel.close());
      void navigator.locks.request(name, () => answer.catch(() => undefined));
      page.location.replace(url);
    };
    address.then(fill).catch(fail);
  });
  return answer.finally(() => {
    over.abort();
    page.close();
  });
};

export const finishSignInWindow: typeof Native.finishSignInWindow = (onLeft) => {
  const { href, search, hash } = window.location;
  const answer = new URLSearchParams(search || hash.slice(1));
  if (!answer.has('state')) return false;
  // Outside services note the address, and whoever loads this window anew wants the app.
  window.history.replaceState(null, '', returnAddress());
  void handOver(channelOf(answer), href).then((isTaken) => (isTaken ? close() : onLeft(close)));
  return true;
};

/** A page that sleeps behind this window can't say that it waits, but it holds the lock. */
const handOver = (name: string, answer: string): Promise<boolean> =>
  navigator.locks.request(name, { ifAvailable: true }, (lock) => {
    if (lock) return false;
    new BroadcastChannel(name).postMessage(answer);
    return true;
  });

/** Only who has made the request knows its state. */
const channelOf = (parameters: URLSearchParams) => `sign-in ${parameters.get('state')}`;

/** If the browser doesn't close the window, it shows the app. */
function close(): void {
  window.close();
  if (!window.closed) window.location.replace(returnAddress());
}

/** In the middle of the screen; phones open a tab instead. */
function features(): string {
  const { width, height } = SIZE;
  const left = Math.max(0, (window.screen.width - width) / 2);
  const top = Math.max(0, (window.screen.height - height) / 2);
  return `popup,width=${width},height=${height},left=${left},top=${top}`;
}
