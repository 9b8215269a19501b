import { useState } from 'react';
import { View } from 'react-native';

import { RadioButton } from './RadioButton';

const answers = [
  'Low',
  'High',
  'Nur wenn die Arbeitsplatzsicherheitsüberprüfung der Niederlassung bereits abgeschlossen wurde',
];

function Group({ disabled = false }) {
  const [chosen, setChosen] = useState('High');
  return (
    <View role="radiogroup" style={{ paddingHorizontal: 16 }}>
      {answers.map((answer) => (
        <RadioButton
          key={answer}
          id={answer}
          text={answer}
          checked={answer === chosen}
          disabled={disabled}
          textStyle={disabled && { opacity: 0.3 }}
          onChange={setChosen}
        />
      ))}
    </View>
  );
}

export const gallery = { Default: <Group />, 'Disabled and dimmed': <Group disabled /> };
