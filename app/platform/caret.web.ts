import type * as Native from './caret';

/** Browsers put it in front, unless the text was changed: to select something may take the focus. */
export const startBehindText: typeof Native.startBehindText = (field) => {
  const input = field as unknown as HTMLInputElement | null;
  if (!input?.value) return;
  const { value } = input;
  input.value = '';
  input.value = value;
};
