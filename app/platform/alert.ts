import { Alert } from 'react-native';

import { shownButtons, type AlertButton } from './alertButton';
import { windowSize } from './device';
import { onceAtRest } from './presses';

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
  const open = () => Alert.alert(title, message, shownButtons(buttons), { cancelable });
  // Its buttons can be pressed before anybody has read the question.
  if (buttons.some(({ style }) => style === 'destructive')) onceAtRest(areButtonsAt, open);
  else open();
}

/** The system shows an alert in the middle of the screen, with its buttons at the foot. */
function areButtonsAt({ y }: { y: number }): boolean {
  const part = y / windowSize().height;
  return part > 0.5 && part < 0.75;
}
