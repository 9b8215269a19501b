import NativePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';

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
export function DateTimePicker(props: DateTimePickerProps) {
  return isAndroid ? <AndroidDialog {...props} /> : <Spinner {...props} />;
}

/**
 * Opened by hand: the library's own component opens it again, at the old value, whenever its owner
 * is drawn anew.
 */
function AndroidDialog({ value, mode, minimumDate, onChange, testID }: DateTimePickerProps) {
  const report = useEffectEvent(onChange);
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      value: minimumDate && value < minimumDate ? minimumDate : value,
      mode,
      minimumDate,
      testID,
      onValueChange: (_, date) => report({ type: 'set' }, date),
      onDismiss: () => report({ type: 'dismissed' }),
    }),
  );
  useEffect(() => {
    open();
    return () => void DateTimePickerAndroid.dismiss(mode);
  }, [mode]);
  return null;
}

function Spinner({ onChange, ...props }: DateTimePickerProps) {
  return (
    <NativePicker
      {...props}
      display="spinner"
      textColor="black"
      onValueChange={(_, date) => onChange({ type: 'set' }, date)}
      onDismiss={() => onChange({ type: 'dismissed' })}
    />
  );
}
