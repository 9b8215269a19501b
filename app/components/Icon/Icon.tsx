import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type ComponentProps } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { Layout } from 'app/utils/layout';

export type MaterialGlyph = ComponentProps<typeof MaterialIcons>['name'];
export type CommunityGlyph = ComponentProps<typeof MaterialCommunityIcons>['name'];

interface Look {
  /** As on a phone; scaled here for tablets. */
  size: number;
  color: string;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

export type IconProps = Look &
  ({ family?: 'material'; name: MaterialGlyph } | { family: 'community'; name: CommunityGlyph });

/** A glyph beside a text or in a button that bears a label: screen readers pass over it. */
export function Icon({ size, ...icon }: IconProps) {
  const look = { size: Layout.scalableHeight(size), 'aria-hidden': true };
  return icon.family === 'community' ? (
    <MaterialCommunityIcons {...icon} {...look} />
  ) : (
    <MaterialIcons {...icon} {...look} />
  );
}
