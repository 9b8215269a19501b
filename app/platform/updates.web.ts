import type * as Native from './updates';

/** In the browser every load of the page brings the newest code. */
export const syncUpdates: typeof Native.syncUpdates = async () => ({ status: 'off' });
