import { ScrollView, StyleSheet, View } from 'react-native';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import type { Read } from 'app/data/framework';
import type { StreamItem } from 'app/data/streamItems/types';
import { teskKinds, type TeskKind } from 'app/data/teskKinds';
import { typeface } from 'app/platform/fonts';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { getStore } from 'app/state/store';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { ProfileTeskCard } from './ProfileTeskCard';

interface Props {
  title: string;
  tesks: Read<StreamItem>[];
}

/** The few items that were completed last, beside one another. */
export function LatestTesks({ title, tesks }: Props) {
  const navigation = useNavigation();
  const { dispatch } = getStore();

  function open({ id, type }: Read<StreamItem>) {
    const kind: TeskKind | undefined = teskKinds[type];
    if (!kind) return; // a newer back end may know more of them
    dispatch(kind.setActive(id));
    navigation.navigate(kind.view);
  }

  return (
    <View style={styles.band}>
      <Typography scale={SCALES.SUBTITLE1} accessibilityRole="header" style={styles.title}>
        {title}
      </Typography>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {tesks.map((tesk) => (
          <ProfileTeskCard
            key={tesk.id}
            name={tesk.name}
            type={tesk.type}
            image={tesk.image}
            onPress={() => open(tesk)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const gap = Layout.scalableHeight(16);

const styles = StyleSheet.create({
  band: { paddingVertical: gap, gap, backgroundColor: Theming.color.white },
  title: { paddingHorizontal: 1.5 * gap, ...typeface('Inter-Bold') },
  // Room for the shadows of the cards.
  strip: { gap: gap / 2, paddingHorizontal: 1.5 * gap, paddingBottom: 2 },
});
