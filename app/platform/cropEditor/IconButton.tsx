/*
 * Draws a round button with one icon, and holds the look that the editor's other buttons share. A
 * button that is on gets a blue icon and is announced as selected, while a strong one gets a
 * filled background.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { Pressable } from '../pressable';

type Props = {
  icon: ComponentProps<typeof MaterialIcons>['name'];
  label: string;
  isOn?: boolean;
  isStrong?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

/**
 * Pressed and disabled look the same, both faint. Without a visible text, the label is what a
 * screen reader has to say.
 */
export function IconButton({ icon, label, isOn, isStrong, disabled, onPress }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ selected: isOn, disabled }}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        buttonStyles.button,
        isStrong && buttonStyles.strong,
        (pressed || disabled) && buttonStyles.faint,
      ]}
    >
      <MaterialIcons name={icon} size={26} color={isOn ? BLUE : WHITE} />
    </Pressable>
  );
}

export const WHITE = '#ffffff';
export const BLUE = '#64b5f6';

/**
 * Exported for the ratio buttons, the palette and the spinner. The width is a minimum, so a text
 * can widen its button while the height stays the same.
 */
export const buttonStyles = StyleSheet.create({
  button: {
    minWidth: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
  },
  strong: { backgroundColor: '#1e88e5' },
  faint: { opacity: 0.4 },
});
