import { Keyboard } from 'react-native';

export function dismissKeyboard(): void {
  Keyboard.dismiss();
}

/** Of a text field whose key does something without closing it. Browsers only know the older name. */
export const staysOpen = { submitBehavior: 'submit', blurOnSubmit: false } as const;
