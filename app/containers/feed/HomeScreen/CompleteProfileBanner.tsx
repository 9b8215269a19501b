import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Card } from 'app/components/Card/Card';
import { Icon } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { disc } from 'app/utils/disc';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';
import { trackHome } from './trackHome';

/** Asks for a photo of the person. */
export function CompleteProfileBanner() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  return (
    <Card style={styles.banner}>
      <View style={styles.badge}>
        <Icon family="community" name="account" size={20} color={Theming.color.ui[600]} />
      </View>
      <Typography scale={SCALES.BODY2} style={styles.text}>
        {formatMessage(messages.addPicture)}
      </Typography>
      <Touchable
        withFeedback
        hitSlop={Layout.touchableHitSlop}
        style={styles.button}
        onPress={() => {
          trackHome('Banner Profile', 'Complete Profile');
          navigate('ProfileScreen');
        }}
      >
        <Typography scale={SCALES.BUTTON} color={Theming.color.blue[300]} textAlign="right">
          {formatMessage(messages.goToProfile)}
        </Typography>
      </Touchable>
    </Card>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.scalableHeight(12),
    padding: Layout.scalableHeight(12),
  },
  badge: {
    ...disc(32),
    backgroundColor: Theming.color.ui[300],
  },
  text: { flex: 1 },
  button: { flexShrink: 1 },
});
