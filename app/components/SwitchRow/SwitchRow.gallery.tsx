import { useState } from 'react';
import { View } from 'react-native';

import { SwitchRow } from './SwitchRow';

function Example({ title }: { title?: string }) {
  const [value, setValue] = useState(true);
  return (
    <View style={{ padding: 16, gap: 16 }}>
      <SwitchRow title={title} name="Highlight" value={value} onValueChange={setValue} />
      <SwitchRow title={title} name="Highlight" value={value} onValueChange={setValue} disabled />
    </View>
  );
}

export const gallery = {
  Default: <Example title="Benachrichtigungen über Änderungen an meinen Verbesserungsideen" />,
  'Without a title': <Example />,
};
