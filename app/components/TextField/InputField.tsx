import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type DimensionValue } from 'react-native';

import { Icon } from 'app/components/Icon/Icon';
import { Input, type InputProps } from 'app/components/Input/Input';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { useAnnouncement } from 'app/platform/announcement';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { FieldLabel, fieldStyles, fieldText, Lock, type FieldValue } from './fieldParts';

export interface InputFieldProps extends Omit<InputProps, 'value' | 'onPress'> {
  label?: string | null;
  value?: FieldValue;
  /** Hides what is typed. */
  passwordType?: boolean;
  isTextarea?: boolean;
  /** Marks the field as wrong, whatever it holds. */
  passwordError?: boolean;
  /** Shows with `passwordError` or beside a helper text only. */
  errorLabel?: string | null;
  helperText?: string | null;
  helperTextValue?: string | null;
  /** How strong a password is, as a bar under the box. */
  barStyle?: { color: string; width: DimensionValue } | null;
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
}

const { blue, red, ui } = Theming.color;

export function InputField({
  label,
  value,
  placeholder = '',
  passwordType = false,
  isTextarea = false,
  passwordError = false,
  errorLabel,
  helperText,
  helperTextValue,
  barStyle,
  leftComponent,
  rightComponent,
  onFocus,
  onBlur,
  ...input
}: InputFieldProps) {
  const [isFocused, setFocused] = useState(false);
  useAnnouncement(passwordError && errorLabel);
  const isLocked = input.editable === false;
  const right = rightComponent || (isLocked && <Lock style={fieldStyles.lock} />);
  const hasErrorIcon = passwordError && !right;
  const borderColor = (passwordError && red[300]) || (isFocused && blue[300]) || ui[400];
  const multiline = input.multiline ?? isTextarea;
  return (
    <View>
      <FieldLabel text={label} isWrong={passwordError} />
      <View style={[fieldStyles.box, { borderColor }, isLocked && fieldStyles.locked]}>
        {leftComponent}
        <Input
          aria-label={label || placeholder}
          {...{ 'aria-invalid': passwordError }}
          placeholder={placeholder}
          secureTextEntry={passwordType}
          multiline={isTextarea}
          {...input}
          value={fieldText(value)}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            onBlur?.(event);
          }}
          style={[
            fieldStyles.text,
            styles.input,
            multiline && styles.multiline,
            isTextarea && styles.textarea,
            isLocked && fieldStyles.lockedText,
            hasErrorIcon && styles.besideIcon,
            input.style,
          ]}
        />
        {right}
        {hasErrorIcon && <Icon name="error" size={24} color={red[300]} style={styles.errorIcon} />}
      </View>
      {barStyle && (
        <View style={styles.track}>
          <View style={[styles.fill, { width: barStyle.width, backgroundColor: barStyle.color }]} />
        </View>
      )}
      {(!!helperText || (passwordError && !!errorLabel)) && (
        <View style={styles.helperRow}>
          {!!helperText && (
            <Typography scale={SCALES.LABEL} color={ui[500]} style={styles.helper}>
              {helperText}
              {!!helperTextValue && (
                <Typography scale={SCALES.LABEL}>{` ${helperTextValue}`}</Typography>
              )}
            </Typography>
          )}
          {!!errorLabel && (
            <Typography
              scale={SCALES.LABEL}
              color={red[300]}
              style={styles.helper}
              aria-live="polite"
            >
              {errorLabel}
            </Typography>
          )}
        </View>
      )}
    </View>
  );
}

// What phones do by themselves.
const CUT_WITH_ELLIPSIS = { textOverflow: 'ellipsis' };
const AS_HIGH_AS_ITS_TEXT = { fieldSizing: 'content' };

const barHeight = Layout.scalableHeight(8);
const barRadius = Layout.scalableHeight(4);
const iconRight = Layout.scalableHeight(17);

const styles = StyleSheet.create({
  input: {
    flex: 1,
    minHeight: Layout.scalableHeight(50),
    ...CUT_WITH_ELLIPSIS,
  },
  multiline: {
    paddingVertical: Layout.scalableHeight(16),
    textAlignVertical: 'top',
    ...AS_HIGH_AS_ITS_TEXT,
  },
  textarea: { minHeight: Layout.scalableHeight(100) },
  besideIcon: { paddingRight: iconRight + Layout.scalableHeight(32) },
  errorIcon: { position: 'absolute', top: Layout.scalableHeight(15), right: iconRight },
  track: {
    height: barHeight,
    marginTop: Layout.scalableHeight(8),
    borderRadius: barRadius,
    backgroundColor: ui[200],
    overflow: 'hidden',
  },
  fill: { height: barHeight, marginLeft: Layout.scalableHeight(4), borderRadius: barRadius },
  helperRow: {
    marginTop: Layout.scalableHeight(4),
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: Layout.scalableHeight(8),
  },
  helper: { flexShrink: 1 },
});
