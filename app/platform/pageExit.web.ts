import type * as Native from './pageExit';

/** When the page is hidden for good, nothing that takes a moment can be finished any more. */
export const onPageExit: typeof Native.onPageExit = (listener) =>
  window.addEventListener('beforeunload', listener);
