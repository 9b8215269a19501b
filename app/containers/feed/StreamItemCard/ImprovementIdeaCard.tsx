import { useIntl, type IntlShape } from 'react-intl';

import { TeskFeedCard } from 'app/components/TeskFeedCard/TeskFeedCard';
import type { Read } from 'app/data/framework';
import { currentSessionSelector } from 'app/data/sessions/selectors';
import { improvementIdeaKind } from 'app/data/teskKinds';
import { improvementIdeaById } from 'app/data/tesks/selectors';
import type { ImprovementIdea } from 'app/data/tesks/types';
import { isSyncPending } from 'app/queue/selectors';
import { useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';
import { getUserFullName } from 'app/utils/getUserFullName';
import { messageScope, type MessageDescriptor } from 'app/utils/messages';
import { sharedMessages } from 'app/utils/sharedMessages';
import type { Id } from 'app/utils/types';

import { commonProperties, numberOf } from './commonProperties';
import { useCardActions } from './useCardActions';

const messages = messageScope('tovima.containers.ImprovementIdeaCard', {
  score: '{score, plural, one {# point} other {# points}}',
});

export function ImprovementIdeaCard({ id }: { id: Id }) {
  const intl = useIntl();
  const { idea, isSignedIn, isPending } = useShallowEqualSelector({
    idea: (state: RootState) => improvementIdeaById(state, id),
    isSignedIn: (state: RootState) => Boolean(currentSessionSelector(state)),
    isPending: (state: RootState) => isSyncPending(state, id),
  });
  const actions = useCardActions(improvementIdeaKind, id);
  if (!idea || !isSignedIn) return null;
  return (
    <TeskFeedCard {...getTeskCardProperties(idea, intl)} {...actions} isSyncPending={isPending} />
  );
}

function getTeskCardProperties(idea: Read<ImprovementIdea>, intl: IntlShape) {
  const isValidated = Boolean(idea.validations__implementation__isValidated);
  return {
    ...commonProperties(improvementIdeaKind, idea, intl),
    id: idea._id,
    ownerName: getUserFullName(idea.owner),
    teskTypeText: intl.formatMessage(sharedMessages.teskTypes.improvementIdea),
    status: intl.formatMessage(statusText(idea.teskCondition, isValidated)),
    score: intl.formatMessage(messages.score, { score: numberOf(idea.points) }),
    totalComments: numberOf(idea.commentsTotal),
    isValidated,
    isFinanciallyValidated: Boolean(idea.validations__financial__isValidated),
    isHighlighted: Boolean(idea.highlight__isHighlighted),
  };
}

function statusText(condition: string, isValidated: boolean): MessageDescriptor {
  const texts: Partial<Record<string, MessageDescriptor>> = sharedMessages.status;
  return texts[isValidated ? 'validated' : condition] ?? sharedMessages.status.unknown;
}
