import dayjs from 'dayjs';
import { useEffect, useRef, useState, type CSSProperties } from 'react';

import type * as Native from './dateTimePicker';

const formats = { date: 'YYYY-MM-DD', time: 'HH:mm' };

export const DateTimePicker: typeof Native.DateTimePicker = ({
  value,
  mode,
  minimumDate,
  onChange,
  accessibilityLabel,
  testID,
}) => {
  // While someone types, the field shows what they typed, not what it is taken for.
  const [typed, setTyped] = useState<string | null>(null);
  const field = useRef<HTMLInputElement>(null);

  // Later than the sheet around it, which gives the focus back to what has it as it opens.
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus());
    return () => clearTimeout(timer);
  }, []);

  const change = (input: HTMLInputElement) => {
    setTyped(input.value);
    // A year that is half typed is below the minimum.
    if (!input.value || !input.validity.valid) return;
    const chosen = withPart(value, mode, input.value);
    const isTooEarly = minimumDate !== undefined && chosen < minimumDate;
    onChange({ type: 'set' }, isTooEarly ? minimumDate : chosen);
  };

  return (
    <input
      ref={field}
      type={mode}
      value={typed ?? dayjs(value).format(formats[mode])}
      min={mode === 'date' ? dayjs(minimumDate ?? '1900-01-01').format(formats.date) : undefined}
      onChange={(event) => change(event.currentTarget)}
      onBlur={() => setTyped(null)}
      onClick={(event) => event.currentTarget.showPicker()}
      aria-label={accessibilityLabel}
      data-testid={testID}
      style={style}
    />
  );
};

function withPart(date: Date, mode: 'date' | 'time', text: string): Date {
  const [first = 0, second = 0, third = 0] = text.split(/[-:]/).map(Number);
  const changed = new Date(date);
  if (mode === 'date') changed.setFullYear(first, second - 1, third);
  else changed.setHours(first, second, 0, 0);
  return changed;
}

const style: CSSProperties = {
  alignSelf: 'stretch',
  minHeight: 48,
  margin: 16,
  padding: '0 16px',
  border: '1px solid #CBD5E0',
  borderRadius: 4,
  background: '#FFFFFF',
  color: '#1A202C',
  font: '18px Inter, system-ui, sans-serif',
};
