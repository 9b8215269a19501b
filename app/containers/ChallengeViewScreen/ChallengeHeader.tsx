/*
 * Draws a challenge's picture, or a placeholder, behind a gradient that carries the buttons and
 * the name. The picture is laid out absolutely and takes no part in the height, which comes from
 * the content and a minimum. The one piece of state is the address of a picture that turned out to
 * be missing.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { menuMessages } from 'app/components/ItemHeader/messages';
import { RoundButton } from 'app/components/ItemHeader/RoundButton';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { UriImage } from 'app/components/UriImage/UriImage';
import { ImagePlaceholderIllustration } from 'app/illustrations/ImagePlaceholderIllustration';
import { Layout } from 'app/utils/layout';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';

interface Props {
  imageURL?: string;
  name?: string;
  onBackPress: () => void;
  /**
   * Also decides whether there is a menu button: without a function none is drawn. Allowing
   * `false` and null lets a caller pass a condition joined to the function with `&&`.
   */
  showMenu?: (() => void) | false | null;
}

/** The challenge's picture with its name in it. */
export function ChallengeHeader({
  imageURL = '',
  name = '',
  onBackPress,
  showMenu = false,
}: Props) {
  const { formatMessage } = useIntl();
  // Holds the address instead of a flag, so that a new picture gets its own attempt without a
  // reset. Once 'a.jpg' is missing it gives the placeholder, while a later 'b.jpg' is loaded.
  const [missingURL, setMissingURL] = useState('');
  return (
    <View style={styles.header}>
      <View style={StyleSheet.absoluteFill}>
        {imageURL && imageURL !== missingURL ? (
          <UriImage config={{ uri: imageURL }} onMissing={() => setMissingURL(imageURL)} />
        ) : (
          <ImagePlaceholderIllustration
            width="100%"
            height="100%"
            preserveAspectRatio="xMidYMid slice"
          />
        )}
      </View>
      <LinearGradient colors={shade} style={styles.content}>
        <View style={styles.buttons}>
          <RoundButton
            glyph="close"
            label={formatMessage(sharedMessages.close)}
            testID="challenge-header__back"
            onPress={onBackPress}
          />
          {showMenu && (
            <RoundButton
              glyph="more-vert"
              label={formatMessage(menuMessages.menu)}
              testID="challenge-header__menu"
              onPress={showMenu}
            />
          )}
        </View>
        <Typography
          scale={SCALES.SUBTITLE1}
          color={Theming.color.white}
          numberOfLines={3}
          accessibilityRole="header"
        >
          {name}
        </Typography>
      </LinearGradient>
    </View>
  );
}

/**
 * The added 00 is the alpha part, so the gradient runs from the fully transparent to the solid
 * form of one colour. This needs `ui[900]` to be a six-digit hex colour: '#112233' becomes
 * '#11223300'.
 */
const shade = [`${Theming.color.ui[900]}00`, Theming.color.ui[900]] as const;

/** Of a name in letters of any usual size. */
export const HEADER_HEIGHT = Layout.scalableHeight(200);

/**
 * The height is a minimum, so three lines of large letters make the header grow instead of being
 * cut off. With a short name `flexGrow` stretches the content to that minimum, and 'space-between'
 * keeps the buttons at the top and the name at the bottom.
 */
const styles = StyleSheet.create({
  header: { minHeight: HEADER_HEIGHT, backgroundColor: Theming.color.ui[900] },
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: Layout.scalableHeight(16),
    padding: Layout.scalableHeight(16),
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
});
