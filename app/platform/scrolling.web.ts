import type * as Native from './scrolling';

/** Not known, and not needed: browsers lay out each height by themselves. */
export const useIsInScrollView: typeof Native.useIsInScrollView = () => false;
