/*
 * Puts together the pressable item for a finding: its due date and status, up to two lines about
 * the situation, and its assignees. Two lookups in the store decide on the badge, the second
 * building on the first: the finding's sync id, then whether a job has an error under that id.
 */
import { View } from 'react-native';

import { BadgedButton } from 'app/components/SyncStatusBadge/BadgedButton';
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

/**
 * Both parts below get this whole object and take their own two texts from it.
 */
const messages = messageScope('tovima.components.FindingItem', {
  noDueDate: 'No due date',
  findingDueDate: 'Due Date: {formattedDate}',
  notAssigned: 'Not assigned',
  assignedToYou: 'Assigned to you',
});

/**
 * Of five assignees two are named, and a +3 chip stands for the others.
 */
const SHOWN_ASSIGNEES = 2;

export interface FindingItemProps {
  finding: Read<Finding>;
  showStatus?: boolean;
  /**
   * The item stays pressable without it; a press then does nothing.
   */
  onPress?: ((finding: Read<Finding>) => void) | null;
}

/** When a finding is due, what it is about and whom it waits for. */
export function FindingItem({ finding, showStatus = true, onPress }: FindingItemProps) {
  const syncId = useShallowEqualSelector((state: RootState) => syncIdOf(state, finding));
  // Reduced to a boolean, so that this selector causes a redraw only when an error comes or goes,
  // not when its details change.
  const isStuck = useShallowEqualSelector((state: RootState) => Boolean(jobError(state, syncId)));
  return (
    <BadgedButton badgeOf={isStuck ? syncId : null} onPress={() => onPress?.(finding)}>
      <DueDateAndStatus finding={finding} texts={messages} showStatus={showStatus} />
      <Typography scale={SCALES.BODY2} numberOfLines={2}>
        {finding.situation}
      </Typography>
      <View style={styles.assigneesContainer}>
        <Assignees assignees={finding.assignees} texts={messages} most={SHOWN_ASSIGNEES} />
      </View>
    </BadgedButton>
  );
}
