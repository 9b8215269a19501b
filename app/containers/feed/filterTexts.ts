import { useIntl } from 'react-intl';

import { currentAccountSelector } from 'app/data/accounts/selectors';
import { recordOf, recordsOf } from 'app/data/framework';
import { areasOf } from 'app/data/siteAttributes/tags';
import { FILTERS, TESK_TYPES } from 'app/data/tesks/constants';
import { organizationCategoriesSelector } from 'app/state/appState/selectors';
import type { TeskLocalFilters } from 'app/state/appState/types';
import { useShallowEqualSelector } from 'app/state/hooks';
import { categoryText } from 'app/utils/categoryText';
import { messageScope, type MessageDescriptor } from 'app/utils/messages';
import type { Category } from 'app/utils/types';

export const messages = messageScope('tovima.containers.FilterTeskScreen.FiltersTab', {
  group: 'Group',
  myTeams: 'My teams',
  teskType: 'Tesk type',
  'teskType.improvementIdea': 'Improvement idea',
  'teskType.quickAction': 'Quick action',
  'teskType.all': 'All',
  condition: 'Condition',
  category: 'Category',
  myrole: 'My Role',
  area: 'Area',
  'condition.inprogress': 'In Progress',
  'condition.readytoimplement': 'Not implemented',
  'condition.learned': 'Learned',
  'condition.completed': 'Completed',
  'role.mytesks': 'Is owner',
  'role.coaching': 'Is coach',
  'role.collaborate': 'Is collaborator',
  alreadySelectedGroup:
    'By selecting a filter you will remove the previous group selected and the Tesk list with be updated accordingly.',
});

/** The filters that offer a choice. */
export type ChoiceFilter = 'type' | 'area' | 'status' | 'category' | 'myRole';

/** What the filters offer that offer the same to everybody. */
const FIXED: Partial<Record<ChoiceFilter, Record<string, MessageDescriptor>>> = {
  type: {
    [TESK_TYPES.IMPROVEMENT_IDEA_TYPE]: messages['teskType.improvementIdea'],
    [TESK_TYPES.QUICK_ACTION_TYPE]: messages['teskType.quickAction'],
    [TESK_TYPES.ALL]: messages['teskType.all'],
  },
  status: {
    inProgress: messages['condition.inprogress'],
    notImplemented: messages['condition.readytoimplement'],
    completed: messages['condition.completed'],
    failed: messages['condition.learned'],
  },
  myRole: {
    [FILTERS.MY_TESKS]: messages['role.mytesks'],
    [FILTERS.COACHING_TESKS]: messages['role.coaching'],
    [FILTERS.COLLABORATING_TESKS]: messages['role.collaborate'],
  },
};

/** The choices of each filter for the signed-in person, and the text of each value. */
export function useFilterTexts() {
  const intl = useIntl();
  const { account, categories } = useShallowEqualSelector({
    account: currentAccountSelector,
    categories: organizationCategoriesSelector,
  });
  const tags = recordsOf(recordOf(account.site)?.siteAttributes);

  /** Nothing for a value that is offered no more. */
  function textOf(filter: keyof TeskLocalFilters, value: string | true): string {
    if (filter === 'myTeams') return intl.formatMessage(messages.myTeams);
    if (filter === 'area') return tags.find(({ _id }) => _id === value)?.name ?? '';
    if (filter === 'category') return categoryText(value as Category, intl);
    const text = FIXED[filter as ChoiceFilter]?.[value as string];
    return text ? intl.formatMessage(text) : '';
  }

  function valuesOf(filter: ChoiceFilter): string[] {
    if (filter === 'category') return categories.filter((category) => category !== '');
    if (filter !== 'area') return Object.keys(FIXED[filter] ?? {});
    return areasOf(recordOf(account.site)?.siteAttributes).map(({ id }) => id);
  }

  return { textOf, valuesOf };
}
