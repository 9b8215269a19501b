/*
 * Turns an improvement idea and its challenge into flat event properties. Age and flags are worked
 * out here, while amounts and categories are passed on as they are, null or undefined included.
 */
import type { Amount, Category, Time } from '../types';

interface Idea {
  createdAt: Time;
  categories?: Category[];
  validations__implementation__isValidated?: boolean | null;
  cycle: {
    reviewImplemented?: number | null;
    verify?: unknown;
    reviewCostReductionPerMonth?: Amount | null;
    reviewNewRevenuePerMonth?: Amount | null;
    reviewTotalInvestmentMade?: Amount | null;
  };
}

/**
 * Compared strictly: another number, null or a missing value makes `implemented` false.
 */
const IMPLEMENTED = 2;
const HOUR = 3_600_000;

/** What the events about an improvement idea tell of it. */
export function calculateTeskEventProperties({ cycle, ...idea }: Idea, challenge: unknown) {
  // Kept as a fraction, so that days and hours are each cut once: 47.5 hours give 1 day and 47
  // hours.
  const hours = (Date.now() - Date.parse(idea.createdAt)) / HOUR;
  return {
    isFirstInput: isEmpty(challenge),
    durationInDays: Math.trunc(hours / 24),
    durationInHours: Math.trunc(hours),
    implemented: cycle.reviewImplemented === IMPLEMENTED,
    verified: Boolean(cycle.verify),
    benefits: idea.categories,
    costReduction: cycle.reviewCostReductionPerMonth,
    revenueGenerated: cycle.reviewNewRevenuePerMonth,
    investmentMade: cycle.reviewTotalInvestmentMade,
    isValidatedForImplementation: idea.validations__implementation__isValidated,
  };
}

/**
 * Beside null and undefined, this takes "", 0, {} and [] as empty; an id such as "c1" is not.
 */
function isEmpty(value: unknown): boolean {
  return !value || (typeof value === 'object' && Object.keys(value).length === 0);
}
