import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { Theming } from 'app/utils/theming';

import { useLimit } from './useLimit';

export interface InputProps extends Omit<TextInputProps, 'maxLength'> {
  ref?: Ref<TextInput>;
  /** Null for a text of any length. */
  maxLength?: number | null;
}

/** The bare field inside all others. It cuts nothing off what it is given. */
export function Input({ maxLength, style, ...input }: InputProps) {
  const most = useLimit(input.value?.length ?? 0, maxLength ?? Infinity);
  return (
    <TextInput
      placeholderTextColor={Theming.color.ui[500]}
      {...input}
      maxLength={Number.isFinite(most) ? most : undefined}
      style={[styles.input, style]}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    minWidth: 0,
    fontFamily: 'Inter-Regular',
    color: Theming.color.ui[800],
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
