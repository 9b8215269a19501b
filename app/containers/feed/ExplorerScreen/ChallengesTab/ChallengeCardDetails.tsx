import { StyleSheet, View } from 'react-native';

import { CategoryChips } from 'app/components/Chips/CategoryChips';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';
import type { Category } from 'app/utils/types';

interface Props {
  dateText: string;
  title: string;
  categories: Category[];
}

export function ChallengeCardDetails({ dateText, title, categories }: Props) {
  return (
    <View style={styles.details}>
      <Typography scale={SCALES.OVERLINE} color={Theming.color.orange[300]} style={styles.date}>
        {dateText}
      </Typography>
      <Typography scale={SCALES.SUBTITLE1} color={Theming.color.ui[700]}>
        {title}
      </Typography>
      <CategoryChips categories={[...new Set(categories)]} />
    </View>
  );
}

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  details: { padding: 2 * gap, paddingBottom: gap, gap },
  date: { letterSpacing: 1.5, textTransform: 'uppercase' },
});
