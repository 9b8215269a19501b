import { useIntl } from 'react-intl';

import { EmptyState } from 'app/components/EmptyState/EmptyState';
import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { NoChallengesIllustration } from 'app/illustrations/NoChallengesIllustration';

import { messages } from './messages';

export function ChallengeRemovedState() {
  const { formatMessage } = useIntl();
  return (
    <HeaderPage leftIconName="close">
      <EmptyState
        Picture={NoChallengesIllustration}
        title={formatMessage(messages.noChallenge)}
        message={formatMessage(messages.challengeHasBeenRemoved)}
      />
    </HeaderPage>
  );
}
