import { View } from 'react-native';

import { Button } from './Button';

const noop = () => {};
const long = 'Rechtsschutzversicherungsgesellschaften und Arbeitsunfähigkeitsbescheinigung';

export const gallery = {
  Default: <Button title="Save" onPress={noop} />,
  Disabled: <Button title="Save" disabled onPress={noop} />,
  Inactive: <Button title="Save" disabledColor onPress={noop} />,
  'Inactive and disabled': <Button title="Save" disabled disabledColor onPress={noop} />,
  Light: <Button theme="light" title="Google" onPress={noop} />,
  Dotted: <Button dotted title="Add" onPress={noop} />,
  'Outlined, as wide as its container': (
    <View style={{ padding: 16, backgroundColor: '#0C243F' }}>
      <Button outline fluid title="Login with SSO" onPress={noop} />
    </View>
  ),
  'Narrow, among others': (
    <View style={{ flexDirection: 'row', gap: 8 }}>
      <Button title="OK" onPress={noop} />
      <Button theme="light" title={long} onPress={noop} />
    </View>
  ),
};
