import { ScrollView, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { AccountChip } from 'app/components/AccountChip/AccountChip';
import { Card } from 'app/components/Card/Card';
import { Chips } from 'app/components/Chips/Chips';
import { Icon } from 'app/components/Icon/Icon';
import { MediaStrip } from 'app/components/MediaStrip/MediaStrip';
import { SectionLabel } from 'app/components/SectionLabel/SectionLabel';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { DetailRow } from 'app/containers/routines/DetailRow/DetailRow';
import { recordOf, recordsOf, type Read } from 'app/data/framework';
import { fetchSingle } from 'app/data/routines/actions';
import { routineById } from 'app/data/routines/selectors';
import type { Routine } from 'app/data/routines/types';
import { typeface } from 'app/platform/fonts';
import { presentId } from 'app/queue/selectors';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useRoutinePermissions } from 'app/services/permissions/permissionHooks';
import { updateRoutine } from 'app/services/updateRoutine';
import { useActions } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import { getStore } from 'app/state/store';
import { Layout } from 'app/utils/layout';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';

import { BottomButton } from './BottomButton';
import { messages } from './messages';
import { RoutineProgressCard } from './RoutineProgressCard';
import { trackCompletion } from './trackCompletion';

/** What describes a routine, and who may change it does so here. */
export function RoutineAboutTab({ routine }: { routine: Read<Routine> }) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const refresh = useActions(fetchSingle);
  const { edit, complete } = useRoutinePermissions(routine.id);
  const { id, notes, media, routineDefinition } = routine;

  const editRoutine = () =>
    navigation.navigate('RoutineEdit', { routineId: id, routineDefinitionId: routineDefinition });

  const editNotes = () => {
    if (!isOffline(getStore().getState())) refresh(id);
    navigation.navigate('RoutineNotes', {
      item: id,
      value: notes,
      newest: (state) => routineById(state, presentId(state, id))?.notes,
      onSave(text, seen) {
        updateRoutine({ ...routine, notes: seen }, { notes: text });
        navigation.pop();
      },
    });
  };

  function finish() {
    updateRoutine(routine, { status: 'completed' });
    trackCompletion(routine, false);
  }

  return (
    <View style={styles.tab}>
      <ScrollView contentContainerStyle={styles.cards}>
        <RoutineProgressCard routine={routine} />
        <Touchable
          withDelay
          withFeedback={edit}
          disabled={!edit}
          role={edit ? 'button' : 'none'}
          onPress={editRoutine}
        >
          <Card style={styles.card}>
            <Description routine={routine} canEdit={edit} />
          </Card>
        </Touchable>
        {(edit || media.length > 0) && (
          <Card style={styles.card}>
            <SectionLabel>{formatMessage(sharedMessages.evidence)}</SectionLabel>
            <MediaStrip
              cameraRouteName="RoutineCamera"
              mediaRouteName="RoutineMedia"
              initialImages={media}
              readOnly={!edit}
              onChange={(images) => updateRoutine(routine, { media: images })}
            />
          </Card>
        )}
        {(edit || !!notes) && (
          <Card style={styles.card}>
            <DetailRow
              title={formatMessage(sharedMessages.notes)}
              subtitle={notes}
              showChevron={edit}
              onPress={edit ? editNotes : null}
            />
          </Card>
        )}
      </ScrollView>
      {!routine.checklist && routine.status !== 'completed' && complete && (
        <BottomButton title={formatMessage(messages.finishRoutineButton)} onPress={finish} />
      )}
    </View>
  );
}

function Description({ routine, canEdit }: { routine: Read<Routine>; canEdit: boolean }) {
  const { formatMessage } = useIntl();
  const { name, description } = routine;
  const executor = recordOf(routine.createdBy);
  const tags = recordsOf(routine.siteAttributes);
  const team = recordOf(routine.selectedTeam);
  return (
    <>
      <View style={styles.title}>
        <Typography scale={SCALES.BODY1} style={styles.name}>
          {name}
        </Typography>
        {canEdit && (
          <Icon family="community" name="chevron-right" size={24} color={Theming.color.ui[500]} />
        )}
      </View>
      {!!description && <Typography scale={SCALES.BODY2}>{description}</Typography>}
      {executor && (
        <>
          <SectionLabel marginTop={margin}>{formatMessage(messages.executorLabel)}</SectionLabel>
          <AccountChip account={executor} />
        </>
      )}
      {tags.length > 0 && (
        <>
          <SectionLabel marginTop={margin}>{formatMessage(sharedMessages.tags)}</SectionLabel>
          <Chips values={tags.map((tag) => tag.name)} />
        </>
      )}
      {team && (
        <>
          <SectionLabel marginTop={margin}>{formatMessage(sharedMessages.team)}</SectionLabel>
          <Chips values={[team.name]} />
        </>
      )}
    </>
  );
}

const gap = Layout.scalableHeight(8);
const margin = Layout.scalableHeight(20);

const styles = StyleSheet.create({
  tab: { flex: 1 },
  cards: { gap, padding: gap },
  card: { padding: 2 * gap },
  title: { flexDirection: 'row', alignItems: 'center', gap },
  name: { flex: 1, ...typeface('Inter-Bold') },
});
