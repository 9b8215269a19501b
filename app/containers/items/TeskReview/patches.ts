import type { Given } from 'app/data/framework';
import type { QuickAction } from 'app/data/quickActions/types';
import type { TeskUpdatePatch } from 'app/data/tesks/actions';
import type { ImprovementIdea } from 'app/data/tesks/types';
import type { Amount, Category } from 'app/utils/types';

/** What came of an item, as its editors hand it over. Durations are in milliseconds. */
export interface ImpactValues {
  costReduction: Amount;
  investment: Amount;
  revenue: Amount;
  timeReductionByMonth: number;
  timeInvested: number;
  estimationExplanation: string;
  categories: Category[];
}

export type Impact = keyof ImpactValues;

/** What a new value changes of the item. */
export type Patches<Patch> = { [I in Impact]: (value: ImpactValues[I]) => Patch };

type Captured = keyof NonNullable<ImprovementIdea['cycle']['financialInformationCaptured']>;

const captured =
  (field: Captured) =>
  (value: Amount): TeskUpdatePatch => ({
    cycle: { financialInformationCaptured: { [field]: { value } } },
  });

export const ideaPatches: Patches<TeskUpdatePatch> = {
  costReduction: captured('reviewCostReductionPerMonth'),
  investment: captured('reviewTotalInvestmentMade'),
  revenue: captured('reviewNewRevenuePerMonth'),
  timeReductionByMonth: (reviewTimeReductionByMonth) => ({ cycle: { reviewTimeReductionByMonth } }),
  timeInvested: (reviewTimeInvested) => ({ cycle: { reviewTimeInvested } }),
  estimationExplanation: (reviewComments) => ({ cycle: { reviewComments } }),
  categories: (categories) => ({ categories }),
};

const reviewed = (reviewPhase: Given<QuickAction>['reviewPhase']) => ({ reviewPhase });

export const quickActionPatches: Patches<Given<QuickAction>> = {
  costReduction: (capturedValue) => reviewed({ costReduction: { capturedValue } }),
  investment: (capturedValue) => reviewed({ investment: { capturedValue } }),
  revenue: (capturedValue) => reviewed({ revenue: { capturedValue } }),
  timeReductionByMonth: (timeReductionByMonth) =>
    reviewed({ timeTracking: { timeReductionByMonth } }),
  timeInvested: (timeInvested) => reviewed({ timeTracking: { timeInvested } }),
  estimationExplanation: (estimationExplanation) => reviewed({ estimationExplanation }),
  categories: (categories) => ({ categories }),
};
