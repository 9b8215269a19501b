import { useState } from 'react';
import { useIntl } from 'react-intl';

import { LoadingOverlay } from 'app/components/LoadingOverlay/LoadingOverlay';
import type { AccountSelection } from 'app/containers/editors/AccountSelector/AccountSelector';
import { AccountsPage } from 'app/containers/editors/AccountSelector/AccountsPage';
import type { Navigation } from 'app/services/navigation/types';
import { messageScope } from 'app/utils/messages';

const messages = messageScope('tovima.containers.TeamDetailsScreen', {
  editTeamMembers: 'Edit team members',
  save: 'Save',
  savingTeam: 'Saving your Team...',
});

/** Chooses a team's members, and closes once the back end has them. */
export function TeamAccountChooserScreen({
  navigation,
}: {
  navigation: Navigation<'EditTeamMembers'>;
}) {
  const { formatMessage } = useIntl();
  const [{ onApply, ...params }] = useState(navigation.state.params);
  const [isSaving, setSaving] = useState(false);

  function save(chosen: AccountSelection) {
    setSaving(true);
    onApply(chosen, (error) => {
      setSaving(false);
      if (!error && navigation.isFocused()) navigation.pop();
    });
  }

  return (
    <AccountsPage
      {...params}
      title={formatMessage(messages.editTeamMembers)}
      mainActionText={formatMessage(messages.save)}
      onSave={save}
    >
      <LoadingOverlay visible={isSaving} text={formatMessage(messages.savingTeam)} />
    </AccountsPage>
  );
}
