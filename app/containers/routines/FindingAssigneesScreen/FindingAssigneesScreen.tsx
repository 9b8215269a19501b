import { useState } from 'react';
import { useIntl } from 'react-intl';

import { AccountsPage } from 'app/containers/editors/AccountSelector/AccountsPage';
import type { Navigation } from 'app/services/navigation/types';
import { AppConfig } from 'app/utils/config';
import { messageScope } from 'app/utils/messages';
import { sharedMessages } from 'app/utils/sharedMessages';

const messages = messageScope('tovima.containers.FindingAssigneesScreen', {
  accountsLimitMessage: 'You can add only {limit} assignees',
});

/** Who is to deal with a finding. Whoever opened the screen gets the answer. */
export function FindingAssigneesScreen({
  navigation,
}: {
  navigation: Navigation<'FindingAsignees'>;
}) {
  const { formatMessage } = useIntl();
  const [{ onApply, ...params }] = useState(navigation.state.params);
  const limit = AppConfig.maxTeskCollaborators;
  return (
    <AccountsPage
      {...params}
      title={formatMessage(sharedMessages.assignees)}
      mainActionText={formatMessage(sharedMessages.apply)}
      maxSelectedAccounts={limit}
      limitReachedMessage={formatMessage(messages.accountsLimitMessage, { limit })}
      onSave={(chosen) => {
        onApply?.(chosen);
        navigation.pop();
      }}
    />
  );
}
