import { StyleSheet, View } from 'react-native';

import { Icon } from 'app/components/Icon/Icon';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { typeface } from 'app/platform/fonts';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

export interface TeskStatusPillProps {
  /** Of an idea; the status of a quick action. */
  teskCondition: string;
  /** The same in words. */
  status: string;
  /** Its points in words; empty for none. */
  score?: string | number;
  isValidated?: boolean;
  isFinanciallyValidated?: boolean;
  isHighlighted?: boolean;
}

const { blue, green, lightBlack, purple, ui, white, yellow } = Theming.color;

const BACKGROUNDS: Record<string, string> = {
  inProgress: blue[300],
  failed: purple[300],
  learned: purple[300],
  notImplemented: yellow[300],
  implemented: green[300],
  completed: green[300],
  pendingValidation: lightBlack,
};

/** How far an item has come, and what was made of it. */
export function TeskStatusPill({
  teskCondition,
  status,
  score = '',
  isValidated = false,
  isFinanciallyValidated = false,
  isHighlighted = false,
}: TeskStatusPillProps) {
  const isApproved = isValidated || isFinanciallyValidated;
  const backgroundColor = isApproved ? green[400] : (BACKGROUNDS[teskCondition] ?? ui[700]);
  const isDarkOnLight = !isApproved && teskCondition === 'notImplemented';
  return (
    <View style={[styles.pill, { backgroundColor }]}>
      {isHighlighted && <Icon name="star" size={16} color={white} style={styles.mark} />}
      {isFinanciallyValidated && (
        <Icon name="attach-money" size={16} color={white} style={styles.mark} />
      )}
      <Typography
        scale={SCALES.BODY3}
        color={isDarkOnLight ? yellow[500] : white}
        numberOfLines={1}
        style={styles.status}
      >
        {status}
      </Typography>
      {score !== '' && (
        <View style={styles.scoreBox}>
          <Typography scale={SCALES.LABEL} color={white} numberOfLines={1} style={styles.score}>
            {score}
          </Typography>
        </View>
      )}
    </View>
  );
}

const gap = Layout.scalableHeight(4);

const styles = StyleSheet.create({
  pill: {
    maxWidth: '100%',
    minHeight: Layout.scalableHeight(24),
    marginBottom: 2 * gap,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: Layout.scalableHeight(3),
    overflow: 'hidden',
  },
  mark: { marginLeft: gap },
  status: { flexShrink: 1, marginHorizontal: gap, ...typeface('Inter-Bold') },
  scoreBox: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingHorizontal: gap,
    backgroundColor: ui[900],
  },
  score: { ...typeface('Inter-Bold') },
});
