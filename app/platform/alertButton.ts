export interface AlertButton {
  /** "OK" by default. */
  text?: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export type ShownButton = AlertButton & { text: string };

/** An alert has one button at least, and each has a text. */
export const shownButtons = (buttons: AlertButton[]): ShownButton[] =>
  (buttons.length > 0 ? buttons : [{}]).map((button) => ({ text: 'OK', ...button }));
