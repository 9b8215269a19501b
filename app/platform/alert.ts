import { Alert } from 'react-native';

import { shownButtons, type AlertButton } from './alertButton';
import { windowSize } from './device';
import { isMeant, lastPlace } from './presses';

export type { AlertButton };

/**
 * Asks or tells the user something above everything else, until a button is pressed. Without `buttons`
 * there is one, "OK".
 */
export function showAlert(title: string, message?: string, buttons: AlertButton[] = []): void {
  const open = () => Alert.alert(title, message, shown);
  // A second tap can press a button that nobody has read yet: then the question stays.
  const shown = shownButtons(buttons).map((button) => ({
    ...button,
    onPress: () => (isMeant(placeOfPress(), open) ? button.onPress?.() : open()),
  }));
  open();
}

/**
 * The system doesn't say where. It shows an alert in the middle of the screen, with its buttons at the
 * foot: a tap that was there may have been the first of two.
 */
function placeOfPress() {
  const last = lastPlace();
  const part = last.pageY / windowSize().height;
  return part > 0.5 && part < 0.75 ? last : undefined;
}
