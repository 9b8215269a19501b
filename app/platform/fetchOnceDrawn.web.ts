import type * as Native from './fetchOnceDrawn';

/** Of a page that is hidden just then nothing is drawn. */
const PATIENCE_MS = 1000;

/**
 * A browser takes some time to send a request: what somebody has just opened shows before. Its own
 * cache gets nothing, as it would keep that in clear after a sign-out.
 */
export const fetchOnceDrawn: typeof Native.fetchOnceDrawn = async (address, options) => {
  if (!document.hidden) await nextPicture();
  return fetch(address, { ...options, cache: 'no-store' });
};

const nextPicture = () =>
  new Promise<void>((resolve) => {
    requestAnimationFrame(() => setTimeout(resolve));
    setTimeout(resolve, PATIENCE_MS);
  });
