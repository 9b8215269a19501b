import { useIntl } from 'react-intl';

import { TeskFeedCard } from 'app/components/TeskFeedCard/TeskFeedCard';
import { commonProperties } from 'app/containers/feed/StreamItemCard/commonProperties';
import { idOf } from 'app/data/framework';
import { improvementIdeaKind } from 'app/data/teskKinds';
import type { Navigation } from 'app/services/navigation/types';
import { setAccountIdForProfile, setActiveImprovementIdea } from 'app/state/appState/actions';
import { useActions } from 'app/state/hooks';
import type { SimilarImprovementIdea } from 'app/state/store';
import { getUserFullName } from 'app/utils/getUserFullName';
import type { MessageDescriptor } from 'app/utils/messages';
import { sharedMessages } from 'app/utils/sharedMessages';

import { messages, statusMessages } from './messages';

interface Props {
  idea: SimilarImprovementIdea;
  navigation: Navigation<'SimilarTesksScreen'>;
}

/** An idea as the search has found it, to be read only. */
export function SimilarIdeaCard({ idea, navigation }: Props) {
  const intl = useIntl();
  const actions = useActions({ setAccountIdForProfile, setActiveImprovementIdea });
  const isValidated = Boolean(idea.validations__implementation__isValidated);
  const texts: Partial<Record<string, MessageDescriptor>> = statusMessages;
  const status = texts[isValidated ? 'validated' : idea.teskCondition];
  return (
    <TeskFeedCard
      {...commonProperties(improvementIdeaKind, idea, intl)}
      id={idea._id}
      ownerName={getUserFullName(idea.owner)}
      teskTypeText={intl.formatMessage(messages.teskType)}
      status={intl.formatMessage(status ?? sharedMessages.status.unknown)}
      score={idea.totalPoints ?? 0}
      isValidated={isValidated}
      isFinanciallyValidated={Boolean(idea.validations__financial__isValidated)}
      isHighlighted={Boolean(idea.highlight__isHighlighted)}
      hideFooter
      onOwnerPress={() => {
        actions.setAccountIdForProfile(idOf(idea.owner));
        navigation.navigate('ProfileScreen');
      }}
      onPress={() => {
        actions.setActiveImprovementIdea(idea._id);
        navigation.push('SimilarImprovementIdeaView', { isSimilarTesk: true });
      }}
    />
  );
}
