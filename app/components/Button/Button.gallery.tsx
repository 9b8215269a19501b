import { View } from 'react-native';

import { GoogleIcon } from 'app/illustrations/GoogleIcon';

import { Button } from './Button';

const noop = () => {};
const long = 'Rechtsschutzversicherungsgesellschaften und Arbeitsunfähigkeitsbescheinigung';

const padded = { alignItems: 'flex-start', gap: 12, padding: 16 } as const;

export const gallery = {
  Default: (
    <View style={padded}>
      <Button title="Save" onPress={noop} />
      <Button title="Save" disabled onPress={noop} />
    </View>
  ),
  'Looks inactive, and is': (
    <View style={padded}>
      <Button title="Save" disabledColor onPress={noop} />
      <Button title="Save" disabled disabledColor onPress={noop} />
    </View>
  ),
  'As wide as its container': (
    <View style={padded}>
      <Button fluid title="Complete Routine" onPress={noop} />
      <Button fluid dotted title="Add rewards field" onPress={noop} />
      <Button fluid title={long} onPress={noop} />
    </View>
  ),
  'On a dark ground': (
    <View style={[padded, { backgroundColor: '#0C243F' }]}>
      <Button theme="light" Image={GoogleIcon} title="Google" onPress={noop} />
      <Button fluid outline title="Login with SSO" onPress={noop} />
    </View>
  ),
  'Beside another, which leaves it its room': (
    <View style={{ flexDirection: 'row', gap: 8, padding: 16 }}>
      <Button title="OK" onPress={noop} />
      <View style={{ flex: 1 }}>
        <Button dotted title={long} onPress={noop} />
      </View>
    </View>
  ),
  'In a column that is too short': (
    <View style={{ height: 90, paddingHorizontal: 16, overflow: 'hidden' }}>
      <Button title={long} onPress={noop} />
      <Button dotted title={long} onPress={noop} />
    </View>
  ),
};
