import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Icon } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { typeface } from 'app/platform/fonts';
import { Layout } from 'app/utils/layout';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';
import { ProfileAvatar } from './ProfileAvatar';
import { headerHeight } from './sizes';

interface Props {
  fullName: string;
  email: string;
  nickname?: string;
  position?: string;
  points: number;
  photo: Parameters<typeof ProfileAvatar>[0]['photo'];
  isOwnProfile: boolean;
  onPressLeft: () => void;
  onShowImageOptions: () => void;
}

const { ui, white } = Theming.color;

export function ProfileHeader({
  fullName,
  email,
  nickname,
  position = '',
  points,
  photo,
  isOwnProfile,
  onPressLeft,
  onShowImageOptions,
}: Props) {
  const { formatMessage, formatNumber } = useIntl();
  const [title = '', subtitle = ''] = [nickname, fullName, email].filter(Boolean);
  return (
    <View style={styles.header}>
      <Touchable
        withFeedback
        accessibilityLabel={formatMessage(sharedMessages.close)}
        hitSlop={Layout.touchableHitSlop}
        style={styles.close}
        onPress={onPressLeft}
      >
        <Icon name="close" size={24} color={white} />
      </Touchable>
      <ProfileAvatar
        photo={photo}
        readOnly={!isOwnProfile}
        onShowImageOptions={onShowImageOptions}
      />
      <View style={styles.names}>
        <Typography scale={SCALES.H6} color={white} textAlign="center" numberOfLines={1}>
          {title}
        </Typography>
        <Typography scale={SCALES.BODY2} color={ui[500]} textAlign="center" numberOfLines={1}>
          {subtitle}
        </Typography>
      </View>
      <Typography scale={SCALES.BODY2} color={white} numberOfLines={1} style={styles.position}>
        {position}
      </Typography>
      <Typography scale={SCALES.BODY2} color={white}>
        <Typography scale={SCALES.BODY2} color={white} style={styles.bold}>
          {formatNumber(points)}
        </Typography>
        {` ${formatMessage(messages.pointsLabel)}`}
      </Typography>
    </View>
  );
}

const margin = Layout.scalableHeight(16);

const styles = StyleSheet.create({
  header: {
    minHeight: headerHeight,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Layout.scalableHeight(8),
    padding: margin,
    backgroundColor: ui[900],
  },
  close: { position: 'absolute', top: margin, left: margin, zIndex: 1 },
  names: { maxWidth: '100%' },
  position: { maxWidth: '95%' },
  bold: { ...typeface('Inter-Bold') },
});
