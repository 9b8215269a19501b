import { useState } from 'react';
import { View } from 'react-native';

import { PickerField } from './PickerField';

const options = [
  { value: 'QuickAction', label: 'Quick Action' },
  { value: 'ImprovementIdea', label: 'Improvement Idea' },
  { value: 'long', label: 'Arbeitsplatzsicherheitsüberprüfungsverantwortliche der Niederlassung' },
];

function Field({ start = '' }) {
  const [value, setValue] = useState(start);
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={{ padding: 16 }}>
      <PickerField
        label="Resolution Flow"
        placeholder="Choose one"
        options={options}
        value={value}
        pickerVisible={isOpen}
        onPress={() => setOpen(true)}
        onClose={() => setOpen(false)}
        onChange={setValue}
      />
    </View>
  );
}

export const gallery = {
  Empty: <Field />,
  Chosen: <Field start="ImprovementIdea" />,
  'Long German option': <Field start="long" />,
};
