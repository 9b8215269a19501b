import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from 'app/components/Icon/Icon';
import { Theming } from 'app/utils/theming';

import { BlurValidatedInput } from './BlurValidatedInput';

function Input({ start = '', label = 'Email / Username', hidden = false }) {
  const [value, setValue] = useState(start);
  return (
    <BlurValidatedInput
      fluid
      label={label}
      value={value}
      secureTextEntry={hidden}
      rightComponent={
        hidden && (
          <View style={{ padding: 12 }}>
            <Icon name="visibility-off" size={24} color={Theming.color.ui[500]} />
          </View>
        )
      }
      error={value.includes('@') ? '' : 'Ungültige E-Mail-Adresse oder ungültiger Benutzername'}
      onChangeText={setValue}
    />
  );
}

export const gallery = {
  'Empty, filled, hidden': (
    <View style={{ padding: 16, gap: 8, backgroundColor: Theming.color.blue[500] }}>
      <Input />
      <Input start="anna@example.com" />
      <Input hidden start="secret@" label="Arbeitsplatzsicherheitspasswort bestätigen, bitte" />
    </View>
  ),
};
