import { Alert } from 'react-native';

import { shownButtons, type AlertButton } from './alertButton';

export type { AlertButton };

export interface AlertOptions {
  /** Whether a press outside or the back button closes the alert too; then no button's `onPress` runs. */
  cancelable?: boolean;
}

/** Asks or tells the user something above everything else. Without buttons it has one, "OK". */
export function showAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [],
  { cancelable = false }: AlertOptions = {},
): void {
  Alert.alert(title, message, shownButtons(buttons), { cancelable });
}
