import { Pressable } from 'react-native-gesture-handler';

import { Touchable, type TouchableProps } from 'app/components/Touchable/Touchable';
import { isAndroid } from 'app/platform/device';
import { Theming } from 'app/utils/theming';

type Props = Pick<
  TouchableProps,
  'accessibilityLabel' | 'children' | 'disabled' | 'style' | 'testID'
> & { onPress: () => void };

const RIPPLE = { color: Theming.color.ui[400] };

/** A pressable with feedback inside a sheet, where Android lets only gesture handlers have touches. */
export function SheetTouchable({ onPress, ...touchable }: Props) {
  const press = () => onPress();
  return isAndroid ? (
    <Pressable accessibilityRole="button" {...touchable} android_ripple={RIPPLE} onPress={press} />
  ) : (
    <Touchable {...touchable} withFeedback onPress={press} />
  );
}
