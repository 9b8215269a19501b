import { useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type TextInput, type TextInputProps } from 'react-native';

import { Input } from 'app/components/Input/Input';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { AnimatedErrorText } from './AnimatedErrorText';
import { FloatingLabel, MAX_ENLARGEMENT } from './FloatingLabel';
import { FocusUnderline } from './FocusUnderline';

export interface LabelledInputProps extends TextInputProps {
  label: string;
  /** Tells the device what to fill in, unless `autoComplete` does. */
  name?: string;
  /** As wide as its container. */
  fluid?: boolean;
  nativeTextInputRef?: Ref<TextInput>;
  errorMessage?: string;
  /** At the right end of the field. */
  rightComponent?: ReactNode;
}

const { ui, white, red } = Theming.color;
const rem = Layout.convertToRem;

/** The text field of the sign-in screens, light on their dark ground. */
export function LabelledInput({
  label,
  name = '',
  fluid = false,
  nativeTextInputRef,
  errorMessage = '',
  rightComponent,
  value = '',
  onFocus,
  onBlur,
  style,
  ...input
}: LabelledInputProps) {
  const [isFocused, setFocused] = useState(false);
  const hasError = errorMessage !== '';
  return (
    <View style={fluid && styles.fluid}>
      <View style={[styles.field, hasError && styles.wrong]}>
        <View style={styles.content}>
          <FloatingLabel value={label} content={value} focused={isFocused} error={hasError} />
          <Input
            ref={nativeTextInputRef}
            aria-label={label}
            maxFontSizeMultiplier={MAX_ENLARGEMENT}
            {...{ 'aria-invalid': hasError }}
            autoComplete={AUTO_COMPLETE[name]}
            selectionColor={Theming.color.blue[300]}
            keyboardAppearance="dark"
            {...input}
            value={value}
            onFocus={(event) => {
              setFocused(true);
              onFocus?.(event);
            }}
            onBlur={(event) => {
              setFocused(false);
              onBlur?.(event);
            }}
            style={[styles.input, style]}
          />
        </View>
        {rightComponent}
        <FocusUnderline focused={isFocused} error={hasError} />
      </View>
      <View style={styles.error}>
        <AnimatedErrorText value={errorMessage} />
      </View>
    </View>
  );
}

const AUTO_COMPLETE: Record<string, TextInputProps['autoComplete']> = {
  email: 'email',
  password: 'current-password',
  'first-name': 'given-name',
  'last-name': 'family-name',
};

const styles = StyleSheet.create({
  fluid: { width: '100%' },
  field: {
    minHeight: rem(56),
    flexDirection: 'row',
    alignItems: 'center',
    borderTopLeftRadius: rem(4),
    borderTopRightRadius: rem(4),
    borderBottomWidth: 1,
    borderBottomColor: ui[600],
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
    overflow: 'hidden',
  },
  wrong: { borderBottomColor: red[300] },
  content: { flex: 1, alignSelf: 'stretch' },
  input: {
    flex: 1,
    paddingTop: rem(24),
    paddingBottom: rem(8),
    paddingHorizontal: rem(12),
    fontSize: rem(16),
    color: white,
  },
  error: { paddingTop: rem(4), paddingHorizontal: rem(12) },
});
