import type { TextInput } from 'react-native';

/** Phones put the caret behind the text of a field that gets the focus. */
export const startBehindText = (_: TextInput | null) => {};
