import { useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { DatePicker, type DatePickerProps } from 'app/components/DatePicker/DatePicker';
import { Icon, type CommunityGlyph } from 'app/components/Icon/Icon';
import { TextField } from 'app/components/TextField/TextField';
import { Touchable } from 'app/components/Touchable/Touchable';
import { DAY_FORMAT } from 'app/utils/dates';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

interface Props {
  /** A point in time; also as the back end writes it. */
  dueDate?: Date | string | null;
  onChange: (dueDate: Date | null) => void;
  disabled: boolean;
}

const LAST_HOUR = 23;

/** One point in time in two rows: the first changes its day, the second its time of day. */
export function DueDatePicker({ dueDate = null, onChange, disabled }: Props) {
  const { formatDate, formatMessage, formatTime } = useIntl();
  const [now] = useState(() => new Date());
  const date = dueDate === null ? null : new Date(dueDate);
  const dayButton = useRef<View>(null);

  const clear = () => {
    dayButton.current?.focus(); // the button that had it is about to go
    onChange(null);
  };

  const clearButton = (
    <Touchable
      withFeedback
      hitSlop={Layout.touchableHitSlop}
      aria-label={formatMessage(messages.clear)}
      onPress={clear}
      style={styles.clear}
    >
      <Icon family="community" name="close-circle" size={25} color={Theming.color.ui[800]} />
    </Touchable>
  );

  return (
    <View style={styles.rows}>
      <Row
        label={formatMessage(messages.dueDate)}
        iconName="calendar"
        value={date ? formatDate(date, DAY_FORMAT) : ''}
        rightComponent={date && clearButton}
        buttonRef={dayButton}
        mode="date"
        // Android's dialog gives a chosen day the time of day with which it opened.
        date={date ?? lateOn(now)}
        minimumDate={now}
        disabled={disabled}
        onChange={(day) => onChange(date ? day : lateOn(day))}
      />
      <Row
        label={formatMessage(messages.expirationTime)}
        iconName="timer-outline"
        value={date ? formatTime(date, { hour: 'numeric', minute: 'numeric' }) : ''}
        mode="time"
        date={date ?? now}
        minimumDate={now}
        disabled={disabled}
        onChange={onChange}
      />
    </View>
  );
}

function lateOn(day: Date): Date {
  const late = new Date(day);
  late.setHours(LAST_HOUR, 0, 0, 0);
  return late;
}

interface RowProps extends Required<Pick<DatePickerProps, 'date' | 'mode' | 'minimumDate'>> {
  label: string;
  iconName: CommunityGlyph;
  value: string;
  rightComponent?: ReactNode;
  buttonRef?: Ref<View>;
  disabled: boolean;
  onChange: (date: Date) => void;
}

function Row({
  label,
  iconName,
  value,
  rightComponent,
  buttonRef,
  disabled,
  onChange,
  ...picker
}: RowProps) {
  const [isOpen, setOpen] = useState(false);
  const toggle = () => setOpen((wasOpen) => !wasOpen);
  const icon = (
    <Icon
      family="community"
      name={iconName}
      size={25}
      color={Theming.color.ui[500]}
      style={styles.icon}
    />
  );
  const field = { label, value, leftComponent: icon };
  if (disabled) return <TextField {...field} editable={false} />;
  return (
    <>
      <TextField
        {...field}
        rightComponent={rightComponent}
        buttonRef={buttonRef}
        onPress={toggle}
      />
      <DatePicker
        {...picker}
        accessibilityLabel={label}
        visible={isOpen}
        onClose={toggle}
        onChange={(_, date) => {
          if (date) onChange(date);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  rows: { gap: Layout.scalableHeight(16) },
  icon: { marginLeft: Layout.scalableHeight(16) },
  clear: { marginRight: Layout.scalableHeight(16) },
});
