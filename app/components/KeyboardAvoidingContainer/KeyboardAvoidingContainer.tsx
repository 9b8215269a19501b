import { KeyboardAvoidingView, View, type KeyboardAvoidingViewProps } from 'react-native';

import { isIOS } from 'app/platform/device';

const FILL = { flex: 1 };

/** Ends its content above the keyboard on iOS; Android makes that room for the whole app. */
export function KeyboardAvoidingContainer({
  style = FILL,
  behavior = 'padding',
  ...view
}: KeyboardAvoidingViewProps) {
  return isIOS ? (
    <KeyboardAvoidingView {...view} behavior={behavior} style={style} />
  ) : (
    <View {...view} style={style} />
  );
}
