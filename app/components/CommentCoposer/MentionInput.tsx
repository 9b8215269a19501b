/*
 * The native field for a text with mentions. It passes the text as coloured runs in its children
 * instead of as a `value`, which lets one field show two colours.
 */
import type { Ref } from 'react';
import { Text, type TextInput, type TextInputProps } from 'react-native';

import { Input } from 'app/components/Input/Input';

import { coloured, styles } from './mentionLook';
import type { MentionText } from './mentionText';

/**
 * The web variant takes these props too, so a change has to suit both.
 */
export interface MentionInputProps extends Pick<
  TextInputProps,
  'editable' | 'onChangeText' | 'onSelectionChange' | 'placeholder' | 'selection'
> {
  value: MentionText;
  ref?: Ref<TextInput>;
}

/** A field that grows with its text, to a point, and shows mentions in blue. */
export function MentionInput({ value, placeholder, ...input }: MentionInputProps) {
  return (
    <Input
      {...input}
      multiline
      aria-label={placeholder}
      placeholder={placeholder}
      style={[styles.text, styles.input]}
    >
      <Text>{coloured(value)}</Text>
    </Input>
  );
}
