import { useState } from 'react';
import { View } from 'react-native';

import { DueDatePicker } from './DueDatePicker';

function Dates({ start = null as Date | null, disabled = false }) {
  const [dueDate, setDueDate] = useState(start);
  return (
    <View style={{ padding: 16 }}>
      <DueDatePicker dueDate={dueDate} disabled={disabled} onChange={setDueDate} />
    </View>
  );
}

const date = new Date(2030, 2, 5, 23);

export const gallery = {
  None: <Dates />,
  Set: <Dates start={date} />,
  'Read-only': <Dates disabled start={date} />,
};
