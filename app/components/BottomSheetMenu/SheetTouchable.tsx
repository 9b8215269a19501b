import { Touchable, type TouchableProps } from 'app/components/Touchable/Touchable';

export type SheetTouchableProps = Pick<
  TouchableProps,
  | 'accessible'
  | 'accessibilityLabel'
  | 'children'
  | 'disabled'
  | 'style'
  | 'tabIndex'
  | 'testID'
  | 'withFeedback'
> & { onPress: () => void };

/** A pressable of a sheet. */
export const SheetTouchable = ({ onPress, ...touchable }: SheetTouchableProps) => (
  <Touchable withFeedback {...touchable} onPress={() => onPress()} />
);
