import type { ReactNode, Ref } from 'react';
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native';

import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props extends Omit<TextInputProps, 'maxLength' | 'onBlur'> {
  value?: string;
  onChangeText: (text: string) => void;
  /** Null for a text of any length. */
  maxLength?: number | null;
  /** Stands left of the text, such as the picture of who writes it. */
  leftImage?: ReactNode;
  onBlur?: TextInputProps['onBlur'] | null;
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
      <TextInput
        ref={nativeTextInputRef}
        testID={nativeTextInputTestID}
        aria-label={placeholder || undefined}
        placeholder={placeholder}
        placeholderTextColor={Theming.color.ui[500]}
        multiline
        textAlignVertical="top"
        allowFontScaling={false}
        autoCapitalize="none"
        value={value}
        maxLength={maxLength ?? undefined}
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
    minWidth: 0,
    minHeight: Layout.scalableHeight(96),
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontFamily: 'Inter-Regular',
    fontSize: Layout.scalableHeight(16),
    lineHeight: Layout.scalableHeight(24),
    color: Theming.color.ui[800],
    ...AS_HIGH_AS_ITS_TEXT,
  },
  besideImage: { marginLeft: Layout.scalableWidth(16) },
});
