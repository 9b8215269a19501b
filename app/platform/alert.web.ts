import type * as Native from './alert';

export const showAlert: typeof Native.showAlert = () => undefined;
