import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Card } from 'app/components/Card/Card';
import { Icon } from 'app/components/Icon/Icon';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { recordsOf, type Read } from 'app/data/framework';
import type { Routine } from 'app/data/routines/types';
import { Layout } from 'app/utils/layout';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';

/** How a routine stands, and how many of its findings are solved. */
export function RoutineProgressCard({ routine }: { routine: Read<Routine> }) {
  const { formatMessage } = useIntl();
  const isCompleted = routine.status === 'completed';
  const color = Theming.color[isCompleted ? 'green' : 'blue'][300];
  const findings = recordsOf(routine.findings);
  const solved = findings.filter(({ status }) => status === 'completed').length;
  const total = findings.length;

  const status = formatMessage(sharedMessages.status[isCompleted ? 'completed' : 'inProgress']);
  const { noFindings, totalCompletedFindings } = sharedMessages.routines;
  const count =
    total > 0
      ? formatMessage(totalCompletedFindings, {
          totalCompletedFindings: solved,
          totalFindings: total,
        })
      : formatMessage(noFindings);
  return (
    <Card style={styles.card}>
      <View style={styles.line}>
        <Icon
          family="community"
          name={isCompleted ? 'check-circle-outline' : 'progress-check'}
          size={20}
          color={color}
        />
        <Typography scale={SCALES.BODY2} style={styles.text}>{`${status}: ${count}`}</Typography>
      </View>
      {total > 0 && (
        <View
          role="progressbar"
          aria-valuemin={0}
          aria-valuemax={total}
          aria-valuenow={solved}
          style={styles.track}
        >
          <View
            style={[styles.bar, { width: `${(100 * solved) / total}%`, backgroundColor: color }]}
          />
        </View>
      )}
    </Card>
  );
}

const gap = Layout.scalableHeight(8);
const height = Layout.scalableHeight(4);

const styles = StyleSheet.create({
  card: { gap, padding: 2 * gap },
  line: { flexDirection: 'row', alignItems: 'center', gap },
  text: { flexShrink: 1 },
  track: {
    height,
    borderRadius: height / 2,
    backgroundColor: Theming.color.ui[300],
    overflow: 'hidden',
  },
  bar: { height },
});
