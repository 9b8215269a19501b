import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import type { Person } from 'app/data/accounts/types';
import { useNow } from 'app/state/hooks';
import { dayjs, timeSince } from 'app/utils/dates';
import { getUserFullName } from 'app/utils/getUserFullName';
import { Layout } from 'app/utils/layout';
import type { MessageDescriptor } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';
import type { Id, Time } from 'app/utils/types';

interface Props {
  label: MessageDescriptor;
  /** Nothing shows for what hasn't happened yet. */
  date: Time | null | undefined;
  by?: Person | Id | null;
}

/** When something was done to the item, and by whom: "Validated by: Anna Albers 3 days ago (Sep 4, 1986)". */
export function DateLine({ label, date, by }: Props) {
  const { formatMessage } = useIntl();
  const now = useNow();
  if (!date) return null;
  const parts = [getUserFullName(by), timeSince(date, now), `(${dayjs(date).format('ll')})`];
  return (
    <Typography scale={SCALES.LABEL} color={Theming.color.ui[700]} style={styles.line}>
      {formatMessage(label)}
      {': '}
      <Typography scale={SCALES.BODY3} color={Theming.color.ui[800]}>
        {parts.filter(Boolean).join(' ')}
      </Typography>
    </Typography>
  );
}

const styles = StyleSheet.create({
  line: {
    marginHorizontal: Layout.scalableHeight(16),
    marginTop: Layout.scalableHeight(8),
  },
});
