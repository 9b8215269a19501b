import type { ViewProps } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

/** Goes around everything that follows a finger. */
export const GestureRoot = (props: ViewProps) => <GestureHandlerRootView {...props} />;
