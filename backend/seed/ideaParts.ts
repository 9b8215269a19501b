// What ideas of the sample data are put together from.
import type { IdeaRecord } from '../database';
import type { Changes } from '../merge';
import { inDays, seedId, seedIds } from './ids';

/**
 * One piece of an idea's cycle; `seedIdeas` merges several of them into the same idea.
 */
export type Cycle = Changes<IdeaRecord['cycle']>;

const HOUR = 3_600_000;

/**
 * All three texts are required, so an idea with only a problem, such as idea 16, passes a plain
 * object instead.
 */
export const planned = (
  relateProblem: string,
  relateIdea: string,
  relateResult: string,
): Cycle => ({
  relateProblem,
  relateIdea,
  relateResult,
});
export const tried = (experimentDone: string): Cycle => ({ experimentDone });
/**
 * Sets `verify` to true where `didNotWork` sets it to false, so an idea takes one or the other.
 */
export const worked = (expandSustain?: string): Cycle => ({ verify: true, expandSustain });
export const didNotWork = (expandLearn?: string): Cycle => ({ verify: false, expandLearn });
export const implemented = (reviewComments: string): Cycle => ({
  reviewImplemented: 2,
  reviewComments,
});

/** Media of the stages plan, do and adjust. */
export const photos = (plan: number[], trial: number[] = [], adjust: number[] = []): Cycle => ({
  relatePhotos: seedIds('media', ...plan),
  experimentPhotos: seedIds('media', ...trial),
  expandPhotos: seedIds('media', ...adjust),
});

/** Amounts a month and once, in euros and in the currency of the site, of which one euro is `rate`. */
export const amounts = (saved: number, earned: number, spent: number, rate = 1): Cycle => ({
  financialInformationCaptured: {
    reviewCostReductionPerMonth: { value: saved * rate },
    reviewNewRevenuePerMonth: { value: earned * rate },
    reviewTotalInvestmentMade: { value: spent * rate },
  },
  reviewCostReductionPerMonth: saved,
  reviewNewRevenuePerMonth: earned,
  reviewTotalInvestmentMade: spent,
});
/**
 * Takes hours and stores milliseconds: `times(16, 9)` gives 57,600,000 and 32,400,000.
 */
export const times = (savedByMonth: number, invested: number): Cycle => ({
  reviewTimeReductionByMonth: savedByMonth * HOUR,
  reviewTimeInvested: invested * HOUR,
});

export const inLviv: Changes<IdeaRecord> = {
  country: seedId('country', 2),
  site: seedId('site', 3),
};
export const inPoznan: Changes<IdeaRecord> = {
  businessUnit: seedId('businessUnit', 2),
  country: seedId('country', 3),
  site: seedId('site', 4),
};
/**
 * Spread this before any field that should differ: idea 12 sets its own `teskCondition` after it.
 */
export const onceImplemented = (daysAgo: number): Changes<IdeaRecord> => ({
  teskCondition: 'implemented',
  finishedAt: inDays(-daysAgo),
  implementedAt: inDays(-daysAgo),
});
/**
 * Replaces the age that `seedIdeas` derives from the idea's number. Fractions work: 4.2 days are
 * 100.8 hours.
 */
export const madeBy = (account: number, daysAgo: number): Changes<IdeaRecord> => ({
  owner: seedId('account', account),
  createdAt: inDays(-daysAgo),
  updatedAt: inDays(-daysAgo),
});
export const likedBy = (...accounts: number[]) => ({ likedBy: seedIds('account', ...accounts) });
export const tags = (...numbers: number[]) => ({
  siteAttributes: seedIds('siteAttribute', ...numbers),
});
export const validated = (auditor: number) => ({
  validatedAt: inDays(-3),
  auditor: seedId('account', auditor),
});
/**
 * As a constant it takes its time when the module loads, while the functions here take theirs at
 * each call.
 */
export const highlight = { highlightedAt: inDays(-3), highlightedBy: seedId('account', 3) };
/**
 * seed.test.ts expects a load of 5 for account 8, which giving this to another idea can change.
 */
export const hugo = { coach: seedId('account', 8) };
