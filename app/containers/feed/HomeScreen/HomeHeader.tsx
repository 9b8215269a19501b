import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Image } from 'app/components/Image/Image';
import type { mediaObject } from 'app/components/propShapes';
import { Touchable } from 'app/components/Touchable/Touchable';
import { UserPicture } from 'app/components/UserPicture/UserPicture';
import { HeaderLogo } from 'app/illustrations/HeaderLogo';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

interface Props {
  /** A media record, its id, or the path of a local file. */
  profileImage?: mediaObject | string | null;
  organizationLogo?: mediaObject | string | null;
  onProfilePress: () => void;
}

export function HomeHeader({ profileImage, organizationLogo, onProfilePress }: Props) {
  const { formatMessage } = useIntl();
  const ownLogo = <HeaderLogo height={Layout.scalableHeight(24)} />;
  return (
    <View style={styles.header}>
      <View style={styles.slot}>
        <Touchable
          withFeedback
          accessibilityLabel={formatMessage(messages.goToProfile)}
          hitSlop={Layout.scalableHeight(16)}
          style={styles.photo}
          onPress={onProfilePress}
        >
          <UserPicture photo={profileImage} size={32} color={Theming.color.white} />
        </Touchable>
      </View>
      <View style={[styles.slot, styles.logo]}>
        {organizationLogo ? (
          <Image
            image={organizationLogo}
            resizeMode="contain"
            style={styles.picture}
            fallbackRender={ownLogo}
          />
        ) : (
          ownLogo
        )}
      </View>
      <View style={styles.slot} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: Layout.scalableHeight(56),
    paddingHorizontal: Layout.scalableHeight(16),
    backgroundColor: Theming.color.ui[900],
  },
  slot: { flex: 1 },
  photo: { alignSelf: 'flex-start', borderRadius: Layout.scalableHeight(16) },
  logo: { height: Layout.scalableHeight(32), justifyContent: 'center' },
  picture: { backgroundColor: 'transparent' },
});
