import { View } from 'react-native';

import { SyncStatusBadge } from 'app/components/SyncStatusBadge/SyncStatusBadge';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import type { Finding } from 'app/data/findings/types';
import type { Read } from 'app/data/framework';
import { syncIdOf } from 'app/queue/findRoutineChange';
import { jobError } from 'app/queue/selectors';
import { useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';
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
  const syncId = useShallowEqualSelector((state: RootState) => syncIdOf(state, finding));
  const isStuck = useShallowEqualSelector((state: RootState) => Boolean(jobError(state, syncId)));
  return (
    <View style={styles.container}>
      <DueDateAndStatus finding={finding} texts={messages} showStatus={showStatus} />
      <View style={styles.textContainer}>
        <Typography scale={SCALES.BODY2} numberOfLines={2} style={styles.text}>
          {finding.situation}
        </Typography>
        {isStuck && <SyncStatusBadge id={syncId} />}
      </View>
      <View style={styles.assigneesContainer}>
        <Assignees assignees={finding.assignees} texts={messages} most={SHOWN_ASSIGNEES} />
      </View>
    </View>
  );
}
