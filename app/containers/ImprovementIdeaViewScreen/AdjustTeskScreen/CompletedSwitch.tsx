/*
 * Draws a switch with its label in front. It holds no state: the parent passes isOn and changes it
 * when onChange is called.
 */
import { StyleSheet, Switch, View } from 'react-native';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  label: string;
  isOn: boolean;
  disabled: boolean;
  /**
   * Typed without the new value, so the parent works out the next state from its own.
   */
  onChange: () => void;
}

const { blue, ui, white } = Theming.color;

/**
 * The label is given twice because the text and the switch are separate elements, and a screen
 * reader needs a name on the switch itself.
 */
export const CompletedSwitch = ({ label, isOn, disabled, onChange }: Props) => (
  <View style={styles.row}>
    <Typography
      scale={SCALES.BODY2}
      color={ui[800]}
      style={[styles.label, disabled && styles.dimmed]}
    >
      {label}
    </Typography>
    <Switch
      aria-label={label}
      value={isOn}
      disabled={disabled}
      trackColor={{ true: blue[300], false: ui[400] }}
      thumbColor={white}
      // Browsers have a colour of their own for a switch that is on.
      {...{ activeThumbColor: white }}
      onValueChange={onChange}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.scalableHeight(8) },
  label: { flex: 1 },
  dimmed: { opacity: 0.3 },
});
