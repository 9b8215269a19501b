import { useState, type ComponentProps } from 'react';

import { Button } from 'app/components/Button/Button';

import { Padded } from '../../../tests/gallery/Padded';
import { DatePicker } from './DatePicker';

function Picked({ mode }: Pick<ComponentProps<typeof DatePicker>, 'mode'>) {
  const [date, setDate] = useState(new Date(2030, 2, 5, 23));
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Padded>
      <Button title={date.toLocaleString()} onPress={() => setIsOpen(true)} />
      <DatePicker
        mode={mode}
        date={date}
        visible={isOpen}
        onChange={(_, picked) => picked && setDate(picked)}
        onClose={() => setIsOpen(false)}
      />
    </Padded>
  );
}

export const gallery = { Date: <Picked mode="date" />, Time: <Picked mode="time" /> };
