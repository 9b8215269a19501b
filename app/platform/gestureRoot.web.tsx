import { View, type ViewProps } from 'react-native';

/** A browser's gestures need no common root, and so the library isn't loaded before it is used. */
export const GestureRoot = (props: ViewProps) => <View {...props} />;
