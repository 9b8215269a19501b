import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Chip } from 'app/components/Chip/Chip';
import { Icon, type MaterialGlyph } from 'app/components/Icon/Icon';
import { Lock } from 'app/components/TextField/fieldParts';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

export interface OptionRowProps {
  label: string;
  onPress: () => void;
  value?: string;
  chips?: { id: string; name: string; backgroundColor?: string }[];
  /** There is nothing to choose, or not yet. */
  disabled?: boolean;
  /** Only others may change it. */
  isLocked?: boolean;
  iconName?: MaterialGlyph;
  /** Stands below, and is pressed by itself. */
  children?: ReactNode;
  /** For a row that unfolds its editor below itself. */
  isUnfolded?: boolean;
}

const NO_CHIPS: NonNullable<OptionRowProps['chips']> = [];
const { ui } = Theming.color;

/** A row of a form whose property has its own editor. */
export function OptionRow({
  label,
  onPress,
  value = '',
  chips = NO_CHIPS,
  isLocked = false,
  disabled = isLocked,
  isUnfolded,
  iconName = isUnfolded === undefined
    ? 'keyboard-arrow-right'
    : isUnfolded
      ? 'keyboard-arrow-up'
      : 'keyboard-arrow-down',
  children,
}: OptionRowProps) {
  const press = () => onPress();
  const name = (
    <Typography scale={SCALES.SUBTITLE1} color={disabled ? ui[400] : ui[800]}>
      {label}
    </Typography>
  );
  return (
    <Touchable
      withFeedback
      disabled={disabled}
      {...(children
        ? { accessible: false, tabIndex: -1 as const }
        : { 'aria-expanded': isUnfolded })}
      onPress={press}
      style={styles.row}
    >
      <View style={styles.texts}>
        {children ? (
          // For screen readers and keys, which can't take the whole row for one control.
          <Touchable withFeedback disabled={disabled} onPress={press}>
            {name}
          </Touchable>
        ) : (
          name
        )}
        {value !== '' && (
          <Typography scale={SCALES.BODY3} color={ui[500]}>
            {value}
          </Typography>
        )}
        {chips.length > 0 && (
          <View style={styles.chips}>
            {chips.map(({ id, name, backgroundColor }) => (
              <View key={id} style={styles.chip}>
                <Chip value={name} backgroundColor={backgroundColor} />
              </View>
            ))}
          </View>
        )}
        {children}
      </View>
      {isLocked ? (
        <Lock />
      ) : (
        <Icon name={iconName} size={24} color={disabled ? ui[300] : ui[500]} />
      )}
    </Touchable>
  );
}

const gap = Layout.scalableHeight(4);

const styles = StyleSheet.create({
  row: {
    minHeight: Layout.scalableHeight(48),
    paddingHorizontal: Layout.scalableHeight(16),
    paddingVertical: Layout.scalableHeight(12),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Layout.scalableHeight(8),
  },
  texts: { flex: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap' },
  chip: { maxWidth: '100%', marginTop: gap, marginRight: gap },
});
