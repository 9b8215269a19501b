import { useState } from 'react';
import { useIntl } from 'react-intl';

import { DatePicker } from 'app/components/DatePicker/DatePicker';
import { TextField } from 'app/components/TextField/TextField';
import { dayjs } from 'app/utils/dates';

import { endAfter, type ChallengeForm } from './challengeForm';
import { messages } from './messages';
import { requiredLabel } from './requiredLabel';

interface Props extends Pick<ChallengeForm, 'startDate' | 'finishDate'> {
  onChange: (period: Partial<Pick<ChallengeForm, 'startDate' | 'finishDate'>>) => void;
}

/** From when to when the challenge runs. Its end is a day after its start, or later. */
export function PeriodFields({ startDate, finishDate, onChange }: Props) {
  const { formatMessage } = useIntl();
  const [opened, setOpened] = useState<'start' | 'finish' | null>(null);
  const [now] = useState(() => new Date());
  const start = new Date(startDate);
  const finish = finishDate === null ? null : new Date(finishDate);
  const toggle = (picker: 'start' | 'finish') => setOpened(opened === picker ? null : picker);
  const close = () => setOpened(null);
  const startLabel = formatMessage(messages.startDate);
  const finishLabel = requiredLabel(formatMessage(messages.finishDate));

  function pickStart(picked: Date | undefined) {
    if (!picked) return close();
    const from = picked.toISOString();
    // On the day of the start it lasts to midnight.
    const end = dayjs(finish).isSame(picked, 'day')
      ? dayjs(picked).endOf('day').toISOString()
      : endAfter(from, finishDate);
    onChange({ startDate: from, finishDate: end });
  }

  function pickFinish(picked: Date | undefined) {
    if (!picked) return close();
    onChange({ finishDate: picked.toISOString() });
  }

  return (
    <>
      <TextField label={startLabel} value={start.toDateString()} onPress={() => toggle('start')} />
      <DatePicker
        date={start}
        visible={opened === 'start'}
        accessibilityLabel={startLabel}
        onChange={(_, picked) => pickStart(picked)}
        onClose={close}
      />
      <TextField
        label={finishLabel}
        value={finish?.toDateString() ?? ''}
        onPress={() => toggle('finish')}
      />
      <DatePicker
        date={finish ?? now}
        minimumDate={dayjs(start).add(1, 'day').toDate()}
        visible={opened === 'finish'}
        accessibilityLabel={finishLabel}
        onChange={(_, picked) => pickFinish(picked)}
        onClose={close}
      />
    </>
  );
}
