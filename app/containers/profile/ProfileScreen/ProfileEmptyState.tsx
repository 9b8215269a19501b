import { useIntl } from 'react-intl';

import { IllustratedEmptyState } from 'app/components/IllustratedEmptyState/IllustratedEmptyState';
import { EmptyContentIllustration } from 'app/illustrations/EmptyContentIllustration';
import { messageScope } from 'app/utils/messages';

const messages = messageScope('tovima.containers.ProfileScreem', {
  title: { id: 'emptyState.title', text: 'Nothing to show yet' },
  message: {
    id: 'emptyState.message',
    text: 'To begin seeing activity on your profile, start by creating a Tesk',
  },
  messageThirdPerson: {
    id: 'emptyState.messageThirdPerson',
    text: 'This user has no activity to display',
  },
});

export function ProfileEmptyState({ isOwnProfile }: { isOwnProfile: boolean }) {
  const { formatMessage } = useIntl();
  return (
    <IllustratedEmptyState
      Image={EmptyContentIllustration}
      title={formatMessage(messages.title)}
      message={formatMessage(isOwnProfile ? messages.message : messages.messageThirdPerson)}
    />
  );
}
