import { createSelector } from 'reselect';

import { validates, validationScope } from 'app/data/accounts/roles';
import type { Account } from 'app/data/accounts/types';
import type { Read } from 'app/data/framework';
import { normalizedStreamItems } from 'app/data/streamItems/selectors';
import type { ValidationFilters } from 'app/services/navigation/routeParams';
import type { RootState } from 'app/state/store';
import type { ListQuery } from 'app/utils/queryParams';
import type { Id } from 'app/utils/types';

export const TESKS_PER_PAGE = 20;

/** What the back end is asked for, and what an item must be to be listed. */
const VALIDATIONS = {
  pendingImplementationValidation: { hasImplementationValidation: false },
  implementationValidated: { hasImplementationValidation: true },
  pendingFinancialValidation: { hasImplementationValidation: true, hasFinancialValidation: false },
  financiallyValidated: { hasFinancialValidation: true },
} satisfies Record<NonNullable<ValidationFilters['validation']>, object>;

type CurrentAccount = Partial<Read<Account>>;

export const initialFilters = (account: CurrentAccount): ValidationFilters => ({
  type: 'all',
  validation: validates(account, 'financial')
    ? 'pendingFinancialValidation'
    : 'pendingImplementationValidation',
});

export const validationQuery = (
  account: CurrentAccount,
  { type, area, validation }: ValidationFilters,
  from: number,
): ListQuery => ({
  filters: {
    implemented: true,
    types: type === 'all' ? ['improvementIdea', 'quickAction'] : [type],
    siteAttribute: area,
    ...(validation && VALIDATIONS[validation]),
    ...validationScope(account),
  },
  sort: { by: 'completedAt', order: 'desc', limit: TESKS_PER_PAGE, from },
});

const DONE = ['implemented', 'completed'];

/** What the back end has answered to one choice of filters, page by page. */
export interface Brought {
  ids: Id[];
  /** The stored items when the first page was asked for. */
  before: ReturnType<typeof normalizedStreamItems>;
}

/**
 * Ids of the stored items that pass, the newest first. Once the back end has said which there are, these
 * alone: what others have validated or given up since is still stored as it was. And what passes only since
 * the question, as it was just judged here: the answer may not know.
 */
export const filteredTesks = createSelector(
  [
    normalizedStreamItems,
    (_: RootState, filters: ValidationFilters) => filters,
    (_: RootState, __: ValidationFilters, brought: Brought | null) => brought,
  ],
  (table, { type, area, validation }, brought): Id[] => {
    const wanted = Object.entries(validation ? VALIDATIONS[validation] : {});
    const passes = (item: (typeof table)[Id]) =>
      item.implemented &&
      DONE.includes(item.status) &&
      (type === 'all' || item.type === type) &&
      (!area || item.siteAttributes?.includes(area)) &&
      wanted.every(([flag, value]) => Boolean(item[flag as keyof typeof item]) === value);
    const isListed = ({ id }: { id: Id }) => {
      if (!brought || brought.ids.includes(id)) return true;
      const earlier = brought.before[id];
      return earlier !== undefined && !passes(earlier);
    };
    return Object.values(table)
      .filter((item) => passes(item) && isListed(item))
      .sort((a, b) => (b.completedAt ?? '').localeCompare(a.completedAt ?? ''))
      .map(({ id }) => id);
  },
);
