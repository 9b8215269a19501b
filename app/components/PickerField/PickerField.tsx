import { useState } from 'react';
import {
  StyleSheet,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useIntl } from 'react-intl';

import { Icon } from 'app/components/Icon/Icon';
import { messages } from 'app/components/Picker/messages';
import { Picker, type PickerProps } from 'app/components/Picker/Picker';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { isIOS } from 'app/platform/device';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props extends Pick<PickerProps, 'options' | 'onChange' | 'onClose'> {
  value?: string | null;
  placeholder?: string;
  label?: string | null;
  /** Where no label stands above the field. */
  accessibilityLabel?: string;
  onPress: (event: GestureResponderEvent) => void;
  pickerVisible: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const { blue, ui } = Theming.color;

/** Shows the chosen option and holds the picker that changes it. */
export function PickerField({
  options,
  value = null,
  placeholder = '',
  label,
  accessibilityLabel,
  onPress,
  onChange,
  onClose,
  pickerVisible,
  containerStyle,
}: Props) {
  const { formatMessage } = useIntl();
  const [isFocused, setFocused] = useState(false);
  const chosen = options.find((option) => option.value === value)?.label ?? '';
  const name = accessibilityLabel || label || placeholder || formatMessage(messages.placeholder);
  return (
    <View style={[styles.container, containerStyle]}>
      {!!label && (
        <Typography scale={SCALES.LABEL} color={ui[600]} style={styles.label}>
          {label}
        </Typography>
      )}
      <Touchable
        withFeedback
        {...(isIOS ? { 'aria-label': name } : COVERED)}
        aria-valuetext={chosen}
        onPress={onPress}
        style={[styles.box, isFocused && styles.focused]}
      >
        <Typography color={value ? ui[800] : ui[500]} style={styles.text}>
          {value ? chosen : placeholder}
        </Typography>
        <Icon family="community" name="chevron-down" size={24} color={ui[500]} />
      </Touchable>
      <Picker
        options={options}
        selectedValue={value}
        visible={pickerVisible}
        onChange={onChange}
        onClose={onClose}
        accessibilityLabel={name}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
      />
    </View>
  );
}

// The invisible picker above the box is what a finger, the keyboard and a screen reader reach.
const COVERED = { accessible: false, tabIndex: -1, 'aria-hidden': true } as const;

const styles = StyleSheet.create({
  container: { overflow: 'hidden' },
  label: { marginBottom: Layout.scalableHeight(4) },
  box: {
    minHeight: Layout.scalableHeight(56),
    paddingHorizontal: Layout.scalableHeight(16),
    paddingVertical: Layout.scalableHeight(8),
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: ui[400],
    borderRadius: Layout.scalableHeight(4),
  },
  focused: { borderColor: blue[300] },
  text: { flex: 1, fontSize: Layout.scalableHeight(14), lineHeight: Layout.scalableHeight(18) },
});
