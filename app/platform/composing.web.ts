import type * as Native from './composing';

/**
 * Tells what stands in a field while an Asian keyboard still composes it, and then that there is nothing
 * more. Whoever changes the field meanwhile gets its beginning once more with each key.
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
