import type { TextInput } from 'react-native';

/** On phones only fields with a number pad change what is typed, and that composes nothing. */
export const watchComposing = (
  _field: TextInput | null,
  _tell: (text: string | undefined) => void,
): (() => void) | undefined => undefined;
