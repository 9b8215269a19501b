import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { LoadingOverlay } from 'app/components/LoadingOverlay/LoadingOverlay';
import {
  AccountSelector,
  type AccountSelection,
} from 'app/containers/editors/AccountSelector/AccountSelector';
import { idsOf } from 'app/data/framework';
import type { Navigation } from 'app/services/navigation/types';
import { hasSameMembers } from 'app/utils/hasSameMembers';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.containers.TeamDetailsScreen', {
  editTeamMembers: 'Edit team members',
  save: 'Save',
  savingTeam: 'Saving your Team...',
});

const NOBODY: AccountSelection = [];

/** Chooses a team's members, and closes once the back end has them. */
export function TeamAccountChooserScreen({
  navigation,
}: {
  navigation: Navigation<'EditTeamMembers'>;
}) {
  const { formatMessage } = useIntl();
  const [{ initialAccounts = NOBODY, blackListAccounts, onApply }] = useState(
    navigation.state.params,
  );
  const [selected, select] = useState(initialAccounts);
  const [isSaving, setSaving] = useState(false);

  function save() {
    setSaving(true);
    onApply(selected, (error) => {
      setSaving(false);
      if (!error && navigation.isFocused()) navigation.pop();
    });
  }

  return (
    <EditorPage
      title={formatMessage(messages.editTeamMembers)}
      hideBottomLine
      mainActionText={formatMessage(messages.save)}
      canSave
      asksFirst={!hasSameMembers(idsOf(selected), idsOf(initialAccounts))}
      onSave={save}
    >
      <View style={styles.people}>
        <AccountSelector
          selectedAccounts={selected}
          setSelectedAccounts={select}
          blackListAccounts={blackListAccounts}
        />
      </View>
      <LoadingOverlay visible={isSaving} text={formatMessage(messages.savingTeam)} />
    </EditorPage>
  );
}

const styles = StyleSheet.create({ people: { flex: 1, backgroundColor: Theming.color.ui[100] } });
