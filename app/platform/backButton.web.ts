import type * as Native from './backButton';

/** Browsers have no such button; their own "Back" moves through the routes. */
export const onBackButton: typeof Native.onBackButton = () => () => undefined;
