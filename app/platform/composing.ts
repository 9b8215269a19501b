import type { TextInput } from 'react-native';

/** Does nothing on phones: there only fields with a number pad change the typed text, which compose nothing. */
export const watchComposing = (
  _field: TextInput | null,
  _tell: (text: string | undefined) => void,
): (() => void) | undefined => undefined;
