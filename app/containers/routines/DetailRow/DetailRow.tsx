import { StyleSheet, View } from 'react-native';

import { Chips } from 'app/components/Chips/Chips';
import { Icon } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  title: string;
  subtitle?: string;
  /** Empty ones are left out. */
  chipValues?: (string | null | undefined)[];
  showChevron?: boolean;
  onPress?: (() => void) | null;
}

/** What is set of an item, on a card; a press opens its editor. */
export function DetailRow({
  title,
  subtitle = '',
  chipValues = [],
  showChevron = true,
  onPress = null,
}: Props) {
  const chips = chipValues.flatMap((value) => value || []);
  return (
    <Touchable
      withDelay
      withFeedback={Boolean(onPress)}
      disabled={!onPress}
      role={onPress ? 'button' : 'none'}
      onPress={() => onPress?.()}
      style={styles.row}
    >
      <View style={styles.texts}>
        <Typography scale={SCALES.BODY2}>{title}</Typography>
        {subtitle.trim() !== '' && (
          <Typography scale={SCALES.LABEL} color={Theming.color.ui[700]} numberOfLines={2}>
            {subtitle}
          </Typography>
        )}
        {chips.length > 0 && <Chips values={chips} />}
      </View>
      {showChevron && (
        <Icon family="community" name="chevron-right" size={24} color={Theming.color.ui[500]} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: Layout.scalableHeight(48),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  texts: { maxWidth: '90%', flexShrink: 1, gap: Layout.scalableHeight(4) },
});
