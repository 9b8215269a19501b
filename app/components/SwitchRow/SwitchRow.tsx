import { StyleSheet, View } from 'react-native';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Switch } from 'app/platform/pressable';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  /** Beside the switch; empty where its owner draws one. */
  title?: string;
  /** For screen readers, where there is no title. */
  name?: string;
  value?: boolean;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
}

const { blue, ui, white } = Theming.color;

export function SwitchRow({ title = '', name, value = false, onValueChange, disabled }: Props) {
  return (
    <View testID="switch__container" style={styles.row}>
      {title !== '' && (
        <Typography
          testID="switch__text"
          scale={SCALES.BODY2}
          style={[styles.title, disabled && styles.dimmed]}
        >
          {title}
        </Typography>
      )}
      <Switch
        testID="switch__switch"
        aria-label={name ?? title}
        value={value}
        disabled={disabled}
        onValueChange={onValueChange}
        trackColor={{ true: blue[200], false: ui[400] }}
        thumbColor={value ? blue[300] : white}
        {...{ activeThumbColor: blue[300] }}
        style={styles.switch}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, marginRight: 10 },
  dimmed: { opacity: 0.3 },
  switch: { transform: [{ scale: Layout.scalableHeight(1) }], transformOrigin: 'right' },
});
