import type { TeskUpdatePatch } from 'app/data/tesks/actions';

import type { Idea } from '../withIdea';

const ERASED = [
  'expandVideos',
  'expandPhoto',
  'expandLearn',
  'expandSustain',
  'reviewImplemented',
  'reviewComments',
  'reviewCostReductionPerMonth',
  'reviewNewRevenuePerMonth',
  'reviewNotImplementedExplanation',
  'reviewTotalInvestmentMade',
] as const;

/**
 * An experiment that failed takes with it what the stages after it hold; photos and durations stay. So
 * does what a colleague has entered and this copy lacks.
 */
export function withoutLaterAnswers(cycle: Idea['cycle']): TeskUpdatePatch['cycle'] {
  const isThere = (name: (typeof ERASED)[number]) => isGiven(cycle[name]);
  const amounts = Object.entries(cycle.financialInformationCaptured ?? {});
  const captured = amounts.filter(([, amount]) => isGiven(amount?.value));
  return {
    verify: false,
    ...Object.fromEntries(
      ERASED.filter(isThere).map((name) => [name, Array.isArray(cycle[name]) ? [] : null]),
    ),
    ...(captured.length > 0 && {
      financialInformationCaptured: Object.fromEntries(
        captured.map(([name]) => [name, { value: '' }]),
      ),
    }),
  };
}

/** What was learned, adjusted or reviewed so far; photos count, too. */
export function hasLaterAnswers(cycle: Idea['cycle']): boolean {
  const { financialInformationCaptured, ...fields } = cycle;
  return (
    Object.values(financialInformationCaptured ?? {}).some((one) => isGiven(one?.value)) ||
    Object.entries(fields).some(([name, value]) => /^(expand|review)/.test(name) && isData(value))
  );
}

/** Zero is an amount. */
const isGiven = (value: unknown) =>
  Array.isArray(value) ? value.length > 0 : (value ?? '') !== '';

const isData = (value: unknown) =>
  Array.isArray(value) ? value.length > 0 : !!value && value !== 'false';
