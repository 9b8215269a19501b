import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { Input, type InputProps } from 'app/components/Input/Input';
import { Layout } from 'app/utils/layout';

interface Props extends Omit<InputProps, 'onBlur'> {
  value?: string;
  onChangeText: (text: string) => void;
  /** Stands left of the text, such as the picture of who writes it. */
  leftImage?: ReactNode;
  onBlur?: InputProps['onBlur'] | null;
  nativeTextInputRef?: Ref<TextInput>;
  nativeTextInputTestID?: string;
}

/** The open field of a page on which a text is written. */
export function TextArea({
  value = '',
  placeholder = '',
  maxLength = 140,
  leftImage = null,
  onBlur,
  nativeTextInputRef,
  nativeTextInputTestID = 'textInput',
  ...input
}: Props) {
  return (
    <View style={styles.area}>
      {leftImage}
      <Input
        ref={nativeTextInputRef}
        testID={nativeTextInputTestID}
        aria-label={placeholder || undefined}
        placeholder={placeholder}
        multiline
        textAlignVertical="top"
        allowFontScaling={false}
        autoCapitalize="none"
        value={value}
        maxLength={maxLength}
        onBlur={onBlur ?? undefined}
        {...input}
        style={[styles.input, leftImage != null && styles.besideImage, input.style]}
      />
    </View>
  );
}

// What phones do by themselves.
const AS_HIGH_AS_ITS_TEXT = { fieldSizing: 'content' };

const styles = StyleSheet.create({
  area: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    padding: Layout.scalableHeight(16),
  },
  input: {
    flex: 1,
    minHeight: Layout.scalableHeight(96),
    padding: 0,
    fontSize: Layout.scalableHeight(16),
    lineHeight: Layout.scalableHeight(24),
    ...AS_HIGH_AS_ITS_TEXT,
  },
  besideImage: { marginLeft: Layout.scalableWidth(16) },
});
