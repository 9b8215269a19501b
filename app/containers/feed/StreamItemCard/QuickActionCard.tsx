import { useIntl, type IntlShape } from 'react-intl';

import { TeskFeedCard } from 'app/components/TeskFeedCard/TeskFeedCard';
import { recordOf, type Read } from 'app/data/framework';
import { quickActionById } from 'app/data/quickActions/selectors';
import type { QuickAction } from 'app/data/quickActions/types';
import { quickActionKind } from 'app/data/teskKinds';
import { isSyncPending } from 'app/queue/selectors';
import { useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';
import { getUserFullName } from 'app/utils/getUserFullName';
import { messageScope } from 'app/utils/messages';
import type { Id } from 'app/utils/types';

import { commonProperties, numberOf } from './commonProperties';
import { useCardActions } from './useCardActions';

const messages = messageScope('tovima.containers.QuickActionCard', {
  teskType: 'Quick action',
  inProgressStatus: 'In progress',
  completedStatus: 'Completed',
  validatedStatus: 'Validated',
  score: '{score, plural, one {# point} other {# points}}',
});

export function QuickActionCard({ id }: { id: Id }) {
  const intl = useIntl();
  const { quickAction, isPending } = useShallowEqualSelector({
    quickAction: (state: RootState) => quickActionById(state, id),
    isPending: (state: RootState) => isSyncPending(state, id),
  });
  const actions = useCardActions(quickActionKind, id);
  if (!quickAction) return null;
  return (
    <TeskFeedCard
      id={id}
      {...getTeskCardProperties(quickAction, intl)}
      {...actions}
      isSyncPending={isPending}
    />
  );
}

function getTeskCardProperties(quickAction: Read<QuickAction>, intl: IntlShape) {
  const owner = quickActionKind.ownerOf(quickAction);
  const status = statusText(quickAction);
  return {
    ...commonProperties(quickActionKind, quickAction, intl),
    ownerName: recordOf(owner)?.name || getUserFullName(owner),
    teskTypeText: intl.formatMessage(messages.teskType),
    status: status ? intl.formatMessage(status) : '',
    score: intl.formatMessage(messages.score, { score: numberOf(quickAction.points) }),
    totalComments: numberOf(quickAction.totalComments),
    isValidated: quickAction.hasImplementationValidation,
    isFinanciallyValidated: quickAction.hasFinancialValidation,
    isHighlighted: quickAction.isHighlighted,
  };
}

function statusText({ status, hasImplementationValidation }: Read<QuickAction>) {
  if (status === 'inProgress') return messages.inProgressStatus;
  if (hasImplementationValidation) return messages.validatedStatus;
  return status === 'completed' ? messages.completedStatus : undefined;
}
