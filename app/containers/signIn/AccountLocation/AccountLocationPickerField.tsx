import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from 'app/components/Icon/Icon';
import { FloatingLabel } from 'app/components/LabelledInput/FloatingLabel';
import { Picker, type PickerOption } from 'app/components/Picker/Picker';
import { Touchable } from 'app/components/Touchable/Touchable';
import { Typography } from 'app/components/Typography/Typography';
import { isIOS } from 'app/platform/device';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  label: string;
  options: PickerOption[];
  value?: string | null;
  onChange: (value: string) => void;
  disabled?: boolean;
  /** Whether the options are still on their way. */
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A choice that looks like the text fields of the sign-in. */
export function AccountLocationPickerField({
  label,
  options,
  value = null,
  onChange,
  disabled = false,
  isLoading = false,
  style,
}: Props) {
  const [isOpen, setOpen] = useState(false);
  const [isFocused, setFocused] = useState(false);
  const chosen = options.find((option) => option.value === value)?.label ?? '';
  return (
    <View style={[styles.container, disabled && styles.disabled, style]}>
      <Touchable
        withFeedback
        {...(isIOS || disabled ? { 'aria-label': label } : COVERED)}
        aria-valuetext={chosen}
        aria-busy={isLoading}
        disabled={disabled}
        onPress={() => setOpen(true)}
        style={[styles.field, isFocused && styles.focused]}
      >
        <FloatingLabel value={label} content={chosen} focused={false} />
        <Typography color={Theming.color.white} style={styles.value}>
          {chosen}
        </Typography>
        {isLoading ? (
          <ActivityIndicator color={Theming.color.white} />
        ) : (
          <Icon name="keyboard-arrow-down" size={24} color={Theming.color.ui[500]} />
        )}
      </Touchable>
      {!disabled && (
        <Picker
          options={options}
          selectedValue={value}
          visible={isOpen}
          accessibilityLabel={label}
          onChange={onChange}
          onClose={() => setOpen(false)}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
        />
      )}
    </View>
  );
}

// The invisible picker above the field is what a finger, the keyboard and a screen reader reach.
const COVERED = { accessible: false, tabIndex: -1, 'aria-hidden': true } as const;

const rem = Layout.convertToRem;

const styles = StyleSheet.create({
  container: { width: '100%', overflow: 'hidden' },
  disabled: { opacity: 0.4 },
  field: {
    minHeight: rem(56),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: rem(12),
    borderTopLeftRadius: rem(4),
    borderTopRightRadius: rem(4),
    borderBottomWidth: 1,
    borderBottomColor: Theming.color.ui[600],
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
  focused: { borderBottomColor: Theming.color.blue[300] },
  value: {
    flex: 1,
    paddingTop: rem(24),
    paddingBottom: rem(8),
    fontSize: rem(16),
    lineHeight: rem(20),
  },
});
