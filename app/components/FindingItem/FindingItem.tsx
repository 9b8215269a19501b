import { View } from 'react-native';
import { useIntl } from 'react-intl';

import { Chip } from 'app/components/Chip/Chip';
import { Icon } from 'app/components/Icon/Icon';
import { RoutineStatusChip } from 'app/components/RoutineStatusChip/RoutineStatusChip';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import type { Finding } from 'app/data/findings/types';
import { idOf, recordOf, type Read } from 'app/data/framework';
import { currentAccountId } from 'app/state/appState/selectors';
import { useShallowEqualSelector } from 'app/state/hooks';
import { getUserFullName } from 'app/utils/getUserFullName';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

import { findingItemStyles as styles } from './findingItemStyles';

const messages = messageScope('tovima.components.FindingItem', {
  noDueDate: 'No due date',
  findingDueDate: 'Due Date: {formattedDate}',
  notAssigned: 'Not assigned',
  assignedToYou: 'Assigned to you',
});

const { teal, ui, white } = Theming.color;
const SHOWN_ASSIGNEES = 2;

export interface FindingItemProps {
  finding: Read<Finding>;
  showStatus?: boolean;
}

/** When a finding is due, what it is about and whom it waits for. */
export function FindingItem({ finding, showStatus = true }: FindingItemProps) {
  const { formatDate, formatMessage } = useIntl();
  const { dueDate, status, situation, assignees } = finding;
  return (
    <View style={styles.container}>
      <View style={styles.topContainer}>
        <View style={styles.dueDateContainer}>
          <Icon family="community" name="timer-outline" size={18} color={ui[600]} />
          <Typography scale={SCALES.LABEL} color={ui[600]} numberOfLines={1}>
            {dueDate
              ? formatMessage(messages.findingDueDate, {
                  formattedDate: formatDate(dueDate, {
                    day: '2-digit',
                    month: 'short',
                    year: 'numeric',
                  }),
                })
              : formatMessage(messages.noDueDate)}
          </Typography>
        </View>
        {showStatus && <RoutineStatusChip completed={status === 'completed'} />}
      </View>
      <Typography scale={SCALES.BODY2} numberOfLines={2} style={styles.textContainer}>
        {situation}
      </Typography>
      <Assignees assignees={assignees ?? NOBODY} />
    </View>
  );
}

type People = NonNullable<Read<Finding>['assignees']>;

const NOBODY: People = [];

/** The signed-in person comes first. */
function Assignees({ assignees }: { assignees: People }) {
  const { formatMessage } = useIntl();
  const me = useShallowEqualSelector(currentAccountId);
  const isMe = (person: People[number]) => idOf(person) === me;
  const people = [...assignees.filter(isMe), ...assignees.filter((person) => !isMe(person))];
  const shown = people.slice(0, SHOWN_ASSIGNEES);
  const more = people.length - shown.length;
  return (
    <View style={styles.assigneesContainer}>
      {shown.map((person) => (
        <View key={idOf(person)} style={styles.chip}>
          <Chip
            type="user"
            pushRight={8}
            image={recordOf(person)?.photo}
            {...(isMe(person)
              ? {
                  value: formatMessage(messages.assignedToYou),
                  textColor: teal[400],
                  backgroundColor: teal[100],
                  borderColor: teal[100],
                }
              : {
                  value: getUserFullName(person),
                  textColor: ui[800],
                  backgroundColor: white,
                  borderColor: ui[300],
                })}
          />
        </View>
      ))}
      {people.length === 0 && <Note text={formatMessage(messages.notAssigned)} />}
      {more > 0 && <Note text={`+${more}`} />}
    </View>
  );
}

const Note = ({ text }: { text: string }) => (
  <View style={styles.chip}>
    <Chip value={text} backgroundColor={white} borderColor={ui[300]} />
  </View>
);
