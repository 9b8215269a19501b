import { useIntl } from 'react-intl';

import { NoRecentCompletionIllustration } from 'app/illustrations/NoRecentCompletionIllustration';
import { messageScope } from 'app/utils/messages';

import { SectionEmptyState } from '../SectionEmptyState';

const messages = messageScope('tovima.containers.Profile.EmptyLatestTesks', {
  title: 'Nothing to show yet',
  message: 'To begin seeing activity on your profile, start by creating a Tesk.',
  messageThirdPerson: 'This user has no activity to display.',
});

export function EmptyLatestTesks({ isOwnProfile = true }: { isOwnProfile?: boolean }) {
  const { formatMessage } = useIntl();
  return (
    <SectionEmptyState
      Picture={NoRecentCompletionIllustration}
      pictureSize={120}
      height={200}
      title={formatMessage(messages.title)}
      message={formatMessage(isOwnProfile ? messages.message : messages.messageThirdPerson)}
    />
  );
}
