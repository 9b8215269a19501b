import type * as Native from './decodeText';

export const decodeText: typeof Native.decodeText = (bytes) => new TextDecoder().decode(bytes);
