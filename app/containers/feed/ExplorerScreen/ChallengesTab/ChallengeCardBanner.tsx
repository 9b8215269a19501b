import { StyleSheet, View } from 'react-native';

import { Icon } from 'app/components/Icon/Icon';
import { Typography } from 'app/components/Typography/Typography';
import { UriImage } from 'app/components/UriImage/UriImage';
import { typeface } from 'app/platform/fonts';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  /** Empty for a challenge without a picture. */
  imageURL: string;
  tesksQty: string;
}

export function ChallengeCardBanner({ imageURL, tesksQty }: Props) {
  const noImage = (
    <Icon name="broken-image" size={80} color={Theming.color.ui[300]} style={styles.noImage} />
  );
  return (
    <View style={styles.banner}>
      {imageURL ? <UriImage config={{ uri: imageURL }} fallback={noImage} /> : noImage}
      <ChallengeCardCount tesksQty={tesksQty} />
    </View>
  );
}

function ChallengeCardCount({ tesksQty }: Pick<Props, 'tesksQty'>) {
  return (
    <View style={styles.count}>
      <Typography color={Theming.color.white} style={styles.countText}>
        {tesksQty}
      </Typography>
    </View>
  );
}

const MAX_WIDTH = 720;
const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  banner: {
    height: Math.min(Layout.screenWidth, MAX_WIDTH) / 2.2,
    backgroundColor: Theming.color.white,
  },
  noImage: { alignSelf: 'center', marginTop: 2 * gap },
  count: {
    position: 'absolute',
    left: 2 * gap,
    bottom: gap,
    paddingHorizontal: gap,
    paddingVertical: gap / 2,
    borderRadius: Layout.scalableHeight(4),
    backgroundColor: Theming.color.ui[900],
  },
  countText: {
    ...typeface('Inter-Bold'),
    fontSize: Layout.scalableHeight(12),
    textTransform: 'capitalize',
  },
});
