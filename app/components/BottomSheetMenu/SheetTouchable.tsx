import { Touchable, type TouchableProps } from 'app/components/Touchable/Touchable';

export type SheetTouchableProps = Pick<
  TouchableProps,
  'accessibilityLabel' | 'children' | 'disabled' | 'style' | 'testID'
> & { onPress: () => void };

/** A pressable with feedback inside a sheet. */
export const SheetTouchable = ({ onPress, ...touchable }: SheetTouchableProps) => (
  <Touchable {...touchable} withFeedback onPress={() => onPress()} />
);
