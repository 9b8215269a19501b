import { StyleSheet, View, type ViewProps } from 'react-native';

import { Icon } from 'app/components/Icon/Icon';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { typeface } from 'app/platform/fonts';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { StageItemRow } from './StageItemRow';
import type { StageItem } from './types';

export type { StageItem };

interface Props extends Omit<ViewProps, 'style'> {
  items?: StageItem[];
}

const NO_ITEMS: StageItem[] = [];
const { green, ui } = Theming.color;

/** A card of questions and properties with their answers; a press on one opens its editor. */
export function StageItemList({ items = NO_ITEMS, ...view }: Props) {
  return (
    <View {...view} style={styles.card}>
      {items.map((item, index) => (
        <View key={item.key}>
          {!!item.label && (
            <View style={styles.band}>
              <Typography scale={SCALES.BODY2} color={ui[700]} style={styles.label}>
                {item.label}
              </Typography>
              {item.stageComplete && <Icon name="check" size={20} color={green[300]} />}
            </View>
          )}
          <StageItemRow item={item} hasTopBorder={index > 0 || !!item.label} />
          {item.footer !== undefined && (
            <View style={styles.band}>
              <Typography scale={SCALES.LABEL} color={ui[600]}>
                {item.footer}
              </Typography>
            </View>
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: ui[100],
    borderRadius: Layout.scalableHeight(4),
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.1)',
    overflow: 'hidden',
  },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Layout.scalableHeight(16),
    paddingVertical: Layout.scalableHeight(8),
    backgroundColor: ui[100],
  },
  label: { flexShrink: 1, ...typeface('Inter-Bold') },
});
