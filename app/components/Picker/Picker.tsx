import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { PickerSheet } from 'app/components/PickerSheet/PickerSheet';
import { isAndroid, isIOS } from 'app/platform/device';
import { PlatformPicker } from 'app/platform/optionPicker';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

export interface PickerOption {
  /** Unique within a list. */
  value: string;
  label: string;
}

export interface PickerProps {
  options: PickerOption[];
  selectedValue?: string | null;
  /** Gets the option's place in `options`, too. */
  onChange: (value: string, index: number) => void;
  onClose: () => void;
  /** On iOS only: elsewhere the picker opens when its parent is pressed. */
  visible?: boolean;
  accessibilityLabel?: string;
  onFocus?: () => void;
  onBlur?: () => void;
}

const NOTHING = '';

/**
 * The platform's list of options. On iOS a sheet with a wheel; elsewhere an invisible drop-down that
 * covers its parent, which must clip it.
 */
export function Picker({
  options,
  selectedValue,
  onChange,
  onClose,
  visible = false,
  ...control
}: PickerProps) {
  const { formatMessage } = useIntl();
  if (isIOS && !visible) return null;

  const picker = (
    <PlatformPicker
      {...control}
      testID="picker"
      mode="dropdown"
      selectedValue={selectedValue ?? NOTHING}
      onValueChange={(value, position) => {
        if (position > 0) onChange(value, position - 1);
      }}
      style={isIOS ? styles.wheel : styles.overlay}
    >
      <PlatformPicker.Item
        label={formatMessage(messages.placeholder)}
        value={NOTHING}
        color={Theming.color.ui[500]}
      />
      {options.map(({ value, label }) => (
        <PlatformPicker.Item key={value} label={label} value={value} />
      ))}
    </PlatformPicker>
  );
  if (!isIOS) return picker;
  return (
    <PickerSheet
      closesAtTouchDown
      doneLabel={formatMessage(messages.doneLabel)}
      doneStyle={styles.done}
      barColor={Theming.color.ui[300]}
      barHeight={Layout.scalableHeight(32)}
      onClose={onClose}
    >
      {picker}
    </PickerSheet>
  );
}

const styles = StyleSheet.create({
  done: { fontWeight: '500' },
  wheel: { width: '100%', height: Layout.scalableHeight(200) },
  overlay: {
    position: 'absolute',
    bottom: 0,
    zIndex: 1,
    width: '110%',
    height: '150%',
    // A screen reader passes over a view without any opacity.
    opacity: isAndroid ? 0.01 : 0,
  },
});
