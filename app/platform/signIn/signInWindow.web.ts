import type * as Native from './signInWindow';

const SIZE = { width: 500, height: 650 };
const LOOK_MS = 500; // no browser tells when another window was closed
const PATIENCE_MS = 2000;

/** The start page: the only address that every host of the app serves for certain. */
export const returnAddress: typeof Native.returnAddress = () => `${window.location.origin}/`;

let closeLast = () => {};

export const closeSignInWindow: typeof Native.closeSignInWindow = () => closeLast();

/** The window is there at once, empty: what a browser allows on a press, it refuses a moment later. */
export const openSignInWindow: typeof Native.openSignInWindow = (address) => {
  closeLast();
  const page = window.open('', '_blank', features());
  if (!page) return undefined;
  return new Promise((resolve, reject) => {
    const end = (answer: string | null) => {
      clearInterval(timer);
      window.removeEventListener('message', hear);
      closeLast = () => {};
      page.close();
      resolve(answer);
    };
    // Another window may be one that was left of an earlier sign-in.
    const hear = ({ source, origin, data }: MessageEvent) => {
      if (source === page && origin === window.location.origin) end(String(data));
    };
    const timer = setInterval(() => page.closed && end(null), LOOK_MS);
    window.addEventListener('message', hear);
    const leave = () => end(null);
    closeLast = leave;
    window.addEventListener('pagehide', leave); // nobody else would ever fill the window
    address
      .finally(() => window.removeEventListener('pagehide', leave))
      .then(
        (url) => page.closed || page.location.replace(url),
        (error) => {
          reject(error);
          end(null);
        },
      );
  });
};

export const finishSignInWindow: typeof Native.finishSignInWindow = (onLeft) => {
  const { href, origin, search, hash } = window.location;
  const answer = new URLSearchParams(search || hash.replace('#', '?'));
  if (!answer.has('state')) return false;
  if (!window.opener) {
    // Nobody waits for the answer, and outside services note the address.
    window.history.replaceState(null, '', returnAddress());
    return false;
  }
  window.opener.postMessage(href, origin);
  // Whoever waits for it closes this window. A page that was loaded anew waits no more.
  setTimeout(() => onLeft(() => window.close()), PATIENCE_MS);
  return true;
};

/** In the middle of the screen; phones open a tab instead. */
function features(): string {
  const { width, height } = SIZE;
  const left = Math.max(0, (window.screen.width - width) / 2);
  const top = Math.max(0, (window.screen.height - height) / 2);
  return `popup,width=${width},height=${height},left=${left},top=${top}`;
}
