import NativePicker from '@react-native-community/datetimepicker';

import { isAndroid } from './device';

export interface DateTimePickerProps {
  value: Date;
  mode: 'date' | 'time';
  /** The earliest value that can be chosen. */
  minimumDate?: Date;
  /** Gets no date when an Android dialog was dismissed. */
  onChange: (event: DateTimePickerEvent, date?: Date) => void;
  accessibilityLabel?: string;
  testID?: string;
}

export interface DateTimePickerEvent {
  type: 'set' | 'dismissed';
}

/**
 * The platform's own picker: on Android a dialog that opens by itself and reports once, on iOS a
 * spinner and in the browser a field, each of which reports every change where it stands.
 */
export function DateTimePicker({ onChange, ...props }: DateTimePickerProps) {
  return (
    <NativePicker
      {...props}
      {...(isAndroid ? undefined : { display: 'spinner', textColor: 'black' })}
      onValueChange={(_, date) => onChange({ type: 'set' }, date)}
      onDismiss={() => onChange({ type: 'dismissed' })}
    />
  );
}
