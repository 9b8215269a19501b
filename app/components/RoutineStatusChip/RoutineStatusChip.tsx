import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import { typeface } from 'app/platform/fonts';
import { Layout } from 'app/utils/layout';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';

const { blue, green } = Theming.color;

/** Whether a routine or a finding is done. */
export function RoutineStatusChip({ completed }: { completed: boolean }) {
  const { formatMessage } = useIntl();
  const hue = completed ? green : blue;
  return (
    <Typography
      scale={SCALES.LABEL}
      color={hue[300]}
      numberOfLines={1}
      style={[styles.chip, { backgroundColor: hue[100] }]}
    >
      {formatMessage(sharedMessages.status[completed ? 'completed' : 'inProgress'])}
    </Typography>
  );
}

const styles = StyleSheet.create({
  chip: {
    paddingHorizontal: Layout.scalableHeight(8),
    paddingVertical: Layout.scalableHeight(3),
    borderRadius: Layout.scalableHeight(11),
    ...typeface('Inter-Bold'),
    fontSize: Layout.scalableHeight(10),
    overflow: 'hidden',
  },
});
