import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';

import { Chips } from 'app/components/Chips/Chips';
import { EmptyListIllustration } from 'app/illustrations/EmptyListIllustration';
import { messageScope } from 'app/utils/messages';

import { ProfileSectionCard } from '../ProfileSectionCard';
import { SectionEmptyState } from '../SectionEmptyState';
import { EditButton } from './EditButton';

const messages = messageScope('tovima.containers.Profile.About.SkillsCard', { skills: 'Skills' });

const emptyMessages = messageScope('tovima.containers.Profile.EmptySkills', {
  title: 'Nothing to see here...',
  message: 'There are no skills to show yet.\nAdd them by clicking the edit button',
  messageThirdPerson: 'There are no skills to show yet.',
});

const NONE: string[] = [];

interface Props {
  skills?: string[];
  isOwnProfile?: boolean;
  /** In place of saying that there are none. */
  missing?: ReactNode;
}

export function SkillsCard({ skills = NONE, isOwnProfile = true, missing }: Props) {
  const { formatMessage } = useIntl();
  const title = formatMessage(messages.skills);
  return (
    <ProfileSectionCard
      title={title}
      titleRight={isOwnProfile && <EditButton title={title} editor="EditSkillsScreen" />}
    >
      {skills.length === 0 ? (
        missing || <EmptySkills isOwnProfile={isOwnProfile} />
      ) : (
        <Chips values={skills} />
      )}
    </ProfileSectionCard>
  );
}

function EmptySkills({ isOwnProfile }: { isOwnProfile: boolean }) {
  const { formatMessage } = useIntl();
  const { title, message, messageThirdPerson } = emptyMessages;
  return (
    <SectionEmptyState
      Picture={EmptyListIllustration}
      pictureSize={155}
      height={300}
      title={formatMessage(title)}
      message={formatMessage(isOwnProfile ? message : messageThirdPerson)}
    />
  );
}
