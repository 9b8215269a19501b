import { useIntl } from 'react-intl';

import { validates } from 'app/data/accounts/roles';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { recordOf } from 'app/data/framework';
import { areasOf } from 'app/data/siteAttributes/tags';
import type { ValidationFilters } from 'app/services/navigation/routeParams';
import { useShallowEqualSelector } from 'app/state/hooks';
import { messageScope, type MessageDescriptor } from 'app/utils/messages';

const messages = messageScope('tovima.containers.TesksValidationScreen', {
  typeImprovementIdea: { id: 'improvementIdea', text: 'Improvement Idea' },
  typeQuickAction: { id: 'quickAction', text: 'Quick Action' },
  typeAll: { id: 'all', text: 'All' },
  pendingImplementationValidation: 'Pending Implementation validation',
  implementationValidated: 'Implementation validated',
  pendingFinancialValidation: 'Pending Financial validation',
  financiallyValidated: 'Financially validated',
});

export type Filter = keyof ValidationFilters;

const FIXED: Record<string, MessageDescriptor> = {
  improvementIdea: messages.typeImprovementIdea,
  quickAction: messages.typeQuickAction,
  all: messages.typeAll,
  pendingImplementationValidation: messages.pendingImplementationValidation,
  implementationValidated: messages.implementationValidated,
  pendingFinancialValidation: messages.pendingFinancialValidation,
  financiallyValidated: messages.financiallyValidated,
};

/** What the signed-in person may choose for each filter, and every value in words. */
export function useFilterTexts() {
  const { formatMessage } = useIntl();
  const account = useShallowEqualSelector(currentAccountSelector);
  const areas = areasOf(recordOf(account.site)?.siteAttributes);

  /** Nothing for an area that is offered no more. */
  const textOf = (filter: Filter, value: string): string => {
    if (filter === 'area') return areas.find(({ id }) => id === value)?.name ?? '';
    return FIXED[value] ? formatMessage(FIXED[value]) : '';
  };
  const valuesOf: Record<Filter, string[]> = {
    type: ['improvementIdea', 'quickAction', 'all'],
    area: areas.map(({ id }) => id),
    validation: [
      ...(validates(account, 'implementation')
        ? ['pendingImplementationValidation', 'implementationValidated']
        : []),
      ...(validates(account, 'financial')
        ? ['pendingFinancialValidation', 'financiallyValidated']
        : []),
    ],
  };
  return { textOf, valuesOf };
}
