import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { DueDatePicker } from 'app/components/DueDatePicker/DueDatePicker';
import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { MediaStrip } from 'app/components/MediaStrip/MediaStrip';
import { PickerField } from 'app/components/PickerField/PickerField';
import { SyncStatusBadge } from 'app/components/SyncStatusBadge/SyncStatusBadge';
import { FieldLabel } from 'app/components/TextField/fieldParts';
import { TextField } from 'app/components/TextField/TextField';
import { routineOfFinding } from 'app/containers/routines/OpenFinding/selectors';
import { trackedFields } from 'app/data/findings/trackedFields';
import { accountById } from 'app/data/accounts/selectors';
import type { Finding } from 'app/data/findings/types';
import { idOf, idsOf, type Read } from 'app/data/framework';
import { syncIdOf } from 'app/queue/findRoutineChange';
import { isBeingSent } from 'app/queue/selectors';
import { joinForms } from 'app/services/navigation/joinDraft';
import { useDraft } from 'app/services/navigation/useDraft';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { updateFinding } from 'app/services/updateRoutine';
import { useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';
import { AppValues } from 'app/utils/appValues';
import { getListOfDiffFields } from 'app/utils/getListOfDiffFields';
import { invalidCharacter } from 'app/utils/invalidCharacter';
import { isSame } from 'app/utils/isSame';
import { Layout } from 'app/utils/layout';
import { FINDING_EDIT, Reporter } from 'app/utils/reporter';
import { sharedMessages } from 'app/utils/sharedMessages';

import { AssigneesField } from './AssigneesField';
import { messages } from './messages';

const { defaultResolutionFlow, resolutionFlows } = AppValues.routines;

export function FindingForm({ finding }: { finding: Read<Finding> }) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const [values, setValues, first] = useDraft(
    'edited finding',
    finding.id,
    () => ({
      situation: finding.situation,
      assignees: idsOf(finding.assignees),
      teskType: finding.teskType ?? defaultResolutionFlow,
      dueDate: finding.dueDate ?? null,
      media: finding.media,
    }),
    { join: joinForms('situation') },
  );
  // One without a flow is changed from the start.
  const [seen] = useState({
    ...finding,
    ...first,
    teskType: finding.teskType && first.teskType,
  });
  const { routine, isSending, syncId } = useShallowEqualSelector({
    routine: routineOfFinding,
    isSending: (state: RootState) => isBeingSent(state, finding.id),
    syncId: (state: RootState) => syncIdOf(state, finding),
  });
  // Whoever is writing goes on, also when it has to go out once more.
  const [isLocked, setLocked] = useState(isSending);
  if (isLocked && !isSending) setLocked(false);
  const assignees = useShallowEqualSelector((state) =>
    values.assignees.map((id) => accountById(state, id) ?? id),
  );
  const set = (changed: Partial<typeof values>) =>
    setValues((current) => ({ ...current, ...changed }));
  const [isPickerOpen, setPickerOpen] = useState(false);

  const character = invalidCharacter(values.situation);
  const canSave = !character && routine !== undefined;

  function save() {
    if (!canSave) return;
    const changes = { ...values, situation: values.situation.trim() };
    updateFinding(seen, changes);
    Reporter.track(FINDING_EDIT, {
      fieldsChanged: getListOfDiffFields(seen, { ...seen, ...changes }),
      ...trackedFields(changes),
    });
    navigation.pop();
  }

  const flows = [
    {
      value: resolutionFlows.quickAction,
      label: formatMessage(sharedMessages.teskTypes.quickAction),
    },
    {
      value: resolutionFlows.improvementIdea,
      label: formatMessage(sharedMessages.teskTypes.improvementIdea),
    },
  ];
  const flowLabel = formatMessage(messages.resolutionFlow);

  return (
    <EditorPage
      title={formatMessage(messages.editFinding)}
      status={<SyncStatusBadge id={syncId} />}
      mainActionText={isLocked ? null : formatMessage(sharedMessages.save)}
      canSave={canSave}
      asksFirst={!seen.teskType || !isSame(values, first)}
      onSave={save}
    >
      <ScrollView
        bounces={false}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.form}
      >
        <TextField
          multiline
          editable={!isLocked}
          label={formatMessage(messages.situation)}
          maxLength={AppValues.limits.findingSituationMaxLength}
          value={values.situation}
          onChangeText={(situation) => set({ situation })}
          passwordError={Boolean(character)}
          errorLabel={formatMessage(messages.invalidCharacterError, {
            invalidCharacter: character,
          })}
        />
        <AssigneesField
          assignees={assignees}
          disabled={isLocked}
          onPress={() =>
            navigation.navigate('FindingAsignees', {
              initialAccounts: assignees,
              teamId: idOf(routine?.selectedTeam),
              siteId: routine?.site,
              onApply: (chosen) => set({ assignees: idsOf(chosen) }),
            })
          }
        />
        {finding.teskId ? (
          // The link to the item goes by its kind.
          <TextField
            editable={false}
            label={flowLabel}
            value={flows.find(({ value }) => value === finding.teskType)?.label}
          />
        ) : (
          <PickerField
            label={flowLabel}
            options={flows}
            value={values.teskType}
            pickerVisible={isPickerOpen}
            onPress={() => setPickerOpen(true)}
            onClose={() => setPickerOpen(false)}
            onChange={(value) => set({ teskType: value as typeof values.teskType })}
          />
        )}
        <DueDatePicker
          dueDate={values.dueDate}
          disabled={isLocked}
          onChange={(date) => set({ dueDate: date?.toISOString() ?? null })}
        />
        <View>
          <FieldLabel text={formatMessage(sharedMessages.evidence)} />
          <MediaStrip
            readOnly={false}
            initialImages={values.media}
            cameraRouteName="FindingCamera"
            mediaRouteName="FindingMedia"
            onChange={(media) => set({ media })}
          />
        </View>
      </ScrollView>
    </EditorPage>
  );
}

const gap = Layout.scalableHeight(16);

const styles = StyleSheet.create({ form: { gap, padding: gap } });
