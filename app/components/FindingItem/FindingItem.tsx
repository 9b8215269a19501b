import { View } from 'react-native';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import type { Finding } from 'app/data/findings/types';
import type { Read } from 'app/data/framework';
import { messageScope } from 'app/utils/messages';

import { Assignees } from './Assignees';
import { DueDateAndStatus } from './DueDateAndStatus';
import { findingItemStyles as styles } from './findingItemStyles';

const messages = messageScope('tovima.components.FindingItem', {
  noDueDate: 'No due date',
  findingDueDate: 'Due Date: {formattedDate}',
  notAssigned: 'Not assigned',
  assignedToYou: 'Assigned to you',
});

const SHOWN_ASSIGNEES = 2;

export interface FindingItemProps {
  finding: Read<Finding>;
  showStatus?: boolean;
}

/** When a finding is due, what it is about and whom it waits for. */
export function FindingItem({ finding, showStatus = true }: FindingItemProps) {
  return (
    <View style={styles.container}>
      <DueDateAndStatus finding={finding} texts={messages} showStatus={showStatus} />
      <Typography scale={SCALES.BODY2} numberOfLines={2} style={styles.textContainer}>
        {finding.situation}
      </Typography>
      <View style={styles.assigneesContainer}>
        <Assignees assignees={finding.assignees} texts={messages} most={SHOWN_ASSIGNEES} />
      </View>
    </View>
  );
}
