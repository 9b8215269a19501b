import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { Icon } from 'app/components/Icon/Icon';
import { Theming } from 'app/utils/theming';

import { TextField, type TextFieldProps } from './TextField';

const noop = () => {};
const { red, ui } = Theming.color;
const eye = (
  <View style={{ paddingRight: 16 }}>
    <Icon name="visibility" size={24} color={ui[600]} />
  </View>
);
const long = 'Arbeitsplatzsicherheitsüberprüfungsverantwortliche der Niederlassung Süddeutschland';

function Typed({ value: start = '', ...field }: TextFieldProps) {
  const [value, setValue] = useState(start);
  return <TextField {...field} value={value} onChangeText={setValue} />;
}

const padded = (...fields: ReactNode[]) => (
  <View style={{ padding: 16, gap: 16 }}>
    {fields.map((field, i) => (
      <View key={i}>{field}</View>
    ))}
  </View>
);

export const gallery = {
  'Empty, filled, read-only': padded(
    <Typed label="Position" placeholder="Your position" />,
    <Typed label="Position" value={long} />,
    <TextField label="E-mail" value="anna@example.com" editable={false} />,
  ),
  Wrong: padded(
    <Typed
      passwordError
      label="First name"
      value="An<na who has a very long name, so long"
      errorLabel="Remove the '<' character to continue"
    />,
    <Typed
      passwordError
      label="Name"
      value="x"
      helperText="Characters left:"
      helperTextValue="12"
      errorLabel="Dieses Feld darf keine Sonderzeichen enthalten."
    />,
  ),
  'Password with its strength': padded(
    <Typed
      passwordType
      label="New password"
      value="secret"
      rightComponent={eye}
      helperText="Password strength:"
      helperTextValue="Weak"
      barStyle={{ color: red[300], width: '50%' }}
    />,
  ),
  'Several lines': padded(<Typed isTextarea label="Description" value={`${long}\n${long}`} />),
  Pressable: padded(
    <TextField label="Due date" placeholder="None" onPress={noop} />,
    <TextField label="Owner" value={long} rightComponent={eye} onPress={noop} />,
    <TextField passwordError label="Owner" value="Anna" rightComponent={eye} onPress={noop} />,
  ),
};
