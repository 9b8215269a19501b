import type { TeskChange } from 'app/services/trackTeskUpdate';
import { getStore } from 'app/state/store';

import type { Impact } from './patches';
import type { ReviewImpacts, ReviewKind, ReviewRow } from './types';

/** 0 is a figure too. */
export const isSet = <Value>(value: Value): value is NonNullable<Value> =>
  value !== null && value !== undefined && value !== '' && !Number.isNaN(value);

const MONTHLY: Impact[] = ['costReduction', 'revenue', 'timeReductionByMonth'];

export const isMonthly = (impact: Impact): boolean => MONTHLY.includes(impact);

/** One pair of figures is enough, when it is said where they come from. */
export function isComplete(impacts: ReviewImpacts): boolean {
  const { costReduction, investment, timeReductionByMonth, timeInvested } = impacts;
  const hasFigures =
    (isSet(costReduction) && isSet(investment)) ||
    (isSet(timeReductionByMonth) && isSet(timeInvested));
  return hasFigures && !!impacts.estimationExplanation && impacts.previousPhaseCompleted !== false;
}

/** Saved, a translation would take the place of the original. The figures have no language. */
export const isLocked = (impact: Impact, { isTranslated }: ReviewImpacts): boolean =>
  isTranslated && impact === 'estimationExplanation';

const FOLLOWING: { [From in Impact]?: Impact } = {
  costReduction: 'investment',
  investment: 'timeReductionByMonth',
  timeReductionByMonth: 'timeInvested',
  timeInvested: 'estimationExplanation',
};

/** What "Next" leads to: the impact that follows, as long as it is to be answered. */
export function nextRow<Item, Patch>(
  { cards }: ReviewKind<Item, Patch>,
  { impact }: ReviewRow,
  impacts: ReviewImpacts,
): ReviewRow | undefined {
  const next = cards.flat().find((row) => row.impact === FOLLOWING[impact]);
  if (!next || isLocked(next.impact, impacts)) return undefined;
  const value = impacts[next.impact];
  const isTime = next.impact === 'timeReductionByMonth' || next.impact === 'timeInvested';
  // A time of 0 is shown as one, but is asked for again.
  return isSet(value) && !(isTime && Number(value) === 0) ? undefined : next;
}

/** To be asked just before the change: in a chain of editors the earlier answers count. */
export function changeOf<Item, Patch>(kind: ReviewKind<Item, Patch>, impact: Impact): TeskChange {
  const impacts = kind.impacts(getStore().getState());
  const isAbsent = (one: Impact) => {
    const value = impacts?.[one] ?? [];
    return Array.isArray(value) && value.length === 0;
  };
  return {
    change: impact === 'categories' ? kind.benefitsChange : CHANGES[impact],
    isFirstInput: isAbsent(impact),
    isNewCycleStep: kind.stage.every(isAbsent),
  };
}

const CHANGES = {
  costReduction: 'reviewCostReductionPerMonth',
  investment: 'reviewTotalInvestmentMade',
  revenue: 'reviewNewRevenuePerMonth',
  timeReductionByMonth: 'reviewTimeReductionPerMonth',
  timeInvested: 'reviewTimeInvested',
  estimationExplanation: 'reviewComments',
};
