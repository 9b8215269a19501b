import { useState } from 'react';
import { useIntl } from 'react-intl';

import { EditorPage } from 'app/components/EditorPage/EditorPage';
import {
  AccountSelector,
  type AccountSelection,
} from 'app/containers/editors/AccountSelector/AccountSelector';
import { idsOf } from 'app/data/framework';
import type { Navigation } from 'app/services/navigation/types';
import { AppConfig } from 'app/utils/config';
import { hasSameMembers } from 'app/utils/hasSameMembers';
import { messageScope } from 'app/utils/messages';
import { sharedMessages } from 'app/utils/sharedMessages';

const messages = messageScope('tovima.containers.FindingAssigneesScreen', {
  accountsLimitMessage: 'You can add only {limit} assignees',
});

const NOBODY: AccountSelection = [];

/** Who is to deal with a finding. Whoever opened the screen gets the answer. */
export function FindingAssigneesScreen({
  navigation,
}: {
  navigation: Navigation<'FindingAsignees'>;
}) {
  const { formatMessage } = useIntl();
  const [params] = useState(navigation.state.params);
  const { initialAccounts = NOBODY, teamId, siteId, onApply } = params;
  const [selected, select] = useState(initialAccounts);
  const limit = AppConfig.maxTeskCollaborators;

  return (
    <EditorPage
      title={formatMessage(sharedMessages.assignees)}
      hideBottomLine
      mainActionText={formatMessage(sharedMessages.apply)}
      canSave
      asksFirst={!hasSameMembers(idsOf(selected), idsOf(initialAccounts))}
      onSave={() => {
        onApply?.(selected);
        navigation.pop();
      }}
    >
      <AccountSelector
        selectedAccounts={selected}
        setSelectedAccounts={select}
        teamId={teamId}
        siteId={siteId}
        maxSelectedAccounts={limit}
        limitReachedMessage={formatMessage(messages.accountsLimitMessage, { limit })}
      />
    </EditorPage>
  );
}
