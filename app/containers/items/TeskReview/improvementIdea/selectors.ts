import { createSelector } from 'reselect';

import { currenciesOf } from 'app/containers/items/TeskReview/currenciesOf';
import type { ReviewImpacts } from 'app/containers/items/TeskReview/types';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { idOf, recordOf } from 'app/data/framework';
import { activeImprovementIdea } from 'app/data/tesks/selectors';

export const ideaImpacts = createSelector(
  [activeImprovementIdea, currentAccountSelector],
  (idea, account): ReviewImpacts | undefined => {
    if (!idea) return undefined;
    const { cycle, financialMetadata, organization, site } = idea;
    const captured = cycle.financialInformationCaptured;
    // Whatever its site, one made here bears the currency of the organisation until it has been sent.
    const sent = organization && {
      currency: financialMetadata?.currency,
      exchangeRate: financialMetadata?.exchangeRateFromGlobal,
      globalCurrency: recordOf(organization)?.currency,
    };
    return {
      id: idea._id,
      site: idOf(site),
      ...currenciesOf(account, site, sent || undefined),
      categories: idea.categories,
      isTranslated: idea.isTranslated === true,
      estimationExplanation: cycle.reviewComments,
      costReduction:
        captured?.reviewCostReductionPerMonth?.value ?? cycle.reviewCostReductionPerMonth,
      revenue: captured?.reviewNewRevenuePerMonth?.value ?? cycle.reviewNewRevenuePerMonth,
      investment: captured?.reviewTotalInvestmentMade?.value ?? cycle.reviewTotalInvestmentMade,
      timeInvested: cycle.reviewTimeInvested,
      timeReductionByMonth: cycle.reviewTimeReductionByMonth,
    };
  },
);
