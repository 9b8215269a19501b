import type * as Native from './dateTimePicker';

export const DateTimePicker: typeof Native.DateTimePicker = () => null as never;
