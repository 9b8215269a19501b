import type * as Native from './fetchOnceDrawn';

/** Of a page that is hidden just then nothing is drawn. */
const PATIENCE_MS = 1000;

/** A browser takes some time to send a request: what somebody has just opened shows before. */
export const fetchOnceDrawn: typeof Native.fetchOnceDrawn = async (...asked) => {
  if (!document.hidden) await nextPicture();
  return fetch(...asked);
};

const nextPicture = () =>
  new Promise<void>((resolve) => {
    requestAnimationFrame(() => setTimeout(resolve));
    setTimeout(resolve, PATIENCE_MS);
  });
