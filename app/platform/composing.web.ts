import type * as Native from './composing';

/**
 * Calls `tell` with the text of a field while an Asian keyboard is composing it, and with undefined after that.
 * The app must not change the field meanwhile: each key would enter the beginning of the word once more.
 */
export const watchComposing: typeof Native.watchComposing = (field, tell) => {
  const input = field as unknown as HTMLInputElement;
  const write = (event: Event) => tell((event as InputEvent).isComposing ? input.value : undefined);
  const end = () => tell(undefined);
  input.addEventListener('input', write);
  input.addEventListener('compositionend', end);
  return () => {
    input.removeEventListener('input', write);
    input.removeEventListener('compositionend', end);
  };
};
