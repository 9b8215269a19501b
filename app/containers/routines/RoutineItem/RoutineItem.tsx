import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Card } from 'app/components/Card/Card';
import { Icon } from 'app/components/Icon/Icon';
import { RoutineStatusChip } from 'app/components/RoutineStatusChip/RoutineStatusChip';
import { BadgedButton } from 'app/components/SyncStatusBadge/BadgedButton';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { unsentPartOf } from 'app/containers/routines/unsentPartOf';
import { recordsOf, type Read } from 'app/data/framework';
import type { Routine } from 'app/data/routines/types';
import { capturedAt, changedAt } from 'app/queue/selectors';
import { useNow, useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';
import { AppValues } from 'app/utils/appValues';
import { getHumanizedDate } from 'app/utils/getHumanizedDate';
import { labelOf } from 'app/utils/labelOf';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';

import { ProgressRing } from './ProgressRing';

const messages = messageScope('tovima.components.RoutineItem', {
  creationDateLabel: 'Started: {humanizedDate}',
  completionDateLabel: 'Completed: {humanizedDate}',
  noTypeLabel: 'No type',
});

interface Props {
  routine: Read<Routine>;
  onPress?: (routine: Read<Routine>) => void;
  showStatus?: boolean;
}

const { ui } = Theming.color;

/** One execution of a routine among others. */
export function RoutineItem({ routine, onPress, showStatus = true }: Props) {
  const intl = useIntl();
  const { formatMessage } = intl;
  const now = useNow();
  const { id, name, type, completedAt } = routine;
  const { changedHereAt, madeHereAt, unsentPart } = useShallowEqualSelector({
    changedHereAt: (state: RootState) => changedAt(state, id),
    madeHereAt: (state: RootState) => capturedAt(state, id),
    unsentPart: (state: RootState) => unsentPartOf(state, routine),
  });
  const isCompleted = routine.status === 'completed';
  return (
    <Card style={styles.card}>
      <BadgedButton badgeOf={unsentPart} onPress={() => onPress?.(routine)}>
        <View style={styles.top}>
          <Typography scale={SCALES.LABEL} color={ui[700]} style={styles.type}>
            {type
              ? labelOf(AppValues.routineDefinitionTypesMessages, type, intl)
              : formatMessage(messages.noTypeLabel)}
          </Typography>
          {showStatus && <RoutineStatusChip completed={isCompleted} />}
        </View>
        <Typography scale={SCALES.BODY2}>{name}</Typography>
        <View style={styles.rule} />
        <SolvedFindings findings={routine.findings} />
        <View style={styles.line}>
          <Icon family="community" name="timer-outline" size={16} color={ui[700]} />
          <Typography scale={SCALES.BODY3} style={styles.text}>
            {isCompleted
              ? formatMessage(messages.completionDateLabel, {
                  humanizedDate: getHumanizedDate(completedAt ?? changedHereAt, now),
                })
              : formatMessage(messages.creationDateLabel, {
                  humanizedDate: getHumanizedDate(routine.createdAt ?? madeHereAt, now),
                })}
          </Typography>
        </View>
      </BadgedButton>
    </Card>
  );
}

function SolvedFindings({ findings }: Pick<Read<Routine>, 'findings'>) {
  const { formatMessage } = useIntl();
  const known = recordsOf(findings);
  const solved = known.filter(({ status }) => status === 'completed');
  if (known.length === 0) return null;
  return (
    <View style={styles.line}>
      <ProgressRing percentage={(solved.length / known.length) * 100} />
      <Typography scale={SCALES.BODY3} style={styles.text}>
        {formatMessage(sharedMessages.routines.totalCompletedFindings, {
          totalCompletedFindings: solved.length,
          totalFindings: known.length,
        })}
      </Typography>
    </View>
  );
}

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  card: { marginBottom: gap },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap },
  type: { flex: 1 },
  rule: { height: 1, backgroundColor: ui[300] },
  line: { flexDirection: 'row', alignItems: 'center', gap },
  text: { flexShrink: 1 },
});
