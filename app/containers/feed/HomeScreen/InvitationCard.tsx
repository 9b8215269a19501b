import type { ComponentType } from 'react';
import { useIntl } from 'react-intl';
import type { SvgProps } from 'react-native-svg';

import { ChallengeCardIllustration } from 'app/illustrations/ChallengeCardIllustration';
import { ImprovementIdeaCardIllustration } from 'app/illustrations/ImprovementIdeaCardIllustration';
import { QuickActionCardIllustration } from 'app/illustrations/QuickActionCardIllustration';
import { RoutinesCardIllustration } from 'app/illustrations/RoutinesCardIllustration';
import { ValidationCardIllustration } from 'app/illustrations/ValidationCardIllustration';
import { runIfOnline } from 'app/services/guards';
import type { PlainRouteName } from 'app/services/navigation/types';
import { useNavigation } from 'app/services/navigation/useNavigation';
import type { MessageDescriptor } from 'app/utils/messages';

import { ActionCard } from './ActionCard';
import { messages } from './messages';
import { trackHome } from './trackHome';

interface Invitation {
  title: MessageDescriptor;
  description: MessageDescriptor;
  button: MessageDescriptor;
  illustration: ComponentType<SvgProps>;
  /** For analytics. */
  section: string;
  action: string;
  route: PlainRouteName;
  needsNetwork?: boolean;
}

const invitations = {
  routines: {
    title: messages.routineCardTitle,
    description: messages.routineCardMessage,
    button: messages.routineCardAction,
    illustration: RoutinesCardIllustration,
    section: 'Banner Routines',
    action: 'View Routines',
    route: 'Routines',
  },
  quickAction: {
    title: messages.quickAction,
    description: messages.quickActionEmptyState,
    button: messages.create,
    illustration: QuickActionCardIllustration,
    section: 'Banner Quick Action',
    action: 'Create QA',
    route: 'CreateQuickAction',
  },
  improvementIdea: {
    title: messages.improvementIdea,
    description: messages.improvementIdeaEmptyState,
    button: messages.create,
    illustration: ImprovementIdeaCardIllustration,
    section: 'Banner Idea',
    action: 'Create II',
    route: 'CreateTesk',
  },
  challenge: {
    title: messages.challenge,
    description: messages.challengeEmptyState,
    button: messages.create,
    illustration: ChallengeCardIllustration,
    section: 'Banner Challenge',
    action: 'Create Challenge',
    route: 'CreateChallenge',
  },
  validate: {
    title: messages.validateIdeas,
    description: messages.validateIdeasDescription,
    button: messages.goToValidations,
    illustration: ValidationCardIllustration,
    section: 'Banner Validate',
    action: 'Validations',
    route: 'Validations',
    needsNetwork: true,
  },
} satisfies Record<string, Invitation>;

export function InvitationCard({ to }: { to: keyof typeof invitations }) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const invitation: Invitation = invitations[to];
  const follow = () => {
    trackHome(invitation.section, invitation.action);
    navigation.navigate(invitation.route);
  };
  return (
    <ActionCard
      title={formatMessage(invitation.title)}
      description={formatMessage(invitation.description)}
      buttonText={formatMessage(invitation.button)}
      emptyStateImage={invitation.illustration}
      onPress={() => (invitation.needsNetwork ? runIfOnline(follow) : follow())}
    />
  );
}
