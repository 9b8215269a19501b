import { Pressable } from 'react-native-gesture-handler';

import { useIsMeant } from 'app/platform/pressable';
import { Theming } from 'app/utils/theming';

import type { SheetTouchableProps } from './SheetTouchable';

const RIPPLE = { color: Theming.color.ui[400] };

/** Inside a sheet Android lets only gesture handlers have touches. */
export function SheetTouchable({
  onPress,
  withFeedback = true,
  ...touchable
}: SheetTouchableProps) {
  const isMeant = useIsMeant();
  return (
    <Pressable
      accessibilityRole="button"
      {...touchable}
      android_ripple={withFeedback ? RIPPLE : null}
      onPress={({ nativeEvent }) => isMeant(nativeEvent) && onPress()}
    />
  );
}
