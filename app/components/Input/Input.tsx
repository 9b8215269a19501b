import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState, type Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { startBehindText } from 'app/platform/caret';
import { watchComposing } from 'app/platform/composing';
import { typeface } from 'app/platform/fonts';
import { Theming } from 'app/utils/theming';

import { useLimit } from './useLimit';

export interface InputProps extends Omit<TextInputProps, 'maxLength'> {
  ref?: Ref<TextInput>;
  /** Null for a text of any length. */
  maxLength?: number | null;
}

/** The bare field inside all others. It cuts nothing off what it is given. */
export function Input({ ref, maxLength, onChangeText, style, ...input }: InputProps) {
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => field.current!, []);
  useLayoutEffect(() => startBehindText(field.current), []);
  const [composed, setComposed] = useState<string>();
  useEffect(() => watchComposing(field.current, setComposed), []);
  // A word that is still being composed may reach beyond the limit: browsers cut it when it is done.
  const [typed, setTyped] = useState<string>();
  const given = input.value === typed ? '' : (input.value ?? '');
  const most = useLimit(given.length, maxLength ?? Infinity);
  return (
    <TextInput
      ref={field}
      placeholderTextColor={Theming.color.ui[500]}
      {...input}
      value={composed ?? input.value}
      maxLength={Number.isFinite(most) ? most : undefined}
      onChangeText={(text) => {
        setTyped(text);
        onChangeText?.(text);
      }}
      style={[styles.input, style]}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    minWidth: 0,
    ...typeface('Inter-Regular'),
    color: Theming.color.ui[800],
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
