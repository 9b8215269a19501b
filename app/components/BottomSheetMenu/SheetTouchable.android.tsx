import { Pressable } from 'react-native-gesture-handler';

import { Theming } from 'app/utils/theming';

import type { SheetTouchableProps } from './SheetTouchable';

const RIPPLE = { color: Theming.color.ui[400] };

/** Inside a sheet Android lets only gesture handlers have touches. */
export const SheetTouchable = ({ onPress, ...touchable }: SheetTouchableProps) => (
  <Pressable
    accessibilityRole="button"
    {...touchable}
    android_ripple={RIPPLE}
    onPress={() => onPress()}
  />
);
