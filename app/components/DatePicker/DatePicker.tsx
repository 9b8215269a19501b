import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';

import { PickerSheet } from 'app/components/PickerSheet/PickerSheet';
import {
  DateTimePicker,
  type DateTimePickerEvent,
  type DateTimePickerProps,
} from 'app/platform/dateTimePicker';
import { isAndroid } from 'app/platform/device';
import { Layout } from 'app/utils/layout';

import { messages } from './messages';

export interface DatePickerProps {
  date: Date;
  mode?: DateTimePickerProps['mode'];
  minimumDate?: Date | null;
  visible?: boolean;
  accessibilityLabel?: string;
  /** Gets no event at opening, and no date when an Android dialog was dismissed. */
  onChange: (event: DateTimePickerEvent | null, date?: Date) => void;
  onClose: () => void;
}

/**
 * The platform's picker of a date or a time. One with a minimum reports what it shows as soon as it
 * opens: who closes it at once has chosen that.
 */
export function DatePicker({
  date,
  mode = 'date',
  minimumDate,
  visible = false,
  accessibilityLabel,
  onChange,
  onClose,
}: DatePickerProps) {
  const { formatMessage } = useIntl();

  const reportShownDate = useEffectEvent(() => {
    if (date && minimumDate) onChange(null, date > minimumDate ? date : minimumDate);
  });
  useEffect(() => {
    if (visible) reportShownDate();
  }, [visible]);

  if (!visible) return null;
  const picker = {
    value: date,
    mode,
    minimumDate: minimumDate ?? undefined,
    accessibilityLabel,
    testID: 'datePicker',
  };
  if (isAndroid) {
    return (
      <DateTimePicker
        {...picker}
        onChange={(event, chosen) => {
          onClose();
          onChange(event, chosen);
        }}
      />
    );
  }
  return (
    <PickerSheet
      doneLabel={formatMessage(messages.doneLabel)}
      barColor="#ececec"
      barHeight={Layout.scalableHeight(30)}
      onClose={onClose}
    >
      <DateTimePicker {...picker} onChange={onChange} />
    </PickerSheet>
  );
}
