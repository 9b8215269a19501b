/*
 * Draws the due date beside a timer icon, or a text saying that there is none, and on the right a
 * status chip unless the caller turns it off. The caller supplies both sentences, and the date is
 * formatted here for the current locale before it goes into one of them.
 */
import { View } from 'react-native';
import { useIntl } from 'react-intl';

import { Icon } from 'app/components/Icon/Icon';
import { RoutineStatusChip } from 'app/components/RoutineStatusChip/RoutineStatusChip';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import type { Finding } from 'app/data/findings/types';
import type { Read } from 'app/data/framework';
import { DAY_FORMAT } from 'app/utils/dates';
import type { MessageDescriptor } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

import { findingItemStyles as styles } from './findingItemStyles';

interface Props {
  finding: Pick<Read<Finding>, 'dueDate' | 'status'>;
  /**
   * `findingDueDate` needs a placeholder called `formattedDate`, as the date is passed under that
   * name.
   */
  texts: Record<'noDueDate' | 'findingDueDate', MessageDescriptor>;
  /** Says the time of day, too. */
  withTime?: boolean;
  showStatus?: boolean;
}

const { ui } = Theming.color;
/**
 * Spread over DAY_FORMAT, so that one `formatDate` call gives day and time together. `as const`
 * keeps 'numeric' a literal type, which the format options ask for.
 */
const TIME = { hour: 'numeric', minute: 'numeric', hour12: true } as const;

/** The first line about a finding. */
export function DueDateAndStatus({ finding, texts, withTime = false, showStatus = true }: Props) {
  const { formatDate, formatMessage } = useIntl();
  // The chip knows two states only: a status other than `completed`, such as `inProgress`, reaches
  // it as false.
  const { dueDate, status } = finding;
  return (
    <View style={styles.topContainer}>
      <View style={styles.dueDateContainer}>
        <Icon family="community" name="timer-outline" size={18} color={ui[600]} />
        <Typography
          scale={SCALES.LABEL}
          color={ui[600]}
          numberOfLines={withTime ? 2 : 1}
          style={styles.dueDate}
        >
          {dueDate
            ? formatMessage(texts.findingDueDate, {
                formattedDate: formatDate(
                  dueDate,
                  withTime ? { ...DAY_FORMAT, ...TIME } : DAY_FORMAT,
                ),
              })
            : formatMessage(texts.noDueDate)}
        </Typography>
      </View>
      {showStatus && (
        <View style={styles.status}>
          <RoutineStatusChip completed={status === 'completed'} />
        </View>
      )}
    </View>
  );
}
