import { StyleSheet } from 'react-native';

import { PictureHeader } from 'app/components/ItemHeader/PictureHeader';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { UriImage } from 'app/components/UriImage/UriImage';
import { CoverPlaceholderIllustration } from 'app/illustrations/CoverPlaceholderIllustration';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  imageURL?: string;
  name?: string;
  onBackPress: () => void;
  showMenu?: (() => void) | false | null;
}

/** The challenge's picture with its name in it. */
export function ChallengeHeader({ imageURL = '', name = '', onBackPress, showMenu }: Props) {
  return (
    <PictureHeader
      picture={
        imageURL && (
          <UriImage config={{ uri: imageURL }} fallback={<CoverPlaceholderIllustration />} />
        )
      }
      topShade="00"
      onBackPress={onBackPress}
      showMenu={showMenu}
      testID="challenge-header"
    >
      <Typography
        scale={SCALES.SUBTITLE1}
        color={Theming.color.white}
        numberOfLines={3}
        accessibilityRole="header"
        style={styles.name}
      >
        {name}
      </Typography>
    </PictureHeader>
  );
}

const margin = Layout.scalableHeight(16);

// In a padding below it the line after the last one would show.
const styles = StyleSheet.create({ name: { marginHorizontal: margin, marginBottom: margin } });
