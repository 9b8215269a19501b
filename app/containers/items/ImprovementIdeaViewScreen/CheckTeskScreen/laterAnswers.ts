import type { TeskUpdatePatch } from 'app/data/tesks/actions';

import type { Idea } from '../withIdea';

/** An experiment that failed takes with it what the stages after it hold; photos and durations stay. */
export const WITHOUT_LATER_ANSWERS: TeskUpdatePatch['cycle'] = {
  verify: false,
  expandVideos: [],
  expandPhoto: null,
  expandLearn: null,
  expandSustain: null,
  reviewImplemented: null,
  reviewComments: null,
  reviewCostReductionPerMonth: null,
  reviewNewRevenuePerMonth: null,
  reviewNotImplementedExplanation: null,
  reviewTotalInvestmentMade: null,
  financialInformationCaptured: null,
};

/** What was learned, adjusted or reviewed so far; photos count, too. */
export function hasLaterAnswers(cycle: Idea['cycle']): boolean {
  const { financialInformationCaptured, ...fields } = cycle;
  return (
    Object.values(financialInformationCaptured ?? {}).some((one) => isAmount(one?.value)) ||
    Object.entries(fields).some(([name, value]) => /^(expand|review)/.test(name) && isData(value))
  );
}

/** Zero is an amount. */
const isAmount = (value: unknown) => (value ?? '') !== '';

const isData = (value: unknown) =>
  Array.isArray(value) ? value.length > 0 : !!value && value !== 'false';
