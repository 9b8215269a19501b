import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Icon } from 'app/components/Icon/Icon';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { AchievementsIllustration } from 'app/illustrations/AchievementsIllustration';
import { typeface } from 'app/platform/fonts';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

import { ProfileSectionCard } from '../ProfileSectionCard';

const messages = messageScope('tovima.containers.Profile.Activity.PerformanceCard', {
  title: 'Achievements',
  highlighted: { id: 'hightlighted', text: 'Highlighted Tesks' },
  completed: 'Tesks Completed',
  inProgress: 'Tesks in Progress',
});

const INDICATORS = [
  { key: 'highlighted', icon: 'star', color: '#FFB636' },
  { key: 'completed', icon: 'check-circle-outline', color: '#289E35' },
  { key: 'inProgress', icon: 'progress-check', color: '#856BBC' },
] as const;

type Props = Record<(typeof INDICATORS)[number]['key'], number>;

export function PerformanceCard(counts: Props) {
  const { formatMessage, formatNumber } = useIntl();
  return (
    <ProfileSectionCard title={formatMessage(messages.title)} containerStyle={styles.card}>
      <View style={styles.body}>
        <View style={styles.indicators}>
          {INDICATORS.map(({ key, icon, color }) => (
            <View key={key} style={styles.indicator}>
              <Icon family="community" name={icon} size={22} color={color} />
              <Typography scale={SCALES.BODY2} color={Theming.color.ui[600]} style={styles.text}>
                <Typography scale={SCALES.BODY2} style={styles.bold}>
                  {formatNumber(counts[key])}
                </Typography>
                {` ${formatMessage(messages[key])}`}
              </Typography>
            </View>
          ))}
        </View>
        <View style={styles.picture}>
          <AchievementsIllustration width={pictureSize} height={pictureSize} />
        </View>
      </View>
    </ProfileSectionCard>
  );
}

const pictureSize = Layout.scalableHeight(100);
const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  card: { marginHorizontal: gap },
  body: { flexDirection: 'row' },
  indicators: { width: '60%', justifyContent: 'space-evenly', gap },
  indicator: { flexDirection: 'row', alignItems: 'center', gap },
  text: { flexShrink: 1 },
  bold: { ...typeface('Inter-Bold') },
  picture: { width: '40%', alignItems: 'center', justifyContent: 'center' },
});
